using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

public sealed class GetPlayerInfoResponse : IBackendRecord
{
    public PlayerInfoRowData[] board = [];
}
