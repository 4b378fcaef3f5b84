/*
 * Plays the part of the player database with one fixed player, put together from constants.
 * GetPlayer is the only operation here that also raises an event of the server; the others log
 * and, where they have a callback, confirm at once. Changes to name, avatar or other details are
 * confirmed but not remembered, so the next GetPlayer gives the constants again.
 */
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>One player, without friends or rivals.</summary>
public partial class MockApplicationServer
{
    private const string PlayerName = "Mock Player";
    private const string CharacterId = "bf";
    /// <summary>
    /// Used by GetPlayer and GetFakeFoe, so a change here moves the player and his foe together.
    /// </summary>
    private const int Trophies = 1000;

    public virtual void GetPlayer(
        GetPlayerRequest request,
        Action<Player>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // Made anew on each call, so changes to an earlier answer do not show up in the next one.
        var player = new Player
        {
            name = PlayerName,
            playerId = PlayerId,
            favoriteCharacter = CharacterId,
            playerTrophy = new PlayerTrophy { totalTrophy = Trophies },
        };
        // Raises PlayerChanged before the callback, so listeners already know the player when the
        // caller goes on.
        TellChanged(player);
        onSuccess?.Invoke(player);
    }

    public virtual void SetPlayerInfo<T>(
        SetPlayerInfoRequest<T> request,
        Action<GeneralResponse>? onSuccess,
        Action? onFailed
    )
        where T : PlayerInfoItem
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GeneralResponse { success = true });
    }

    public virtual void UpdatePlayerName(
        OnlineUpdatePlayerNameRequest request,
        Action<UpdatePlayerNameResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new UpdatePlayerNameResponse());
    }

    public virtual void UpdatePlayerAvatar(string playerId, int avatarId, Action<int>? onSuccess)
    {
        OfflineCall.Log(this);
        // Hands back the id it was given, unchecked, as if it had been stored.
        onSuccess?.Invoke(avatarId);
    }

    public virtual void GetLeaderBoard(
        LeaderBoardRequest request,
        Action<LeaderBoardResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new LeaderBoardResponse());
    }

    public virtual void GetPlayerRank(
        GetPlayerRankRequest request,
        Action<GetPlayerRankResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // First place, whoever is asked about.
        onSuccess?.Invoke(new GetPlayerRankResponse { rank = 1 });
    }

    public virtual void GetAllFriends(
        GetAllFriendsRequest request,
        Action<GetAllFriendsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetAllFriendsResponse());
    }

    public virtual void SearchPlayers(
        SearchPlayerRequest request,
        Action<SearchPlayerResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new SearchPlayerResponse());
    }

    public virtual void AcceptFriendInvitation(string friendId, string playerId) =>
        OfflineCall.Log(this);

    public virtual void DeclineFriend(string playerId, string otherPlayerId) =>
        OfflineCall.Log(this);
}
