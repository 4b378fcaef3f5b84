/*
 * Holds a player's board as rows, empty rather than null until filled.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

public sealed class GetPlayerInfoResponse : IBackendRecord
{
    public PlayerInfoRowData[] board = [];
}
