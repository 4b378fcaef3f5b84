/*
 * Describes a mouth position by its resonances and blends between two positions.
 */
namespace Lanternfall.Music.Voice;

/// <summary>Resonances in hertz, for a grown man's vocal tract; each singer scales them.</summary>
public readonly record struct MouthShape(
    double F1,
    double F2,
    double F3,
    double F4,
    double Nasality = 0
)
{
    public static MouthShape Blend(MouthShape from, MouthShape to, double share) =>
        new(
            BlendPitch(from.F1, to.F1, share),
            BlendPitch(from.F2, to.F2, share),
            BlendPitch(from.F3, to.F3, share),
            BlendPitch(from.F4, to.F4, share),
            from.Nasality + (to.Nasality - from.Nasality) * share
        );

    /// <summary>
    /// Blends by ratio, as pitch is heard: halfway from 400 to 1600 is 800, not 1000. Both ends
    /// must be above zero, which is why Nasality is blended linearly instead.
    /// </summary>
    private static double BlendPitch(double from, double to, double share) =>
        from * Math.Pow(to / from, share);
}
