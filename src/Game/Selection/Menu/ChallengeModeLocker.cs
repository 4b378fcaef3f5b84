/*
 * Gives ModeLocker the week that opens the challenge mode and the words for it; the locking
 * happens in the base class.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

public sealed class ChallengeModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.CHALLENGE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Hard mode with multi target, dare you to play.</color>".Translated();
}
