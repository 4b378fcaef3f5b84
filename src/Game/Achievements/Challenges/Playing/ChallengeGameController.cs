using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

/// <summary>A challenge with falling notes.</summary>
public sealed class ChallengeGameController : GameController
{
    private protected override SongOutcome MakeOutcome() => new ChallengeOutcome(this);
}

/// <summary>A challenge with rising notes.</summary>
public sealed class DTUChallengeGameController : DTUGameController
{
    private protected override SongOutcome MakeOutcome() => new ChallengeOutcome(this);
}
