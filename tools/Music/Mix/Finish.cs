using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

/// <summary>Brings the sounds of screens and menus to their loudness and their length.</summary>
public static class Finish
{
    /// <summary>Sounds are recorded with so many seconds before their first beat: consonants come early.</summary>
    public const double Lead = 0.25;

    private const double Silence = -62;
    private const double FirstHeard = -45;
    private const double EarliestConsonant = 0.012;
    private const double LastFade = 0.02;

    /// <param name="cut">After so many seconds it is over, whatever still rings.</param>
    public static StereoSound OneShot(StereoSound sound, double cut, double loudness)
    {
        Master.Process(sound, new(sound.Length), loudness, LastFade);
        var start = StereoSound.SamplesIn(Lead - EarliestConsonant);
        start += sound.Channels.Min(channel =>
            Array.FindIndex(channel[start..], IsAbove(FirstHeard))
        );
        var end = sound.Channels.Max(channel => Array.FindLastIndex(channel, IsAbove(Silence)));
        var longest = StereoSound.SamplesIn(
            Math.Min(cut, (double)sound.Length / StereoSound.SampleRate)
        );
        var trimmed = sound.Part(start, Math.Min(end + 1, start + longest));
        trimmed.FadeOut(LastFade);
        return trimmed;
    }

    private static Predicate<float> IsAbove(double decibels)
    {
        var threshold = Decibels.ToGain(decibels);
        return sample => Math.Abs(sample) > threshold;
    }

    /// <summary>
    /// What still rings at the end belongs over the start, and what comes early over the end. Mastered twice in a row,
    /// the second round begins exactly as it ends.
    /// </summary>
    public static StereoSound Loop(StereoSound sound, double seconds, double loudness)
    {
        var start = StereoSound.SamplesIn(Lead);
        var length = StereoSound.SamplesIn(seconds);
        var round = sound.Part(start, start + length);
        round.Add(sound.Part(start + length, sound.Length));
        round.Add(sound.Part(0, start), start: length - start);
        var twice = new StereoSound(2 * length);
        twice.Add(round);
        twice.Add(round, start: length);
        Master.Process(twice, new(twice.Length), loudness, fadeOut: 0);
        return twice.Part(length, 2 * length);
    }
}
