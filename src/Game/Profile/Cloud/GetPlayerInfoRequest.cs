using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <param name="playerId">Empty for the player of this device.</param>
public sealed class GetPlayerInfoRequest(string playerId) : ExtendedRequest
{
    public string leaderboardKey = PlayerInfoKey.Of(playerId);
}
