using System.Text.Json;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>Writes a chart in the older, shorter format, bar by bar. It knows no singers and no change of tempo.</summary>
public static class SegmentFile
{
    public static void Write(string path, Song song, IReadOnlyList<ChartNote> notes)
    {
        var bars = notes
            .GroupBy(note => Meter.BarOf(BeatAt(song, note.Time)))
            .Select(bar => JsonSerializer.Serialize(bar.Select(Entry)));
        var tempo = (int)song.Clock.TempoAt(0);
        File.WriteAllText(
            path,
            $"{{\"songName\":{JsonSerializer.Serialize(song.Title)},\"e1\":{notes.Count},\"bpm\":{tempo},"
                + $"\"speed_offset\":0,\"g1\":[{{\"o1\":[\n{string.Join(",\n", bars)}\n]}}]}}\n"
        );
    }

    private static double BeatAt(Song song, double time) => time * song.Clock.TempoAt(0) / 60;

    /// <summary>Its lane, time, length and side.</summary>
    private static Dictionary<string, object> Entry(ChartNote note) =>
        new()
        {
            ["h1"] = note.Lane,
            ["b1"] = Math.Round(note.Time, 3),
            ["n1"] = Math.Round(note.Length, 3),
            ["f1"] = note.Role.IsHitByPlayer(),
        };
}
