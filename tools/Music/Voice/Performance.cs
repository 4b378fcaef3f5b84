/*
 * Plans a whole vocal line as timelines that VocalFolds and others can read by time. The
 * constructor sings the notes in order, and each note adds its onset, breath and pitch, then
 * either closes towards a connected next note or finishes by its coda. Timeline.Add drops points
 * at or after the new time, so notes must come sorted and each method must add its points in order
 * of time, or earlier plans vanish.
 */
namespace Lanternfall.Music.Voice;

/// <summary>Turns notes into the movements of a singer's mouth, breath and vocal folds.</summary>
public sealed class Performance
{
    /// <summary>
    /// Notes less than this many seconds apart are sung as connected.
    /// </summary>
    private const double Legato = 0.03;
    private const double LongNote = 0.32;
    private const double LargestShareClosed = 0.3;
    /// <summary>
    /// The level a note settles at, relative to its attack; VocalFolds also measures from it how
    /// hard the voice presses.
    /// </summary>
    public const double Sustain = 0.8;
    private const double Swell = 0.35;
    private const double FullSwellLength = 1.2;
    private const double FallInSemitones = 4;

    private readonly Singer singer;

    public Performance(Singer singer, IReadOnlyList<VocalNote> notes)
    {
        this.singer = singer;
        for (var i = 0; i < notes.Count; i++)
            Sing(notes[i], i > 0 ? notes[i - 1] : null, i + 1 < notes.Count ? notes[i + 1] : null);
    }

    public Timeline<MouthShape> Mouth { get; } = new(Phonemes.Vowels["eh"], MouthShape.Blend);
    public Timeline<double> Pitch { get; } = new(60, Blend);
    public Timeline<double> Loudness { get; } = new(0, Blend);
    public Timeline<double> Breath { get; } = new(0, Blend);
    public Timeline<double> Emphasis { get; } = new(0, Blend);
    public Timeline<double> Vibrato { get; } = new(0, Blend);
    public List<Puff> Puffs { get; } = [];

    private static double Blend(double from, double to, double share) => from + (to - from) * share;

    private static bool IsLong(VocalNote note) => note.Length >= LongNote;

    private static double LoudnessOf(VocalNote note) => 1 + 0.35 * note.Emphasis;

    /// <summary>Short notes leave no time for the second half of a vowel such as "ow".</summary>
    private static MouthShape VowelEnd(VocalNote note) =>
        IsLong(note) ? note.Syllable.Glide : note.Syllable.Vowel;

    /// <summary>
    /// On quick notes the consonant may take only 30% of the time between starts: an "m" wants 0.08
    /// s, but gets 0.06 s when the notes start 0.2 s apart.
    /// </summary>
    private static double ClosedSeconds(VocalNote note, VocalNote? previous) =>
        previous is null
            ? note.Syllable.Onset.Closed
            : Math.Min(
                note.Syllable.Onset.Closed,
                LargestShareClosed * (note.Start - previous.Start)
            );

    private void Sing(VocalNote note, VocalNote? previous, VocalNote? next)
    {
        // The same gap test as for next below, so a note either was closed towards by its
        // predecessor or starts fresh after a finished one.
        var connected =
            previous is not null && note.Start - previous.End < Legato ? previous : null;
        var closing = note.Start - ClosedSeconds(note, previous);
        ShapeOnset(note, closing, isFresh: connected is null);
        VoiceOnset(note, closing, isFresh: connected is null);
        Breathe(note);
        Tune(note, connected);
        if (next is not null && next.Start - note.End < Legato)
            CloseFor(next, note);
        else
            Finish(note);
    }

    private void ShapeOnset(VocalNote note, double closing, bool isFresh)
    {
        var onset = note.Syllable.Onset;
        var closed = onset.Before(note.Syllable.Vowel);
        // After a gap the mouth takes its shape before the loudness starts to rise. A connected
        // note skips this, because CloseFor has already planned the movement up to closing.
        if (isFresh)
            Mouth.Add(closing - 0.02, closed);
        Mouth.Add(closing, closed);
        Mouth.Add(note.Start - 0.002, closed);
        Mouth.Add(note.Start + Math.Min(onset.Opening, note.Length * 0.4), note.Syllable.Vowel);
    }

    private void VoiceOnset(VocalNote note, double closing, bool isFresh)
    {
        var loudness = LoudnessOf(note);
        var murmur = note.Syllable.Onset.Murmur * loudness;
        if (isFresh)
            Loudness.Add(closing - 0.01, 0);
        // The murmur holds while the mouth is closed, and full loudness arrives 9 ms after the
        // start.
        Loudness.Add(closing + 0.004, murmur);
        Loudness.Add(note.Start - 0.004, murmur);
        Loudness.Add(note.Start + 0.009, loudness);
        // A syllable that decays at once bounces; one that stays level drones.
        Loudness.Add(note.Start + Math.Min(0.11, note.Length * 0.6), loudness * Sustain);
        // This lands after the decay above, since even the shortest long note gives 0.32 × 0.6 =
        // 0.192 s, later than 0.11 s. A note of 1.2 s or more swells to 1.15 times its loudness.
        if (IsLong(note))
            Loudness.Add(
                note.Start + note.Length * 0.6,
                loudness * (Sustain + Swell * Math.Min(1, note.Length / FullSwellLength))
            );
        Emphasis.Add(closing, note.Emphasis);
    }

    private void Breathe(VocalNote note)
    {
        var onset = note.Syllable.Onset;
        // The air is let go before the beat so that the voice can set in on it: a "t" bursts 45 ms
        // early. An onset without breath bursts at the start itself.
        var release = note.Start - onset.Breath;
        if (onset.Burst > 0)
            Puffs.Add(new(release, onset.BurstPitch, onset.Burst * LoudnessOf(note)));
        if (onset.Breath == 0)
            return;
        Breath.Add(release - 0.004, 0);
        Breath.Add(release + 0.006, 1);
        Breath.Add(note.Start, 0.8);
        Breath.Add(note.Start + 0.02, 0);
    }

    private void Tune(VocalNote note, VocalNote? connected)
    {
        const double shortestScooped = 0.12;
        const double writtenScoop = 2;
        // Scoops grow with length, from nothing at 0.12 s to the singer's full scoop at 0.32 s. A
        // note of 0.22 s gets half: with 80 cents, 0.4 semitones.
        var time = Math.Clamp((note.Length - shortestScooped) / (LongNote - shortestScooped), 0, 1);
        var scoop = note.ScoopsUp ? writtenScoop : time * singer.ScoopCents / 100;
        var arrival =
            note.ScoopsUp ? 0.13
            : IsLong(note) ? 0.08
            : 0.03;
        // Pins the old pitch until just before the change; otherwise the voice would slide through
        // the whole previous note.
        if (connected is not null)
            Pitch.Add(note.Start - 0.03, connected.Pitch);
        Pitch.Add(note.Start - 0.004, note.Pitch - scoop);
        Pitch.Add(note.Start + Math.Min(arrival, note.Length * 0.35), note.Pitch);

        Vibrato.Add(note.Start, 0);
        if (!IsLong(note))
            return;
        // Long notes start straight and reach full vibrato after 0.55 s.
        Vibrato.Add(note.Start + 0.18, 0);
        Vibrato.Add(note.Start + 0.55, 1);
    }

    private void CloseFor(VocalNote next, VocalNote note)
    {
        // Must match the closing time that Sing computes for the next note, because that note's
        // first points follow directly on these.
        var closing = next.Start - ClosedSeconds(next, note);
        Mouth.Add(closing - Math.Min(0.03, note.Length * 0.2), VowelEnd(note));
        Loudness.Add(closing - 0.012, Sustain * LoudnessOf(note));
    }

    private void Finish(VocalNote note)
    {
        // Stopping short of the written end leaves a small gap before the next note.
        var end = note.Start + note.Length * (IsLong(note) ? 0.96 : 0.88);
        var loudness = Sustain * LoudnessOf(note);
        if (note.Syllable.Coda == Coda.Hummed)
            Hum(note, end, loudness);
        else
            Release(note, end, loudness);
        Loudness.Add(end, 0);
        // On a long note that ends before 0.55 s this replaces the planned point, so a note of 0.4
        // s reaches full vibrato at 0.384 s.
        Vibrato.Add(end, IsLong(note) ? 1 : 0);

        // The pitch is held until here and, on a fall, drops 4 semitones by the end: a note of 1 s
        // falls from 0.80 to 0.96 s.
        Pitch.Add(note.FallsOff ? end - Math.Min(0.16, note.Length * 0.4) : end, note.Pitch);
        if (note.FallsOff)
            Pitch.Add(end, note.Pitch - FallInSemitones);
    }

    private void Release(VocalNote note, double end, double loudness)
    {
        var isStopped = note.Syllable.Coda == Coda.Stopped;
        var release = isStopped ? 0.018 : Math.Min(0.07, note.Length * 0.35);
        Mouth.Add(end - release * 1.5, VowelEnd(note));
        // The coda keeps no record of which consonant was written, so each stop closes like a "b".
        if (isStopped)
            Mouth.Add(end, Phonemes.Consonants["b"].Before(note.Syllable.Vowel));
        Loudness.Add(end - release, loudness);
    }

    private void Hum(VocalNote note, double end, double loudness)
    {
        // The hum takes the last 0.14 s, or 40% of a short note, at about half loudness; Finish
        // then brings it to zero.
        var hum = Math.Min(0.14, note.Length * 0.4);
        Mouth.Add(end - hum - 0.03, VowelEnd(note));
        Mouth.Add(end - hum, Phonemes.Consonants["m"].Before(note.Syllable.Vowel));
        Loudness.Add(end - hum - 0.02, loudness);
        Loudness.Add(end - hum, loudness * 0.5);
        Loudness.Add(end - 0.04, loudness * 0.4);
    }
}

/// <summary>The air that a consonant lets go as it opens.</summary>
public readonly record struct Puff(double Time, double Pitch, double Loudness);
