/*
 * Describes one equaliser step as a value and applies it to both channels of a sound, building the
 * matching filter from the shape.
 */
namespace Lanternfall.Music.Sound;

public enum ToneShape
{
    LowCut,
    HighCut,
    LowShelf,
    HighShelf,
    Bell,
}

/// <summary>One turn of an equaliser's knobs.</summary>
public readonly record struct Tone(ToneShape Shape, double Frequency, double Decibels)
{
    public void Apply(StereoSound sound)
    {
        // Each channel gets a filter of its own, so nothing remembered from the left colours the
        // right.
        foreach (var channel in sound.Channels)
            MakeFilter().Filter(channel);
    }

    /// <summary>
    /// The cuts ignore Decibels, and a shape without an arm here becomes a bell.
    /// </summary>
    private Biquad MakeFilter() =>
        Shape switch
        {
            ToneShape.LowCut => Biquad.LowCut(Frequency),
            ToneShape.HighCut => Biquad.HighCut(Frequency),
            ToneShape.LowShelf => Biquad.LowShelf(Frequency, Decibels),
            ToneShape.HighShelf => Biquad.HighShelf(Frequency, Decibels),
            _ => Biquad.Bell(Frequency, Decibels),
        };
}
