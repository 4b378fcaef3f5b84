/*
 * Turns a written song into sound. Play renders the dry voices and the band's notes, mixes both
 * and puts the friend's voice into the band. Record then applies the song's tones and masters band
 * and voices, while RecordSound sums the two and has them finished as a loop or a single sound.
 * Sample and RecordNote record notes of library instruments instead of songs.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Mix;

public sealed class Studio(Library library, MeltySynth.SoundFont soundFont)
{
    private const double RingingOut = 2.5;
    private const double FadeOut = 1.2;

    /// <summary>Leaves room for voices that only the game adds.</summary>
    private const double BelowSamples = -7.5;

    public Recording Record(Song song)
    {
        var take = Play(song);
        foreach (var tone in song.Tones)
        {
            tone.Apply(take.Band);
            tone.Apply(take.Voices);
        }
        var ceiling = song.Voices == VoiceKind.Sampled ? BelowSamples : Master.Ceiling;
        Master.Process(take.Band, take.Voices, song.Loudness, FadeOut, ceiling);
        // For such a song Play leaves Voices silent, as it renders the friend alone. The sampled
        // singers are added only after mastering, so neither the song's tones nor the master touch
        // them, and the lower ceiling has to be chosen before.
        if (song.Voices == VoiceKind.Sampled)
            foreach (var role in new[] { Role.Opponent, Role.Player })
                new SampledSinger(Sample(song.Cast[role])).Sing(
                    song.VocalNotesOf(role),
                    take.Voices
                );
        return take;
    }

    /// <summary>A small sound in one file: it ends when it has rung out, or leads back to its start.</summary>
    public StereoSound RecordSound(Song song)
    {
        var sound = Play(song).Together;
        return song.IsLoop
            ? Finish.Loop(sound, song.Clock.SecondsAt(song.Beats) - Finish.Lead, song.Loudness)
            : Finish.OneShot(sound, song.Cut, song.Loudness);
    }

    private Recording Play(Song song)
    {
        // Band and voices share this one length, so that they can be added sample by sample.
        var length = StereoSound.SamplesIn(song.Clock.SecondsAt(song.Beats) + RingingOut);
        var dryVoices = Singers(song)
            .ToDictionary(
                singer => singer.Key,
                singer =>
                    new VoiceRenderer(singer.Value, (int)singer.Key).Render(
                        song.VocalNotesOf(singer.Key),
                        length
                    )
            );
        var bandNotes = new BandLeader(library, song).Play();
        var band = new BandMix(library, soundFont, song).Process(bandNotes, length);
        var voices = new StereoSound(length);
        // The voices are mixed in parallel but added one after another in a fixed order, since
        // several threads must not write into the same sound. VocalMix works on a copy, so the dry
        // voices kept in the Recording stay unmixed.
        var mixedVoices = dryVoices
            .AsParallel()
            .AsOrdered()
            .Select(dry => (dry.Key, new VocalMix(song, dry.Key).Process(dry.Value)));
        foreach (var (role, voice) in mixedVoices)
            // The friend only accompanies, so a miss must not silence her.
            (role == Role.Friend ? band : voices).Add(voice);
        return new(song, band, voices, bandNotes, dryVoices);
    }

    /// <summary>
    /// The singer's name serves as the place in the error if the library lacks the instrument.
    /// </summary>
    public SampleSet Sample(Singer singer) =>
        new(soundFont, library.Instrument(singer.Samples ?? "", singer.Name));

    public StereoSound RecordNote(string instrument, int key, double seconds) =>
        new NoteRecorder(soundFont, library.Instrument(instrument, instrument)).Record(
            key,
            seconds
        );

    /// <summary>The friend belongs to the band, whoever else keeps silent.</summary>
    private static IEnumerable<KeyValuePair<Role, Singer>> Singers(Song song) =>
        song
            .Cast.Where(singer => song.Voices == VoiceKind.Sung || singer.Key == Role.Friend)
            .Where(singer => song.VocalNotesOf(singer.Key).Count > 0);
}
