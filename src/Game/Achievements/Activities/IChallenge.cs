using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

public interface IChallenge
{
    /// <summary>Whether what is being played can no longer be completed.</summary>
    bool IsBroken(GamePlayRecord record);

    /// <summary>Whether what is being played is completed by this.</summary>
    bool Evaluate(IGameActivity activity);
}
