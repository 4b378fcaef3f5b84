/*
 * Plain data for one week: index, name and difficulty.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

public sealed class EventWeekSetting
{
    public int index;
    public string weekName = "";
    public GameDifficulty hardMode;
}
