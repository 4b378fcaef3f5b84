/*
 * Gives the shared ModeLocker the week that unlocks the hop runner and a translated warning, whose
 * {0} is not filled here.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.TilesHop;

public sealed class TilesHopModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.TILES_HOP_MODE_UNLOCK_WEEK;

    protected override string Warning =>
        "Clear {0} in STORY MODE to unlock.\n----------------\n<color=#1AA200>Hop the ball follow the music.</color>".Translated();
}
