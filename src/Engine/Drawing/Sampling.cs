using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>How pictures are read when they are drawn larger or smaller than they are.</summary>
internal static class Sampling
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Keeps the lines of figures sharp in large windows. It takes several times as long as the smooth way.</summary>
    private static readonly SKSamplingOptions Sharp = new(SKCubicResampler.CatmullRom);

    /// <summary>Reads from halved copies, so that nothing flickers; it would blur what is only a little smaller.</summary>
    public static readonly SKSamplingOptions Shrunk = new(
        SKFilterMode.Linear,
        // Mixing two of them looks hardly better, and takes ten times as long without a graphics card.
        SKMipmapMode.Nearest
    );

    /// <summary>In bytes. Too little of it, and the halved copies of all sheets in sight are made anew in every frame.</summary>
    private const long RoomForCopies = 256 << 20;

    static Sampling() => SKGraphics.SetResourceCacheTotalByteLimit(RoomForCopies);

    /// <param name="part">What is drawn of the picture, in its pixels.</param>
    /// <param name="isUrgent">The processor draws it in every frame.</param>
    public static SKSamplingOptions For(
        SKRect part,
        in Matrix3x2 pixelsToTarget,
        bool isUrgent = false
    ) =>
        MathF.Abs(pixelsToTarget.GetDeterminant()) switch
        {
            // Below half of the size, pixels would be skipped.
            < 0.25f => Shrunk,
            > 2.5f and < 9 when !isUrgent && IsFigure(part) => Sharp,
            _ => Smooth,
        };

    /// <summary>Told by its size: scenery is larger, and sparks and glows are smaller.</summary>
    private static bool IsFigure(SKRect part) =>
        part.Width * part.Height is > 160 * 160 and < 600 * 600;
}
