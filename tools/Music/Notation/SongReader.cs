using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

public sealed class SongReader
{
    private const string Like = "like ";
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

    private readonly string id;
    private readonly Block header;
    private readonly IReadOnlyList<Block> blocks;
    private readonly IReadOnlyDictionary<Role, Singer> cast;
    private readonly Clock clock;

    private SongReader(
        string id,
        Block header,
        IReadOnlyList<Block> blocks,
        Library library,
        double lead = 0
    )
    {
        this.id = id;
        this.header = header;
        this.blocks = blocks;
        cast = ReadCast(library);
        clock = new(ReadTempo(), header.Number("swing", 50), lead);
    }

    public static Song Read(string path, Library library)
    {
        var written = TextBlocks.Read(path);
        var id = Path.GetFileNameWithoutExtension(path);
        return new SongReader(id, written[0], Complete(written.Skip(1)), library).ReadSong();
    }

    /// <summary>
    /// Takes every section for a small piece of its own, named like the section. Its first beat comes after a short lead.
    /// </summary>
    public static IEnumerable<Song> ReadPieces(string path, Library library, double lead)
    {
        var written = TextBlocks.Read(path);
        return Complete(written.Skip(1))
            .Select(block =>
                new SongReader(block.Name, written[0], [block], library, lead).ReadSong()
            );
    }

    private Song ReadSong()
    {
        var sections = new List<Section>();
        foreach (var block in blocks)
            sections.Add(ReadSection(block, sections.Count > 0 ? sections[^1].End : 0));
        var kit = header.Find("kit") ?? "standard";
        return new(id, header.Get("title"), kit, clock, cast, sections)
        {
            Voices = Enum.Parse<VoiceKind>(
                header.Find("voices") ?? nameof(VoiceKind.Sung),
                ignoreCase: true
            ),
            Pace = header.Number("pace", 1),
            Tones = header.Tones,
            Loudness = blocks[0].Number("loudness", header.Number("loudness", Song.UsualLoudness)),
            IsLoop = blocks[0].Find("loops") is not null,
            Cut = blocks[0].Number("cut", double.MaxValue),
        };
    }

    private Dictionary<Role, Singer> ReadCast(Library library) =>
        header
            .Fields.Where(PhraseReader.IsSinging)
            .ToDictionary(
                field => Enum.Parse<Role>(field.Name, ignoreCase: true),
                field => library.Singer(field.Value, field.Place)
            );

    /// <summary>A section that is like another only writes what differs.</summary>
    private static List<Block> Complete(IEnumerable<Block> written)
    {
        var complete = new List<Block>();
        foreach (var block in written)
            complete.Add(block.Remark.StartsWith(Like) ? WithModel(block, complete) : block);
        return complete;
    }

    private static Block WithModel(Block block, List<Block> above)
    {
        var name = block.Remark[Like.Length..].Trim();
        var model =
            above.Find(other => other.Name == name)
            ?? throw new NotationException(block.Place, $"No section above is called \"{name}\".");
        var singsAnew = block.Fields.Any(PhraseReader.IsSinging);
        var kept = model.Fields.Where(field =>
            PhraseReader.IsSinging(field) || PhraseReader.IsWords(field)
                ? !singsAnew
                : block.Find(field.Name) is null
        );
        return block with { Fields = [.. kept, .. block.Fields] };
    }

    private List<TempoChange> ReadTempo()
    {
        var changes = new SortedDictionary<double, double> { [0] = header.Number("tempo") };
        var firstBar = 0;
        foreach (var block in blocks)
        {
            var tempos = block.Find("tempo") is { } text
                ? Bars.Split(text, block.PlaceOf("tempo"))
                : [];
            foreach (var (bar, tempo) in tempos.Index())
                changes[(firstBar + bar) * Meter.BeatsPerBar] = double.Parse(tempo);
            firstBar += ChordBars(block).Count;
        }
        return [.. changes.Select(change => new TempoChange(change.Key, change.Value))];
    }

    private Section ReadSection(Block block, double start)
    {
        var up = (int)block.Number("up", 0);
        var key = NotationException
            .Locate(header.PlaceOf("key"), () => Key.Parse(header.Get("key")))
            .Up(up);
        var bars = ChordBars(block);
        ChordSpan[] chords =
        [
            .. bars.SelectMany(
                (bar, i) =>
                    ReadChords(bar, start + i * Meter.BeatsPerBar, up, block.PlaceOf("chords"))
            ),
        ];
        var section = new Section(block.Name, start, bars.Count, key)
        {
            Chords = chords,
            Parts = [.. block.Fields.Where(IsPart).Select(field => ReadPart(field, bars.Count))],
            SungNotes = new PhraseReader(key, start, chords, clock, cast).Read(block.Fields),
            Dynamics = ReadDynamics(block),
            RiserBars = (int)block.Number("riser", 0),
            Events = [.. ReadEvents(block, start)],
            BandStops = start + ReadBarAndBeat(block.Find("stops") ?? $"{bars.Count + 1}.1"),
        };
        return section.SungNotes.All(note => note.Beat < section.End)
            ? section
            : throw new NotationException(
                block.Place,
                $"[{block.Name}] has more bars of singing than of chords."
            );
    }

    private static IReadOnlyList<string> ChordBars(Block block) =>
        Bars.Split(block.Get("chords"), block.Place);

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
        var written = Bars.Split(field.Value, field.Place);
        return new(
            field.Name,
            [.. Enumerable.Range(0, sectionBars).Select(i => written[i % written.Count])],
            field.Place
        );
    }

    private static Dynamics ReadDynamics(Block block)
    {
        var marks = (block.Find("dynamics") ?? "mf")
            .Split('<', '>')
            .Select(mark => DynamicMarks[mark.Trim()])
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
            if (text.Trim().Split([' ', ':'], 2) is not [var place, var happening])
                throw new NotationException(
                    block.PlaceOf("events"),
                    $"\"{text.Trim()}\" is no event."
                );
            var words = happening.Split(':', 2);
            var values =
                words.Length > 1 ? words[1].Split(';', StringSplitOptions.TrimEntries) : [];
            yield return new(start + ReadBarAndBeat(place), words[0].Trim(), values);
        }
    }

    private static double ReadBarAndBeat(string text)
    {
        var numbers = text.Split('.').Select(int.Parse).ToArray();
        return (numbers[0] - 1) * Meter.BeatsPerBar + numbers[1] - 1;
    }
}
