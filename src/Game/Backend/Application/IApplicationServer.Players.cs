/*
 * Adds players, friends and ranks to the server contract. Most operations pair a request object
 * with an action for success and one for failure, while the two that settle a friendship take bare
 * ids and report nothing back.
 */
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Players, their friends and their ranks.</summary>
public partial interface IApplicationServer
{
    void GetPlayer(GetPlayerRequest request, Action<Player>? onSuccess, Action? onFailed);

    /// <summary>
    /// The constraint lets only kinds of PlayerInfoItem be sent, and the answer is the same
    /// GeneralResponse for whichever T is chosen.
    /// </summary>
    void SetPlayerInfo<T>(
        SetPlayerInfoRequest<T> request,
        Action<GeneralResponse>? onSuccess,
        Action? onFailed
    )
        where T : PlayerInfoItem;

    void UpdatePlayerName(
        OnlineUpdatePlayerNameRequest request,
        Action<UpdatePlayerNameResponse>? onSuccess,
        Action? onFailed
    );

    [Promised]
    void UpdatePlayerAvatar(string playerId, int avatarId, Action<int>? onSuccess);

    void GetLeaderBoard(
        LeaderBoardRequest request,
        Action<LeaderBoardResponse>? onSuccess,
        Action? onFailed
    );

    void GetPlayerRank(
        GetPlayerRankRequest request,
        Action<GetPlayerRankResponse>? onSuccess,
        Action? onFailed
    );

    void GetAllFriends(
        GetAllFriendsRequest request,
        Action<GetAllFriendsResponse>? onSuccess,
        Action? onFailed
    );

    void SearchPlayers(
        SearchPlayerRequest request,
        Action<SearchPlayerResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>
    /// The friend's id comes first here, but DeclineFriend starts with the player's. Both are
    /// strings, so the compiler does not notice a swap.
    /// </summary>
    void AcceptFriendInvitation(string friendId, string playerId);

    /// <summary>Also takes back what the first player asked.</summary>
    void DeclineFriend(string playerId, string otherPlayerId);
}
