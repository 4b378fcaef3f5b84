using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Keeps pictures sharp that were painted for one scale. While something grows or shrinks, the picture that is there
/// serves; it is painted anew when it has come to rest.
/// </summary>
internal static class Sharpness
{
    private const float LeastShrunk = 0.4f;
    private const float MostGrown = 1.4f;

    /// <summary>How many pixels the canvas has for a unit.</summary>
    public static float ScaleOf(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        return new Vector2(matrix.ScaleX, matrix.SkewY).Length();
    }

    /// <param name="paintedAt">The scale that it was painted for.</param>
    /// <param name="before">The scale of the last frame.</param>
    public static bool IsWorn(float paintedAt, float before, float now)
    {
        float grown = now / paintedAt;
        return grown != 1 && (now == before || grown is < LeastShrunk or > MostGrown);
    }

    /// <summary>Pixel on pixel nothing is blurred. Does nothing to what is turned.</summary>
    public static void StandOnPixels(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        if (matrix is not { SkewX: 0, SkewY: 0 })
            return;
        matrix.TransX = MathF.Round(matrix.TransX);
        matrix.TransY = MathF.Round(matrix.TransY);
        canvas.SetMatrix(matrix);
    }
}
