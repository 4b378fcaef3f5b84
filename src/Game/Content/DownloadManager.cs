/*
 * Runs a queue of song and character downloads, one at a time, driven by frames. DownloadSong and
 * DownloadCharacter only append to listItemDownloads. OnFrame starts Download for the first entry
 * when none is running, and that routine picks the matching Bring, takes the entry off the list,
 * shows a toast and reports to the callbacks. An entry stays listed while it downloads, so the
 * IsDownloading methods cover both waiting and running ones.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Content;

/// <summary>Downloads what players ask for, one after the other, while they go on with the menus.</summary>
public sealed class DownloadManager : Component
{
    private static DownloadManager? instance;

    /// <summary>In the order in which they were asked for. The first one is on its way.</summary>
    private readonly List<ItemDownloadInfo> listItemDownloads = [];
    /// <summary>
    /// Set and cleared by Download. While it is true OnFrame starts nothing, so the first entry is
    /// not started twice.
    /// </summary>
    private bool isDownloading;

    /// <summary>
    /// A static field would outlast a reset of the process state, so it is cleared then.
    /// </summary>
    static DownloadManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None in scenes without one.</summary>
    public static DownloadManager? Instance => instance.OrNone();

    public bool IsDownloadingSong(Song song) =>
        listItemDownloads.Exists(item => item is SongDownloadInfo one && one.song == song);

    public bool IsDownloadingCharacter(CharacterResource characterResource) =>
        listItemDownloads.Exists(item =>
            item is CharacterDownloadInfo one && one.characterResource == characterResource
        );

    /// <summary>A song that is in the list already is not asked for again.</summary>
    public void DownloadSong(
        Song song,
        Action<Song>? onSuccess,
        Action<Song>? onFailure,
        Action<float>? onProgress
    )
    {
        // A second request for a listed song is dropped along with its callbacks; only those of
        // the first request are called.
        if (!IsDownloadingSong(song))
            listItemDownloads.Add(new SongDownloadInfo(song, onSuccess, onFailure, onProgress));
    }

    /// <inheritdoc cref="DownloadSong"/>
    public void DownloadCharacter(
        CharacterResource characterResource,
        Action<CharacterResource>? onSuccess,
        Action<CharacterResource>? onFailure,
        Action<float>? onProgress
    )
    {
        if (!IsDownloadingCharacter(characterResource))
            listItemDownloads.Add(
                new CharacterDownloadInfo(characterResource, onSuccess, onFailure, onProgress)
            );
    }

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        if (!isDownloading && listItemDownloads.Count > 0)
            StartRoutine(Download(listItemDownloads[0]));
    }

    private IEnumerator Download(ItemDownloadInfo item)
    {
        isDownloading = true;
        DebugLog.Log("START DOWNLOAD :: " + item);
        bool isThere = false;
        // Whatever is not a song is cast to a character, so a further kind of ItemDownloadInfo
        // needs its own branch here.
        yield return item is SongDownloadInfo song
            ? Bring(song, () => isThere = true)
            : Bring((CharacterDownloadInfo)item, () => isThere = true);
        // Removed before Report, so that a callback can ask for the same item again and have it
        // queued.
        listItemDownloads.Remove(item);
        isDownloading = false;
        ToastManager.Instance.showToast(
            isThere ? "Downloaded successfully".Translated() : FailedDownload.Text
        );
        item.Report(isThere);
    }

    /// <summary>Whatever stage is open stays so: it may be on show.</summary>
    private static IEnumerator Bring(SongDownloadInfo item, Action onThere) =>
        AssetDeliveryDownload.Instance.DownloadMap(
            item.song,
            autoUnloadAsset: false,
            onThere,
            onFail: null,
            item.OnProgress
        );

    /// <summary>
    /// When the load yields no LoadedObjectResult, onThere is not called and Download counts a
    /// failure.
    /// </summary>
    private IEnumerator Bring(CharacterDownloadInfo item, Action onThere)
    {
        foreach (var step in item.characterResource.Load(this).Steps())
        {
            DebugLog.Log("Loader: " + step?.GetType().Name);
            if (step is LoadedObjectResult { Object: CharacterGif built })
                yield return BringPictures(built, item.characterResource, onThere);
            else if (step is LoadedObjectResult)
                onThere();
            yield return step;
        }
    }

    /// <summary>Its record is here long before its pictures, which it fetches itself.</summary>
    private IEnumerator BringPictures(CharacterGif template, CharacterResource one, Action onThere)
    {
        // The fetch is started on a temporary copy, which is hidden first and destroyed once the
        // fetch has ended.
        var fetching = template.GameObject.Copy(GameObject);
        fetching.SetActive(false);
        yield return fetching.Get<CharacterGif>()!.LoadCharacterResource();
        fetching.Destroy();
        // The end of the fetch is not taken as success; the cache decides.
        if (one.IsCached())
            onThere();
    }
}
