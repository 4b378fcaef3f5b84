/*
 * Gathers what the lists show of a song from one of two sources: its notation, read through the
 * song book, or the finished JSON chart in the content folder. Both ways end in the same record,
 * and Strain rates the difficulty from the charts of either.
 */
using System.Text.Json.Nodes;
using Lanternfall.Music.Chart;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Catalogue;

/// <summary>What lists show of a song, and who sings it.</summary>
/// <param name="Player">As the game knows the character.</param>
/// <param name="Opponent">The same for the other side.</param>
/// <param name="Singer">The opponent's name.</param>
/// <param name="HasAnswers">The opponent sings too, so that two players can share the song.</param>
public sealed record Listing(
    string Title,
    string Player,
    string Opponent,
    string Singer,
    bool HasVoices,
    bool HasAnswers,
    int Tempo,
    int Flames
)
{
    private static readonly string Charts = Path.Combine(Workplace.Content, "Level");

    /// <summary>
    /// The notation wins where a song has both. With neither, the error names the two places that
    /// were searched.
    /// </summary>
    public static Listing Of(Entry entry, SongBook book)
    {
        if (SongBook.All.Contains(entry.Id))
            return Of(book.Read(entry.Id), book);
        if (File.Exists(ChartOf(entry.Id)))
            return OfChart(entry, book.Library);
        throw new FileNotFoundException(
            $"catalogue.txt lists {entry.Id}, but there is neither tools/Music/songs/{entry.Id}.txt nor content/Level/{entry.Id}.json."
        );
    }

    /// <summary>
    /// Needs both a player and an opponent in the cast. The tempo is the one at the first beat with
    /// its fraction cut off, so 127.5 shows as 127. Notated songs are all listed as having answers.
    /// </summary>
    private static Listing Of(Song song, SongBook book) =>
        new(
            song.Title,
            song.Cast[Role.Player].Character,
            song.Cast[Role.Opponent].Character,
            song.Cast[Role.Opponent].Name,
            song.Voices != VoiceKind.Played,
            true,
            (int)song.Clock.TempoAt(0),
            Strain.Flames(song, book.ChartsOf(song))
        );

    /// <summary>A song that was made elsewhere is known by its chart alone.</summary>
    private static Listing OfChart(Entry entry, Library library)
    {
        var head = HeadOf(ChartOf(entry.Id));
        var opponent = (string)head["player2"]!;
        // The singer's name is looked up by the opponent's character, and an unknown one shows the
        // character itself. Answers exist if at least one section that is not the player's holds a
        // note. The tempo must be a whole number in the chart, as this cast throws on a fraction.
        return new(
            entry.Title ?? (string)head["song"]!,
            (string)head["player1"]!,
            opponent,
            library.Singers.FirstOrDefault(singer => singer.Character == opponent)?.Name
                ?? opponent,
            (bool)head["needsVoices"]!,
            head["notes"]!
                .AsArray()
                .Any(section =>
                    !(bool)section!["mustHitSection"]!
                    && section["sectionNotes"]!.AsArray().Count > 0
                ),
            (int)head["bpm"]!,
            Strain.Flames(difficulty => NotesOf(entry.Id, difficulty))
        );
    }

    private static string ChartOf(string id) => Path.Combine(Charts, id + ".json");

    /// <summary>
    /// The chart wraps everything in an outer "song" object; the "song" inside it is the title.
    /// </summary>
    private static JsonNode HeadOf(string chart) =>
        JsonNode.Parse(File.ReadAllText(chart))!["song"]!;

    /// <summary>One chart may serve for all difficulties.</summary>
    private static IReadOnlyList<ChartNote> NotesOf(string id, Difficulty difficulty)
    {
        // A difficulty without its own file falls back to the chart under the plain id.
        var own = ChartOf(id + difficulty.Suffix);
        // Keeps the player's notes alone: those in sections that the player must hit, on lanes
        // below LaneChooser.Lanes. A note is an array of time, lane and length, with times in
        // milliseconds, so 1500 becomes 1.5 seconds.
        var notes =
            from section in HeadOf(File.Exists(own) ? own : ChartOf(id))["notes"]!.AsArray()
            where (bool)section!["mustHitSection"]!
            from note in section["sectionNotes"]!.AsArray()
            let lane = (int)note![1]!
            where lane < LaneChooser.Lanes
            select new ChartNote(
                (double)note[0]! / 1000,
                lane,
                (double)note[2]! / 1000,
                Role.Player,
                0
            );
        // Sorts across sections, as nothing here makes sure that the chart has its notes in order
        // of time.
        return [.. notes.OrderBy(note => note.Time)];
    }
}
