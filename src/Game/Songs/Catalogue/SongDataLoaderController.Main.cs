/*
 * Brings in the main song catalogue and puts it to use. StartMain decides whether a kept package
 * will do, and Fetch reports to one of the two public callbacks. On success Take reads the package
 * and lets IsPlayable judge it; a rejected one goes the way of a failed download.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

public sealed partial class SongDataLoaderController
{
    private string MainUrl => defaultSongData!.CloudSongDataUrl;

    public void OnSongDataDownloaded(bool fromCache)
    {
        var path = SongData.AbsoluteCachedSongDataAssetPath;
        if (!fromCache)
            LocalProgressStore.SetSongDataUrlDownloaded(MainUrl);
        var catalogue = Take(path, "SongData", fromCache, IsPlayable);
        if (catalogue == null)
        {
            OnSongDataDownloadFailed();
            return;
        }
        isDownloadedSongData = true;
        if (!fromCache)
            LocalStoreHub
                .Instance.GetPlayerDataStorage()
                .SetCachedSongDataDate(World.Current.Device.Now);
        // The level controller, if there is one, gets the catalogue before the event is raised, so
        // listeners run after the hand-over.
        LevelController.ins?.PrepareListSong(catalogue);
        catalogue.ClearExpiredSongAssets();
        onDownloadedSongData?.Invoke();
    }

    public void OnSongDataDownloadFailed()
    {
        // Set on failure too, because OnFrame holds back the advertised songs until this is true;
        // it also keeps the main download from starting again.
        isDownloadedSongData = true;
        DebugLog.LogError("Load song data failed: " + MainUrl);
    }

    private void StartMain()
    {
        isStartDownloadSongData = true;
        DebugLog.Log("START DOWNLOAD SONG DATA");
        var isExpired = defaultSongData!.IsExpired;
        var isNew = LocalProgressStore.GetSongDataUrlDownloaded() != MainUrl;
        Log.Info($"SongData Expired: {isExpired} - has new song data url ::  {isNew}");
        Fetch(
            MainUrl,
            defaultSongData.CloudSongDataBackupUrl,
            SongData.AbsoluteCachedSongDataAssetPath,
            isExpired || isNew,
            OnSongDataDownloaded,
            OnSongDataDownloadFailed,
            ShowProgress
        );
    }

    private static void ShowProgress(float progress)
    {
        if (progress <= 0)
            return;
        var text = TextTranslator.Instance.GetCurrentLanguageTextByContentDefault(
            "Loading Song Data"
        );
        var percent = (progress * 100).ToString("0.00", CultureInfo.CurrentCulture);
        SceneLoading.Instance.ShowCustomLoadingText($"{text}: {percent}%");
    }

    /// <summary>There are songs, and every one has a stage, or a place to get it from.</summary>
    private bool IsPlayable(SongData catalogue)
    {
        // An empty list has to be refused here, as the search below would find nothing wrong with
        // it.
        if (catalogue.listSong.Count == 0)
            return false;
        // One song that is neither in the build nor to be downloaded is enough to refuse the whole
        // catalogue, whose package Take then deletes.
        var stageless = catalogue.listSong.FindAll(song =>
            !song.isIncludeInBuild && !song.NeedToDownloadAsset
        );
        if (stageless.Count == 0)
            return true;
        Log.Error(
            $"Load song data failed song is error: {MainUrl} - song name : {stageless[0].songName}"
                + $" - song count error : {stageless.Count}"
        );
        return false;
    }
}
