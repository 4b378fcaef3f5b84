using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Filters that multiply a picture's colours, kept for the next frame.</summary>
internal static class Tints
{
    private const int Most = 1024;

    [ThreadStatic]
    private static Dictionary<SKColor, SKColorFilter>? filters;

    /// <summary>Sets the paint up to draw a picture in this tint.</summary>
    public static void Apply(SKPaint paint, SKColorF tint)
    {
        // Fading is left to the paint, so that it needs no new filters.
        paint.ColorF = new SKColorF(0, 0, 0, tint.Alpha);
        var color = (SKColor)tint.WithAlpha(1);
        paint.ColorFilter = color == SKColors.White ? null : FilterFor(color);
    }

    private static SKColorFilter FilterFor(SKColor color)
    {
        filters ??= [];
        if (filters.TryGetValue(color, out var known))
            return known;
        if (filters.Count == Most)
            filters.Clear();
        return filters[color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }
}
