/*
 * Plays a run just as its base class does, but ends in a ChallengeOutcome instead of a HopOutcome.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>A challenge on the canal.</summary>
public sealed class TilesHopChallengeGameController : TilesHopGameController
{
    private protected override SongOutcome MakeOutcome() =>
        new ChallengeOutcome(this, paysAlike: true);
}
