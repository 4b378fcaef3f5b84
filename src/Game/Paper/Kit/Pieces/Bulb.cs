/*
 * Draws a round lamp as wide as its box, with a glow behind it only when it is lit.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A small round lamp.</summary>
public sealed record Bulb(bool IsLit) : PaperPiece
{
    /// <summary>
    /// The glow reaches three radii from the centre, so two beyond the box.
    /// </summary>
    protected override Margins Margins => new(IsLit ? 40 : 0);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        if (IsLit)
            canvas.Glow(box.MidX, box.MidY, radius * 3, Palette.Amber, .9f);
        using var lamp = Shapes.Circle(box.MidX, box.MidY, radius);
        canvas.Fill(lamp, IsLit ? Palette.Glow : Palette.Night3);
    }
}
