using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Chart;

/// <summary>
/// Knows where a song's chart may be: with the stage, in a file on the device, or built in. The tutorial's stands in for a
/// missing one.
/// </summary>
internal static class ChartFinder
{
    private const string LastResort = "Level/tutorial";

    /// <param name="fileName">With the ending for its difficulty.</param>
    /// <returns>Null when there is not even the tutorial's.</returns>
    public static string? Find(string fileName, MapData? stage)
    {
        var text = OfStage(stage);
        if (text.Length == 0)
            text = OnDevice(fileName);
        return text.Length > 0 ? text : BuiltIn(fileName)?.Text;
    }

    private static string OfStage(MapData? stage)
    {
        if (stage is not { noteDatas: { Count: > 0 } charts })
            return "";
        int difficulty = (int)Song.gameDifficultMode;
        return charts[Math.Clamp(difficulty, 0, charts.Count - 1)]?.Text ?? "";
    }

    private static string OnDevice(string fileName)
    {
        var path = PathGuard.Resolve(World.Current.Data.Path, fileName + ".json");
        try
        {
            if (path == null || !File.Exists(path))
                return "";
            if (new FileInfo(path).Length <= ChartLimits.LongestText)
                return File.ReadAllText(path);
            DebugLog.LogError($"The chart {fileName} is too long");
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            DebugLog.LogError("IOException in Init: " + refusal);
        }
        return "";
    }

    private static TextAsset? BuiltIn(string fileName)
    {
        var resources = World.Current.Resources;
        var isTest = PresentPlay.ins?.Mode == GameMode.CharacterTest;
        var folder = isTest ? "LevelCharacterTest/" : "Level/";
        if (resources.Load<TextAsset>(folder + fileName) is { } chart)
            return chart;
        DebugLog.LogError("Could not find Level " + fileName);
        return resources.Load<TextAsset>(LastResort);
    }
}
