using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>Somebody who was found.</summary>
internal sealed class SearchedPlayerItemController : Component
{
    public required Label txtPlayerName;
    public required Label txtRemark;
    public required PlayerUI avatar;
    public required GameObject btnAddFriend;
    public required GameObject txtWaitForAccept;

    private SearchedPlayer? searchedPlayer;

    public event Action<SearchedPlayer>? InvitedFriendEvent;

    public void Show(SearchedPlayer player, bool canAdd)
    {
        searchedPlayer = player;
        btnAddFriend.SetActive(canAdd);
        txtWaitForAccept.SetActive(false);
        txtPlayerName.Text = player.name;
        txtRemark.SayStanding(player.level, player.totalTrophy);
        avatar.UpdateAvatar(player.avatarId);
    }

    /// <summary>Asks once.</summary>
    public void OnAddFriendButtonClicked()
    {
        btnAddFriend.SetActive(false);
        txtWaitForAccept.SetActive(true);
        var own = BattleGameConfiguration.Instance.Player;
        ApplicationMonoServer.Instance?.Server?.Friendship.InviteFriend(
            own.playerId,
            own.name,
            searchedPlayer!.playerId
        );
        InvitedFriendEvent?.Invoke(searchedPlayer!);
    }
}
