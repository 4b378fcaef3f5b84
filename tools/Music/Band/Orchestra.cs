/*
 * Renders the notes of one instrument into stereo sound with a synthesizer. Notes become timed
 * actions that switch keys on and off. Play renders up to the moment of each action, carries it
 * out and goes on, then renders the rest up to the wanted length.
 */
using Lanternfall.Music.Sound;
using MeltySynth;

namespace Lanternfall.Music.Band;

public sealed class Orchestra(SoundFont soundFont, string kit)
{
    private const int MelodicChannel = 0;
    /// <summary>
    /// MIDI channels count from 0 here, so this is channel 10, which General MIDI keeps for
    /// percussion.
    /// </summary>
    private const int PercussionChannel = 9;
    private const int ProgramChange = 0xC0;

    /// <summary>The drum kits that a song can name, by their programs.</summary>
    public static readonly IReadOnlyDictionary<string, int> Kits = new Dictionary<string, int>()
    {
        ["standard"] = 0,
        ["room"] = 8,
        ["power"] = 16,
        ["electronic"] = 24,
        ["808"] = 25,
        ["jazz"] = 32,
        ["brush"] = 40,
    };

    /// <summary>
    /// The length is in samples. Notes that still ring there are cut, and later ones are not heard.
    /// </summary>
    public StereoSound Play(Instrument instrument, IEnumerable<BandNote> notes, int length)
    {
        // Keys take effect with the next block that is rendered, so small blocks keep notes close
        // to their time.
        var settings = new SynthesizerSettings(StereoSound.SampleRate)
        {
            BlockSize = 32,
            EnableReverbAndChorus = false,
        };
        // Each call has its own synthesizer, so no program or ringing note of another instrument
        // carries over.
        var synthesizer = new Synthesizer(soundFont, settings);
        // The kit's name is looked up only when drums play; an unknown one throws here.
        var (channel, program) =
            instrument.Plays == PlayingStyle.Drums
                ? (PercussionChannel, Kits[kit])
                : (MelodicChannel, instrument.Program);
        synthesizer.ProcessMidiMessage(channel, ProgramChange, program, 0);

        var sound = new StereoSound(length);
        var rendered = 0;
        foreach (var (sample, act) in Actions(synthesizer, channel, notes))
        {
            RenderUntil(sample);
            act();
        }
        RenderUntil(length);
        return sound;

        void RenderUntil(int end)
        {
            // Clamping keeps the range valid: an action at a sample already reached renders
            // nothing, and one past the end stops at the length.
            end = Math.Clamp(end, rendered, length);
            synthesizer.Render(sound.Left.AsSpan(rendered..end), sound.Right.AsSpan(rendered..end));
            rendered = end;
        }
    }

    private static IEnumerable<(int Sample, Action Act)> Actions(
        Synthesizer synthesizer,
        int channel,
        IEnumerable<BandNote> notes
    )
    {
        // The notes are walked twice, for starts and for ends. Without the copy a lazy sequence
        // would run twice and could draw other random values.
        var all = notes.ToArray();
        // The least strength that Feel gives, 0.05, becomes velocity 6. Velocity 0 would mean the
        // end of a note.
        var starts = all.Select(note =>
            (
                Sample: StereoSound.SamplesIn(note.Start),
                Act: (Action)(
                    () =>
                        synthesizer.NoteOn(channel, note.Key, (int)Math.Round(note.Strength * 127))
                )
            )
        );
        var ends = all.Where(note => note.Length > 0)
            .Select(note =>
                (
                    Sample: StereoSound.SamplesIn(note.Start + note.Length),
                    Act: (Action)(() => synthesizer.NoteOff(channel, note.Key))
                )
            );
        // The sort is stable and ends are put first, so a key repeated at the same sample is
        // released before it is struck again. The other way round, the new note would be silenced
        // at once.
        return ends.Concat(starts).OrderBy(action => action.Sample);
    }
}
