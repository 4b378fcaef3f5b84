using System.Globalization;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Theory;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Score;

/// <summary>Who turns the written melodies into sound.</summary>
public enum VoiceKind
{
    Sung,

    /// <summary>Instruments of the band double them, and nobody sings.</summary>
    Played,

    /// <summary>The game does, with sampled instruments. A recording of them serves players who switch that off.</summary>
    Sampled,
}

/// <param name="Id">The name of the song's files.</param>
public sealed record Song(
    string Id,
    string Title,
    string Kit,
    Clock Clock,
    IReadOnlyDictionary<Role, Singer> Cast,
    IReadOnlyList<Section> Sections
)
{
    public const double UsualLoudness = -14;

    public VoiceKind Voices { get; init; }

    /// <summary>Its notes a second compared with what its difficulties usually ask.</summary>
    public double Pace { get; init; } = 1;

    /// <summary>The last touch to the whole song.</summary>
    public IReadOnlyList<Tone> Tones { get; init; } = [];

    /// <summary>In LUFS.</summary>
    public double Loudness { get; init; } = UsualLoudness;

    /// <summary>After so many seconds a small sound is over, whatever still rings.</summary>
    public double Cut { get; init; } = double.MaxValue;

    /// <summary>Its end leads back to its start.</summary>
    public bool IsLoop { get; init; }

    public double Beats => Sections[^1].End;

    public int Bars => (int)Math.Round(Beats / Meter.BeatsPerBar);

    public IEnumerable<SungNote> SungNotes => Sections.SelectMany(section => section.SungNotes);

    public IEnumerable<StageEvent> Events => Sections.SelectMany(section => section.Events);

    public IEnumerable<LooseNote> LooseNotes => Sections.SelectMany(section => section.LooseNotes);

    /// <summary>When the stage gives the player a word to find, and how long, in seconds.</summary>
    public IEnumerable<(double Start, double Seconds)> WordGames =>
        from happening in Events
        where happening.Name == "Word Game"
        select (
            Clock.SecondsAt(happening.Beat),
            double.Parse(happening.Values[0], CultureInfo.InvariantCulture)
        );

    public IReadOnlyList<VocalNote> VocalNotesOf(Role role) =>
        [.. SungNotes.Where(note => note.Role == role).Select(note => note.Voice)];

    /// <summary>Where one finds a beat in the written song.</summary>
    public string PlaceOf(double beat)
    {
        var section = SectionAt(beat);
        var (bar, place) = Math.DivRem(
            (int)(beat - section.Start + Meter.Rounding),
            Meter.BeatsPerBar
        );
        return $"{section.Name} {bar + 1}.{place + 1}";
    }

    public string PlacesOf(IEnumerable<SungNote> notes) =>
        string.Join(", ", notes.Select(note => $"{note.Role} {PlaceOf(note.Beat)}").Take(8));

    public Chord ChordAt(double beat) => SectionAt(beat).Chords.At(beat).Chord;

    public Section SectionAt(double beat) =>
        Sections.Last(section => section.Start <= beat + Meter.Rounding);
}

public sealed record SungNote(Role Role, double Beat, double Beats, VocalNote Voice);

/// <summary>Something that the stage does at a moment of the song, such as "Screen Shake" with its values.</summary>
public sealed record StageEvent(double Beat, string Name, IReadOnlyList<string> Values);
