/*
 * Draws a rounded window, bright with a blurred shine around it when lit, dark when not. The shine
 * is painted first, so that the window covers its middle and leaves only the rim.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A window in the paper with light behind it, or none.</summary>
internal sealed record LampWindow(bool IsLit) : PaperPiece
{
    private const float Radius = 34;

    protected override Engine.Drawing.Margins Margins => new(26);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var window = Shapes.RoundRect(box, Radius);
        if (IsLit)
            using (var shine = Paints.Fill(Palette.Amber.Opacity(.55f)).Blur(9))
                canvas.DrawPath(window, shine);
        var (top, bottom) = IsLit
            ? (Palette.Glow, Palette.Hex("#FFC95E"))
            : (Palette.Hex("#1B1450"), Palette.Hex("#2E2372"));
        canvas.Sheet(window, top, bottom, shadow: 0, lip: 0);
        // Comes after the sheet, which would otherwise cover it, and is stronger in the dark
        // window.
        canvas.InnerShadow(
            window,
            IsLit ? Palette.Ember.Opacity(.5f) : Palette.Night0.Opacity(.75f),
            9,
            5
        );
    }
}
