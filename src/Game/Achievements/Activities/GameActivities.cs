using Lanternfall.Engine;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>News of something that happened in play.</summary>
public interface IGameActivity
{
    string Id { get; }

    /// <summary>Whether it is forgotten when nobody wants it. Other news waits until somebody does.</summary>
    bool DropWhenUnhandled { get; }

    /// <summary>A new view of the news for those who judge it.</summary>
    IActivityContext CreateContext();
}

/// <summary>Base of all news. Each piece has an id of its own, whatever it tells.</summary>
public abstract class ActivityMessage : IGameActivity
{
    public string Id { get; } = Guid.NewGuid().ToString();

    public virtual bool DropWhenUnhandled => false;

    public abstract IActivityContext CreateContext();
}

/// <summary>A song was won.</summary>
public sealed class FinishedSongActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() => new SongPlayContext(record);
}

public sealed class LostSongActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override bool DropWhenUnhandled => true;

    public override IActivityContext CreateContext() => new SongPlayContext(record);
}

/// <summary>How a challenge stands while its song still plays.</summary>
public sealed class ChallengeGameActivity(GamePlayRecord record) : ActivityMessage
{
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() => new ChallengeGameContext(record);
}

/// <summary>A challenge can no longer be won.</summary>
public sealed class ChallengeResultActivity(IChallenge challenge, GamePlayRecord record)
    : ActivityMessage
{
    [Promised]
    public IChallenge Challenge => challenge;
    public GamePlayRecord Record => record;

    public override IActivityContext CreateContext() =>
        new BrokeChallengeContext(record, challenge);
}

/// <summary>A clip of a stage came to a moment with a name.</summary>
public sealed class ActionEventActivity(ActionEvent action) : ActivityMessage
{
    [Promised]
    public ActionEvent Event => action;

    public override IActivityContext CreateContext() => new ActionEventContext(action);
}

/// <summary>A moment on a stage that achievements can ask for.</summary>
public sealed class ActionEvent : Asset
{
    public string eventId = "";

    public string EventId => eventId;
}

/// <summary>What a condition judges. It knows the kinds that concern it, and reads what they hold.</summary>
public interface IActivityContext;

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
