using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>The best of a live event.</summary>
public sealed class GetLeaderboardRequest(string key) : ExtendedRequest
{
    public string leaderboardKey = BoardKeys.Board(key);
    public int top = GameConfig.TOP_PLAYER_IN_LEADERBOARD;
    public int before = GameConfig.NUM_PLAYER_IN_LEADERBOARD_BEFORE;
}

public sealed class GetLeaderboardResponse : IBackendRecord
{
    public EventLeaderboardPlayer[] board = [];

    /// <summary>Those around the player.</summary>
    public EventLeaderboardPlayer[] playerPosition = [];
}

public sealed class PostLeaderboardRequest : ExtendedRequest
{
    public string leaderboardKey;
    public string userKey;
    public int value;
    public int maxRank;

    /// <param name="extra">Whatever the event wants to tell of the player.</param>
    /// <param name="places">How many the board keeps at least.</param>
    public PostLeaderboardRequest(string key, int value, int extra, int places = 0)
    {
        maxRank = Math.Max(places, GameConfig.TOP_PLAYER_IN_LEADERBOARD);
        userKey = BoardKeys.Entry(deviceId) + "|" + extra.ToString(CultureInfo.InvariantCulture);
        DebugLog.Log("PostLeaderboardRequest userKey: " + userKey);
        leaderboardKey = BoardKeys.Board(key);
        this.value = value;
    }
}

public sealed class PostLeaderboardResponse : IBackendRecord;
