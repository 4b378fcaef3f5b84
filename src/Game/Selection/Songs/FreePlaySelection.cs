using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Where the player was in the songs of one way of playing.</summary>
public sealed class FreePlaySelection
{
    private static readonly List<FreePlaySelection> last = [];

    public int tab = ListSongController.ALL_SONGS;

    /// <summary>The pack, on the tab of one.</summary>
    public string id = "";
    public GameMode gameMode;

    /// <summary>The row to begin with.</summary>
    public int scrollIndex;

    /// <summary>The one that was chosen last.</summary>
    public Song? song;

    static FreePlaySelection() => ProcessState.OnReset(last.Clear);

    public static FreePlaySelection Of(GameMode mode)
    {
        var known = last.Find(one => one.gameMode == mode);
        if (known == null)
            last.Add(known = new FreePlaySelection { gameMode = mode });
        return known;
    }

    /// <summary>The player leaves the list.</summary>
    public void Keep(ListSongController list)
    {
        scrollIndex = list.scroller.FirstVisibleRow;
        song = list.chosen ?? song;
    }
}

/// <summary>The entries that the songs of one way of playing have. What is none stays as it was.</summary>
public sealed class FreePlaySetting
{
    public GameMode gameMode;

    /// <summary>Of all that lies around the songs, what belongs to this way of playing, such as its title and its tabs.</summary>
    public List<GameObject> seen = [];
    public SongUI? songPrefab;
    public SongUI? songWithButtonPlayFullPrefab;
}
