using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>Somebody who leans over a ledge at the foot of the window and says something. He hops to the music.</summary>
public sealed class Neighbour : Component
{
    /// <summary>Of the figure, as shares of the room's height. Its feet are hidden behind the ledge, and its hands may reach out.</summary>
    private static readonly Vector2 Stature = new(1.93f, 1.35f);
    private const float Hidden = 0.21f,
        Elbows = 1.23f;
    private const float BubbleHeight = 40;

    /// <summary>In units, degrees and seconds.</summary>
    private const float Height = 6,
        Lean = 5,
        Hop = 0.32f;

    private float time = Hop;
    private int side = 1;

    /// <summary>He comes when he is read, which holds up no frame.</summary>
    private string expected = "";
    private Task? reading;

    public required Image figure;
    public required Label words;

    /// <summary>The height of his feet.</summary>
    public required float ground;

    /// <param name="align">0 has him at the left edge, 0.5 in the middle.</param>
    public static Neighbour Add(GameObject parent, float height, float align)
    {
        var row = new GameObject("neighbour", parent);
        row.Add<Rectangle>().SizeOffset = new(0, height);
        row.Across(Anchor.Bottom, Space.Edge, Space.Edge);
        row.Add(new Row { Align = new(align, 0.5f), Spacing = new(8, 0) });
        var place = new GameObject("place", row);
        place.Add<Rectangle>().SizeOffset = new(height * Elbows, height);
        var figure = place.AddPicture(height * Stature);
        figure.Rectangle.AnchorMin = figure.Rectangle.AnchorMax = Anchor.Bottom;
        figure.Rectangle.Pivot = Anchor.Bottom;
        var bubble = row.AddPiece("bubble", new(0, BubbleHeight), new Bubble());
        bubble.Rectangle.FitWidth = true;
        bubble.Rectangle.GivesWay = true;
        bubble.GameObject.Add(new Row { Padding = new(18, 0), Align = new(0.5f) });
        var words = bubble.GameObject.AddLabel("", TextStyle.Name with { Size = 19 });
        return row.Add(
            new Neighbour
            {
                figure = figure,
                words = words,
                ground = -height * Hidden,
            }
        );
    }

    public void Say(string who, string says)
    {
        Leave();
        expected = who;
        words.Say(() => says.Translated());
    }

    /// <summary>Nobody is seen, and no picture kept.</summary>
    public void Leave()
    {
        expected = "";
        reading = null;
        figure.Sprite = null;
        figure.IsEnabled = false;
    }

    protected override void OnEnabled() => Pulse.Beat.Add(StartHop);

    protected override void OnDisabled() => Pulse.Beat.Remove(StartHop);

    protected override void OnFrame()
    {
        if (expected != "")
            Come();
        time = MathF.Min(Hop, time + Clock.UnscaledFrameTime);
        float way = time / Hop;
        figure.Rectangle.AnchoredPosition = new(0, ground + Height * 4 * way * (1 - way));
        figure.Transform.LocalRotation = side * Lean * (2 * way - 1);
    }

    /// <summary>To the other side each time.</summary>
    private void StartHop(int tempo) => (time, side) = (0, -side);

    private void Come()
    {
        reading ??= World.Resources.Preload<Sprite>(Dancer.StandingPathOf(expected));
        if (!reading.IsCompleted)
            return;
        figure.Sprite = Dancer.StandingOf(expected);
        figure.IsEnabled = true;
        (expected, reading) = ("", null);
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
