/*
 * Holds one friend request on its card and carries the answer to the server. Show keeps the
 * request, and either button then answers it, deletes the stored invitation and raises its event.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>Somebody wants to be a friend.</summary>
internal sealed class FriendInvitationNotificationController : Component
{
    public required Label txtPlayerName;

    private FriendInvitationNotification notification = new();

    public event Action<FriendInvitationNotification>? AcceptFriendEvent;
    public event Action<FriendInvitationNotification>? DeclineFriendEvent;

    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;
    private static string PlayerId => BattleGameConfiguration.Instance.Player.playerId;

    public void Show(FriendInvitationNotification request)
    {
        notification = request;
        txtPlayerName.Text = request.invitorName;
    }

    public void OnAcceptButtonClicked()
    {
        // Mind the order of the ids: the answer takes the invitor first, the deletion takes the
        // player first.
        Server?.AcceptFriendInvitation(notification.invitorId, PlayerId);
        Server?.Friendship.DeleteFriendInvitation(PlayerId, notification.invitorId);
        // Raised without a look at any result, and even when there is no server.
        AcceptFriendEvent?.Invoke(notification);
    }

    public void OnDeclineButtonClicked()
    {
        Server?.DeclineFriend(notification.invitorId, PlayerId);
        Server?.Friendship.DeleteFriendInvitation(PlayerId, notification.invitorId);
        DeclineFriendEvent?.Invoke(notification);
    }
}
