/*
 * Supplies what BaseSongResource asks of each kind: characterId as the id, the default boyfriend,
 * and a Kind that changes if the class is renamed.
 */
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Chart;

/// <summary>The player's character in a shared song.</summary>
public class SongCharacter : BaseSongResource
{
    public string characterId = "";

    public override string Id => characterId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultBoyfriendId;

    protected override string Kind => nameof(SongCharacter);
}
