using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>Lists the player's friends, and those who are about to become some.</summary>
internal sealed class FriendController : Component
{
    public required NetworkErrorController somethingWentWrong;
    public required GameObject friendsContainer;

    /// <summary>Seen while there is nobody.</summary>
    public required GameObject noFriend;

    /// <summary>Seen while the server has not told who there is.</summary>
    public required GameObject silence;
    public required GameObject loadingCircle;
    public required SearchPlayerController searchPlayerController;
    public required CustomBattleController customBattleController;
    public required Button btnRefresh;

    private List<Friend> friends = [];
    private IFriendshipService? friendship;

    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    public void ShowBoard()
    {
        GameObject.SetActive(true);
        Listen(Server?.Friendship);
        LoadBoard();
    }

    public void LoadBoard()
    {
        RemoveAllChildren(friendsContainer);
        loadingCircle.SetActive(true);
        noFriend.SetActive(false);
        silence.SetActive(false);
        btnRefresh.IsUsable = false;
        var request = new GetAllFriendsRequest
        {
            playerId = BattleGameConfiguration.Instance.Player.playerId,
        };
        if (Server is { } server)
            server.GetAllFriends(request, OnGetAllFriends, OnGetAllFriendsFailed);
        else
            OnGetAllFriendsFailed();
    }

    public void Close() => GameObject.SetActive(false);

    public void ShowSearchingPlayerModal()
    {
        searchPlayerController.SetCurrentFriends(friends);
        searchPlayerController.Show();
    }

    public static void RemoveAllChildren(GameObject container) => container.DestroyChildren();

    protected override void OnFirstFrame() =>
        searchPlayerController.InvitedFriendEvent += OnInvitedFriend;

    protected override void OnDestroyed() => Listen(null);

    /// <summary>The service outlives the scene: whoever listens takes himself out again.</summary>
    private void Listen(IFriendshipService? service)
    {
        friendship?.FriendConnectionChanged -= OnConnectionChanged;
        friendship = service;
        service?.FriendConnectionChanged += OnConnectionChanged;
    }

    internal void OnGetAllFriends(GetAllFriendsResponse? answer)
    {
        if (IsDestroyed)
            return;
        DebugLog.Log("FriendController: GetAllFriends response received");
        friends = [.. (answer?.friends ?? []).Where(friend => friend != null)];
        UpdateBoard();
        FinishLoading();
    }

    private void OnGetAllFriendsFailed()
    {
        if (IsDestroyed)
            return;
        DebugLog.LogError("FriendController: GetAllFriends failed");
        FinishLoading();
        silence.SetActive(true);
        somethingWentWrong.Show(ShowBoard);
    }

    private void FinishLoading()
    {
        btnRefresh.IsUsable = true;
        loadingCircle.SetActive(false);
    }

    private void UpdateBoard()
    {
        searchPlayerController.SetCurrentFriends(friends);
        noFriend.SetActive(friends.Count == 0);
        silence.SetActive(false);
        RemoveAllChildren(friendsContainer);
        foreach (var friend in friends)
        {
            var row = FriendRow.Add(friendsContainer);
            row.AcceptFriendEvent += OnFriendAccepted;
            row.DeclineFriendEvent += OnFriendRemoved;
            row.InviteMatchEvent += OnInviteMatch;
            row.Show(friend);
        }
    }

    private void OnFriendAccepted(Friend friend)
    {
        friend.relationship = FriendRelationship.Friends;
        UpdateBoard();
    }

    private void OnFriendRemoved(Friend friend)
    {
        friends.RemoveAll(one => one.friendId == friend.friendId);
        UpdateBoard();
    }

    private void OnInvitedFriend(SearchedPlayer player)
    {
        friends.Insert(
            0,
            new Friend
            {
                avatarId = player.avatarId,
                friendId = player.playerId,
                level = player.level,
                totalTrophy = player.totalTrophy,
                name = player.name,
                relationship = FriendRelationship.AskedByPlayer,
            }
        );
        UpdateBoard();
    }

    private void OnInviteMatch(Friend friend)
    {
        customBattleController.Show(friend);
        Close();
    }

    /// <summary>Only friends are told who is there: whoever was still asked has said yes by now.</summary>
    internal void OnConnectionChanged(string friendId, bool isOnline)
    {
        if (
            friends.Find(one =>
                one.friendId == friendId && one.relationship != FriendRelationship.Friends
            ) is
            { } newFriend
        )
            OnFriendAccepted(newFriend);
        foreach (var row in friendsContainer.AllInChildren<FriendItemController>())
            if (row.InputPlayer?.friendId == friendId)
                row.ChangeConnection(isOnline);
    }
}
