using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>Looks for players by their names, to ask them to be friends.</summary>
internal sealed class SearchPlayerController : Component
{
    private const int ShortestSearch = 2;

    public TextField inputField = null!;
    public GameObject playerContainer = null!;
    public GameObject txtNoPlayer = null!;

    /// <summary>Seen until the first search.</summary>
    public GameObject hint = null!;
    public Button btnSearch = null!;

    /// <summary>Who is among them cannot be asked again.</summary>
    private List<Friend> currentFriends = [];

    public event Action<SearchedPlayer>? InvitedFriendEvent;

    private string Keyword => inputField.Value.Trim();

    public void SetCurrentFriends(List<Friend> friends) => currentFriends = friends;

    public void Show()
    {
        GameObject.SetActive(true);
        OnSearchValueChanged(inputField.Value);
        StartRoutine(CoroutineUtils.WaitAndCall(0, inputField.FocusAll));
    }

    public void Close() => GameObject.SetActive(false);

    public void OnSearchValueChanged(string text) =>
        btnSearch.IsUsable = Keyword.Length >= ShortestSearch;

    public void SearchPlayer()
    {
        btnSearch.IsUsable = false;
        hint.SetActive(false);
        playerContainer.DestroyChildren();
        ApplicationMonoServer.Instance?.Server?.SearchPlayers(
            new SearchPlayerRequest
            {
                playerId = BattleGameConfiguration.Instance.Player.playerId,
                keyword = Keyword,
                size = GameConfig.Online.SEARCHED_PLAYER_PAGE_SIZE,
            },
            OnSearchPlayerResponse,
            OnSearchPlayerFailed
        );
    }

    private void OnSearchPlayerResponse(SearchPlayerResponse answer)
    {
        if (IsDestroyed)
            return;
        btnSearch.IsUsable = true;
        ShowSearchedPlayers(answer.players);
    }

    private void OnSearchPlayerFailed()
    {
        if (!IsDestroyed)
            btnSearch.IsUsable = true;
    }

    internal void ShowSearchedPlayers(SearchedPlayer[] players)
    {
        // The player may have asked again before the first answer came.
        playerContainer.DestroyChildren();
        txtNoPlayer.SetActive(players.Length == 0);
        foreach (var player in players)
        {
            var row = FriendRow.AddFound(playerContainer);
            row.Show(
                player,
                canAdd: !currentFriends.Exists(one => one.friendId == player.playerId)
            );
            row.InvitedFriendEvent += OnPlayerInvited;
        }
    }

    private void OnPlayerInvited(SearchedPlayer player)
    {
        if (InvitedFriendEvent == null)
            return;
        InvitedFriendEvent(player);
        AnalyticsService.Instance.SendDesignEvent("CustomBattleController:InviteFriend");
    }
}
