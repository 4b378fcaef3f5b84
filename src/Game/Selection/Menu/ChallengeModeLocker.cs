using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection.Menu;

public sealed class ChallengeModeLocker : ModeLocker
{
    public override int GetUnlockWeek() =>
        Math.Min(GameConfig.CHALLENGE_UNLOCK_WEEK, LevelController.ins!.GetMaxWeek());
}
