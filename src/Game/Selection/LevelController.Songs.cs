using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Selection;

/// <summary>The songs of the current mode, and the one that is played.</summary>
public partial class LevelController
{
    /// <summary>The stage that was loaded ahead, and the song it belongs to.</summary>
    public GameObject? mapPreload;

    /// <inheritdoc cref="mapPreload"/>
    public string mapPreloadId = "";

    /// <summary>Revivals used in the current song.</summary>
    public int numRevival;

    /// <summary>Of the current run: one song, or the songs of the story so far.</summary>
    public int currentScore;

    /// <summary>On the clock's real time.</summary>
    public double timeStartLoadGame;

    /// <summary>None while there is no list.</summary>
    public Song? GetCurrentSong() => listSong.ElementAtOrDefault(currentSongId);

    public Song? GetSong(string id) => listSong.Find(song => song.id == id);
}
