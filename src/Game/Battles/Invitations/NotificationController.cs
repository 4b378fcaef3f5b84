/*
 * Keeps the newest match invitations and friend requests and lists them on one board.
 * StartListening ties the two server services to this component, and whatever arrives replaces one
 * of the two arrays. An answer given on a card takes the invitation out of its array again. Both
 * ways end in RefreshBoard, which builds the counter, the shaking button, the cards and the small
 * notice anew from the two arrays, so change an array first and refresh afterwards.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Hears who wants to play and who wants to be a friend, and lists them.</summary>
internal sealed partial class NotificationController : Component
{
    public required GameObject board;

    /// <summary>How many wait.</summary>
    public required Label remind;

    /// <summary>Seen while nothing waits.</summary>
    public required GameObject noNotification;

    /// <summary>Seen from the player's yes until the song begins.</summary>
    public required GameObject goingToMatch;

    /// <summary>Opens the board.</summary>
    public required GameObject btnNotification;
    public required GameObject notificationsContainer;
    public required NewNotificationController newNotificationController;
    public required TimerController timerController;

    /// <summary>Tells that the player was too late.</summary>
    public required GameObject animMatchExpiredAnimator;

    /// <summary>
    /// Replaced as a whole and not changed in place, so that a list which is being walked through
    /// stays as it is.
    /// </summary>
    private MatchInvitationNotification[] matchNotifications = [];
    private FriendInvitationNotification[] friendNotifications = [];
    private IMatchMakingService? matchMaking;
    private IFriendshipService? friendship;

    private static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    public void ShowBoard()
    {
        board.SetActive(true);
        DisableNewNotification();
    }

    public void Close()
    {
        board.SetActive(false);
        EnableNewNotification();
    }

    public void EnableNewNotification() => newNotificationController.GameObject.SetActive(true);

    public void DisableNewNotification() => newNotificationController.GameObject.SetActive(false);

    public void OnReceivedMatchNotification(MatchInvitationNotification[] invitations)
    {
        // What arrives takes the place of the former list and is not added to it. An empty array
        // therefore clears the match cards and leaves the friend requests alone.
        matchNotifications = [.. invitations];
        RefreshBoard();
    }

    public void OnReceivedFriendNotification(FriendInvitationNotification[] requests)
    {
        friendNotifications = [.. requests];
        RefreshBoard();
    }

    /// <summary>Who plays is known only after the lobby has asked.</summary>
    public void StartListening()
    {
        // A second call does nothing, or each invitation would be handled twice. Without a server
        // matchMaking stays null, so a later call can still succeed.
        if (matchMaking != null || ApplicationMonoServer.Instance?.Server is not { } server)
            return;
        (matchMaking, friendship) = (server.MatchMaking, server.Friendship);
        // The handlers are tied before the services are asked to listen, so that an answer which
        // comes at once is not missed.
        matchMaking.MatchNotification += OnReceivedMatchNotification;
        friendship.FriendNotification += OnReceivedFriendNotification;
        friendship.ListenToInvitation(Battle.Player.playerId);
        matchMaking.ListenToInvitation(Battle.Player.playerId);
    }

    protected override void OnFirstFrame() => RefreshBoard();

    /// <summary>The services outlive the scene: whoever listens takes himself out again.</summary>
    protected override void OnDestroyed()
    {
        matchMaking?.MatchNotification -= OnReceivedMatchNotification;
        friendship?.FriendNotification -= OnReceivedFriendNotification;
        UnregisterEvent();
    }

    private void RefreshBoard()
    {
        // Matches come before friend requests, and null entries are left out before anything is
        // counted. Two matches and one request give a count of 3.
        INotification[] all =
        [
            .. matchNotifications.Where(one => one != null),
            .. friendNotifications.Where(one => one != null),
        ];
        noNotification.SetActive(all.Length == 0);
        remind.Count(all.Length);
        if (all.Length == 0)
            btnNotification.Get<ShakeRandom>()?.Destroy();
        else
            btnNotification.GetOrAdd<ShakeRandom>();
        // The cards are not compared with the former ones but thrown away and built again, so
        // nothing may be kept on a card that has to outlast a refresh.
        notificationsContainer.DestroyChildren();
        foreach (var notification in all)
            AddItem(notification);
        newNotificationController.Show(all);
    }

    private void AddItem(INotification notification)
    {
        if (notification is MatchInvitationNotification match)
        {
            var item = InvitationCards.AddMatch(notificationsContainer);
            item.AcceptMatchEvent += OnAcceptMatch;
            item.DeclineMatchEvent += OnDeclinedMatch;
            item.Show(match);
        }
        else if (notification is FriendInvitationNotification request)
        {
            var item = InvitationCards.AddFriend(notificationsContainer);
            item.AcceptFriendEvent += OnFriendRequestAnswered;
            item.DeclineFriendEvent += OnFriendRequestAnswered;
            item.Show(request);
        }
    }

    /// <summary>
    /// Here a refusal only takes the invitation off the list.
    /// </summary>
    private void OnDeclinedMatch(MatchInvitationNotification match) => Forget(match);

    private void OnFriendRequestAnswered(FriendInvitationNotification request)
    {
        // Yes and no end here alike. The filter goes by who asked, so two requests from the same
        // player leave together.
        friendNotifications =
        [
            .. friendNotifications.Where(one => one.invitorId != request.invitorId),
        ];
        RefreshBoard();
    }

    private void Forget(MatchInvitationNotification match)
    {
        // Compared by game and not by object, since a newer list may hold the same invitation as
        // another object.
        matchNotifications = [.. matchNotifications.Where(one => one.gameId != match.gameId)];
        RefreshBoard();
    }
}
