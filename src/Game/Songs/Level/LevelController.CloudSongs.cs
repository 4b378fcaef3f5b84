using Lanternfall.Engine;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Songs that players share. They are in no list: the chosen one is all that is known.</summary>
public partial class LevelController
{
    /// <summary>The chart of <see cref="selectedCloudSong"/>.</summary>
    public LevelData? cloudSongLevelData { get; private set; }

    /// <summary>Where it was played last: the name of one of the game's stages, or empty.</summary>
    public string cloudStage = "";

    /// <summary>Begins the song with the chosen difficulty, for whoever then opens its scene.</summary>
    /// <param name="wanted">Says which song it is.</param>
    /// <param name="chart">The text of the chart's file.</param>
    /// <returns>False when the chart has nothing to play.</returns>
    public bool StartCloudSong(SongStart wanted, string chart)
    {
        var before = start;
        // The chart is read for the way in which it will be played.
        (start, isSwapCharacter) = (wanted, false);
        TakeCloudChart(wanted.Shared!, chart);
        if (cloudSongLevelData!.boxes.Count == 0)
        {
            start = before;
            return false;
        }
        StartGame(wanted);
        return true;
    }

    /// <summary>So that nothing is left of the play before.</summary>
    public void ReadCloudChartAgain()
    {
        if (gameMode != GameMode.Cloud || selectedCloudSong is not { } song)
            return;
        var path = song.GetNoteFilePath(gameDifficultMode);
        var files = LocalStoreHub.Instance.GetFileStorage();
        if (!files.FileExists(path))
            return;
        var text = files.ReadText(path);
        Log.Info("[Cloud song] replay: " + text.Length);
        TakeCloudChart(song, text);
    }

    private void TakeCloudChart(CloudSong song, string text)
    {
        cloudSongLevelData ??= ComponentUtils.GetOrAddComponent<LevelData>(GameObject)!;
        var path = song.GetNoteFilePath(gameDifficultMode);
        cloudSongLevelData.InitCloudSong(text, path, song.identifier, song);
        cloudSongLevelData.songName = song.songName;
        cloudSongLevelData.singer = song.OwnerDisplayName;
    }
}
