using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Achievements;

/// <summary>A song that is over, won or lost.</summary>
public sealed record SongPlayContext(GamePlayRecord Record) : IActivityContext;

public sealed record ChallengeGameContext(GamePlayRecord Record) : IActivityContext
{
    /// <summary>Before the first note.</summary>
    public static ChallengeGameContext Empty() => new(new GamePlayRecord());
}

public sealed record BrokeChallengeContext(GamePlayRecord Record, IChallenge Challenge)
    : IActivityContext;

public sealed record ActionEventContext(ActionEvent Event) : IActivityContext;
