/*
 * Gives the mode lock the week set in the game's configuration and a translated warning, whose {0}
 * is still open when it is returned.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Shooting;

public sealed class ShottingGameModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.SHOTTING_GAME_MODE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Hold and drag the Gun follow the rhythm (music)</color>".Translated();
}
