/*
 * Draws a bar of two colours in a paper frame and hangs a spark where they meet. Add makes the bar
 * and places the spark, while Cut paints the colours; both count Mine from the right end, so a
 * change of direction has to be made in both. Mine is a part from 0 to 1 and is not clamped.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>How something is shared between two sides, in a frame of paper. A spark marks where they meet.</summary>
/// <param name="Mine">The player's share, from the right end.</param>
internal sealed record TwoShares(SKColor Theirs, SKColor Ours, float Mine) : PaperPiece
{
    private const float Rim = 8;

    protected override Margins Margins => new(40);

    public static GameObject Add(
        GameObject parent,
        float width,
        (SKColor Theirs, SKColor Ours) colors,
        float mine
    )
    {
        const float spark = 34;
        var bar = parent
            .AddPiece("shares", new(width, 26), new TwoShares(colors.Theirs, colors.Ours, mine))
            .GameObject;
        // Half the spark is taken off so that its middle marks the place: with width 300 and a
        // share of .25 it starts 58 from the right and is centred on 75.
        bar.AddPiece("spark", new(spark), new Spark()).At(Anchor.Right, width * mine - spark / 2);
        return bar;
    }

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using (var frame = Shapes.Pill(box))
            canvas.Sheet(frame, Palette.Paper, Palette.PaperLow, lift: 8, lip: .6f);
        // A negative inflation shrinks the box on every side, so a bar 26 high keeps 10 for the
        // colours.
        box.Inflate(-Rim, -Rim);
        using var bar = Shapes.Pill(box);
        float border = box.Right - box.Width * Mine;
        // The player's colour fills the whole bar first; the other side is then painted over its
        // left part, clipped to the pill so that the ends stay round.
        canvas.Sheet(bar, Lighten(Ours), Ours, shadow: 0, lip: 0);
        using var theirs = Paints.Vertical(box.Top, box.Bottom, Lighten(Theirs), Theirs);
        using var shine = Paints.Fill(SKColors.White.Opacity(.45f));
        canvas.Inside(
            bar,
            () =>
            {
                canvas.DrawRect(box.Left, box.Top, border - box.Left, box.Height, theirs);
                canvas.DrawRect(box.Left, box.Top + 3, box.Width, 4, shine);
            }
        );
    }

    private static SKColor Lighten(SKColor color) => Palette.Mix(color, SKColors.White, .45f);
}
