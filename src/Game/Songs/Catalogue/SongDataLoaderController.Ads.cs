/*
 * Brings in the catalogue of advertised songs once OnFrame finds the main one settled. StartAds
 * hands Fetch a callback for success and one for failure, and a package that Take rejects is
 * passed on from the first to the second. Both set isDownloadedSongDataAds, after which OnFrame no
 * longer asks for adverts.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The catalogue of the advertised songs, which nobody waits for.</summary>
public sealed partial class SongDataLoaderController
{
    private string AdsUrl => defaultSongDataAds!.CloudSongDataAdsUrl;

    public void OnSongDataAdsDownloaded(bool fromCache)
    {
        var path = SongData.AbsoluteCachedSongDataAdsAssetPath;
        if (!fromCache)
            LocalProgressStore.SetSongDataAdsUrlDownloaded(AdsUrl);
        // Any catalogue that can be read will do here, even one without songs.
        var catalogue = Take(path, "SongDataAds", fromCache, static _ => true);
        if (catalogue == null)
        {
            OnSongDataAdsDownloadFailed();
            return;
        }
        isDownloadedSongDataAds = true;
        // Only a fresh package that passed moves the date, so reusing the kept one does not put
        // off its expiry.
        if (!fromCache)
            LocalStoreHub
                .Instance.GetPlayerDataStorage()
                .SetCachedSongDataAdsDate(World.Current.Device.Now);
        LevelController.ins?.Catalogue.TakeAdverts(catalogue);
        catalogue.ClearExpiredSongAssets();
    }

    public void OnSongDataAdsDownloadFailed()
    {
        isDownloadedSongDataAds = true;
        DebugLog.LogError("Load song data ads failed: " + AdsUrl);
    }

    private void StartAds()
    {
        DebugLog.Log("START DOWNLOAD SONG DATA ADS");
        isStartDownloadSongDataAds = true;
        var isExpired = defaultSongDataAds!.IsSongDataAdsExpired;
        // A changed address forces a fresh download even before the kept package expires.
        var isNew = LocalProgressStore.GetSongDataAdsUrlDownloaded() != AdsUrl;
        Log.Info($"SongDataAds Expired: {isExpired} - has new song data ads url :: {isNew}");
        Fetch(
            AdsUrl,
            defaultSongDataAds.CloudSongDataBackupUrl,
            SongData.AbsoluteCachedSongDataAdsAssetPath,
            isExpired || isNew,
            OnSongDataAdsDownloaded,
            OnSongDataAdsDownloadFailed
        );
    }
}
