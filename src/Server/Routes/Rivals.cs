using System.Text.Json.Nodes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Serving.Routes;

/// <summary>Players who were there before, so that nobody sings alone.</summary>
internal static class Rivals
{
    private static readonly string[] Keys =
    [
        "r1_Marigold_tallow|farming-event-2",
        "r2_Old Tom_bellows|default",
        "r3_Pepper_bobbin|pp-ranking-event-1",
        "r4_Fennel_jack|default",
        "r5_Wendelin_lustre|default",
        "r6_Aunt Bramble_nell|pp-ranking-event-410",
        "r7_Fireflea_baron|default",
        "r8_Thimble_twins|default",
        "r9_Sister Moss_tallow|farming-event-410",
        "r10_Clapper_nell|default",
        "r11_Candlemas_lustre|default",
        "r12_Sparrow_bobbin|default",
    ];

    public static readonly string[] Ids = [.. Keys.Select(key => key.Split('_')[0])];
    public static readonly string[] Names = [.. Keys.Select(key => key.Split('_')[1])];
    public static readonly string[] Avatars =
    [
        .. Keys.Select(key => key.Split('_')[2].Split('|')[0]),
    ];

    private static readonly string[] Partners = ["nell", "posy", "skerry"];

    /// <summary>With the most points that they can bring on hard.</summary>
    private static readonly (string Id, int Most)[] Songs =
    [
        ("comet-for-two", 240),
        ("sparrow-hop", 220),
        ("matchstick-parade", 200),
        ("two-tins-one-string", 200),
        ("moss-on-the-chimney", 180),
        ("candle-thief", 160),
    ];

    /// <summary>Live events in which points are compared.</summary>
    private static readonly string[] Events =
    [
        "firefly-harvest",
        "steeplejacks-cup",
        "first-frost",
    ];

    /// <summary>The first rows of a board where scores are compared. They are always the same.</summary>
    public static JsonArray? Of(string board)
    {
        if (board.EndsWith("_StoryMode", StringComparison.Ordinal))
            return Sing(board, 9_000, 160_000);
        if (board.Contains("_Cloud_") || board.Contains("_FreePlay_"))
            return Sing(board, 2_000, 24_000);
        // Some begin anew with each month, which is told behind their names.
        var last = board[(board.LastIndexOf('_') + 1)..];
        if (Array.Exists(Events, live => last.StartsWith(live, StringComparison.Ordinal)))
            return Sing(board, 40, 900);
        return PointsOf(board);
    }

    /// <summary>What each brought out of his songs, and what these songs come to.</summary>
    private static JsonArray? PointsOf(string board)
    {
        var table = GameConfig.PP_RANKING_TABLE_KEY;
        if (board.EndsWith("_" + table, StringComparison.Ordinal))
            return Rank(Keys.Select((key, who) => (key, Weigh(SongsOf(who)))));
        int rival = Find(board, table);
        return rival < 0
            ? TraitsOf(Find(board, GameConfig.PLAYER_INFO_TABLE_KEY))
            : Rank(SongsOf(rival));
    }

    /// <summary>Whose board of a table it is; below 0 for none.</summary>
    private static int Find(string board, string table) =>
        Array.FindIndex(Ids, id => board.EndsWith($"_{table}_{id}", StringComparison.Ordinal));

    /// <summary>What others can see of a player.</summary>
    private static JsonArray? TraitsOf(int rival)
    {
        if (rival < 0)
            return null;
        var songs = SongsOf(rival);
        var best = Songs[0].Id;
        var favorite = Songs[rival % songs.Length].Id;
        return Rank([
            ($"{PlayerInfoType.TotalPP}_", songs.Sum(song => song.Points)),
            ($"{PlayerInfoType.MaxPPOfSong}_{best}", songs[0].Points),
            ($"{PlayerInfoType.FavoriteSong}_{favorite}", 40 - rival),
            ($"{PlayerInfoType.FavoriteCharacterBF}_{Avatars[rival]}", 30 - rival),
            ($"{PlayerInfoType.FavoriteCharacterGF}_{Partners[rival % Partners.Length]}", 20),
        ]);
    }

    /// <summary>Each one sings a little worse than the one before, and knows fewer songs.</summary>
    private static (string Key, int Points)[] SongsOf(int rival) =>
        [
            .. Songs
                .Take(Songs.Length - rival / 3)
                .Select(song =>
                    ($"{song.Id}_2_{song.Most}_1.2", song.Most * (95 - 6 * rival) / 100)
                ),
        ];

    private static int Weigh((string Key, int Points)[] songs) =>
        songs.Select((song, place) => song.Points * (100 - 4 * place) / 100).Sum();

    private static JsonArray Sing(string board, int least, int most)
    {
        var chance = new Random(board.Sum(letter => letter));
        return Rank(Keys.Select(key => (key, chance.Next(least, most))));
    }

    private static JsonArray Rank(IEnumerable<(string Key, int Score)> rows) =>
        [
            .. rows.OrderByDescending(row => row.Score)
                .Select(row => new JsonObject
                {
                    ["playerId"] = row.Key,
                    ["score"] = (double)row.Score,
                }),
        ];
}
