/*
 * Turns leaderboard calls into HTTP requests to a single address: reads become a GET with query
 * values, writes a POST with the request as its body. The public methods check the switch of their
 * kind of board, if it has one, and then go through the private Get or Post, which add the headers
 * and hand the routine with the caller's actions to Send of the base class. Which board is meant
 * is told by the leaderboardKey inside the request, not by the address.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

public sealed class LeaderboardApiClient(Component host) : ApiClientBase(host), ILeaderboardClient
{
    /// <summary>
    /// Reads its place and token from the settings LEADERBOARD_URL and LEADERBOARD_TOKEN; the
    /// player info client uses the same function.
    /// </summary>
    private static readonly CloudFunction Board = new("LEADERBOARD", "songLeaderboard");

    /// <summary>
    /// Asked anew at each call, so a changed switch counts from the next request on.
    /// </summary>
    private static bool HasSongBoards => SongLeaderboardController.IsSongLeaderboardEnable;

    private static string Address => Board.Address + "/leaderboard";

    /// <summary>
    /// Boards of game modes have no switch here, so this request is always handed on.
    /// </summary>
    public void GetGameModeLeaderboard(
        GetGameModeLeaderboardRequest request,
        Action<GetGameModeLeaderboardResponse>? onSuccess,
        Action? onFailed
    ) => Get(request.ToQueries(), onSuccess, onFailed);

    /// <summary>
    /// Plain Post is enough, as the request's constructor has already logged its keys and value.
    /// </summary>
    public void PostGameModeScore(
        PostGameModeScoreRequest request,
        Action<PostGameModeScoreResponse>? onSuccess,
        Action? onFailed
    ) => Post(request, onSuccess, onFailed);

    public void GetSongLeaderboard(
        GetSongLeaderboardRequest request,
        Action<GetSongLeaderboardResponse>? onSuccess,
        Action? onFailed
    )
    {
        // The key alone is sent, since it already holds the mode and the song. While song boards
        // are off the call ends silently, so a caller must not wait for an action to end a loading
        // state.
        if (HasSongBoards)
            Get(new() { ["leaderboardKey"] = request.leaderboardKey }, onSuccess, onFailed);
    }

    public void PostSongScore(
        PostSongScoreRequest request,
        Action<PostSongScoreResponse>? onSuccess,
        Action? onFailed
    )
    {
        if (HasSongBoards)
            PostAndTell("PostSongScore", request, onSuccess, onFailed);
    }

    public void GetTotalPPLeaderboard(
        GetTotalPPLeaderboardRequest request,
        Action<GetTotalPPLeaderboardResponse>? onSuccess,
        Action? onFailed
    )
    {
        // Leaves before the log line, so a switched-off ranking leaves no trace of a request that
        // was never sent.
        if (!PPRankingService.IsEnabled)
            return;
        DebugLog.Log(
            $"GetTotalPPLeaderboard :: request param :: leaderboardKey = {request.leaderboardKey}"
                + $" deviceId = {request.deviceId} top = {request.top} before = {request.before}"
        );
        // The device id goes along because the answer also holds the rows around this player, and
        // before travels with it.
        Get(
            PlaceQueries(request.leaderboardKey, request.deviceId, request.top, request.before),
            onSuccess,
            onFailed
        );
    }

    public void PostTotalPP(
        PostTotalPPRequest request,
        Action<PostTotalPPResponse>? onSuccess,
        Action? onFailed
    )
    {
        if (PPRankingService.IsEnabled)
            PostAndTell("PostTotalPP", request, onSuccess, onFailed);
    }

    public void GetPlayerPPLeaderboard(
        GetPlayerPPLeaderboardRequest request,
        Action<GetPlayerPPLeaderboardResponse>? onSuccess,
        Action? onFailed
    )
    {
        // No device id is needed: the key was made from the table and the player's id, so it names
        // one player's board by itself.
        if (PPRankingService.IsEnabled)
            Get(
                new()
                {
                    ["leaderboardKey"] = request.leaderboardKey,
                    ["top"] = request.top.ToString(CultureInfo.InvariantCulture),
                },
                onSuccess,
                onFailed
            );
    }

    public void PostPlayerPP(
        PostPlayerPPRequest request,
        Action<PostPlayerPPResponse>? onSuccess,
        Action? onFailed
    )
    {
        if (PPRankingService.IsEnabled)
            PostAndTell("PostPlayerPP", request, onSuccess, onFailed);
    }

    /// <summary>
    /// Boards of live events depend neither on the switch for songs nor on the one for performance
    /// points.
    /// </summary>
    public void GetLeaderboard(
        GetLeaderboardRequest request,
        Action<GetLeaderboardResponse>? onSuccess,
        Action? onFailed
    ) =>
        Get(
            PlaceQueries(request.leaderboardKey, request.deviceId, request.top, request.before),
            onSuccess,
            onFailed
        );

    public void PostLeaderboard(
        PostLeaderboardRequest request,
        Action<PostLeaderboardResponse>? onSuccess,
        Action? onFailed
    ) => Post(request, onSuccess, onFailed);

    /// <summary>For the top of a board and the player's own place on it.</summary>
    private static Dictionary<string, string> PlaceQueries(
        string key,
        string deviceId,
        int top,
        int before
    ) =>
        new()
        {
            ["leaderboardKey"] = key,
            ["deviceId"] = deviceId,
            ["top"] = top.ToString(CultureInfo.InvariantCulture),
            ["before"] = before.ToString(CultureInfo.InvariantCulture),
        };

    /// <summary>
    /// Reading sends the function's token alone, without the headers that prove which device asks.
    /// </summary>
    private void Get<T>(Dictionary<string, string> queries, Action<T>? onSuccess, Action? onFailed)
        where T : class =>
        Send(HttpClient.Get(Address, Board.Headers, queries), onSuccess, onFailed);

    /// <summary>
    /// Writing changes a player's entry, so OwnHeaders adds the device's identity to the token. A
    /// new kind of write should come through here to keep that proof.
    /// </summary>
    private void Post<T>(ExtendedRequest request, Action<T>? onSuccess, Action? onFailed)
        where T : class =>
        Send(HttpClient.Post(Address, request, Board.OwnHeaders), onSuccess, onFailed);

    private void PostAndTell<T>(
        string operation,
        ExtendedRequest request,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class
    {
        // Only the body is logged; the headers, which must stay out of logs, are added afterwards
        // in Post.
        Log.Info($"{operation} {GameUtils.ToPrettyJson(request)}");
        Post(request, onSuccess, onFailed);
    }
}
