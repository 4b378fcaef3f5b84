using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Chart;

/// <summary>One entry of the song catalogue.</summary>
public class Song
{
    public string modId = "";
    public string songName = "";
    public string singer = "";

    /// <summary>The catalogue's key, and the base of the names of maps and bundles.</summary>
    public string id = "";

    /// <summary>Names the chart and audio files; empty means <see cref="id"/>.</summary>
    public string fileId = "";
    public int week = 1;
    public string weekId = "";

    /// <summary>The song's stage ships with the game.</summary>
    public bool isIncludeInBuild = true;

    /// <summary>How the unlock is offered: 0 by ads or coins, 1 by ads, 2 by coins.</summary>
    public int unlockType = 1;

    public List<GameMode> gameModeSkip = [];
}
