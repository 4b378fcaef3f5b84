using Lanternfall.Engine;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>A song that a player shared. It is in no list: the chosen one is all that is known.</summary>
public sealed class SharedSongPlay(LevelController level)
{
    public LevelData? Chart { get; private set; }

    /// <summary>Where it was played last: the name of one of the game's stages, or empty.</summary>
    public string Stage { get; set; } = "";

    /// <summary>Begins the song with the chosen difficulty, for whoever then opens its scene.</summary>
    /// <param name="wanted">Says which song it is.</param>
    /// <param name="chart">The text of the chart's file.</param>
    /// <returns>False when the chart has nothing to play.</returns>
    public bool Begin(SongStart wanted, string chart)
    {
        var before = level.Play.Start;
        // The chart is read for the way in which it will be played.
        (level.Play.Start, level.Play.IsSwapped) = (wanted, false);
        Take(wanted.Shared!, chart);
        if (Chart!.boxes.Count == 0)
        {
            level.Play.Start = before;
            return false;
        }
        level.Play.Begin(wanted);
        return true;
    }

    /// <summary>So that nothing is left of the play before.</summary>
    public void ReadChartAgain()
    {
        if (level.Play is not { Mode: GameMode.Cloud, Start.Shared: { } song })
            return;
        var path = song.GetNoteFilePath(level.Play.Difficulty);
        var files = LocalStoreHub.Instance.GetFileStorage();
        if (!files.FileExists(path))
            return;
        var text = files.ReadText(path);
        Log.Info("[Cloud song] replay: " + text.Length);
        Take(song, text);
    }

    private void Take(CloudSong song, string text)
    {
        Chart ??= ComponentUtils.GetOrAddComponent<LevelData>(level.GameObject)!;
        var path = song.GetNoteFilePath(level.Play.Difficulty);
        Chart.InitCloudSong(text, path, song.identifier, song);
        Chart.songName = song.songName;
        Chart.singer = song.OwnerDisplayName;
    }
}
