using System.Security.Cryptography;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

/// <summary>Opens bundle files.</summary>
public sealed partial class AssetBundleCenter
{
    /// <summary>In seconds.</summary>
    private const double LongestLoad = 30;

    /// <summary>Opens a small file at once. None when it holds no bundle.</summary>
    /// <param name="isManualRelease">It stays open until somebody closes it, not only as long as its scene.</param>
    [Promised]
    public ResourceBundle? LoadLocalAssetBundle(string absoluteLocalAssetPath, bool isManualRelease)
    {
        if (GetLoadedAssetBundle(absoluteLocalAssetPath) is { } open)
            return open;
        try
        {
            var hash = ComputeFileHash(absoluteLocalAssetPath);
            CloseSameContent(hash);
            var bundle = ResourceBundle.Open(World.Resources, absoluteLocalAssetPath);
            Register(
                absoluteLocalAssetPath,
                bundle,
                isManualRelease,
                World.Scenes.Active.Name,
                hash
            );
            return bundle;
        }
        catch (Exception error)
        {
            DebugLog.LogError("Error loading asset bundle: " + error.Message);
            if (error is InvalidDataException)
                DeleteDownloaded(absoluteLocalAssetPath);
            return null;
        }
    }

    /// <summary>A routine that opens a file of any size while the game goes on.</summary>
    /// <param name="loadingText">Shown with the progress on the loading screen; empty for nothing.</param>
    /// <param name="onLoaded">Called exactly once, with none when there is no bundle.</param>
    public IEnumerator LoadLocalAssetBundleAsync(
        string absoluteLocalAssetPath,
        bool isManualRelease,
        string loadingText,
        Action<ResourceBundle?> onLoaded
    )
    {
        var scene = World.Scenes.Active.Name;
        if (GetLoadedAssetBundle(absoluteLocalAssetPath) is { } open)
        {
            onLoaded(open);
            yield break;
        }
        if (!File.Exists(absoluteLocalAssetPath))
        {
            DebugLog.LogError(
                "Asset bundle file does not exist at path: " + absoluteLocalAssetPath
            );
            onLoaded(null);
            yield break;
        }
        var hashing = World.Resources.Read(() => ComputeFileHash(absoluteLocalAssetPath));
        while (!hashing.IsCompleted)
            yield return null;
        CloseSameContent(hashing.Result);
        var loading = new BundleLoading(World.Resources, absoluteLocalAssetPath);
        double end = Clock.RealTime + LongestLoad;
        while (!loading.IsDone && Clock.RealTime <= end)
        {
            ShowProgress(loadingText, loading.Progress);
            yield return null;
        }
        // Somebody else may have opened the same file meanwhile.
        var bundle = GetLoadedAssetBundle(absoluteLocalAssetPath);
        if (bundle != null)
            loading.Abandon();
        else if ((bundle = loading.Bundle) != null)
            Register(absoluteLocalAssetPath, bundle, isManualRelease, scene, hashing.Result);
        else
            GiveUp(loading, absoluteLocalAssetPath);
        onLoaded(bundle);
    }

    /// <summary>None for a file that is missing or cannot be read.</summary>
    private static string? ComputeFileHash(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            using var file = File.OpenRead(path);
            return Convert.ToHexStringLower(MD5.HashData(file));
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            DebugLog.LogError("Error calculating file hash: " + refusal.Message);
            return null;
        }
    }

    /// <summary>A damaged file must not stand for a good one: it will be fetched again.</summary>
    private static void DeleteDownloaded(string path)
    {
        if (path.StartsWith(World.Current.Data.Path, StringComparison.Ordinal))
            LocalStoreHub.Instance.GetFileStorage().DeleteFile(path);
    }

    private static void GiveUp(BundleLoading loading, string path)
    {
        DebugLog.LogError(
            loading.Failure is { } reason
                ? $"Failed to load asset bundle: {path}. The file may be corrupted. {reason}"
                : "Timeout loading asset bundle: " + path
        );
        if (loading.IsDamaged)
            DeleteDownloaded(path);
        loading.Abandon();
    }

    private static void ShowProgress(string text, float progress)
    {
        if (text.Length == 0)
            return;
        var label = TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(text);
        SceneLoading.Instance.ShowCustomLoadingText($"{label}...{(int)(progress * 100)}%");
    }

    private void CloseSameContent(string? hash)
    {
        if (WithHash(hash) is not [var same, ..])
            return;
        DebugLog.Log("Found existing bundle with same content: " + same.absoluteLocalAssetPath);
        Remove(same);
        DebugLog.Log("Successfully unloaded existing bundle with same content");
    }

    private void Register(
        string path,
        ResourceBundle bundle,
        bool isManualRelease,
        string scene,
        string? hash
    )
    {
        if (Find(path) is { } known)
            (known.assetBundle, known.bundleHash) = (bundle, hash);
        else
            loadedBundleRecords.Add(new(path, bundle, isManualRelease, scene, hash));
    }
}
