using Lanternfall.Music.Score;

namespace Lanternfall.Music.Band;

/// <summary>
/// Living players are uneven, but together: the whole band leans the same way on a beat, and only then is each player a
/// little loose.
/// </summary>
public sealed class Feel(Clock clock, int seed)
{
    private const double SharedLean = 0.003;
    private const double Unevenness = 0.06;

    private readonly Random random = new(seed);

    public double SecondsAt(double beat, double looseness)
    {
        var lean = SharedLean * Math.Sin(beat * 2.4);
        return Math.Max(0, clock.SecondsAt(beat) + lean + looseness * Between(-1, 1));
    }

    public double Strength(double strength) =>
        Math.Clamp(strength * (1 + Unevenness * Between(-1, 1)), 0.05, 1);

    private double Between(double low, double high) => low + (high - low) * random.NextDouble();
}
