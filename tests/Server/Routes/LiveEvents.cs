using System.Globalization;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Platform;
using Lanternfall.Game.Events;

namespace Lanternfall.Serving.Routes;

/// <summary>Knows when the game's live events end, and settles who came where.</summary>
internal sealed class LiveEvents(TimeProvider time)
{
    private readonly Dictionary<string, DateTime> ends = ReadEnds();

    /// <summary>Nothing changes on such a board any more.</summary>
    /// <param name="board">Its key ends with that of the event.</param>
    public bool IsOver(string board) =>
        ends.Any(live =>
            board.EndsWith("_" + live.Key, StringComparison.Ordinal)
            && live.Value <= time.GetUtcNow().UtcDateTime
        );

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
