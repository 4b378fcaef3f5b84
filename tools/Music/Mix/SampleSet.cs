using Lanternfall.Music.Band;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

/// <summary>
/// An instrument recorded note after note, with which the game itself sings a song's melodies. Positions are samples of
/// the one recording that holds all notes.
/// </summary>
public sealed class SampleSet
{
    private const int Reach = 12;
    private const int Step = 3;
    private const double Seconds = 2.5;

    private readonly NoteRecorder recorder;

    public SampleSet(MeltySynth.SoundFont soundFont, Instrument instrument)
    {
        recorder = new(soundFont, instrument);
        var length = StereoSound.SamplesIn(Seconds);
        var home = (int)instrument.HomePitch;
        Regions =
        [
            .. Enumerable
                .Range(0, 2 * Reach / Step + 1)
                .Select(i => new Region(home - Reach + i * Step, i * length, (i + 1) * length)),
        ];
    }

    public IReadOnlyList<Region> Regions { get; }

    public StereoSound Record()
    {
        var all = new StereoSound(Regions[^1].End);
        foreach (var region in Regions)
            all.Add(recorder.Record(region.Key, Seconds), start: region.Start);
        return all;
    }

    /// <summary>One recorded note, which also serves its neighbours.</summary>
    public readonly record struct Region(int Key, int Start, int End)
    {
        public int LowestKey => Key - 1;
        public int HighestKey => Key + 1;
    }
}
