/*
 * Gives the base locker the week that opens the story with rising notes, and its warning with {0}
 * still to be filled.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>For the story with rising notes.</summary>
public sealed class NodeUpModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.NODE_UP_MODE_UNLOCK_WEEk;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Music notes will move from bottom to top.</color>".Translated();
}
