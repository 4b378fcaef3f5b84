/*
 * Plays a single key through an orchestra of its own, shapes it with the instrument's tones and
 * masters each note separately, so that high and low keys reach the same loudness.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

/// <summary>Records single notes of an instrument, all equally loud.</summary>
public sealed class NoteRecorder(MeltySynth.SoundFont soundFont, Instrument instrument)
{
    private const double LetGo = 0.3;
    private const double LastFade = 0.1;
    private const double NoteLoudness = -21;
    private const double Strength = 0.8;

    private readonly Orchestra orchestra = new(soundFont, "standard");

    public StereoSound Record(int key, double seconds)
    {
        // Released 0.3 seconds early so that its dying away is still recorded: 2.5 seconds hold a
        // note of 2.2.
        var note = new BandNote(0, seconds - LetGo, key, Strength);
        var sound = orchestra.Play(instrument, [note], StereoSound.SamplesIn(seconds));
        foreach (var tone in instrument.Strip.Tones)
            tone.Apply(sound);
        Master.Process(sound, new(sound.Length), NoteLoudness + instrument.Strip.Level, LastFade);
        return sound;
    }
}
