/*
 * Pairs a challenge with the record of its song and hands both on in a new BrokeChallengeContext
 * at each CreateContext call.
 */
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

/// <summary>A challenge can no longer be won.</summary>
public sealed class ChallengeResultActivity(IChallenge challenge, GamePlayRecord record)
    : ActivityMessage
{
    public IChallenge Challenge => challenge;
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() =>
        new BrokeChallengeContext(record, challenge);
}
