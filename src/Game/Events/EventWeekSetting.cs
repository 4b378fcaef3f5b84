using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

public sealed class EventWeekSetting
{
    public int index;
    public string weekName = "";
    public GameDifficulty hardMode;
}
