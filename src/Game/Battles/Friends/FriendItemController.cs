using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Battles;

/// <summary>A friend in the list, with what one can do about them.</summary>
internal sealed class FriendItemController : Component
{
    private static readonly SKColorF Online = Palette.Hex("#2FC46E");
    private static readonly SKColorF Offline = Palette.Hex("#A99BB5");

    public required Label txtPlayerName;
    public required Label txtRemark;
    public required GameObject btnInviteMatch;
    public required GameObject btnBlockFriend;
    public required GameObject txtWaitForAccept;
    public required GameObject btnAcceptFriend;
    public required GameObject btnCancelFriendRequest;

    /// <summary>A light beside the face.</summary>
    public required Graphic imgOnline;
    public required PlayerUI avatar;

    public event Action<Friend>? AcceptFriendEvent;
    public event Action<Friend>? DeclineFriendEvent;
    public event Action<Friend>? InviteMatchEvent;

    public Friend? InputPlayer { get; private set; }

    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;
    private static string PlayerId => BattleGameConfiguration.Instance.Player.playerId;

    public void Show(Friend friend)
    {
        InputPlayer = friend;
        txtPlayerName.Text = friend.name;
        txtRemark.SayStanding(friend.level, friend.totalTrophy);
        bool isAsking = friend.relationship == FriendRelationship.AskedByFriend;
        bool isAsked = friend.relationship == FriendRelationship.AskedByPlayer;
        btnAcceptFriend.SetActive(isAsking);
        txtWaitForAccept.SetActive(isAsked);
        btnCancelFriendRequest.SetActive(isAsked);
        btnInviteMatch.SetActive(!isAsking && !isAsked);
        btnBlockFriend.SetActive(!isAsking && !isAsked);
        avatar.UpdateAvatar(friend.avatarId);
        ChangeConnection(isOnline: false);
    }

    public void ChangeConnection(bool isOnline) => imgOnline.color = isOnline ? Online : Offline;

    /// <summary>Whoever asked comes first, and who was asked second.</summary>
    public void OnAcceptFriendButtonClicked() =>
        Answer(
            (server, friend) => server.AcceptFriendInvitation(friend.friendId, PlayerId),
            AcceptFriendEvent
        );

    /// <inheritdoc cref="OnAcceptFriendButtonClicked"/>
    public void OnCancelFriendRequestButtonClicked() =>
        Answer(
            (server, friend) => server.DeclineFriend(PlayerId, friend.friendId),
            DeclineFriendEvent
        );

    /// <inheritdoc cref="OnAcceptFriendButtonClicked"/>
    public void OnBlockButtonClicked() =>
        Answer(
            (server, friend) => server.DeclineFriend(friend.friendId, PlayerId),
            DeclineFriendEvent
        );

    public void OnInviteButtonClicked() =>
        RewardedAd.Ask(() =>
        {
            AlphaLoading.Instance.EndLoading();
            InviteMatchEvent?.Invoke(InputPlayer!);
        });

    protected override void OnFirstFrame() =>
        Server?.Friendship.ListenToFriendConnection(InputPlayer!.friendId);

    private void Answer(Action<IApplicationServer, Friend> tell, Action<Friend>? onTold)
    {
        if (Server is not { } server || InputPlayer is not { } friend)
            return;
        tell(server, friend);
        server.Friendship.DeleteFriendInvitation(PlayerId, friend.friendId);
        onTold?.Invoke(friend);
    }
}
