/*
 * Gives ModeLocker the week that opens the duel and the translated warning, whose {0} is not
 * filled in here.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Duel;

public sealed class TwoBrawlerModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.TWO_BRAWLER_MODE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>2 Player vs offline in single screen.</color>".Translated();
}
