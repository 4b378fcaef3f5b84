/*
 * Fills in BaseSongResource with stageId as the id and the default map; Kind is the class name, so
 * renaming changes it.
 */
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Chart;

/// <summary>The stage of a shared song.</summary>
public class SongStage : BaseSongResource
{
    public string stageId = "";

    public override string Id => stageId;

    protected override string DefaultAssetId => PlayerDataStorage.DefaultMapId;

    protected override string Kind => nameof(SongStage);
}
