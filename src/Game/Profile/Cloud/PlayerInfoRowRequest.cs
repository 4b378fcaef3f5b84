using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>One row to store about the player of this device.</summary>
public sealed class PlayerInfoRowRequest(PlayerInfoRowData row) : ExtendedRequest
{
    public string userKey = row.UserKey;
    public string leaderboardKey = PlayerInfoKey.Of("");
    public int value = row.Score;
}
