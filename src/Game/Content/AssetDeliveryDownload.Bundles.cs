/*
 * Brings one song's bundle to the device and opens it, spread over many frames. FetchAndOpen
 * downloads to the song's file, waits for the outcome and hands the file to Open, which records
 * the opened bundle in bundles under its path. A file that will not open is deleted, so the next
 * attempt downloads it again.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Content;

/// <summary>Downloads the bundle of a stage, if it is not there, and opens it.</summary>
public partial class AssetDeliveryDownload
{
    private IEnumerator FetchAndOpen(Song song, Action<float>? onProgress)
    {
        var file = FileOf(song);
        // The broken copy has to go before the request, because caching is allowed there and the
        // file could be taken as the answer.
        if (song.HasCachedAsset && !song.IsValidCachedAsset)
            DeleteDamaged(song, file);
        // Null while the download runs, then true or false from one of the callbacks; the loop
        // below looks at it once a frame.
        bool? isThere = null;
        var isFresh = false;
        var (url, backupUrl) = AddressesOf(song);
        ApplicationClient.Instance.AssetClient.Download(
            url,
            file,
            fromCache => (isThere, isFresh) = (true, !fromCache),
            () => isThere = false,
            progress => ShowProgress(song, progress, onProgress),
            allowToCache: true,
            backupUrl
        );
        while (isThere == null)
            yield return null;
        if (isThere == false)
            yield break;
        yield return Open(song, file);
        // Open adds the key on success, so a download that failed to open gets no date, and a copy
        // from the cache keeps the one it had.
        if (isFresh && bundles.ContainsKey(file))
            LocalStoreHub.Instance.GetPlayerDataStorage().SetSongAssetDate(song.id, DateTime.Now);
    }

    private IEnumerator Open(Song song, string file)
    {
        // Opening runs on another thread so that frames go on. An exception stays in the task and
        // shows up as an unsuccessful completion.
        var opening = Task.Run(() => ResourceBundle.Open(World.Resources, file));
        while (!opening.IsCompleted)
            yield return null;
        if (opening.IsCompletedSuccessfully)
            bundles[file] = (song.id, opening.Result);
        else
            DeleteDamaged(song, file);
    }

    private static void DeleteDamaged(Song song, string file)
    {
        DebugLog.LogError(
            $"Cached asset for song {song.songName} (ID: {song.id}) appears to be corrupted. Will re-download."
        );
        LocalStoreHub.Instance.GetFileStorage().DeleteFile(file);
    }

    private static (string Url, string BackupUrl) AddressesOf(Song song)
    {
        var (first, second) = SettingController.IsUseMainServer
            ? (song.AssetUrl, song.BackupAssetUrl)
            : (song.BackupAssetUrl, song.AssetUrl);
        // An empty first address gives way to the second, which then has no backup: "" and "b"
        // become "b" and "".
        return first.Length > 0 ? (first, second) : (second, "");
    }

    private static void ShowProgress(Song song, float progress, Action<float>? onProgress)
    {
        var label = TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(
            "Downloading map"
        );
        var size = song.bundleFileSize > 0 ? $" of {song.bundleFileSize}MB" : "";
        SceneLoading.Instance.ShowCustomLoadingText(
            $"{label} {song.songName}...{(int)(progress * 100)}%{size}"
        );
        onProgress?.Invoke(progress);
    }
}
