/*
 * Opens the bundle file at bundlePath on demand and looks up assetName in it for
 * TemplateLoader.Load. Find runs GetOrLoadBundle through Resources.Read, waits frame by frame, and
 * passes the open bundle to BundleReading. The bundle is kept in a field, so later loads reuse it
 * until Dispose closes it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Brings something from a bundle file that lies on the device. The bundle stays open until the loader is disposed.</summary>
public sealed class LocalAssetBundleFileLoader(string bundlePath, string assetName) : TemplateLoader
{
    private ResourceBundle? bundle;
    private string? pathOfBundle;

    [Promised]
    public string BundlePath => bundlePath;

    [Promised]
    public string AssetName => assetName;

    /// <summary>One among the bundles that come with the game.</summary>
    public static LocalAssetBundleFileLoader FromStreamingAssets(
        string relativePath,
        string assetName
    ) => new(PathGuard.Resolve(World.Current.ContentFolder, relativePath) ?? "", assetName);

    /// <summary>
    /// The constructor's path does not change, so this holds from the first successful open until
    /// Dispose.
    /// </summary>
    public bool IsSameBundleLoaded() =>
        bundle != null
        && pathOfBundle is { Length: > 0 }
        && pathOfBundle.Equals(bundlePath, StringComparison.OrdinalIgnoreCase);

    /// <summary>May run on any thread. None when the file holds no bundle.</summary>
    public ResourceBundle? GetOrLoadBundle()
    {
        if (IsSameBundleLoaded())
        {
            DebugLog.Log("Reusing already loaded asset bundle: " + pathOfBundle);
            return bundle;
        }
        DebugLog.Log("Loading new asset bundle: " + bundlePath);
        try
        {
            bundle = ResourceBundle.Open(World.Current.Resources, bundlePath);
            // Set only after Open has succeeded, so a failed open leaves both fields null and the
            // next call tries again.
            pathOfBundle = bundlePath;
            return bundle;
        }
        catch (Exception damage)
            when (damage is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            DebugLog.LogError($"{bundlePath} cannot be opened: {damage.Message}");
            return null;
        }
    }

    protected override IEnumerator Find(Action<GameObject> tell)
    {
        // The path is empty when FromStreamingAssets could not resolve it. Ending without a call
        // to tell makes TemplateLoader.Load yield a LoadFailedResult.
        if (bundlePath.Length == 0)
            yield break;
        DebugLog.Log("START LOAD OBJECT FROM STREAMING ASSET: " + bundlePath);
        var opening = World.Current.Resources.Read(GetOrLoadBundle);
        while (!opening.IsCompleted)
            yield return null;
        if (opening.Result is { } open)
            yield return BundleReading.FindObject(open, assetName, tell);
    }

    protected override void Dispose(bool isDisposing)
    {
        DebugLog.Log("DISPOSE LocalAssetBundleFileLoader");
        // Clearing both fields makes a later load open the file anew instead of using the closed
        // bundle.
        bundle?.Close();
        (bundle, pathOfBundle) = (null, null);
    }
}
