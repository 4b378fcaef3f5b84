/*
 * Draws a round lamp, glowing in amber when it is lit and pale when it is not.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>One of ten lamps that tell the volume.</summary>
internal sealed record VolumeLamp(bool IsLit) : PaperPiece
{
    /// <summary>
    /// Room around the circle for the shine, which the blur spreads past its edge.
    /// </summary>
    protected override Margins Margins => new(22);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var lamp = Shapes.Circle(box.MidX, box.MidY, box.Width / 2);
        // Drawn before the lamp, so that only the glow around it remains visible.
        if (IsLit)
            using (var shine = Paints.Fill(Palette.Amber.Opacity(.8f)).Blur(7))
                canvas.DrawPath(lamp, shine);
        var (top, bottom) = IsLit
            ? (Palette.Amber, Palette.Ember)
            : (Palette.Hex("#F0D6AE"), Palette.Hex("#E4C79B"));
        canvas.Sheet(lamp, top, bottom, shadow: 0, lip: 0);
    }
}
