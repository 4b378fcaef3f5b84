/*
 * Times LevelData.Init on a chart's text against JsonDocument.Parse on the same text, once for a
 * stored chart and once for a generated one. Run sets up a world and one LevelData, which takes
 * every Init of both comparisons. Compare alternates the two sides through Best, keeps the lowest
 * time of each and prints them with their ratio.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Benchmarks;

/// <summary>
/// A chart, from its text to notes that can be played, next to what JsonDocument takes only to parse the same text. It must
/// stay below twice that.
/// </summary>
internal static class ChartBenchmark
{
    /// <summary>These make a text of about 5 MB.</summary>
    private const int LongNotes = 330_000;

    public static void Run()
    {
        var world = new World();
        GameStart.RegisterRecords(world.Resources);
        new GameObject("level").Add<LevelController>();
        var level = new GameObject("song").Add<LevelData>();
        Compare(
            "marrowbeat on hell",
            world.Resources.Load<TextAsset>("Level/marrowbeat-hell")!.Text,
            level,
            rounds: 200
        );
        Compare($"a chart of {LongNotes:N0} notes", MakeLong(), level, rounds: 5);
        world.Close();
    }

    /// <summary>Takes turns, so that a busy machine slows down both.</summary>
    private static void Compare(string name, string text, LevelData level, int rounds)
    {
        // Made once out here, so that wrapping the text is not part of the measured time.
        var chart = new TextAsset(text);
        var ours = TimeSpan.MaxValue;
        var theirs = TimeSpan.MaxValue;
        // Best calls its action ten times, so 200 rounds make 2000 runs of each side and 5 rounds
        // make 50.
        for (int i = 0; i < rounds; i++)
        {
            theirs = Best(theirs, () => JsonDocument.Parse(text).Dispose());
            ours = Best(ours, () => level.Init(chart));
        }
        Console.WriteLine(
            $"{name, -50} {ours.TotalMilliseconds, 9:F3} ms  JsonDocument {theirs.TotalMilliseconds, 7:F3} ms  ratio {ours / theirs:F2}"
        );
    }

    private static TimeSpan Best(TimeSpan best, Action action)
    {
        for (int i = 0; i < 10; i++)
        {
            long start = Stopwatch.GetTimestamp();
            action();
            var time = Stopwatch.GetElapsedTime(start);
            best = time < best ? time : best;
        }
        return best;
    }

    private static string MakeLong()
    {
        // Leaves the notes array open. The closing text in the last line ends, in turn, the last
        // sectionNotes, its section, notes, song and the root.
        var text = new StringBuilder("""{"song":{"bpm":150,"speed":1,"notes":[""");
        for (int i = 0; i < LongNotes; i++)
        {
            // Every 16th note begins a section and, except for the first, ends the one before it:
            // 330,000 notes make 20,625 sections.
            if (i % 16 == 0)
                text.Append(i == 0 ? "" : "]},")
                    .Append("""{"sectionBeats":4,"mustHitSection":true,"sectionNotes":[""");
            // Note 17 becomes ",[1700,1,100]"; note 16 has no comma, because it is the first of
            // its section.
            text.Append(i % 16 == 0 ? "" : ",").Append($"[{i * 100},{i % 4},{i % 5 * 50}]");
        }
        return text.Append("]}]}}").ToString();
    }
}
