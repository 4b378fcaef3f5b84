using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Selection;

/// <summary>Of some tiles, those are seen whose ways are offered when the player comes to them.</summary>
internal sealed class OfferedTiles : Component
{
    public readonly List<(GameObject Tile, Func<bool> IsOffered)> ways = [];

    protected override void OnEnabled()
    {
        foreach (var (tile, isOffered) in ways)
            tile.SetActive(isOffered());
    }
}
