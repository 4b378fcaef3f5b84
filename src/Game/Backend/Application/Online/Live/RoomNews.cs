namespace Lanternfall.Game.Backend;

/// <summary>What happens in a battle. The server hands it on to the other player as it is.</summary>
public abstract class RoomNews : LiveMessage
{
    public string gameId = "";

    protected override bool IsSound => IsId(gameId);
}

/// <summary>From now on the player wants to hear what happens, and what has happened so far.</summary>
public sealed class RoomEntered : RoomNews;

public sealed class PlayerReady : RoomNews;

public sealed class ScoreChanged : RoomNews
{
    public UpdatingFoeScoreResponse score = new();

    protected override bool IsSound =>
        base.IsSound
        && IsCharacter(score.characterId)
        && score.accuracy <= RunningScore.WholeAccuracy
        && AreCounts(
            score.totalHit,
            score.totalMiss,
            score.accuracy,
            score.totalPerfect,
            score.totalRewardScore
        );
}

public sealed class EmojiSent : RoomNews
{
    public string name = "";

    protected override bool IsSound => base.IsSound && IsId(name);
}

public sealed class PlayerPaused : RoomNews;

public sealed class PlayerResumed : RoomNews;

/// <summary>A player has sung to the end; from the server, that both have.</summary>
public sealed class SongFinished : RoomNews;

public sealed class PlayerQuit : RoomNews;

/// <summary>From the server: it does not know the battle, since the player's line was broken for too long, or its own was.</summary>
public sealed class ConnectionLost : RoomNews;
