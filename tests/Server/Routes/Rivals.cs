/*
 * Makes up a leaderboard from the board's name alone and stores nothing. Of picks a score range by
 * the kind of board. Sing then draws a score per key from a generator seeded by the name, and Rank
 * sorts them into JSON rows.
 */
using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>Players who were there before, so that nobody sings alone.</summary>
internal static class Rivals
{
    /// <summary>
    /// Scores are drawn in this order, so moving a key changes scores.
    /// </summary>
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

    /// <summary>The first rows of a board where scores are compared. They are always the same.</summary>
    public static JsonArray? Of(string board)
    {
        if (board.EndsWith("_StoryMode", StringComparison.Ordinal))
            return Sing(board, 9_000, 160_000);
        if (board.Contains("_Cloud_") || board.Contains("_FreePlay_"))
            return Sing(board, 2_000, 24_000);
        return null;
    }

    private static JsonArray Sing(string board, int least, int most)
    {
        // The seed is the sum of the letters' codes, so a name repeats its scores; "AB" and "BA"
        // share 131.
        var chance = new Random(board.Sum(letter => letter));
        // The upper bound is left out: 24_000 gives at most 23,999.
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
