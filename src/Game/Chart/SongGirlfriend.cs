/*
 * Fills in BaseSongResource with girlFriendId as the id and the default girlfriend; Kind is the
 * class name, so renaming changes it.
 */
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Chart;

/// <summary>Who watches in a shared song.</summary>
public class SongGirlfriend : BaseSongResource
{
    public string girlFriendId = "";

    public override string Id => girlFriendId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultGirlfriendId;

    protected override string Kind => nameof(SongGirlfriend);
}
