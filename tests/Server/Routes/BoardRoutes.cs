/*
 * Serves score boards kept on the shelf, one array of rows for each key, best first. A POST goes
 * through Enter, which replaces the sender's row, sorts and cuts the board, unless LiveEvents says
 * that its event is over. Read gives both routes their rows, starting from the rivals where
 * nothing is stored, and Show cuts out a part and numbers it.
 */
using System.Text.Json.Nodes;

namespace Lanternfall.Serving.Routes;

/// <summary>
/// Every board of every event, song and player. A row is known by the key that it was sent with; that of a player begins with
/// his device, whatever his name is by now. The board of a live event that is over keeps its places for ever.
/// </summary>
internal static class BoardRoutes
{
    public static void MapBoards(this WebApplication app, Shelf shelf, TimeProvider time)
    {
        var events = new LiveEvents(time);
        app.MapGet(
            "/songLeaderboard/leaderboard",
            (string leaderboardKey, int top = 100, int before = 0, string deviceId = "") =>
            {
                var rows = Read(leaderboardKey);
                int own = rows.FindIndex(row => IsOf(row, deviceId));
                return new JsonObject
                {
                    ["board"] = Show(rows, 0, top),
                    ["playerPosition"] =
                        own < 0 ? new JsonArray() : Show(rows, own - before, 2 * before + 1),
                };
            }
        );
        app.MapPost(
            "/songLeaderboard/leaderboard",
            (JsonObject score) =>
            {
                var key = score["leaderboardKey"]!.ToString();
                bool isOpen = !events.IsOver(key);
                // Reads and replaces the board in one change. The first score also stores the
                // rivals.
                if (isOpen)
                    shelf.Change("boards", key, old => Enter(RowsOf(old ?? Rivals.Of(key)), score));
                return new JsonObject { ["success"] = isOpen, ["board"] = Show(Read(key), 0, 25) };
            }
        );

        List<JsonObject> Read(string key)
        {
            var rows = RowsOf(shelf.Read("boards", key) ?? Rivals.Of(key));
            // Settles only the copies made by RowsOf. The places are worked out anew at each
            // reading and aren't stored.
            if (events.IsOver(key))
                LiveEvents.Settle(rows);
            return rows;
        }
    }

    private static List<JsonObject> RowsOf(JsonNode? board) =>
        [.. (board as JsonArray ?? []).Select(row => (JsonObject)row!.DeepClone())];

    private static JsonArray Enter(List<JsonObject> rows, JsonObject score)
    {
        var key = score["userKey"]!.ToString();
        var device = score["deviceId"]?.ToString() ?? "";
        bool isPlayer = key.StartsWith(device + "_", StringComparison.Ordinal);
        // A player loses all rows of his device, even under an older name; any other key only its
        // own. The new score counts even if it is lower.
        rows.RemoveAll(row => isPlayer ? IsOf(row, device) : row["playerId"]!.ToString() == key);
        rows.Add(
            new JsonObject
            {
                ["playerId"] = key,
                ["gamePackageId"] = score["gamePackageId"]?.DeepClone(),
                ["score"] = score["value"]?.DeepClone(),
            }
        );
        int most = score["maxRank"]?.GetValue<int>() ?? int.MaxValue;
        // The sort keeps the order of equal scores, and the new row was added last, so it comes
        // behind those who had the score before.
        return [.. rows.OrderByDescending(row => row["score"]!.GetValue<double>()).Take(most)];
    }

    private static bool IsOf(JsonObject row, string device) =>
        device.Length > 0
        && row["playerId"]!.ToString().StartsWith(device + "_", StringComparison.Ordinal);

    private static JsonArray Show(List<JsonObject> rows, int from, int count)
    {
        var shown = new JsonArray();
        // The end is taken from the uncut start. For own = 1 and before = 3, from is -2 and count
        // 7, which shows rows 0 to 4: still no more than 3 below the player.
        for (int i = Math.Max(0, from); i < Math.Min(rows.Count, from + count); i++)
        {
            var row = (JsonObject)rows[i].DeepClone();
            // Places start at 1, in the whole board and not in the part shown.
            row["index"] = i + 1;
            shown.Add(row);
        }
        return shown;
    }
}
