/*
 * Wraps a list of PP entries that starts out empty, not null.
 */
namespace Lanternfall.Game.Events;

public sealed class ListPlayerPPData
{
    public List<PlayerPPData> listPlayerPP = [];
}
