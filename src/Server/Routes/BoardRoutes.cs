using System.Text.Json.Nodes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Routes;

/// <summary>
/// Every board of every event, song and player. A row is known by the key that it was sent with; that of a player begins with
/// his id, whatever his name is by now. The board of a live event that is over keeps its places for ever.
/// </summary>
internal static class BoardRoutes
{
    private const string Path = "/songLeaderboard/leaderboard";

    /// <summary>As many as an event rewards.</summary>
    private const int MostRows = 1000;

    /// <summary>The id of a shared song alone may have 200.</summary>
    private const int LongestKey = 300;

    /// <param name="players">Takes scores; everybody may see the boards.</param>
    public static void MapBoards(
        this WebApplication app,
        RouteGroupBuilder players,
        Shelf shelf,
        TimeProvider time,
        bool hasRivals
    )
    {
        var events = new LiveEvents(time);
        app.MapGet(
            Path,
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
        players.MapPost(
            Path,
            (HttpContext context, Score score) =>
            {
                var key = score.LeaderboardKey;
                var player = Caller.Of(context).PlayerId;
                if (!score.IsSound || !IsAllowed(score, player))
                    return Results.StatusCode(StatusCodes.Status403Forbidden);
                bool isOpen = !events.IsOver(key);
                if (isOpen)
                    shelf.Change(
                        "boards",
                        key,
                        old => Enter(RowsOf(old ?? FirstRows(key)), score, player)
                    );
                return Results.Ok(
                    new JsonObject { ["success"] = isOpen, ["board"] = Show(Read(key), 0, 25) }
                );
            }
        );

        JsonArray? FirstRows(string key) => hasRivals ? Rivals.Of(key) : null;

        List<JsonObject> Read(string key)
        {
            var rows = RowsOf(shelf.Read("boards", key) ?? FirstRows(key));
            if (events.IsOver(key))
                LiveEvents.Settle(rows);
            return rows;
        }
    }

    /// <summary>On his own board a player writes what he likes, on that of all nothing but his own row.</summary>
    private static bool IsAllowed(Score score, string player) =>
        OwnerOf(score.LeaderboardKey) is { } owner
            ? owner == player
            : score.UserKey.StartsWith(player + "_", StringComparison.Ordinal);

    /// <summary>
    /// Null for a board of all. Those of songs are called APPLICATION_MODE_SONG, those of everything else APPLICATION_TABLE, and
    /// a player's own ones APPLICATION_TABLE_PLAYER.
    /// </summary>
    private static string? OwnerOf(string board)
    {
        var parts = board[(ApplicationInfo.Identifier.Length + 1)..].Split('_', 2);
        return parts.Length > 1 && !IsMode(parts[0]) ? parts[1] : null;
    }

    /// <summary>Some disks take large and small letters for the same.</summary>
    private static bool IsMode(string name) =>
        Enum.GetNames<GameMode>().Contains(name, StringComparer.OrdinalIgnoreCase);

    private static List<JsonObject> RowsOf(JsonNode? board) =>
        [.. (board as JsonArray ?? []).Select(row => (JsonObject)row!.DeepClone())];

    private static JsonArray Enter(List<JsonObject> rows, Score score, string player)
    {
        rows.RemoveAll(row => IsOf(row, player) || row["playerId"]!.ToString() == score.UserKey);
        rows.Add(
            new JsonObject
            {
                ["playerId"] = score.UserKey,
                ["gamePackageId"] = ApplicationInfo.Identifier,
                ["score"] = score.Value,
            }
        );
        return [.. rows.OrderByDescending(row => row["score"]!.GetValue<double>()).Take(MostRows)];
    }

    private static bool IsOf(JsonObject row, string device) =>
        device.Length > 0
        && row["playerId"]!.ToString().StartsWith(device + "_", StringComparison.Ordinal);

    private static JsonArray Show(List<JsonObject> rows, int from, int count)
    {
        var shown = new JsonArray();
        for (int i = Math.Max(0, from); i < Math.Min(rows.Count, from + count); i++)
        {
            var row = (JsonObject)rows[i].DeepClone();
            row["index"] = i + 1;
            shown.Add(row);
        }
        return shown;
    }

    /// <summary>What is sent to a board. How many rows it has is not for players to say.</summary>
    private sealed record Score(string LeaderboardKey, string UserKey, double Value)
    {
        public bool IsSound =>
            LeaderboardKey?.StartsWith(ApplicationInfo.Identifier + "_", StringComparison.Ordinal)
                == true
            && LeaderboardKey.Length <= LongestKey
            && UserKey?.Length is > 0 and <= LongestKey
            && double.IsFinite(Value);
    }
}
