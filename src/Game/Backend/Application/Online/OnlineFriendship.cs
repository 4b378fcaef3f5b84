namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>The server knows who speaks, so only the other player is named.</summary>
internal sealed class OnlineFriendship : IFriendshipService
{
    private readonly ServerLine line;

    public OnlineFriendship(ServerLine line)
    {
        this.line = line;
        line.Heard += Hear;
    }

    public event FriendNotificationHandler? FriendNotification;
    public event FriendConnectionChangedHandler? FriendConnectionChanged;

    public void ListenToInvitation(string playerId) => line.Say(new FriendRequestsWanted());

    public void ListenToFriendConnection(string friendId) =>
        line.Say(new FriendWatched { playerId = friendId });

    public void InviteFriend(string playerId, string playerName, string friendId) =>
        line.Say(new FriendAsked { playerId = friendId });

    public void DeleteFriendInvitation(string playerId, string otherPlayerId) =>
        line.Say(new FriendRequestRemoved { playerId = otherPlayerId });

    /// <summary>Nothing is kept here.</summary>
    public void Reset() { }

    private void Hear(LiveMessage message)
    {
        if (message is FriendRequestsChanged asked)
            FriendNotification?.Invoke(asked.requests);
        else if (message is FriendConnection friend)
            FriendConnectionChanged?.Invoke(friend.playerId, friend.isOnline);
    }
}

/// <summary>The open line tells by itself that the player is there, and that he is gone when the game is killed.</summary>
internal sealed class OnlineStatement(ServerLine line) : IStatementService
{
    public void BroadcastOnline() => line.Open();

    public void UpdateRoom(string roomId) => line.Say(new RoomEntered { gameId = roomId });

    public void LeaveRoom() => line.Say(new MatchLeft());

    public void OutOfMatch() => LeaveRoom();
}
