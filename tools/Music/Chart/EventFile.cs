using System.Text.Json;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>What the stage does during a song: a moment a line, each with its events and their values.</summary>
public static class EventFile
{
    public static void Write(string path, Song song)
    {
        var moments = song
            .Events.OrderBy(happening => happening.Beat)
            .GroupBy(happening => (int)Math.Round(song.Clock.SecondsAt(happening.Beat) * 1000))
            .Select(moment =>
                JsonSerializer.Serialize(new object[] { moment.Key, moment.Select(Entry) })
            );
        File.WriteAllText(
            path,
            $"{{\"song\":{{\"events\":[\n{string.Join(",\n", moments)}\n]}}}}\n"
        );
    }

    /// <summary>An event has two values at least, empty ones where the game's own will do.</summary>
    private static string[] Entry(StageEvent happening) =>
        [
            happening.Name,
            .. happening.Values,
            .. Enumerable.Repeat("", Math.Max(0, 2 - happening.Values.Count)),
        ];
}
