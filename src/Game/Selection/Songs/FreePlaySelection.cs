using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Where the player was in the songs of one way of playing.</summary>
public sealed class FreePlaySelection
{
    public int tab = ListSongController.ALL_SONGS;

    /// <summary>The pack, on the tab of one.</summary>
    public string id = "";
    public GameMode gameMode;

    /// <summary>The row to begin with.</summary>
    public int scrollIndex;
}
