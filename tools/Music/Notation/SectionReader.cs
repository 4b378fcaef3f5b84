/*
 * Turns one block of a written song into a Section that begins at a given beat. Read takes the
 * bars of the chords first, because their number sets the length of parts and loose notes and the
 * default for the band's stop. Singing goes to a PhraseReader, which needs the finished chords for
 * its harmonies, and the other fields are parsed here. Bars and beats are written relative to the
 * section, and start is added to them.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

public sealed partial class SectionReader(
    Key key,
    Clock clock,
    IReadOnlyDictionary<Role, Singer> cast
)
{
    /// <summary>
    /// Any field that is neither singing nor listed here is taken for a band part and split into
    /// bars. A new kind of field must therefore be added, even if it is read elsewhere.
    /// </summary>
    private static readonly HashSet<string> OwnFields =
    [
        "chords",
        "words",
        "tempo",
        "up",
        "dynamics",
        "riser",
        "stops",
        "events",
        "lanes",
        "lyrics",
        "loudness",
        "loops",
        "cut",
    ];
    private static readonly Dictionary<string, double> DynamicMarks = new()
    {
        ["pp"] = 0.25,
        ["p"] = 0.4,
        ["mp"] = 0.55,
        ["mf"] = 0.7,
        ["f"] = 0.85,
        ["ff"] = 1,
    };

    public Section Read(Block block, double start)
    {
        // Key and chords are raised by the same amount, so melodies written in degrees still fit
        // their chords.
        var up = (int)block.Number("up", 0);
        var ownKey = key.Up(up);
        var bars = ChordBars(block);
        ChordSpan[] chords =
        [
            .. bars.SelectMany(
                (bar, i) =>
                    ReadChords(bar, start + i * Meter.BeatsPerBar, up, block.PlaceOf("chords"))
            ),
        ];
        // Without "stops" the band plays to the end: eight bars give "9.1", which is beat 32, just
        // behind the last bar.
        var section = new Section(block.Name, start, bars.Count, ownKey)
        {
            Chords = chords,
            Parts = [.. block.Fields.Where(IsPart).Select(field => ReadPart(field, bars.Count))],
            SungNotes = new PhraseReader(ownKey, start, chords, clock, cast).Read(block.Fields),
            Dynamics = ReadDynamics(block),
            RiserBars = (int)block.Number("riser", 0),
            Events = [.. ReadEvents(block, start), .. ReadLyrics(block, start)],
            LooseNotes = [.. ReadLooseNotes(block, start, bars.Count)],
            BandStops =
                start
                + ReadBarAndBeat(
                    block.Find("stops") ?? $"{bars.Count + 1}.1",
                    block.PlaceOf("stops")
                ),
        };
        // PhraseReader does not know the section's length, so it is checked here. Only the start
        // of a note counts: one that begins in the last bar may be held beyond it.
        return section.SungNotes.All(note => note.Beat < section.End)
            ? section
            : throw new NotationException(
                block.Place,
                $"[{block.Name}] has more bars of singing than of chords."
            );
    }

    /// <summary>The chords tell how many bars a section has.</summary>
    public static IReadOnlyList<string> ChordBars(Block block) =>
        Bars.Split(block.Get("chords"), block.Place);

    /// <summary>
    /// The chords of a bar share it evenly: two names last two beats each, the second starting at
    /// start + 2. A bar without names adds no chord.
    /// </summary>
    private static IEnumerable<ChordSpan> ReadChords(string bar, double start, int up, string place)
    {
        var names = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var beats = (double)Meter.BeatsPerBar / names.Length;
        return names.Select(
            (name, i) =>
                new ChordSpan(
                    NotationException.Locate(place, () => Chord.Parse(name)).Up(up),
                    start + i * beats
                )
        );
    }

    private static bool IsPart(Field field) =>
        !PhraseReader.IsSinging(field) && !OwnFields.Contains(field.Name);

    /// <summary>Fewer bars than the section has start again, as a drummer would.</summary>
    private static Part ReadPart(Field field, int sectionBars)
    {
        // Two written bars in a section of five are played as 1, 2, 1, 2, 1, and bars beyond the
        // section's length are dropped.
        var written = Bars.Split(field.Value, field.Place);
        return new(
            field.Name,
            [.. Enumerable.Range(0, sectionBars).Select(i => written[i % written.Count])],
            field.Place
        );
    }

    private static IEnumerable<LooseNote> ReadLooseNotes(Block block, double start, int bars)
    {
        // If a block has several "lanes" fields the last one counts, and without any there are no
        // loose notes.
        if (block.Fields.LastOrDefault(field => field.Name == "lanes") is not { } field)
            return [];
        // Read as a part, so a short pattern repeats through the section. An "x" becomes a note
        // that hurts, an "o" one that does not.
        var part = ReadPart(field, bars);
        return BeatGrid
            .Read(part.Bars, LooseSign(), part.Place)
            .Select(sign => new LooseNote(start + sign.Beat, Hurts: sign.Text == "x"));
    }

    private static Dynamics ReadDynamics(Block block)
    {
        // A single mark is both start and end, so the default stays at 0.7, while "p < f" leads
        // from 0.4 to 0.85. The marks themselves decide the direction, not the sign between them.
        var marks = (block.Find("dynamics") ?? "mf")
            .Split('<', '>')
            .Select(mark =>
                DynamicMarks.TryGetValue(mark.Trim(), out var loudness)
                    ? loudness
                    : throw new NotationException(
                        block.PlaceOf("dynamics"),
                        $"\"{mark.Trim()}\" is no loudness from pp to ff."
                    )
            )
            .ToArray();
        return new(marks[0], marks[^1]);
    }

    /// <summary>Reads "1.1 Set Cam Zoom: 1.1; 0.5 | 5.3 Screen Shake: 0.2, 0.05".</summary>
    private static IEnumerable<StageEvent> ReadEvents(Block block, double start)
    {
        foreach (
            var text in (block.Find("events") ?? "").Split(
                '|',
                StringSplitOptions.RemoveEmptyEntries
            )
        )
        {
            // Cuts at the first space or colon only, so "5.3 Screen Shake: 0.2, 0.05" gives the
            // place 5.3 and keeps the rest whole.
            if (text.Trim().Split([' ', ':'], 2) is not [var place, var happening])
                throw new NotationException(
                    block.PlaceOf("events"),
                    $"\"{text.Trim()}\" is no event."
                );
            // The first colon ends the name and semicolons part the values, so commas stay within
            // a value: "0.2, 0.05" is one, "1.1; 0.5" are two. An event without a colon has no
            // values.
            var words = happening.Split(':', 2);
            var values =
                words.Length > 1 ? words[1].Split(';', StringSplitOptions.TrimEntries) : [];
            yield return new(
                start + ReadBarAndBeat(place, block.PlaceOf("events")),
                words[0].Trim(),
                values
            );
        }
    }

    /// <summary>Reads "1.1 Who turned off the moon? | 3.1 FFB23E It was me", where a line may have a colour of its own.</summary>
    private static IEnumerable<StageEvent> ReadLyrics(Block block, double start)
    {
        // Blank pieces between bars are passed over, while other text without a place throws. A
        // missing colour becomes empty text, so the event has three values either way.
        foreach (var text in (block.Find("lyrics") ?? "").Split('|'))
            if (Line().Match(text) is { Success: true, Groups: var line })
                yield return new(
                    start + ReadBarAndBeat(line["place"].Value, block.PlaceOf("lyrics")),
                    "Lyric",
                    ["", line["words"].Value, line["colour"].Value]
                );
            else if (!string.IsNullOrWhiteSpace(text))
                throw new NotationException(
                    block.PlaceOf("lyrics"),
                    $"\"{text.Trim()}\" is no line with its bar and beat."
                );
    }

    /// <summary>
    /// Bars and beats count from 1, the result from 0: "5.3" is (5 - 1) * 4 + 3 - 1 = 18 beats
    /// after the start of the section. Both must be whole numbers.
    /// </summary>
    private static double ReadBarAndBeat(string text, string place) =>
        text.Split('.') is [var first, var second]
        && int.TryParse(first, out var bar)
        && int.TryParse(second, out var beat)
            ? (bar - 1) * Meter.BeatsPerBar + beat - 1
            : throw new NotationException(place, $"\"{text}\" is no bar and beat, such as 5.1.");

    /// <summary>
    /// Six capital hex digits after the place are a colour only if more words follow. Standing
    /// alone, they are the words themselves.
    /// </summary>
    [GeneratedRegex(@"^\s*(?<place>\S+)\s+((?<colour>[0-9A-F]{6})\s+)?(?<words>.*\S)\s*$")]
    private static partial Regex Line();

    /// <summary>
    /// Dot and hyphen place no note but must be matched, because BeatGrid rejects a group that its
    /// signs do not fill completely.
    /// </summary>
    [GeneratedRegex("[xo.-]")]
    private static partial Regex LooseSign();
}
