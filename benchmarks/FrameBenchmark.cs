/*
 * Measures World.RunFrame, drawing included, on a scene where sprites turn and drift and labels
 * get a new text in each frame. The outer Run does this three times: with plain texts, with a
 * look, and with a look and a changing scale. Each time the inner Run builds a world of its own,
 * fills it through Add and AddText, hands the frame to Measure and closes the world. Drifter and
 * Counter are the components that keep the scene from standing still.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Benchmarks;

/// <summary>A whole frame of the engine with everything moving and every text changing, without the GPU's part.</summary>
internal static class FrameBenchmark
{
    private const int Sprites = 400;
    private const int Texts = 30;

    public static void Run()
    {
        Run("texts", look: null);
        Run("shining texts", InterfaceFonts.TitleLook);
        Run("shining texts that grow and shrink", InterfaceFonts.TitleLook, growth: 0.3f);
    }

    private static void Run(string kind, TextLook? look, float growth = 0)
    {
        var world = new World();
        GameStart.Prepare(world);
        new GameObject("camera").Add<Camera>();
        // One sheet of 8 by 8 cells, 64 wide and high, serves all sprites. Past 64 the cells
        // repeat: sprite 70 takes the one at 384, 0.
        var sheet = Picture.Paint(512, 512, static canvas => canvas.Clear(SKColors.White));
        for (int i = 0; i < Sprites; i++)
            Add(i, new Sprite(sheet, new Bounds(i % 8 * 64, i / 8 % 8 * 64, 64, 64), default));
        var canvas = new GameObject("canvas");
        canvas.Add<Canvas>();
        for (int i = 0; i < Texts; i++)
            AddText(i, canvas, look, growth);
        // A null surface accepts the drawing calls but has no pixels, so the cost of filling them
        // stays out of the result.
        using var screen = SKSurface.CreateNull(1080, 1920);
        var draw = () => world.Renderer.Draw(screen.Canvas, 1080, 1920);
        Measure.Run(
            $"a frame of {Sprites} moving sprites and {Texts} {kind}",
            2000,
            () => world.RunFrame(1 / 60.0, draw)
        );
        world.Close();
    }

    private static void Add(int number, Sprite sprite)
    {
        var one = new GameObject("sprite");
        // Rows of 20, a quarter apart, with half a unit between rows: number 45 stands at -1.25,
        // -4.
        one.Transform.Position = new Vector2(number % 20 / 4f - 2.5f, number / 20 / 2f - 5);
        one.Add<SpriteRenderer>().sprite = sprite;
        one.Add<Drifter>();
    }

    private static void AddText(int number, GameObject canvas, TextLook? look, float growth)
    {
        var text = new GameObject("text", canvas).Add(new Label { Look = look, FontSize = 44 });
        // Three columns centred on 180, 540 and 900, and ten rows from 96 to 1824, which fill the
        // 1080 by 1920 screen.
        text.Transform.Position = new Vector2(number % 3 * 360 + 180, number / 3 * 192 + 96);
        text.GameObject.Add<Drifter>();
        text.GameObject.Add(new Counter { label = text, growth = growth });
    }

    private sealed class Drifter : Component
    {
        protected override void OnFrame()
        {
            Transform.LocalRotation += 90 * Clock.FrameTime;
            Transform.LocalPosition += new Vector2(MathF.Sin((float)Clock.GameTime), 0) / 100;
        }
    }

    private sealed class Counter : Component
    {
        public required Label label;
        /// <summary>
        /// 0 leaves the scale at 1; 0.3 lets it swing between 0.7 and 1.3.
        /// </summary>
        public required float growth;

        protected override void OnFrame()
        {
            // The count differs in each frame, so no text can be kept from the last one. Adding
            // 1000 holds it at four digits up to frame 8999.
            label.Text = $"{1000 + Clock.FrameCount}";
            Transform.LocalScale = new(1 + growth * MathF.Sin(Clock.FrameCount / 10f));
        }
    }
}
