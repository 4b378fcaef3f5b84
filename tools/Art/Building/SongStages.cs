using System.Text.Json.Nodes;
using Lanternfall.Art.Sheets;
using Lanternfall.Art.Stages;

namespace Lanternfall.Art.Building;

/// <summary>Writes the stage of every song of the catalogue: the place of its week, its singers, its music and its charts.</summary>
public static class SongStages
{
    private const string Player = "wick",
        Drummer = "nell";

    /// <summary>Units from the middle; the singers stand between the lanes, so that notes on their way pass beside them.</summary>
    private const float Side = 1.6f,
        Ground = 2.66f,
        DrummersGround = 2.62f;

    /// <summary>How far the stage gives way when somebody sings.</summary>
    private const float Drift = .2f;

    private static readonly string[] Charts = ["-easy", "", "-hard", "-hell"];

    /// <param name="catalogue">The folder with the catalogue of songs.</param>
    public static void Save(string catalogue, string content)
    {
        var songs = JsonNode.Parse(File.ReadAllText(Path.Combine(catalogue, "SongData.json")))!;
        foreach (var song in songs["listSong"]!.AsArray())
        {
            string file = Path.Combine(content, "maps", song!["id"] + ".object.json");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            DataFile.Save(file, Describe(song, content));
        }
    }

    private static object Describe(JsonNode song, string content)
    {
        string id = (string)song["id"]!,
            opponent = ((string)song["opCharacterIcon"]!).Split('#')[^1];
        var place = Story.Weeks.Single(week => week.Stage.Id == (string)song["weekId"]!).Stage;
        List<object> children =
        [
            new { template = PlaceFiles.PathOf(place), name = "scenery" },
            Anchor("look-left", -Drift),
            Anchor("look-right", Drift),
            Singer(Drummer, 0, DrummersGround, opponent == Drummer ? "look-left" : null),
        ];
        if (opponent != Drummer)
            children.Add(Singer(opponent, -Side, Ground, "look-left"));
        children.Add(Singer(Player, Side, Ground, "look-right"));
        return new
        {
            name = id,
            components = new[] { MapData(song, id, opponent, PlaceFiles.Ticking(place, content)) },
            children,
        };
    }

    /// <summary>The fields of the game's own component.</summary>
    private static object MapData(
        JsonNode song,
        string id,
        string opponent,
        IEnumerable<string> ticking
    ) =>
        new
        {
            type = "MapData",
            myPlayer = Player,
            opPlayer = opponent,
            girlFriendPlayer = Drummer,
            myPlayers = new[] { Player },
            opPlayers = new[] { opponent },
            girlFriendPlayers = new[] { Drummer },
            musicInst = $"MusicData/{id}_Inst",
            musicVoice = (bool?)song["hasVocal"] == true ? $"MusicData/{id}_Voices" : null,
            noteDatas = Charts.Select(ending => $"Level/{id}{ending}"),
            listTick = ticking.Select(layer => "scenery/" + layer),
            bpm = (int)song["bpm"]!,
        };

    private static object Anchor(string name, float x) => new { name, position = new[] { x, 0 } };

    private static object Singer(string who, float x, float y, string? focus) =>
        new
        {
            template = $"characters/{who}/{who}",
            name = who,
            position = new[] { x, y },
            components = focus == null
                ? null
                : new[] { new { type = "Character", focusCameraTranform = focus } },
        };
}
