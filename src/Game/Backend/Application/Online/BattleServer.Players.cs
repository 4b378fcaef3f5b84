/*
 * Carries the player's own data, ranks and friend lists between the game and the server of the
 * players. Most methods post to a path and hand the answer on, while the two answers to friends
 * are said over the live line and have no callbacks. GetPlayer does more: it checks whose record
 * came back, lets OpenBoughtWeeks bring the server up to the week kept on this device, and only
 * then tells the listeners and the caller.
 */
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Players, as the others see them, and their friends.</summary>
public sealed partial class BattleServer
{
    /// <summary>Tells the server, too, what the player looks like now.</summary>
    public override void GetPlayer(
        GetPlayerRequest request,
        Action<Player>? onSuccess,
        Action? onFailed
    ) =>
        requests.Post<Player>(
            "/player",
            PlayerCard.OfDevice(),
            player =>
            {
                // Somebody else may have answered, such as the network of a harbour that wants a log-in.
                if (player.playerId != ownId)
                {
                    onFailed?.Invoke();
                    return;
                }
                // The weeks come first, so that both the listeners and the caller get a player
                // whose maxWeek is already raised.
                OpenBoughtWeeks(
                    player.playerTrophy,
                    () =>
                    {
                        TellChanged(player);
                        onSuccess?.Invoke(player);
                    }
                );
            },
            onFailed
        );

    /// <summary>The player may have bought them alone, or with another server.</summary>
    /// <param name="next">However that goes.</param>
    private void OpenBoughtWeeks(PlayerTrophy? open, Action next)
    {
        // With week 5 bought here and 3 open on the server, 5 is posted; with 5 or more open
        // there, or no trophy record at all, next runs at once.
        int bought = SoloServer.BoughtWeek;
        if (open == null || open.maxWeek >= bought)
            next();
        else
            UnlockWeek(
                new UnlockWeekRequest { playerId = ownId, maxWeek = bought },
                answer =>
                {
                    // This record belongs to the player that GetPlayer hands out, so the new week
                    // reaches its listeners. The server's number counts, not the one asked for; if
                    // the request fails, the old one stays.
                    open.maxWeek = answer.maxWeek;
                    next();
                },
                next
            );
    }

    /// <summary>
    /// Shares its path with GetPlayer. Without info the card of this device is sent, and the player
    /// that comes back is dropped, as callers only learn that it worked.
    /// </summary>
    public override void SetPlayerInfo<T>(
        SetPlayerInfoRequest<T> request,
        Action<GeneralResponse>? onSuccess,
        Action? onFailed
    ) =>
        requests.Post<Player>(
            "/player",
            request.info ?? (PlayerInfoItem)PlayerCard.OfDevice(),
            _ => onSuccess?.Invoke(new GeneralResponse { success = true }),
            onFailed
        );

    public override void UpdatePlayerName(
        OnlineUpdatePlayerNameRequest request,
        Action<UpdatePlayerNameResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/player/name", request, onSuccess, onFailed);

    /// <summary>
    /// Callers hear only of success, and get the avatar that the server names in its answer.
    /// </summary>
    public override void UpdatePlayerAvatar(
        string playerId,
        int avatarId,
        Action<int>? onSuccess
    ) =>
        requests.Post<UpdatePlayerAvatarResponse>(
            "/player/avatar",
            new UpdatePlayerAvatarRequest { playerId = playerId, avatarId = avatarId },
            answer => onSuccess?.Invoke(answer.avatarId),
            null
        );

    public override void GetLeaderBoard(
        LeaderBoardRequest request,
        Action<LeaderBoardResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/ranks", request, onSuccess, onFailed);

    public override void GetPlayerRank(
        GetPlayerRankRequest request,
        Action<GetPlayerRankResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/ranks/own", request, onSuccess, onFailed);

    public override void GetAllFriends(
        GetAllFriendsRequest request,
        Action<GetAllFriendsResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/friends", request, onSuccess, onFailed);

    public override void SearchPlayers(
        SearchPlayerRequest request,
        Action<SearchPlayerResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/players", request, onSuccess, onFailed);

    /// <summary>Goes over the line, like what is said about the same request right behind it.</summary>
    public override void AcceptFriendInvitation(string friendId, string playerId) =>
        line.Say(new FriendAccepted { playerId = friendId });

    /// <summary>
    /// The message must name the other player, whichever way round the two ids come: if the own id
    /// is "a", both ("a", "b") and ("b", "a") send "b".
    /// </summary>
    public override void DeclineFriend(string playerId, string otherPlayerId) =>
        line.Say(new FriendRemoved { playerId = playerId == ownId ? otherPlayerId : playerId });
}
