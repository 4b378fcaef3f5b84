using System.Text.Json.Nodes;

namespace Lanternfall.Art.Building;

/// <summary>Who has to stand on a song's stage, as its charts tell.</summary>
/// <param name="Partner">Sings beside the player, or for him once an event has sent him away.</param>
/// <param name="Rival">The same beside the opponent.</param>
/// <param name="HasSolos">The player also sings for the girlfriend.</param>
/// <param name="HasSamples">The characters bring instruments that sing for them.</param>
/// <param name="Events">What the stage does during the song, each as name and values.</param>
/// <param name="WordGames">Words that it gives the player to find while he rests.</param>
/// <param name="HasLooseNotes">There are notes on the lanes that nobody sings.</param>
public sealed record SongCast(
    string Player,
    string Opponent,
    string Girlfriend,
    string? Partner,
    string? Rival,
    bool HasSolos,
    bool HasSamples,
    IReadOnlyList<string[]> Events,
    IReadOnlyList<WordGame> WordGames,
    bool HasLooseNotes
)
{
    private const int Tag = 3;
    private const string UsualGirlfriend = "nell";

    /// <summary>A second singer may wait until an event calls him.</summary>
    public bool IsCalled(string second) =>
        Events.Any(happening => happening is ["Change Character", _, var who, ..] && who == second);

    public static SongCast Read(string song, string content)
    {
        var chart =
            Parse(ChartOf(song, "-hell", content), content)?["song"]
            ?? throw new InvalidDataException(
                $"{song} has no chart yet: dotnet run -c Release --project tools/Music -- song {song}"
            );
        var sections = chart["notes"]!.AsArray();
        string player = (string)chart["player1"]!;
        string opponent = (string)chart["player2"]!;
        var events = ReadEvents(Parse(song + "-events", content))
            .ToLookup(one => WordGame.Is(one.Values));
        return new(
            player,
            opponent,
            (string?)chart["gfVersion"] ?? UsualGirlfriend,
            SecondBeside(player, isPlayers: true),
            SecondBeside(opponent, isPlayers: false),
            sections.Any(section => (bool?)section!["gfSection"] == true),
            Parse(song + "-voices", content) != null,
            [.. events[false].Select(one => one.Values)],
            [.. events[true].Select(WordGame.Read)],
            sections.SelectMany(Tags).Any(IsLoose)
        );

        string? SecondBeside(string first, bool isPlayers) =>
            sections
                .Where(section => (bool)section!["mustHitSection"]! == isPlayers)
                .SelectMany(Tags)
                .FirstOrDefault(who => who != first && !IsLoose(who));
    }

    /// <summary>A song from elsewhere may have one chart for all difficulties.</summary>
    /// <param name="ending">Of the difficulty.</param>
    public static string ChartOf(string song, string ending, string content) =>
        File.Exists(Path.Combine(content, "Level", song + ending + ".json")) ? song + ending : song;

    private static bool IsLoose(string tag) => tag is LooseNoteFiles.Soot or LooseNoteFiles.Spark;

    private static JsonNode? Parse(string chart, string content)
    {
        string file = Path.Combine(content, "Level", chart + ".json");
        return File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file)) : null;
    }

    private static IEnumerable<string> Tags(JsonNode? section) =>
        from note in section!["sectionNotes"]!.AsArray()
        where note!.AsArray().Count > Tag
        select (string)note[Tag]!;

    private static IEnumerable<(int Time, string[] Values)> ReadEvents(JsonNode? file) =>
        from moment in file?["song"]!["events"]!.AsArray() ?? []
        from happening in moment![1]!.AsArray()
        select ((int)moment[0]!, happening!.AsArray().Select(value => (string)value!).ToArray());
}
