/*
 * Sings a list of notes into one buffer of samples. Render splits the notes into phrases at the
 * pauses, renders these in parallel and adds them up in one thread. Each phrase is sung several
 * times: OnsetListener measures how late the notes sound, and the next attempt starts them earlier
 * by that measure. Each attempt sends the folds' sound through a new VocalTract and then lays the
 * puffs over it.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Voice;

public sealed class VoiceRenderer(Singer singer, int seed)
{
    private const double Loudness = 0.2;
    private const double BreathingPause = 0.4;
    private const double Margin = 0.25;
    private const int Rehearsals = 3;

    public float[] Render(IReadOnlyList<VocalNote> notes, int length)
    {
        var voice = new float[length];
        // A seed from the phrase's place, not from a shared Random, keeps the noise independent of
        // how the threads run.
        var phrases = SplitAtPauses(notes)
            .AsParallel()
            .AsOrdered()
            .Select(
                (phrase, i) =>
                {
                    // Who sings on the first beat breathes in before the song begins.
                    var start = phrase[0].Start - Margin;
                    var moved = phrase
                        .Select(note => note with { Start = note.Start - start })
                        .ToArray();
                    return (
                        Start: StereoSound.SamplesIn(start),
                        Sound: RenderPhrase(moved, seed + i * 100)
                    );
                }
            );
        // A phrase with a negative start loses the samples before the song. Phrases are added, not
        // copied, because their margins can overlap: 0.25 on both sides of a pause of 0.45 share
        // 0.05.
        foreach (var (start, sound) in phrases)
            for (var i = Math.Max(0, -start); i < sound.Length && start + i < length; i++)
                voice[start + i] += sound[i];
        return voice;
    }

    private static List<List<VocalNote>> SplitAtPauses(IReadOnlyList<VocalNote> notes)
    {
        var phrases = new List<List<VocalNote>>();
        foreach (var note in notes)
        {
            // Expects notes in order of time. After an end at 2.0, a note at 2.3 continues the
            // phrase and one at 2.5 opens another.
            if (phrases.Count == 0 || note.Start - phrases[^1][^1].End > BreathingPause)
                phrases.Add([]);
            phrases[^1].Add(note);
        }
        return phrases;
    }

    /// <summary>
    /// Low notes, and vowels that open slowly, are heard late. So singers rehearse and start such notes earlier.
    /// </summary>
    private float[] RenderPhrase(VocalNote[] notes, int phraseSeed)
    {
        var early = new double[notes.Length];
        for (var rehearsal = 0; rehearsal < Rehearsals; rehearsal++)
        {
            var listener = new OnsetListener(Sing(notes, early, phraseSeed));
            // Lateness is measured against the written notes, so each round corrects what the last
            // one left. A note 0.03 late moves by 0.024 first; one 0.1 late stops at the limit of
            // 0.05.
            for (var i = 0; i < notes.Length; i++)
                early[i] = Math.Clamp(early[i] + 0.8 * listener.LatenessOf(notes[i]), -0.01, 0.05);
        }
        return Sing(notes, early, phraseSeed);
    }

    private float[] Sing(VocalNote[] notes, double[] early, int phraseSeed)
    {
        // The same seed in each rehearsal repeats the same random numbers, so attempts differ by
        // their timing. Folds draw before puffs, and swapping them would change the noise.
        var random = new Random(phraseSeed);
        var advanced = notes.Select((note, i) => note with { Start = note.Start - early[i] });
        var performance = new Performance(singer, [.. advanced]);
        var folds = new VocalFolds(singer, performance, random).Render(
            StereoSound.SamplesIn(notes[^1].End + Margin)
        );
        var voice = Shape(folds, performance);
        foreach (var puff in performance.Puffs)
            Blow(puff, voice, random);
        return voice;
    }

    private float[] Shape(FoldsSound folds, Performance performance)
    {
        var tract = new VocalTract(singer);
        var voice = new float[folds.Voice.Length];
        for (var i = 0; i < voice.Length; i++)
        {
            // Hertz holds one pitch per movement. The first sample always lands here, so the tract
            // is tuned before it sounds.
            if (i % VocalFolds.SamplesPerMovement == 0)
            {
                var time = (double)i / StereoSound.SampleRate;
                tract.Follow(
                    performance.Mouth.At(time),
                    folds.Hertz[i / VocalFolds.SamplesPerMovement]
                );
            }
            voice[i] = (float)(Loudness * tract.Next(folds.Voice[i]));
        }
        return voice;
    }

    private void Blow(Puff puff, float[] voice, Random random)
    {
        var resonance = Biquad.BandPass(puff.Pitch * singer.FormantScale, 1.2);
        var start = StereoSound.SamplesIn(puff.Time);
        var decay = StereoSound.SamplesIn(0.005);
        // After six decays, 30 ms, the envelope is down to about 0.0025, so stopping there makes
        // no audible edge. The first 20 samples fade in.
        for (var i = 0; i < decay * 6 && start + i < voice.Length; i++)
        {
            var envelope = Math.Min(1, i / 20.0) * Math.Exp(-(double)i / decay);
            var noise = random.NextDouble() * 2 - 1;
            voice[start + i] += (float)(
                Loudness * puff.Loudness * envelope * resonance.Next(noise)
            );
        }
    }
}
