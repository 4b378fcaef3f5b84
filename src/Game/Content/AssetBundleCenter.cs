using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>
/// Knows every bundle file that is open. A file is opened once, however often it is asked for, and one with the same content
/// is closed before. Closing never harms a scene: what is in use stays usable.
/// </summary>
public sealed partial class AssetBundleCenter : Singleton<AssetBundleCenter>
{
    private readonly List<AssetBundleInfo> loadedBundleRecords = [];

    [Promised]
    public bool IsAssetBundleLoaded(string absoluteLocalAssetPath) =>
        GetLoadedAssetBundle(absoluteLocalAssetPath) != null;

    public ResourceBundle? GetLoadedAssetBundle(string absoluteLocalAssetPath) =>
        Find(absoluteLocalAssetPath) is { IsPresent: true } record ? record.assetBundle : null;

    [Promised]
    public List<string> GetLoadedAssetBundlePaths() =>
        [.. Present().Select(record => record.absoluteLocalAssetPath)];

    /// <summary>Closes the file's bundle; false when it was not open.</summary>
    [Promised]
    public bool UnloadAssetBundle(string absoluteLocalAssetPath)
    {
        if (Find(absoluteLocalAssetPath) is not { IsPresent: true } record)
            return false;
        DebugLog.Log("Manually unloading asset bundle: " + absoluteLocalAssetPath);
        Remove(record);
        return true;
    }

    /// <summary>Closes all and tells how many there were.</summary>
    public int UnloadAllAssetBundles()
    {
        var present = Present();
        foreach (var record in present)
        {
            DebugLog.Log("Unloading asset bundle: " + record.absoluteLocalAssetPath);
            record.assetBundle.Close();
        }
        loadedBundleRecords.Clear();
        DebugLog.Log($"Unloaded {present.Count} asset bundles");
        return present.Count;
    }

    /// <summary>Closes every bundle that has the file's content, and tells how many.</summary>
    [Promised]
    public int UnloadBundlesWithSameContent(string absoluteLocalAssetPath)
    {
        var same = WithHash(ComputeFileHash(absoluteLocalAssetPath));
        foreach (var record in same)
        {
            DebugLog.Log("Unloading bundle with same content: " + record.absoluteLocalAssetPath);
            Remove(record);
        }
        return same.Count;
    }

    /// <summary>The path of the first open bundle that has the file's content.</summary>
    [Promised]
    public string? FindBundleWithSameContent(string absoluteLocalAssetPath) =>
        WithHash(ComputeFileHash(absoluteLocalAssetPath)).FirstOrDefault()?.absoluteLocalAssetPath;

    /// <summary>Forgets bundles that were closed elsewhere, and tells how many.</summary>
    [Promised]
    public int CleanupInvalidReferences()
    {
        int count = loadedBundleRecords.RemoveAll(record => !record.IsPresent);
        if (count > 0)
            DebugLog.Log($"Cleaned up {count} invalid AssetBundle references");
        return count;
    }

    [Promised]
    public void LogLoadedAssetBundles()
    {
        DebugLog.Log($"Currently loaded AssetBundles: {loadedBundleRecords.Count}");
        foreach (var record in loadedBundleRecords)
            if (record.IsPresent)
                DebugLog.Log(
                    $"  - {record.absoluteLocalAssetPath} (Scene: {record.activatedScene}, Manual Release: {record.isManualRelease})"
                );
            else
                DebugLog.LogWarning($"  - {record.absoluteLocalAssetPath} (NULL BUNDLE)");
    }

    protected override void OnEnabled()
    {
        World.Scenes.Loaded += OnSceneLoaded;
        World.Scenes.Unloaded += OnSceneUnloaded;
    }

    protected override void OnDisabled()
    {
        World.Scenes.Loaded -= OnSceneLoaded;
        World.Scenes.Unloaded -= OnSceneUnloaded;
    }

    protected override void OnDestroyed() => UnloadAllAssetBundles();

    private void OnSceneLoaded(Scene scene)
    {
        Log.Info($"SCENE LOADED: {scene.Name}, Single");
        foreach (var record in loadedBundleRecords)
            record.sceneLoadedSince |= record.activatedScene == scene.Name;
    }

    /// <summary>A bundle goes with its scene, but not while the scene that asked for it is still the first of its name.</summary>
    private void OnSceneUnloaded(Scene scene)
    {
        Log.Info("SCENE UNLOADED: " + scene.Name);
        foreach (var record in loadedBundleRecords)
            if (
                record is { isManualRelease: false, sceneLoadedSince: true }
                && record.activatedScene.Equals(scene.Name, StringComparison.OrdinalIgnoreCase)
            )
                record.assetBundle.Close();
        loadedBundleRecords.RemoveAll(record => !record.IsPresent);
    }

    private AssetBundleInfo? Find(string path) =>
        loadedBundleRecords.Find(record => record.absoluteLocalAssetPath == path);

    private List<AssetBundleInfo> Present() => loadedBundleRecords.FindAll(one => one.IsPresent);

    private List<AssetBundleInfo> WithHash(string? hash) =>
        hash == null ? [] : Present().FindAll(record => record.bundleHash == hash);

    private void Remove(AssetBundleInfo record)
    {
        record.assetBundle.Close();
        loadedBundleRecords.Remove(record);
    }
}
