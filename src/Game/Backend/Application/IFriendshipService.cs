/*
 * Declares invitations and presence of friends. The methods return nothing and take no actions, so
 * news comes only through the two events: add the handler before starting to listen.
 */
namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Who listens removes itself again: the service outlives every scene.</summary>
public interface IFriendshipService
{
    event FriendNotificationHandler? FriendNotification;
    event FriendConnectionChangedHandler? FriendConnectionChanged;

    void ListenToInvitation(string playerId);

    void ListenToFriendConnection(string friendId);

    void InviteFriend(string playerId, string playerName, string friendId);

    void DeleteFriendInvitation(string playerId, string otherPlayerId);

    void Reset();
}
