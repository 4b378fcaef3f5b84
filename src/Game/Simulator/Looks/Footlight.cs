/*
 * Draws the light of one pad as blurred cones that widen from the bottom of the box to its top. An
 * unlit pad gets one faint cone; a lit one gets three, from wide and dark to narrow and light,
 * each painted over the last.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Simulator;

/// <summary>Light that a pad throws up to the singer.</summary>
internal sealed record Footlight(int Lane, bool IsLit) : PaperPiece
{
    /// <summary>
    /// The widest cone has a half of 0.54, so it passes each side of the box by 0.04 of the width,
    /// and the blur spreads beyond that.
    /// </summary>
    protected override Margins Margins => new(80);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        if (!IsLit)
        {
            CutCone(canvas, box, 0.4f, Palette.Lane[Lane], 0.2f);
            return;
        }
        CutCone(canvas, box, 0.54f, Palette.LaneDark[Lane], 0.55f);
        CutCone(canvas, box, 0.4f, Palette.Lane[Lane], 0.6f);
        CutCone(canvas, box, 0.16f, Palette.LaneLight[Lane], 0.75f);
    }

    /// <param name="half">Of its width where it ends, as a share of the whole.</param>
    private static void CutCone(
        SKCanvas canvas,
        SKRect box,
        float half,
        SKColor colour,
        float strength
    )
    {
        // The foot does not depend on the box: a half of 0.4 gives 80 to each side, 160 in all,
        // while the top spans 0.8 of the box's width.
        float foot = 200 * half;
        using var cone = Shapes.RoundPolygon(
            10,
            (box.MidX - foot, box.Bottom),
            (box.MidX - box.Width * half, box.Top),
            (box.MidX + box.Width * half, box.Top),
            (box.MidX + foot, box.Bottom)
        );
        // Clear at the top and strongest at the foot: a strength of 0.6 runs from 0 through 0.27
        // to 0.6.
        using var light = Paints
            .Vertical(
                box.Top,
                box.Bottom,
                colour.Opacity(0),
                colour.Opacity(strength * 0.45f),
                colour.Opacity(strength)
            )
            .Blur(24);
        canvas.DrawPath(cone, light);
    }
}
