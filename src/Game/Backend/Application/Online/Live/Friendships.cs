using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Something between the player and one other.</summary>
public abstract class FriendNews : LiveMessage
{
    /// <summary>The other one.</summary>
    public string playerId = "";

    protected override bool IsSound => IsId(playerId);
}

public sealed class FriendAsked : FriendNews;

public sealed class FriendAccepted : FriendNews;

/// <summary>They are no friends, and neither asks to be.</summary>
public sealed class FriendRemoved : FriendNews;

/// <summary>Neither asks any more. If they are friends, they stay so.</summary>
public sealed class FriendRequestRemoved : FriendNews;

/// <summary>The player wants to hear whether the other one is there.</summary>
public sealed class FriendWatched : FriendNews;

public sealed class FriendConnection : FriendNews
{
    public bool isOnline;
}

/// <summary>The player wants to hear who asks to be his friend.</summary>
public sealed class FriendRequestsWanted : LiveMessage
{
    protected override bool IsSound => true;
}

/// <summary>All that wait for the player's answer.</summary>
public sealed class FriendRequestsChanged : LiveMessage
{
    public FriendInvitationNotification[] requests = [];

    protected override bool IsSound =>
        Array.TrueForAll(requests, one => one is not null && IsId(one.invitorId));
}
