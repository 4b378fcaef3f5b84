/*
 * Clears downloaded data and serves the developers' panel. The panel's switches and addresses go
 * straight to LocalProgressStore, without touching the rest of the screen. Turning on debug mode
 * and restarting both end in GoHome, which closes the settings and then loads the home scene, so
 * whatever that scene should find has to be set before.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>What has been downloaded, and a panel for developers that opens after five taps on the heading.</summary>
public sealed partial class SettingController
{
    private const int TapsToDebug = 5;
    private const string BannerPictures = "CloudBannerImage";

    /// <summary>Deletes what was downloaded of singers and skins.</summary>
    internal static Action? DeleteLooks { get; set; }

    /// <summary>
    /// Counted for each screen object and not set back when it closes, so the five taps may be
    /// spread over several visits.
    /// </summary>
    private int debugTapCount;

    /// <summary>Everything that came over the network and can come again.</summary>
    public void OClearCachedDataButtonClicked()
    {
        // Without a LevelController this step is skipped and the rest still runs.
        LevelController.ins?.Catalogue.DeleteDownloads();
        DeleteLooks?.Invoke();
        var store = LocalStoreHub.Instance.GetPlayerDataStorage();
        // Both dates go back to the earliest one there is, so that neither still speaks of a
        // recent download.
        store.SetCachedSongDataDate(DateTime.MinValue);
        store.SetCachedSongDataAdsDate(DateTime.MinValue);
        LocalStoreHub
            .Instance.GetFileStorage()
            .DeleteDirectory(DataPaths.OfDownload(BannerPictures));
        ToastManager.Instance.Confirm("Successfully".Translated());
    }

    public void OnClickEnableDebugMode()
    {
        // While debug mode is not allowed, the check ends before the increment and taps do not
        // count.
        if (GameConfig.DEBUG_MODE_ENABLE < 1 || ++debugTapCount < TapsToDebug)
            return;
        ToastManager.Instance.showToast("Debug mode enabled!");
        LocalProgressStore.isDebugMode = true;
        GoHome();
    }

    public void ToogleEnableRemoteConfig() =>
        LocalProgressStore.SetEnableRemoteConfig(Not(LocalProgressStore.IsEnableRemoteConfig()));

    public void ToggleEnableRemoteConfig_ENABLE_TO_LOAD_SONG_DATA() =>
        LocalProgressStore.SetEnableRemoteConfigLoadSongData(
            Not(LocalProgressStore.IsEnableRemoteConfigLoadSongData())
        );

    public void ToggleEnableRemoteConfig_CHARACTER_CLOUD_URL() =>
        LocalProgressStore.SetEnableRemoteConfigCharacterCloudUrl(
            Not(LocalProgressStore.IsEnableRemoteConfigCharacterCloudUrl())
        );

    public void OnSongDataUrlChanged(string address) =>
        LocalProgressStore.SetDebugSongDataUrl(address);

    public void OnCharacterCloudUrlChanged(string address) =>
        LocalProgressStore.SetDebugCharacterCloudUrl(address);

    /// <summary>Takes the song lists anew.</summary>
    public void OnRestartApp()
    {
        // All four marks, for finished and for started downloads, are cleared together before the
        // scene changes. Without a loader there is only the way home.
        if (SongDataLoaderController.ins is { } loader)
            loader.isDownloadedSongData =
                loader.isDownloadedSongDataAds =
                loader.isStartDownloadSongData =
                loader.isStartDownloadSongDataAds =
                    false;
        GoHome();
    }

    /// <summary>
    /// Settings kept there read as their defaults from the next access on; controls already on the
    /// screen are not redrawn here.
    /// </summary>
    public void OnClearData() => Preferences.DeleteAll();

    private void GoHome()
    {
        // Closing comes first: it disables the screen, and OnDisabled hands changed settings to a
        // loaded game and reports a changed delay.
        Close();
        World.FindFirst<SceneController>()?.LoadScene(SceneController.SCENE_HOME);
    }

    /// <summary>
    /// The setters take 1 or 0 while the getters answer with a bool, so this negates and converts
    /// at once: true gives 0.
    /// </summary>
    private static int Not(bool isOn) => isOn ? 0 : 1;
}
