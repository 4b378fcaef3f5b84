/*
 * Checks how often an artwork is painted, at which size, and what then shows on the screen. Each
 * Flag writes the size it was asked for into the shared list `painted`, so the length of the list
 * counts the paintings and its entries tell their sizes. Draw runs a frame and captures the
 * screen, and ColorsAt turns a few pixels of one row into words. The desk starts with one pixel a
 * unit, so places along the row can be read as units.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Interface;

public sealed class PaintingTests : IDisposable
{
    private readonly Desk desk = new();
    private readonly List<Vector2> painted = [];

    public void Dispose() => desk.Dispose();

    [Fact]
    public void PaintsWhatIsAlikeOnce()
    {
        // The two flags are separate objects but equal records: they hold the same list and the
        // same ends. A flag with another list, other ends or another middle would not be equal to
        // them.
        Show(100, 50);
        Show(100, 50);
        Draw();
        Draw();
        Assert.Equal([new(100, 50)], painted);
    }

    [Fact]
    public void StretchesTheMiddleAndKeepsTheEnds()
    {
        Show(400, 10, ends: 20);
        var picture = Draw();
        // Painted 20 wide, the flag is red to 5, white to 15 and blue to 20. Had all of it been
        // stretched to 400, red would reach 100 and the sample at 50 would not be white.
        Assert.Equal([new(20, 10)], painted);
        Assert.Equal("red white white blue", ColorsAt(picture, 2, 50, 350, 398));
    }

    [Fact]
    public void IsAsFineAsTheScreen()
    {
        Show(100, 50);
        Draw();
        // At two pixels a unit the flag is 200 pixels wide with ends of 10, hence the samples at 8
        // and 192.
        desk.World.Renderer.ScreenSize = new(2000);
        // The old picture serves until the new one is there.
        while (ColorsAt(Draw(), 8, 40, 150, 192) != "red white white blue") { }
        Assert.Equal(2, painted.Count);
    }

    [Fact]
    public void IsPaintedOnceForWhatItGrowsTo()
    {
        var group = desk.Add(new Painting(), 0, 0, 100, 50).GameObject;
        desk.Add(Make(null), 0, 0, 100, 50, group);
        // The group grows from nine tenths to its full size within the frames below, and none of
        // the sizes in between may cost a painting of its own.
        group.Transform.LocalScale = new(0.9f);
        group.Transform.ScaleTo(1, 0.1f);
        for (int frame = 0; frame < 20; frame++)
            Draw();
        Assert.Single(painted);
        // The samples lie close to the edges at 5 and 95, so an end that is stretched or blurred
        // would show.
        Assert.Equal("red white white blue", ColorsAt(Draw(), 4, 6, 94, 96));
    }

    [Fact]
    public void WhatIsSwitchedOffIsPaintedAhead()
    {
        var screen = desk.Add(new Painting(), 0, 0, 200, 50).GameObject;
        screen.SetActive(false);
        desk.Add(Make(null), 0, 0, 100, 50, screen);
        desk.Add(Make(ends: 20), 0, 0, 200, 50, screen);
        desk.World.RunFrame(0, draw: () => { });
        var work = desk.Canvas.Get<Canvas>()!.StartRoutine(PaintingAhead.Of(desk.Canvas));
        while (!work.IsDone)
            desk.Run();
        Assert.Equal([new(100, 50), new(20, 50)], painted);
        // Both sizes are in the list before the screen is switched on, so the count must still be
        // two after it is drawn.
        screen.SetActive(true);
        Draw();
        Assert.Equal(2, painted.Count);
    }

    [Fact]
    public void WhatFadesInWithASceneIsPaintedInItsFirstFrame()
    {
        desk.World.Scenes.Define(
            new SceneDefinition(
                "evening",
                _ =>
                {
                    var canvas = new GameObject("canvas").Add(new Canvas()).GameObject;
                    // Nothing of the flag can be seen at an alpha of zero, yet it must be painted
                    // now and not when the fade begins.
                    canvas.Add(new AlphaGroup { alpha = 0 });
                    new GameObject("flag", canvas).Add(Make(null));
                }
            )
        );
        desk.World.Scenes.Load("evening");
        Draw();
        Assert.Single(painted);
    }

    [Fact]
    public void FollowsTheStateOfItsControl()
    {
        var button = desk.Add(new Button(), 0, 0, 100, 50);
        var face = desk.Add(Make(null), 0, 0, 100, 50, button.GameObject);
        var pressed = new Flag(painted, null) { Middle = SKColors.Lime };
        face.GameObject.Add(new StateLook { pressed = new() { artwork = pressed } });
        desk.Put(50, 25);
        Assert.Equal("red green green blue", ColorsAt(Draw(), 2, 30, 70, 98));
        desk.Lift();
        Assert.Equal("red white white blue", ColorsAt(Draw(), 2, 30, 70, 98));
    }

    private void Show(float width, float height, float? ends = null) =>
        desk.Add(Make(ends), 0, 0, width, height);

    private Painting Make(float? ends) => new() { Artwork = new Flag(painted, ends) };

    private Picture Draw()
    {
        desk.Run();
        return desk.World.Renderer.Capture();
    }

    /// <summary>
    /// Row 5 is used because it crosses even the flag that is just 10 units high.
    /// </summary>
    private static string ColorsAt(Picture picture, params int[] places) =>
        string.Join(' ', places.Select(x => Name((SKColor)picture.PixelAt(x, 5))));

    /// <summary>
    /// A colour that is not exactly one of the four comes out as its number, so a blended pixel
    /// fails the comparison and shows in the message. Lime is the one called green.
    /// </summary>
    private static string Name(SKColor color) =>
        color == SKColors.Red ? "red"
        : color == SKColors.Blue ? "blue"
        : color == SKColors.White ? "white"
        : color == SKColors.Lime ? "green"
        : color.ToString();

    /// <summary>White between a red end and a blue one, 5 units each.</summary>
    private sealed record Flag(List<Vector2> Painted, float? Ends) : Artwork
    {
        public SKColor Middle { get; init; } = SKColors.White;

        public override float? WidthOfEnds(float height) => Ends;

        protected internal override void Paint(SKCanvas canvas, Vector2 size)
        {
            Painted.Add(size);
            Fill(SKColors.Red, 0, 5);
            Fill(Middle, 5, size.X - 5);
            Fill(SKColors.Blue, size.X - 5, size.X);

            void Fill(SKColor color, float from, float to)
            {
                using var paint = new SKPaint { Color = color };
                canvas.DrawRect(new SKRect(from, 0, to, size.Y), paint);
            }
        }
    }
}
