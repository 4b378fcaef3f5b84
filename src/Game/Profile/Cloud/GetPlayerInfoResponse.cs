using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile.Cloud;

public sealed class GetPlayerInfoResponse : IBackendRecord
{
    public PlayerInfoRowData[] board = [];
}
