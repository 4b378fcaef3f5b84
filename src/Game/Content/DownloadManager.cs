using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Content;

/// <summary>Downloads what players ask for, one after the other, while they go on with the menus.</summary>
public sealed class DownloadManager : Component
{
    private static DownloadManager? instance;

    /// <summary>In the order in which they were asked for. The first one is on its way.</summary>
    private readonly List<SongDownloadInfo> listItemDownloads = [];
    private bool isDownloading;

    static DownloadManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None in scenes without one.</summary>
    public static DownloadManager? Instance => instance.OrNone();

    public bool IsDownloadingSong(Song song) => listItemDownloads.Exists(item => item.song == song);

    /// <summary>A song that is in the list already is not asked for again.</summary>
    public void DownloadSong(
        Song song,
        Action<Song>? onSuccess,
        Action<Song>? onFailure,
        Action<float>? onProgress
    )
    {
        if (!IsDownloadingSong(song))
            listItemDownloads.Add(new(song, onSuccess, onFailure, onProgress));
    }

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        if (!isDownloading && listItemDownloads.Count > 0)
            StartRoutine(Download(listItemDownloads[0]));
    }

    private IEnumerator Download(SongDownloadInfo item)
    {
        isDownloading = true;
        DebugLog.Log("START DOWNLOAD :: " + item.song.songName);
        var delivery = AssetDeliveryDownload.Instance;
        yield return delivery.CheckAndDownloadMap(item.song, true, false, item.OnProgress);
        listItemDownloads.Remove(item);
        bool isThere = delivery.IsDownloaded(item.song);
        ToastManager.Instance.showToast(
            isThere ? "Downloaded successfully".Translated() : "Download failed".Translated()
        );
        (isThere ? item.OnSuccess : item.OnFailure)?.Invoke(item.song);
        isDownloading = false;
    }
}
