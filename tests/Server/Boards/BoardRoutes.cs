/*
 * Serves score boards that live in memory as long as the app does. Both routes get their board
 * through Find, which makes it on first use and enters the rivals; a GET shows the top and the
 * player's surroundings, a POST enters a value and returns the whole board.
 */
using System.Collections.Concurrent;

namespace Lanternfall.Serving.Boards;

/// <summary>The boards of players and songs, and what is known of each player.</summary>
internal static class BoardRoutes
{
    private const string Path = "/songLeaderboard/leaderboard";
    private const int Usual = 100;

    public static void MapBoards(this WebApplication app)
    {
        var boards = new ConcurrentDictionary<string, Board>();
        app.MapGet(
            Path,
            (string leaderboardKey, int? top, int? before, string? deviceId) =>
            {
                var all = Find(leaderboardKey).List();
                int own = Array.FindIndex(all, one => IsOf(one, deviceId));
                // The rows above the player and his own last: at place 7 with before = 2, these
                // are 5, 6 and 7, counted from zero.
                var near = own < 0 ? [] : all.Skip(own - (before ?? 0)).Take((before ?? 0) + 1);
                return new { board = all.Take(top ?? Usual), playerPosition = near };
            }
        );
        app.MapPost(
            Path,
            (Post post) =>
            {
                Find(post.LeaderboardKey).Post(post.UserKey, post.Value);
                return new { success = true, board = Find(post.LeaderboardKey).List() };
            }
        );

        Board Find(string key) =>
            boards.GetOrAdd(
                key,
                static key =>
                {
                    var board = new Board();
                    Rivals.Enter(board, key);
                    return board;
                }
            );
    }

    /// <summary>
    /// The underscore keeps device "ab" from matching "abc_". Without a device, no row matches.
    /// </summary>
    private static bool IsOf(Entry entry, string? deviceId) =>
        deviceId is { Length: > 0 }
        && entry.PlayerId.StartsWith(deviceId + "_", StringComparison.Ordinal);

    private sealed record Post(string LeaderboardKey, string UserKey, float Value);
}
