using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>How pictures are read when they are drawn larger or smaller than they are.</summary>
internal static class Sampling
{
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Reads from halved copies, so that nothing flickers; it would blur what is only a little smaller.</summary>
    private static readonly SKSamplingOptions Shrunk = new(
        SKFilterMode.Linear,
        // Mixing two of them looks hardly better, and takes ten times as long without a graphics card.
        SKMipmapMode.Nearest
    );

    /// <summary>In bytes. Too little of it, and the halved copies of all sheets in sight are made anew in every frame.</summary>
    private const long RoomForCopies = 256 << 20;

    static Sampling() => SKGraphics.SetResourceCacheTotalByteLimit(RoomForCopies);

    /// <summary>Below half of the size, pixels would be skipped.</summary>
    public static bool IsShrunk(in Matrix3x2 pixelsToTarget) =>
        MathF.Abs(pixelsToTarget.GetDeterminant()) < 0.25f;

    public static SKSamplingOptions For(bool isShrunk) => isShrunk ? Shrunk : Smooth;
}
