/*
 * Stores a song's bundle file and reports the outcome without opening it. DownloadMap runs
 * Download when the song needs it and otherwise, or when nothing arrived, lets FindElsewhere look
 * for the stage. Download is also the first half of DownloadAndOpen, so it tells of an arrival
 * through a callback and leaves failure to be seen by the callback's absence.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>Brings the bundles of songs to the device.</summary>
public sealed partial class AssetDeliveryDownload
{
    /// <summary>A file that is there will do: what is too old goes when the catalogue is read.</summary>
    private const int AnyAge = 1;

    /// <summary>
    /// A routine that stores the song's bundle for the current difficulty without opening it. Either action is called, once.
    /// </summary>
    public IEnumerator DownloadMap(
        Song song,
        bool autoUnloadAsset,
        Action? onSuccess,
        Action? onFail,
        Action<float>? onProgress
    )
    {
        Log.Info($"DownloadMap : {song.songName} : {song.id} : {song.NeedToDownloadAsset}");
        // A built-in song counts as there from the start; otherwise an arrived file or a stage
        // found elsewhere must set this.
        bool isThere = song.isIncludeInBuild;
        if (song.NeedToDownloadAsset)
            yield return Download(
                song,
                song.AssetUrl,
                song.BackupAssetUrl,
                onProgress,
                _ => isThere = true
            );
        if (!isThere)
        {
            // FindElsewhere returns no answer, so GetMap is asked afterwards. With autoUnloadAsset
            // it closes the current bundle if that lacks the stage.
            yield return FindElsewhere(song, autoUnloadAsset);
            isThere = GetMap(song) != null;
        }
        (isThere ? onSuccess : onFail)?.Invoke();
    }

    /// <param name="onArrived">Called only when the file is there.</param>
    private static IEnumerator Download(
        Song song,
        string url,
        string backupUrl,
        Action<float>? onProgress,
        Action<HttpTextResult> onArrived
    )
    {
        var file = FileOf(song);
        // Ending without onArrived is how the callers learn that there is no file.
        if (file.Length == 0)
            yield break;
        // A damaged copy must be gone before the request, which accepts a file that is already
        // there.
        if (song.HasCachedAsset && !song.IsValidCachedAsset)
        {
            DebugLog.LogError(
                $"Cached asset for song {song.songName} (ID: {song.id}) appears to be corrupted. Will re-download."
            );
            DeleteFile(file);
        }
        var request = ApplicationClient.Instance.AssetClient.Download(
            url,
            file,
            AnyAge,
            isLoadData: false,
            backupUrl,
            isClearExpire: false
        );
        // Each step is examined here and then passed on, so the caller's routine keeps waiting
        // frame by frame.
        foreach (var step in request.Steps())
        {
            if (step is HttpProgress { Progress: var progress })
                onProgress?.Invoke(progress);
            if (step is HttpTextResult result)
            {
                // The date stands for a real transfer; a file served from the cache keeps its
                // earlier one.
                if (!result.FromCache)
                    LocalStoreHub
                        .Instance.GetPlayerDataStorage()
                        .SetSongAssetDate(song.id, World.Current.Device.Now);
                onArrived(result);
            }
            yield return step;
        }
    }

    /// <summary>
    /// A refused deletion is logged and the caller carries on; exceptions of other kinds pass
    /// through.
    /// </summary>
    private static void DeleteFile(string file)
    {
        try
        {
            LocalStoreHub.Instance.GetFileStorage().DeleteFile(file);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            DebugLog.LogError("Failed to delete asset bundle file: " + refusal.Message);
        }
    }
}
