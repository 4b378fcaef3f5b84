/*
 * Holds the messages for reading and posting scores of a game mode. Both requests build the
 * board's key from the mode in the same way, so a posted score lands on the board that is read.
 */
using System.Globalization;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>The best of a game mode.</summary>
public sealed class GetGameModeLeaderboardRequest(GameMode mode) : ExtendedRequest
{
    public string leaderboardKey = BoardKeys.Board(mode.ToString());
    public int top = GameConfig.TOP_PLAYER_IN_LEADERBOARD;
    public int before = GameConfig.NUM_PLAYER_IN_LEADERBOARD_BEFORE;

    /// <summary>
    /// Numbers are written in the invariant culture, so the device's language cannot change them.
    /// </summary>
    public Dictionary<string, string> ToQueries() =>
        new()
        {
            ["leaderboardKey"] = leaderboardKey,
            ["top"] = top.ToString(CultureInfo.InvariantCulture),
            ["before"] = before.ToString(CultureInfo.InvariantCulture),
            ["deviceId"] = deviceId,
        };
}

public sealed class GetGameModeLeaderboardResponse : IBackendRecord
{
    public SongLeaderboardPlayer[] board = [];

    /// <summary>Those around the player.</summary>
    public SongLeaderboardPlayer[] playerPosition = [];
}

public sealed class PostGameModeScoreRequest : ExtendedRequest
{
    public string userKey;
    public string leaderboardKey;
    public float value;

    public PostGameModeScoreRequest(GameMode mode, float value)
    {
        // The base class's part is built before this body runs, so deviceId can be read here. The
        // entry is a snapshot: a name or avatar changed later does not alter this request.
        userKey = BoardKeys.Entry(deviceId);
        leaderboardKey = BoardKeys.Board(mode.ToString());
        this.value = value;
        DebugLog.Log(
            $"PostGameModeScoreRequest userKey: {userKey}, leaderboardKey: {leaderboardKey}, value: {value}"
        );
    }
}

public sealed class PostGameModeScoreResponse : IBackendRecord
{
    public bool success;
}
