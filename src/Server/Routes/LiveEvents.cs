using System.Globalization;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Events;

namespace Lanternfall.Serving.Routes;

/// <summary>Knows when the game's live events end, and settles who came where.</summary>
internal sealed class LiveEvents(TimeProvider time)
{
    private const string Month = "yyyy-MM";

    private readonly Dictionary<string, DateTime> ends = ReadEnds();

    /// <summary>Nothing changes on such a board any more.</summary>
    /// <param name="board">Its key ends with that of the event, or with its month where one begins anew with each.</param>
    public bool IsOver(string board) =>
        FindEnd(board) is { } end && end <= time.GetUtcNow().UtcDateTime;

    /// <summary>Writes the place that is rewarded into each player's key, behind his avatar and his frame.</summary>
    /// <param name="rows">The best first.</param>
    public static void Settle(List<JsonObject> rows)
    {
        foreach (var (i, row) in rows.Index())
        {
            var key = row["playerId"]!.ToString().Split('|');
            row["playerId"] = $"{key[0]}|{key.ElementAtOrDefault(1) ?? "default"}|{i + 1}";
        }
    }

    private DateTime? FindEnd(string board)
    {
        var live = board[(board.LastIndexOf('_') + 1)..];
        if (ends.TryGetValue(live, out var end))
            return end;
        int dash = live.Length - Month.Length - 1;
        return
            dash > 0
            && ends.ContainsKey(live[..dash])
            && DateTime.TryParseExact(
                live[(dash + 1)..],
                Month,
                CultureInfo.InvariantCulture,
                DateTimeStyles.None,
                out var month
            )
            ? month.AddMonths(1)
            : null;
    }

    private static Dictionary<string, DateTime> ReadEnds()
    {
        var file = Path.Combine(ContentFolder.Find(), EventCatalogue.Path + ".json");
        return JsonNode.Parse(File.ReadAllText(file))!["eventDataMasters"]!
            .AsArray()
            .ToDictionary(
                live => live!["eventId"]!.ToString(),
                live =>
                    DateTime.ParseExact(
                        live!["endTime"]!.ToString(),
                        EventLeaderboardService.EVENT_DATE_FORMAT,
                        CultureInfo.InvariantCulture
                    )
            );
    }
}
