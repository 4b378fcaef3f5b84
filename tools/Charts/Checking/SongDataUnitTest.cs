/*
 * Goes through the catalogue once and logs an error for each song whose stage template or chart
 * text can't be loaded.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;

namespace Lanternfall.Charts.Checking;

/// <summary>Tells which songs of a catalogue lack their stage or their chart.</summary>
public sealed class SongDataUnitTest : Component
{
    public required SongData songData;

    protected override void OnFirstFrame()
    {
        foreach (var song in songData.listSong)
        {
            // A missing stage counts only for songs marked as included; the chart below is
            // required of every song.
            if (song.isIncludeInBuild && World.Resources.Load<Template>("maps/" + song.id) == null)
                Log.Error("Thieu map trong build " + song.id);
            // The pattern refuses a missing asset and an empty text alike.
            if (
                World.Resources.Load<TextAsset>("Level/" + song.GetFileId()) is not { Text: not "" }
            )
                Log.Error("Thieu level trong build " + song.id);
        }
        Log.Info("Hoan thanh unit test songData");
    }
}
