using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The light by which one knows what is chosen.</summary>
internal static class Light
{
    private const float Width = 8;

    /// <summary>
    /// A lit sheet behind the box. What lies on it should cast no shadow, or the light would look dirty.
    /// </summary>
    /// <param name="isPale">For what is amber itself.</param>
    public static void Frame(SKCanvas canvas, SKRect box, float radius, bool onPaper, bool isPale)
    {
        using var inner = Shapes.RoundRect(box, radius);
        if (!onPaper)
            using (var glow = Paints.Fill(Palette.Hex("#FF8A3A").Opacity(.8f)).Blur(16))
                canvas.DrawPath(inner, glow);
        box.Inflate(Width, Width);
        using var frame = Shapes.RoundRect(box, radius + Width);
        using var fill = isPale
            ? Paints.Vertical(box.Top, box.Bottom, SKColors.White, Palette.Glow)
            : Skin.Amber.Paint(box);
        canvas.Sheet(
            frame,
            fill,
            lift: 6,
            shadow: .4f,
            lip: .5f,
            shade: onPaper ? Palette.PaperShadow : Palette.Night0
        );
        if (isPale)
            canvas.Stroke(inner, Palette.Ember.Opacity(.55f), 3);
    }
}
