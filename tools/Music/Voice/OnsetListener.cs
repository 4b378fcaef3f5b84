/*
 * Measures how late a sung note is felt after its written start. The constructor filters the voice
 * once and stores running sums of its energy, so that LevelAt can give the level around any time
 * with one subtraction. LatenessOf scans those levels around a note.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Voice;

/// <summary>
/// A syllable is felt on the beat not when the lips open, but halfway from the consonant to the vowel's full strength.
/// </summary>
public sealed class OnsetListener
{
    private const double Search = 0.07;
    private const double Window = 0.018;
    private const double Step = 0.0005;

    private readonly double[] sums;

    public OnsetListener(float[] voice)
    {
        var lowCut = Biquad.LowCut(300);
        var highCut = Biquad.HighCut(3400);
        sums = new double[voice.Length + 1];
        for (var i = 0; i < voice.Length; i++)
        {
            var sample = highCut.Next(lowCut.Next(voice[i]));
            sums[i + 1] = sums[i] + sample * sample;
        }
    }

    public double LatenessOf(VocalNote note)
    {
        var after = Math.Min(Search, note.Length * 0.6);
        var steps = (int)((Search + after) / Step);
        var levels = Enumerable
            .Range(0, steps)
            .Select(i => LevelAt(note.Start - Search + i * Step))
            .ToArray();
        // The peak is sought only from the note's start on, so a loud previous note is not
        // mistaken for it. A note of length 0 leaves nothing to search, and Max throws.
        var firstInside = (int)(Search / Step);
        var peak = levels[firstInside..].Max();
        var rise = Array.FindIndex(levels, firstInside, level => level == peak);
        var halfway = (levels[..rise].Min() + peak) / 2;
        // Walks back from the peak to the halfway level, 0.6 for a dip of 0.2 and a peak of 1. A
        // negative result means the note is early.
        while (rise > 0 && levels[rise] > halfway)
            rise--;
        return rise * Step - Search;
    }

    private double LevelAt(double centre)
    {
        // Clamping makes times outside the voice count as silence.
        var start = Math.Clamp(StereoSound.SamplesIn(centre - Window / 2), 0, sums.Length - 1);
        var end = Math.Clamp(StereoSound.SamplesIn(centre + Window / 2), 0, sums.Length - 1);
        return Math.Sqrt(Math.Max(0, sums[end] - sums[start]));
    }
}
