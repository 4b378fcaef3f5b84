using System.Collections.Concurrent;

namespace Lanternfall.Serving.Boards;

/// <summary>The best value of everybody who is on a board.</summary>
internal sealed class Board
{
    private readonly ConcurrentDictionary<string, float> values = [];

    public void Post(string user, float value) =>
        values.AddOrUpdate(user, value, (_, before) => Math.Max(before, value));

    /// <summary>The best first.</summary>
    public Entry[] List() =>
        [
            .. values
                .OrderByDescending(one => one.Value)
                .ThenBy(one => one.Key, StringComparer.Ordinal)
                .Select((one, place) => new Entry(one.Key, one.Value, place)),
        ];
}

/// <param name="PlayerId">What the entry was posted under.</param>
internal sealed record Entry(string PlayerId, float Score, int Index);
