/*
 * Builds a Song from its notation file, in which a nameless header comes first and every section
 * follows as a block. Blocks written "like" an earlier one are filled in first; then the
 * constructor reads cast and clock, and ReadSong hands each block to one SectionReader, with the
 * beat where the section before it ended. Read makes one song of all sections, while ReadPieces
 * makes a reader per section, so each piece has its own clock that starts anew. Mistakes in the
 * notation surface as NotationException with a place in the file.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Notation;

/// <summary>Reads a song's header and its form; each section by itself is left to another reader.</summary>
public sealed class SongReader
{
    private const string Like = "like ";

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
        // ReadCast and ReadTempo read the header and blocks fields, so those have to be assigned
        // before these two lines.
        cast = ReadCast(library);
        clock = new(ReadTempo(), header.Number("swing", 50), lead);
    }

    public static Song Read(string path, Library library)
    {
        var written = TextBlocks.Read(path);
        var id = Path.GetFileNameWithoutExtension(path);
        // The block above the first heading exists even in an empty file, so a count of one means
        // that no section was written.
        if (written.Count == 1)
            throw new NotationException(Path.GetFileName(path), "A song needs a [Section].");
        var song = new SongReader(id, written[0], Complete(written.Skip(1)), library).ReadSong();
        // Checked only for whole songs: a piece from ReadPieces may do without a player or an
        // opponent.
        foreach (var role in new[] { Role.Player, Role.Opponent })
            if (!song.Cast.ContainsKey(role))
                throw new NotationException(
                    Path.GetFileName(path),
                    $"The song's header names no {role.ToString().ToLowerInvariant()}."
                );
        return song;
    }

    /// <summary>
    /// Takes every section for a small piece of its own, named like the section. Its first beat comes after a short lead.
    /// </summary>
    public static IEnumerable<Song> ReadPieces(string path, Library library, double lead)
    {
        var written = TextBlocks.Read(path);
        // All sections are completed before they are split up, since a piece may borrow from a
        // section that is not part of it. The pieces themselves are read only as the caller
        // enumerates them, so a mistake in a later section shows up after the earlier pieces are
        // out.
        return Complete(written.Skip(1))
            .Select(block =>
                new SongReader(block.Name, written[0], [block], library, lead).ReadSong()
            );
    }

    private Song ReadSong()
    {
        var key = NotationException.Locate(
            header.PlaceOf("key"),
            () => Key.Parse(header.Get("key"))
        );
        var reader = new SectionReader(key, clock, cast);
        var sections = new List<Section>();
        // Sections join without gaps: the first starts at beat 0, each other one at the end of the
        // last one read. The order of the blocks is thus the order of the song.
        foreach (var block in blocks)
            sections.Add(reader.Read(block, sections.Count > 0 ? sections[^1].End : 0));
        var kit = header.Find("kit") ?? "standard";
        if (!Orchestra.Kits.ContainsKey(kit))
            throw new NotationException(
                header.PlaceOf("kit"),
                $"There is no kit \"{kit}\", only {string.Join(", ", Orchestra.Kits.Keys)}."
            );
        // Loudness, loop and cut come from the first section, which in a piece is the only one.
        // Loudness falls back to the header and then to the usual value; a "loops" line counts by
        // being there, whatever it says; without a "cut" the limit is too large to be met.
        return new(id, header.Get("title"), kit, clock, cast, sections)
        {
            Voices = NotationException.Locate(
                header.PlaceOf("voices"),
                () =>
                    Enum.Parse<VoiceKind>(
                        header.Find("voices") ?? nameof(VoiceKind.Sung),
                        ignoreCase: true
                    )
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
        // Models are sought among the sections already completed, so likeness can be chained: a
        // third section like the second also gets what the second took from the first. A section
        // cannot refer to one below it.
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
        // Singing and words stand or fall together: one singing line in the new section drops all
        // those of the model, because old words would not fit new notes. Any other line of the
        // model is dropped only if the new section has one of the same name. With "chords" and
        // "tempo" in the model and only "tempo" in the section, the chords stay and the tempo is
        // new.
        var kept = model.Fields.Where(field =>
            PhraseReader.IsSinging(field) || PhraseReader.IsWords(field)
                ? !singsAnew
                : block.Find(field.Name) is null
        );
        return block with { Fields = [.. kept, .. block.Fields] };
    }

    private List<TempoChange> ReadTempo()
    {
        // The header's tempo holds from beat 0. A tempo that the first section gives for its first
        // bar has the same key and replaces it.
        var changes = new SortedDictionary<double, double> { [0] = header.Number("tempo") };
        var firstBar = 0;
        foreach (var block in blocks)
        {
            var tempos = block.Find("tempo") is { } text
                ? Bars.Split(text, block.PlaceOf("tempo"))
                : [];
            // Bars are counted through the whole song. If the first section has 8 bars, the second
            // tempo entry of the next section belongs to bar 8 + 1 = 9, counted from zero, and its
            // key is 9 times the beats of a bar.
            foreach (var (bar, tempo) in tempos.Index())
                changes[(firstBar + bar) * Meter.BeatsPerBar] = NotationException.Locate(
                    block.PlaceOf("tempo"),
                    () => double.Parse(tempo)
                );
            // The length of a section comes from its chords, so this must advance even when the
            // section has no tempo line.
            firstBar += SectionReader.ChordBars(block).Count;
        }
        return [.. changes.Select(change => new TempoChange(change.Key, change.Value))];
    }
}
