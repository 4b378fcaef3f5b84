using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>Somebody who leans over a ledge at the foot of the window and says something. He hops to the music.</summary>
public sealed class Neighbour : Component, BeatTickListener
{
    private const string Cast = "characters/standing#";

    /// <summary>Of the figure; its feet are hidden behind the ledge.</summary>
    private static readonly Vector2 Stature = new(116, 81);
    private const float Hidden = 13;

    /// <summary>How much of the room is his. His hands may reach further.</summary>
    private const float Elbows = 74;
    private const float Words = 400;
    private const float BubbleHeight = 40;

    /// <summary>In units, degrees and seconds.</summary>
    private const float Height = 6,
        Lean = 5,
        Hop = 0.32f;

    private float time = Hop;
    private int side = 1;

    public required Image figure;
    public required Label words;

    /// <param name="align">0 has him at the left edge, 0.5 in the middle.</param>
    public static Neighbour Add(GameObject parent, float height, float align)
    {
        var row = new GameObject("neighbour", parent);
        row.Add<Rectangle>().SizeOffset = new(0, height);
        row.Across(Anchor.Bottom, Space.Edge, Space.Edge);
        row.Add(new Row { Align = new(align, 0.5f), Spacing = new(8, 0) });
        var place = new GameObject("place", row);
        place.Add<Rectangle>().SizeOffset = new(Elbows, height);
        var figure = place.AddPicture(Stature).At(Anchor.Bottom, 0, -Hidden);
        figure.Rectangle.Pivot = Anchor.Bottom;
        var bubble = row.AddPiece("bubble", new(0, BubbleHeight), new Bubble());
        bubble.Rectangle.FitWidth = true;
        bubble.Rectangle.GivesWay = true;
        bubble.GameObject.Add(new Row { Padding = new(18, 0), Align = new(0.5f) });
        var words = bubble.GameObject.AddLabel("", TextStyle.Name with { Size = 19 });
        return row.Add(new Neighbour { figure = figure, words = words });
    }

    public void Say(string who, string says)
    {
        figure.Sprite = World.Resources.Load<Sprite>(Cast + who);
        words.Say(() => says.Translated());
    }

    public void Tick(int bpm) => (time, side) = (0, -side);

    protected override void OnWake() => NightTown.Invite(GameObject);

    protected override void OnFrame()
    {
        time = MathF.Min(Hop, time + Clock.UnscaledFrameTime);
        float way = time / Hop;
        figure.Rectangle.AnchoredPosition = new(0, Height * 4 * way * (1 - way) - Hidden);
        figure.Transform.LocalRotation = side * Lean * (2 * way - 1);
    }

    /// <summary>A strip of paper whose corner points at who speaks, at its left.</summary>
    private sealed record Bubble : PaperPiece
    {
        private const float Tip = 22;

        protected override Margins Margins => new(50, 60, 50, 40);

        protected override float? Ends(float height) => height + 90;

        protected override void Cut(SKCanvas canvas, SKRect box)
        {
            using var strip = Shapes.RoundRect(box, box.Height / 2);
            using var corner = Shapes.RoundPolygon(
                5,
                (box.Left + 8, box.MidY - 14),
                (box.Left - Tip, box.MidY + 16),
                (box.Left + 26, box.MidY + 22)
            );
            using var bubble = Scissors.Union(strip, corner);
            using var paper = Skin.Paper.Paint(box);
            canvas.Sheet(bubble, paper, lift: 6, shadow: .5f, lip: .7f);
        }
    }
}

/// <summary>A ledge to lean on.</summary>
internal sealed record Sill : PaperPiece
{
    protected override Margins Margins => new(20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var plank = Shapes.RoundRect(box, 6);
        canvas.Sheet(plank, "#7B55BA", "#4A3596", lift: -5, shadow: .55f, lip: .35f);
    }
}
