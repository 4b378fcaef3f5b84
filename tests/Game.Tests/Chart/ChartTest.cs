using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Chart;

/// <summary>Has a level state that plays on hard, where no notes are thinned out.</summary>
public abstract class ChartTest : GameTest
{
    protected ChartTest()
    {
        Level = new GameObject("level").Add<LevelController>();
        Level.Play.ChooseDifficulty(GameDifficulty.hard);
        Loaded = new GameObject("song").Add<LevelData>();
    }

    protected LevelController Level { get; }

    protected LevelData Loaded { get; }

    /// <summary>A section chart of one section.</summary>
    protected static string Section(string notes, string section = "\"mustHitSection\":true") =>
        $$$"""{"song":{"bpm":120,"speed":1,"notes":[{{{{section}}},"sectionNotes":[{{{notes}}}]}]}}""";

    /// <summary>Notes of the player at these times, in milliseconds, each on the next lane.</summary>
    protected static string At(params int[] times) =>
        string.Join(",", times.Select((time, i) => $"[{time},{i % 4},0]"));

    protected static string Times(IEnumerable<BoxBaseData> notes) =>
        FormattableString.Invariant($"{string.Join(" ", notes.Select(note => note.start_time))}");
}
