/*
 * Asks for the top players and for one player's own rank.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

public sealed class LeaderBoardRequest : IBackendRecord;

public sealed class LeaderBoardResponse
{
    public TopPlayer[] topRank = [];
}

public sealed class TopPlayer
{
    public int rank;
    public string playerId = "";
    public string name = "";
    public int trophy;
    /// <summary>
    /// Text here, whereas the avatar requests for a player use a number.
    /// </summary>
    public string avatarId = "";
    public string frameId = "";
}

public sealed class GetPlayerRankRequest : IBackendRecord
{
    public string playerId = "";
}

public sealed class GetPlayerRankResponse
{
    public int rank;

    /// <summary>Why the player has no rank.</summary>
    public string message = "";

    /// <summary>
    /// Decided by message alone, with null counting as empty: rank 5 with a message still gives
    /// false.
    /// </summary>
    [Promised]
    public bool IsInRanking => string.IsNullOrEmpty(message);
}
