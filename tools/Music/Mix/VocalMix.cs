/*
 * Turns one singer's dry voice into a placed stereo track. Process sends a copy through Treat,
 * takes room and echo from the result and adds two quieter doubles, which are rendered anew and
 * pass through the same Treat. Treat evens out loudness and brightness note by note before it
 * compresses, levels and pans. The faders find each note by its time in seconds, so sample 0 of a
 * voice must be the start of the song.
 */
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Mix;

public sealed class VocalMix(Song song, Role role)
{
    private const double NoteLoudness = 0.1;
    private const double Evenness = 0.75;
    private const double BrightFrom = 2500;
    private const double BrightCentre = 3400;
    private const double BrightShare = 0.3;
    private const double BrightEvenness = 0.9;
    private const double BrightestGain = 2.5;
    private const double EchoInBeats = 0.75;
    private const double DoubleLevel = -12;
    private const double DoubleWander = 14;
    private const double RoomLevel = -15;
    private const double EchoLevel = -17;

    /// <summary>Who sings little is levelled by little, and would come out too loud.</summary>
    private const double SecondSingerLevel = -4;

    private static readonly Compressor Compressor = new(
        Threshold: -18,
        Ratio: 3,
        Attack: 0.004,
        Release: 0.09
    );

    private readonly Singer singer = song.Cast[role];
    private readonly IReadOnlyList<VocalNote> notes = song.VocalNotesOf(role);

    private double Level => singer.Level + (role.IsSecond() ? SecondSingerLevel : 0);

    public StereoSound Process(float[] voice)
    {
        // Treat changes the array it is given, so it gets a copy and the caller's dry voice stays
        // dry.
        var lead = Treat([.. voice], Level, singer.Pan);
        // The echo follows the song's first tempo: at 120 beats a minute it comes after 0.75 * 0.5
        // = 0.375 seconds.
        var beat = 60 / song.Clock.Changes[0].BeatsPerMinute;
        // Room and echo are made before the doubles join the lead, so they answer the lead alone.
        var room = new Room(decaySeconds: 0.9, brightness: 0.6).Reflect(lead);
        var echo = new Echo(beat * EchoInBeats, feedback: 0.3).Repeat(lead);
        lead.Add(Double(side: -1, delay: 0.011, voice.Length));
        lead.Add(Double(side: 1, delay: 0.017, voice.Length));
        lead.Add(room, Decibels.ToGain(RoomLevel));
        lead.Add(echo, Decibels.ToGain(EchoLevel));
        return lead;
    }

    /// <summary>Sung once more, a little late and less exact: quiet and far to the side, that makes a voice wide.</summary>
    private StereoSound Double(int side, double delay, int length)
    {
        var late = notes.Select(note => note with { Start = note.Start + delay }).ToArray();
        var looseSinger = singer with { WanderCents = DoubleWander };
        // The seed differs by role and side, so that the two doubles do not wander alike: a role
        // of number 1 gets 59 and 61.
        var voice = new VoiceRenderer(looseSinger, seed: 50 + 10 * (int)role + side).Render(
            late,
            length
        );
        return Treat(voice, Level + DoubleLevel, side * 0.8);
    }

    private StereoSound Treat(float[] voice, double level, double pan)
    {
        Ride(voice);
        Biquad.LowCut(110).Filter(voice);
        Biquad.Bell(650, -5.5, 0.7).Filter(voice);
        EvenOutBrightness(voice);
        Biquad.HighShelf(7000, 3).Filter(voice);

        // Compressor and Level work on stereo, so the voice passes through a centred sound first.
        // The singer's own level comes last, because StripProcessor.Level would cancel it.
        var sound = new StereoSound(voice.Length);
        sound.AddMono(voice, 1, 0);
        sound.Multiply(Compressor.GainsFor(sound));
        StripProcessor.Level(sound);
        var placed = new StereoSound(voice.Length);
        placed.AddMono(sound.Left, Decibels.ToGain(level), pan);
        return placed;
    }

    /// <summary>Vowels and pitches differ in loudness more than a song can bear, so a fader moves with every note.</summary>
    private void Ride(float[] voice)
    {
        // An exponent below 1 leaves some of the difference: a note at 0.05 is raised by 2^0.75,
        // about 1.68, to 0.084 rather than 0.1. The floor of 0.001 limits the gain of a silent
        // note to about 32.
        var fader = Fader(note =>
            Math.Pow(NoteLoudness / Math.Max(LoudnessOf(note, voice), 0.001), Evenness)
        );
        for (var i = 0; i < voice.Length; i++)
            voice[i] *= fader(i);
    }

    /// <summary>
    /// Where ears are keenest, "ee" pierces and "oh" drowns. So a second fader holds back the one and helps the other.
    /// </summary>
    private void EvenOutBrightness(float[] voice)
    {
        float[] bright = [.. voice];
        Biquad.LowCut(BrightFrom).Filter(bright);
        var fader = Fader(note =>
        {
            // The bright part is compared with the whole note: a share of 0.6 gives a gain of
            // about 0.54, while a share of 0.1 would give 2.69 and is held at 2.5.
            var share = LoudnessOf(note, bright) / Math.Max(LoudnessOf(note, voice), 0.001);
            return Math.Min(
                Math.Pow(BrightShare / Math.Max(share, 0.001), BrightEvenness),
                BrightestGain
            );
        });
        var range = Biquad.BandPass(BrightCentre, 0.5);
        // Only the band around BrightCentre is added or taken away: a gain of 1 changes nothing,
        // 0.5 removes half of it.
        for (var i = 0; i < voice.Length; i++)
            voice[i] += (fader(i) - 1) * (float)range.Next(voice[i]);
    }

    /// <summary>
    /// All gains are measured here, before the caller changes the voice, so the returned function
    /// does not react to those changes.
    /// </summary>
    private Func<int, float> Fader(Func<VocalNote, double> gainOf)
    {
        var fader = new Timeline<double>(1, (from, to, share) => from + (to - from) * share);
        foreach (var note in notes)
        {
            // Two points with the same gain hold it through the note. Between notes it glides: if
            // one ends and the next starts at 1.0, the gain moves from 0.94 to 0.965 seconds.
            var gain = gainOf(note);
            fader.Add(note.Start - 0.035, gain);
            fader.Add(note.End - 0.06, gain);
        }
        return sample => (float)fader.At((double)sample / StereoSound.SampleRate);
    }

    private static double LoudnessOf(VocalNote note, float[] voice)
    {
        var start = StereoSound.SamplesIn(note.Start);
        var end = Math.Min(voice.Length, StereoSound.SamplesIn(note.End));
        var sum = 0.0;
        for (var i = start; i < end; i++)
            sum += voice[i] * voice[i];
        // An emphasised note is reported as quieter than it is, by 1.35 at emphasis 1, so the
        // fader lifts it above its neighbours.
        return Math.Sqrt(sum / (end - start)) / (1 + 0.35 * note.Emphasis);
    }
}
