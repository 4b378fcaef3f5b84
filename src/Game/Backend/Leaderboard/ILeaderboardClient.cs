namespace Lanternfall.Game.Backend;

/// <summary>
/// Reads and writes every board of players and songs. Boards of songs and of performance points can be switched off: then
/// neither action is ever called.
/// </summary>
public interface ILeaderboardClient
{
    void GetGameModeLeaderboard(
        GetGameModeLeaderboardRequest request,
        Action<GetGameModeLeaderboardResponse>? onSuccess,
        Action? onFailed
    );

    void PostGameModeScore(
        PostGameModeScoreRequest request,
        Action<PostGameModeScoreResponse>? onSuccess,
        Action? onFailed
    );

    void GetSongLeaderboard(
        GetSongLeaderboardRequest request,
        Action<GetSongLeaderboardResponse>? onSuccess,
        Action? onFailed
    );

    void PostSongScore(
        PostSongScoreRequest request,
        Action<PostSongScoreResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>Of the performance points of all players.</summary>
    void GetTotalPPLeaderboard(
        GetTotalPPLeaderboardRequest request,
        Action<GetTotalPPLeaderboardResponse>? onSuccess,
        Action? onFailed
    );

    void PostTotalPP(
        PostTotalPPRequest request,
        Action<PostTotalPPResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>One player's best songs.</summary>
    void GetPlayerPPLeaderboard(
        GetPlayerPPLeaderboardRequest request,
        Action<GetPlayerPPLeaderboardResponse>? onSuccess,
        Action? onFailed
    );

    void PostPlayerPP(
        PostPlayerPPRequest request,
        Action<PostPlayerPPResponse>? onSuccess,
        Action? onFailed
    );

    /// <summary>Of a live event.</summary>
    void GetLeaderboard(
        GetLeaderboardRequest request,
        Action<GetLeaderboardResponse>? onSuccess,
        Action? onFailed
    );

    void PostLeaderboard(
        PostLeaderboardRequest request,
        Action<PostLeaderboardResponse>? onSuccess,
        Action? onFailed
    );
}
