using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

/// <summary>How a challenge stands while its song still plays.</summary>
public sealed class ChallengeGameActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() => new ChallengeGameContext(record);
}
