/*
 * Compares the music on each stage in listMap with the stage's own name, once, and logs an error
 * for each mismatch. An instrumental must be present, while a missing voice track is accepted.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Charts.Checking;

/// <summary>Tells which stages lack their music or have that of another one.</summary>
public sealed class MapDataUnitTest : Component
{
    public MapData[] listMap = [];

    protected override void OnFirstFrame()
    {
        Log.Info("TestAllMusicFileInMapData");
        foreach (var map in listMap)
        {
            var name = map.GameObject.Name;
            if (map.musicInst == null)
                Log.Error("Chua gan file nhac cho map " + name);
            else if (!IsNamedAfter(name, map.musicInst.Name))
                Log.Error("File nhac inst gan vao map bi sai ten " + name);
            if (map.musicVoice != null && !IsNamedAfter(name, map.musicVoice.Name))
                Log.Error("File nhac voice gan vao map bi sai ten " + name);
        }
    }

    /// <summary>
    /// Only the clip's name before its first underscore counts, in either case: "Abc_Inst" fits a
    /// stage called "abc-map".
    /// </summary>
    private static bool IsNamedAfter(string map, string clip) =>
        map.Contains(clip.Split('_')[0], StringComparison.OrdinalIgnoreCase);
}
