using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>The players with the most performance points.</summary>
/// <param name="tableKey">A live event, or the usual table.</param>
public sealed class GetTotalPPLeaderboardRequest(string tableKey) : ExtendedRequest
{
    public string leaderboardKey = BoardKeys.Board(tableKey);
    public int top = GameConfig.TOP_PLAYER_PP_RANKING;
    public int before = GameConfig.NUM_PLAYER_PP_BEFORE;
}

public sealed class GetTotalPPLeaderboardResponse : IBackendRecord
{
    public LeaderboardPlayerPP[] board = [];

    /// <summary>Those around the player.</summary>
    public LeaderboardPlayerPP[] playerPosition = [];
}

public sealed class PostTotalPPRequest : ExtendedRequest
{
    public string userKey;
    public string leaderboardKey;
    public int value;
    public int maxRank = GameConfig.TOTAL_PLAYER_PP_RANKING;

    public PostTotalPPRequest(string tableKey, int value)
    {
        userKey = BoardKeys.Entry(deviceId);
        leaderboardKey = BoardKeys.Board(tableKey);
        this.value = value;
    }
}

public sealed class PostTotalPPResponse : IBackendRecord;

/// <summary>The songs that brought this device's player the most points. Another player's board has another key.</summary>
public sealed class GetPlayerPPLeaderboardRequest(string tableKey) : ExtendedRequest
{
    public string leaderboardKey = MakeLeaderboardKey(tableKey);
    public int top = GameConfig.TOP_PP_EACH_PLAYER;

    public static string MakeLeaderboardKey(string tableKey) =>
        MakeLeaderboardKey(tableKey, World.Current.Data.DeviceId);

    /// <summary>For the board of another player.</summary>
    public static string MakeLeaderboardKey(string tableKey, string playerId) =>
        BoardKeys.Board($"{tableKey}_{playerId}");
}

public sealed class GetPlayerPPLeaderboardResponse : IBackendRecord
{
    public LeaderboardSongPP[] board = [];
}

/// <summary>An entry of the player's own board: each is a song, which takes the place of the device in it.</summary>
public sealed class PostPlayerPPRequest : ExtendedRequest
{
    public string userKey;
    public string leaderboardKey;
    public int value;
    public int maxRank = GameConfig.TOP_PP_EACH_PLAYER;

    /// <param name="maximum">The most points that the song can bring.</param>
    /// <param name="speed">Of the notes, against the usual one.</param>
    public PostPlayerPPRequest(
        string tableKey,
        string songId,
        int value,
        int maximum,
        int difficulty,
        float speed
    )
    {
        deviceId = songId.Replace('_', '+');
        userKey = $"{deviceId}_{difficulty}_{maximum}_{speed}";
        leaderboardKey = GetPlayerPPLeaderboardRequest.MakeLeaderboardKey(tableKey);
        this.value = value;
    }
}

public sealed class PostPlayerPPResponse : IBackendRecord
{
    public LeaderboardSongPP[] board = [];
}
