using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Stands for packs that a store delivers with the game. No store does so here, so it finds nothing.</summary>
public sealed class StreamingAssetObjectLoader(string assetName, string bundleName) : TemplateLoader
{
    public string BundlePath => bundleName;
    public string AssetName => assetName;

    public static bool IsAvailable(string assetName, string bundleName) => false;

    protected override IEnumerator Find(Action<GameObject> tell)
    {
        DebugLog.Log($"START LOAD BUNDLE FROM GG DELIVERY: {bundleName}, {assetName}");
        yield break;
    }
}
