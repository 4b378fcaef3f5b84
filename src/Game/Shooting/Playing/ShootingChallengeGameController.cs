using Lanternfall.Game.Achievements;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Shooting;

/// <summary>A challenge with a light for all lanes.</summary>
public sealed class ShootingChallengeGameController : ShottingGameController
{
    private protected override SongOutcome MakeOutcome() => new ChallengeOutcome(this);
}
