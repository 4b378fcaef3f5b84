using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

public sealed class ChallengeModeLocker : ModeLocker
{
    protected override int UnlockWeek => GameConfig.CHALLENGE_UNLOCK_WEEK;
}
