using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>Makes the stage of a song the current one.</summary>
public sealed partial class AssetDeliveryDownload
{
    private const string FromCache = "Loading song from cached";

    /// <summary>
    /// A routine that makes sure that the song's stage for the current difficulty is on the device and open. Ask
    /// <see cref="IsLoaded"/> afterwards.
    /// </summary>
    /// <param name="autoUnloadAsset">Should there be no way to the stage, the current one is closed.</param>
    /// <param name="unloadAllLoadedObjects">Without effect: what is in use stays usable, and the rest goes by itself.</param>
    /// <param name="progressCallback">Told the part that is done, from 0 to 1.</param>
    public IEnumerator CheckAndDownloadMap(
        Song song,
        bool autoUnloadAsset,
        bool unloadAllLoadedObjects,
        Action<float>? progressCallback
    )
    {
        DebugLog.Log(
            $"CheckAndDownloadMap : last  song id : {currentSong?.id ?? "null"} song id : {song.id} current asset : {CurrentBundle != null}"
        );
        if (!IsCurrent(song))
        {
            if (song.NeedToDownloadAsset)
                yield return DownloadAndOpen(song, autoUnloadAsset, progressCallback);
            else if (song.isIncludeInBuild)
                yield return OpenPackaged(song);
            else
                yield return FindElsewhere(song, autoUnloadAsset);
        }
        progressCallback?.Invoke(1);
    }

    private IEnumerator DownloadAndOpen(Song song, bool autoUnloadAsset, Action<float>? onProgress)
    {
        var file = FileOf(song);
        HttpTextResult? arrived = null;
        var (url, backupUrl) = AddressesOf(song);
        yield return Download(
            song,
            url,
            backupUrl,
            progress =>
            {
                ShowProgress(song, progress);
                onProgress?.Invoke(progress);
            },
            result => arrived = result
        );
        if (arrived == null)
        {
            yield return FindElsewhere(song, autoUnloadAsset);
            yield break;
        }
        ShowProgress(song, 1);
        ResourceBundle? bundle = null;
        yield return AssetBundleCenter.Instance.LoadLocalAssetBundleAsync(
            file,
            isManualRelease: true,
            FromCache,
            loaded => bundle = loaded
        );
        if (bundle != null)
            SetLoadedMap(song, bundle, file);
        else
        {
            DebugLog.LogError(
                $"Failed to load asset bundle for song {song.songName} (ID: {song.id}). The file might be corrupted."
            );
            SceneLoading.Instance.EndLoading();
            DeleteFile(file);
        }
    }

    /// <summary>A song that comes with the game may have its stage in a bundle too; most lie there as they are.</summary>
    private IEnumerator OpenPackaged(Song song)
    {
        var file = new Uri(song.GetMapPath(Song.gameDifficultMode)).LocalPath;
        if (!File.Exists(file))
            yield break;
        DebugLog.Log("Load from streaming asset : " + file);
        yield return AssetBundleCenter.Instance.LoadLocalAssetBundleAsync(
            file,
            isManualRelease: true,
            loadingText: "",
            bundle =>
            {
                if (bundle != null)
                    SetLoadedMap(song, bundle, FileOf(song));
            }
        );
    }

    /// <summary>
    /// For a song that cannot be downloaded: its stage may have come with another one. The store's own packs, which would be
    /// the last way, do not exist here.
    /// </summary>
    private IEnumerator FindElsewhere(Song song, bool autoUnloadAsset)
    {
        if (GetMap(song) != null)
        {
            currentSong = song;
            yield break;
        }
        if (autoUnloadAsset && CurrentBundle is { } bundle)
        {
            DebugLog.Log("Unload current asset");
            bundle.Close();
        }
        yield return null;
        DebugLog.LogError($"Couldn't load pack {song.weekId} : Not support asset delivery");
    }

    private void SetLoadedMap(Song song, ResourceBundle bundle, string file)
    {
        (currentBundle, currentSong, currentFile) = (bundle, song, file);
        if (!loadedBundles.Contains((song.id, bundle)))
            loadedBundles.Add((song.id, bundle));
        DebugLog.Log("All asset packs loaded");
    }

    private static (string Url, string BackupUrl) AddressesOf(Song song)
    {
        var (first, second) = SettingController.IsUseMainServer
            ? (song.AssetUrl, song.BackupAssetUrl)
            : (song.BackupAssetUrl, song.AssetUrl);
        return first.Length > 0 ? (first, second) : (second, "");
    }

    private static void ShowProgress(Song song, float progress)
    {
        var label = TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(
            song.HasCachedAsset ? FromCache : "Downloading map"
        );
        var size =
            song.bundleFileSize > 0
                ? string.Format(" of {0}MB".Translated(), song.bundleFileSize)
                : "";
        SceneLoading.Instance.ShowCustomLoadingText(
            $"{label} {song.songName}...{(int)(progress * 100)}%{size}"
        );
    }
}
