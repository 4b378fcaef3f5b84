using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>Players who were there before, so that nobody sings alone.</summary>
internal static class Rivals
{
    private static readonly string[] Keys =
    [
        "r1_Marigold_posy|default",
        "r2_Old Tom_tallow|default",
        "r3_Pepper_bobbin|default",
        "r4_Fennel_jack|default",
    ];

    /// <summary>The first rows of a board where single songs are compared. They are always the same.</summary>
    public static JsonArray? Of(string board)
    {
        if (!board.Contains("_Cloud_") && !board.Contains("_FreePlay_"))
            return null;
        var chance = new Random(board.Sum(letter => letter));
        var rows = Keys.Select(key => new JsonObject
        {
            ["playerId"] = key,
            ["score"] = (double)chance.Next(2_000, 24_000),
        });
        return [.. rows.OrderByDescending(row => row["score"]!.GetValue<double>())];
    }
}
