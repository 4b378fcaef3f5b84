using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A newer list than the built-in one lies on the content network.</summary>
public sealed partial class ResourceManager
{
    private const string AssetName = "resourceManager";

    /// <summary>A routine that yields it, from the network or from a copy that is still good.</summary>
    public static IEnumerator DownloadResourceManager(Component host)
    {
        var address = GameConfig.CHARACTER_CLOUD_URL;
        if (string.IsNullOrEmpty(address))
            yield break;
        Log.Info("DOWNLOAD CHARACTER: " + address);
        var loader = new RemoteBundleLoader(address, AssetName, false, true);
        foreach (var step in loader.Load<ResourceManager>().Steps())
        {
            if (step is LoadedObjectResult { Object: { } found })
                DebugLog.Log(found.GetType().Name);
            yield return step;
        }
    }

    /// <summary>A routine that yields the copy on the device, whatever its age.</summary>
    public static IEnumerator LoadCachedResourceManager()
    {
        var address = GameConfig.CHARACTER_CLOUD_URL;
        if (string.IsNullOrEmpty(address) || GameConfig.IS_CALL_API_REQUEST < 1)
            yield break;
        var loader = new RemoteBundleLoader(address, AssetName, true, false);
        foreach (var step in loader.Load<ResourceManager>().Steps())
        {
            if (step is LoadedObjectResult { Object: { } found })
                Log.Info(found.GetType().Name);
            yield return step;
        }
    }

    public static void DeleteCachedData() => CloudCopy.Delete(GameConfig.CHARACTER_CLOUD_URL);
}
