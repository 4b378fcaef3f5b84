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
    private const double HeldSeconds = 2.2;
    private const double Seconds = 2.5;
    private const double LastFade = 0.1;
    private const double NoteLoudness = -21;
    private const double Strength = 0.8;

    private readonly Orchestra orchestra;
    private readonly Instrument instrument;

    public SampleSet(MeltySynth.SoundFont soundFont, Instrument instrument)
    {
        orchestra = new(soundFont, "standard");
        this.instrument = instrument;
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
            all.Add(RecordNote(region), start: region.Start);
        return all;
    }

    private StereoSound RecordNote(Region region)
    {
        var note = new BandNote(0, HeldSeconds, region.Key, Strength);
        var sound = orchestra.Play(instrument, [note], region.End - region.Start);
        foreach (var tone in instrument.Strip.Tones)
            tone.Apply(sound);
        Master.Process(sound, new(sound.Length), NoteLoudness + instrument.Strip.Level, LastFade);
        return sound;
    }

    /// <summary>One recorded note, which also serves its neighbours.</summary>
    public readonly record struct Region(int Key, int Start, int End)
    {
        public int LowestKey => Key - 1;
        public int HighestKey => Key + 1;
    }
}
