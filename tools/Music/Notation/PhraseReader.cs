/*
 * Reads the singing fields of one section into notes with beats, seconds, pitches and syllables.
 * Read walks the fields in order, ReadLine places each line in time and resolves its repeated
 * bars, and ReadNote turns every sign of the grid into a note. The position, the bars of the line
 * above and the notes carry over from line to line, so the order of fields matters and each
 * section needs a reader of its own.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

/// <summary>A section is sung like a dialogue: each line begins where the one before it ended.</summary>
public sealed partial class PhraseReader(
    Key key,
    double sectionStart,
    IReadOnlyList<ChordSpan> chords,
    Clock clock,
    IReadOnlyDictionary<Role, Singer> cast
)
{
    private const char Repeat = '=';
    private const string InHarmony = "v";
    /// <summary>
    /// In beats: from this length on a note takes one of the singer's long syllables if no words
    /// are written.
    /// </summary>
    private const double LongNote = 1;

    private readonly List<SungNote> notes = [];
    private IReadOnlyList<WrittenBar> lastBars = [];
    private double lineStart = sectionStart;
    /// <summary>
    /// Bars of the longest line in the present turn, by which the next turn is moved on.
    /// </summary>
    private int turnBars;

    private readonly record struct WrittenBar(string Text, int MovedBy, bool IsHarmony);

    public static bool IsSinging(Field field) => RoleOf(field) is not null;

    public static bool IsWords(Field field) => field.Name == "words";

    public IReadOnlyList<SungNote> Read(IReadOnlyList<Field> fields)
    {
        // Words belong to a line only if they stand directly below it.
        foreach (var (index, field) in fields.Index())
            if (RoleOf(field) is { } role)
                ReadLine(
                    field,
                    role,
                    fields.ElementAtOrDefault(index + 1) is { } next && IsWords(next) ? next : null
                );
        return notes;
    }

    private static Role? RoleOf(Field field) =>
        Enum.TryParse<Role>(field.Name, ignoreCase: true, out var role) ? role : null;

    private void ReadLine(Field field, Role role, Field? words)
    {
        if (!cast.TryGetValue(role, out var singer))
            throw new NotationException(field.Place, $"The song's header names no {field.Name}.");
        // A line sung together starts with the one above it. If four bars are joined by two, the
        // turn still lasts four, and the next line begins after those. The first line finds
        // turnBars at 0 and starts with the section.
        if (!field.IsTogether)
            lineStart += turnBars * Meter.BeatsPerBar;
        // Resolve looks into lastBars while the new bars are being built, so it still sees the
        // line above. The assignment must come after, and before ReadNote, which needs the new
        // ones.
        lastBars =
        [
            .. Bars.Split(field.Value, field.Place)
                .Select((bar, i) => Resolve(bar, i, field.Place)),
        ];
        turnBars = field.IsTogether ? Math.Max(turnBars, lastBars.Count) : lastBars.Count;

        var lyrics = new Lyrics(words, singer);
        var signs = BeatGrid.Read(lastBars.Select(bar => bar.Text), NoteSign(), field.Place);
        notes.AddRange(signs.Select(sign => ReadNote(sign, role, singer, lyrics)));
    }

    /// <summary>
    /// "=" repeats the bar at the same index above, "=v" sings it in harmony and "=2" moves it up
    /// two degrees. Shifts add up: "=2" below another "=2" is four degrees above the first.
    /// </summary>
    private WrittenBar Resolve(string bar, int index, string place)
    {
        if (!bar.StartsWith(Repeat))
            return new(bar, 0, false);
        if (index >= lastBars.Count)
            throw new NotationException(place, "There is no bar above that could be repeated.");
        var original = lastBars[index];
        return bar[1..] switch
        {
            "" => original,
            InHarmony => original with { IsHarmony = true },
            var steps => original with
            {
                MovedBy =
                    original.MovedBy + NotationException.Locate(place, () => int.Parse(steps)),
            },
        };
    }

    /// <summary>
    /// The beat of the sign counts from the start of the line, which gives the index of its bar,
    /// while lineStart makes it a beat of the song. The length is a difference of two clock times,
    /// so a note held across a tempo change still ends on its beat.
    /// </summary>
    private SungNote ReadNote(GridSign sign, Role role, Singer singer, Lyrics lyrics)
    {
        var match = NoteSign().Match(sign.Text);
        var barIndex = (int)(sign.Beat / Meter.BeatsPerBar);
        var bar = lastBars[barIndex];
        var beat = lineStart + sign.Beat;
        var pitch = MelodySigns.PitchOf(match, key, singer.HomePitch, bar.MovedBy);
        var start = clock.SecondsAt(beat);
        return new(
            role,
            beat,
            sign.Beats,
            new(
                Start: start,
                Length: clock.SecondsAt(beat + sign.Beats) - start,
                Pitch: bar.IsHarmony ? ChordToneBelow(pitch, beat) : pitch,
                Syllable: lyrics.Next(barIndex, sign.Beats >= LongNote),
                Emphasis: match.Groups["accent"].Success ? 1 : 0.4 * Meter.WeightAt(beat),
                ScoopsUp: match.Groups["scoop"].Success,
                FallsOff: match.Groups["fall"].Success
            )
        );
    }

    /// <summary>
    /// Finds the nearest chord tone at least a minor third below: under a C at 72 in C major, 69
    /// and 68 do not fit, but 67 does. Twelve intervals in a row cover each pitch class once, so
    /// the search reaches as far as 14 semitones.
    /// </summary>
    private int ChordToneBelow(int pitch, double beat)
    {
        const int minorThird = 3;
        var chord = chords.At(beat).Chord;
        return Enumerable
            .Range(minorThird, 12)
            .Select(interval => pitch - interval)
            .First(chord.Contains);
    }

    [GeneratedRegex(MelodySigns.Pattern)]
    private static partial Regex NoteSign();
}
