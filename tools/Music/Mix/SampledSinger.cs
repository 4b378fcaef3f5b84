/*
 * Sings melodies by replaying recorded notes at changed speed, added to a sound the caller owns.
 * Sing shifts the whole melody by octaves towards the recorded keys, then Play picks the nearest
 * region for each note.
 */
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Mix;

/// <summary>Sings with samples as the game will do it, so that the balance with the band can be measured.</summary>
public sealed class SampledSinger(SampleSet samples)
{
    private const double Fade = 0.15;

    private readonly StereoSound recording = samples.Record();

    public void Sing(IReadOnlyList<VocalNote> notes, StereoSound into)
    {
        var away =
            samples.Regions.Average(region => region.Key) - notes.Average(note => note.Pitch);
        // The cast cuts towards zero: a melody 20 semitones below the regions' average rises by
        // 12, one 11 below stays.
        var octaves = 12 * (int)(away / 12);
        foreach (var note in notes)
            Play(note, note.Pitch + octaves, into);
    }

    private void Play(VocalNote note, int key, StereoSound into)
    {
        var region = samples.Regions.MinBy(region => Math.Abs(region.Key - key));
        var speed = Math.Pow(2, (key - region.Key) / 12.0);
        var start = StereoSound.SamplesIn(note.Start);
        var length = StereoSound.SamplesIn(note.Length + Fade);
        var fade = StereoSound.SamplesIn(Fade);
        for (var i = 0; i < length && start + i < into.Length; i++)
        {
            // Higher keys use up their region sooner, and the note stops there instead of running
            // into the next recorded key.
            var source = region.Start + (int)(i * speed);
            if (source >= region.End)
                return;
            var gain = Math.Min(1f, (float)(length - i) / fade);
            into.Left[start + i] += gain * recording.Left[source];
            into.Right[start + i] += gain * recording.Right[source];
        }
    }
}
