using Lanternfall.Game.Economy;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A week of songs that belongs to a live event.</summary>
public sealed class EventWeekData
{
    /// <summary>Of the catalogue's week that has the songs.</summary>
    public string weekId = "";
    public string weekName = "";

    /// <summary>All songs of the week are played like this.</summary>
    public GameDifficulty gameDifficultMode;
    public List<RewardData> rewards = [];
}
