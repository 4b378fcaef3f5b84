using Lanternfall.Engine.Scenes;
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

    /// <summary>Two ways to the same scale may end a hair's breadth apart.</summary>
    private const float Steps = 1 << 14;

    /// <summary>How many pixels the canvas has for a unit.</summary>
    public static float ScaleOf(SKCanvas canvas) => Round(Measure(canvas));

    /// <summary>How many pixels something on the screen has for a unit, even while it is switched off.</summary>
    public static float ScaleOf(Transform one) => Round(Measure(one));

    /// <summary>
    /// How many it will have when all around it has stopped growing or shrinking: what appears in motion is then painted
    /// once.
    /// </summary>
    public static float ScaleAtRest(Graphic graphic, SKCanvas canvas) =>
        ScaleAtRest(graphic, Measure(canvas));

    /// <summary>The same for something on the screen, before it is drawn.</summary>
    public static float ScaleAtRest(Graphic graphic) =>
        ScaleAtRest(graphic, Measure(graphic.Transform));

    private static float ScaleAtRest(Graphic graphic, float now)
    {
        float rest = now;
        for (var one = graphic.GameObject; one != null; one = one.Parent)
            if (one.World.Tweens.ScaleToCome(one.Transform) is > 0 and var end)
                rest *= end / MathF.Abs(one.Transform.LocalScale.X);
        return Round(Serves(now / rest) ? rest : now);
    }

    /// <param name="paintedAt">The scale that it was painted for.</param>
    /// <param name="before">The scale of the last frame.</param>
    public static bool IsWorn(float paintedAt, float before, float now)
    {
        float grown = now / paintedAt;
        return grown != 1 && (now == before || !Serves(grown));
    }

    /// <summary>Whether a picture may for a moment be shown so many times as large as it was painted.</summary>
    public static bool Serves(float grown) => grown is >= LeastShrunk and <= MostGrown;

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

    private static float Measure(Transform one) =>
        new Vector2(one.World.M11, one.World.M12).Length();

    private static float Measure(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        return new Vector2(matrix.ScaleX, matrix.SkewY).Length();
    }

    private static float Round(float scale) => MathF.Round(scale * Steps) / Steps;
}
