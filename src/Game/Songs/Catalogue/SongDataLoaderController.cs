using Lanternfall.Engine;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

public delegate void CatalogueLoadedCallback();

/// <summary>
/// Looks for newer catalogues once the remote values are there: first the main one, then that of the advertised songs. What is
/// built in stays in use until a good one has come.
/// </summary>
public sealed partial class SongDataLoaderController : Component
{
    private static SongDataLoaderController? instance;

    /// <summary>The built-in catalogues, which know where the newer ones are.</summary>
    public SongData? defaultSongData;

    /// <inheritdoc cref="defaultSongData"/>
    public SongData? defaultSongDataAds;
    public bool isStartDownloadSongData;

    /// <summary>There is nothing to wait for any more: it came, failed or is not wanted. Clear both to look again.</summary>
    public bool isDownloadedSongData;
    public bool isStartDownloadSongDataAds;

    /// <inheritdoc cref="isDownloadedSongData"/>
    public bool isDownloadedSongDataAds;

    /// <summary>The player would not wait.</summary>
    public bool isSkipDownload;

    static SongDataLoaderController() => ProcessState.OnReset(() => instance = null);

    /// <summary>Raised when a newer main catalogue is in use.</summary>
    public event CatalogueLoadedCallback? onDownloadedSongData;

    /// <summary>None before the first scene that brings one.</summary>
    public static SongDataLoaderController? ins => instance.OrNone();

    protected override void OnWake()
    {
        if (ins != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        defaultSongData ??= World.Resources.Load<SongData>("SongData") ?? new SongData();
        defaultSongDataAds ??= World.Resources.Load<SongData>("SongDataAds") ?? new SongData();
    }

    protected override void OnFrame()
    {
        if (isDownloadedSongData && isDownloadedSongDataAds)
            return;
        if (RemoteConfig.ins is not { isLoad: true })
            return;
        var hasNetwork = GameConfig.IS_CALL_API_REQUEST > 0;
        isDownloadedSongData |=
            !hasNetwork || GameConfig.ENABLE_TO_LOAD_SONG_DATA < 1 || MainUrl.Length == 0;
        isDownloadedSongDataAds |=
            !hasNetwork || GameConfig.ENABLE_TO_LOAD_SONG_DATA_ADS < 1 || AdsUrl.Length == 0;
        if (!isDownloadedSongData && !isStartDownloadSongData)
            StartMain();
        else if (isDownloadedSongData && !isDownloadedSongDataAds && !isStartDownloadSongDataAds)
            StartAds();
    }

    /// <param name="path">Where the package is kept. A fresh one comes in beside it, and has yet to prove good.</param>
    private static void Fetch(
        string url,
        string backupUrl,
        string path,
        bool isFresh,
        Action<bool> onSuccess,
        Action onFailed,
        Action<float>? onProgress = null
    )
    {
        var isThere = !isFresh && File.Exists(path);
        ApplicationClient.Instance.AssetClient.Download(
            url,
            isThere ? path : ArrivalOf(path),
            onSuccess,
            onFailed,
            onProgress,
            allowToCache: isThere,
            backupUrl,
            TransferLimits.Answer
        );
    }

    /// <summary>Keeps a good package in the place of the last one, and deletes any other.</summary>
    private static SongData? Take(
        string path,
        string label,
        bool fromCache,
        Predicate<SongData> isGood
    )
    {
        var arrived = fromCache ? path : ArrivalOf(path);
        var catalogue = SongData.ReadPackage(arrived, label);
        if (catalogue != null && !Passes(catalogue, isGood))
            catalogue = null;
        try
        {
            if (catalogue == null)
                LocalStoreHub.Instance.GetFileStorage().DeleteFile(arrived);
            else if (!fromCache)
                File.Move(arrived, path, overwrite: true);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[SongData] {path} stays as it is: {refusal.Message}");
        }
        return catalogue;
    }

    /// <summary>A catalogue that cannot even be checked does not pass.</summary>
    private static bool Passes(SongData catalogue, Predicate<SongData> isGood)
    {
        bool passes = false;
        Guard.Run(() => passes = isGood(catalogue));
        return passes;
    }

    private static string ArrivalOf(string path) => path + ".new";
}
