/*
 * Takes the player from a row of the list into the song. A click opens the loading screen and
 * starts a CloudSongDownload, which ends in OnChartLoaded or OnDownloadFailed. A chart that the
 * level accepts is followed by the records, the sound and the change of scene; a refused one is
 * deleted and ends like a failed download.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Content;

/// <summary>The way from the list into the song.</summary>
public sealed partial class CloudSongItemController
{
    private GameDifficulty Difficulty =>
        cloudDifficultyController?.SelectedDifficulty ?? GameDifficulty.normal;

    /// <summary>Who does not want to wait for the files can leave.</summary>
    public void OnPlaySongButtonClicked()
    {
        var loading = SceneLoading.Instance;
        loading.StartLoading();
        var download = new CloudSongDownload(
            song,
            () => Difficulty,
            OnChartLoaded,
            OnDownloadFailed
        );
        // Set before Start, which can fail at once when there is no server. After Leave the
        // download calls neither callback, so a late chart does not pull the player into the song.
        loading.OnSkip = download.Leave;
        download.Start();
    }

    private void OnDownloadFailed()
    {
        AlphaLoading.Instance.EndLoading(0.5f);
        SceneLoading.Instance.EndLoading();
        ToastManager.Instance.showToast("Download failed".Translated());
    }

    private void OnChartLoaded(string text)
    {
        // Comes before everything else, so that a song with an unusable chart is neither kept nor
        // reported as played.
        if (!LevelController.ins!.StartCloudSong(song, Difficulty, text))
        {
            // Next time there may be a better one.
            LocalStoreHub.Instance.GetFileStorage().DeleteFile(song.GetNoteFilePath(Difficulty));
            OnDownloadFailed();
            return;
        }
        SavedCloudSongs.Keep(song);
        Log.Info("PLAY CLOUD SONG: " + JsonRecords.Write(song));
        TellOthers();
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        StartRoutine(EnterSong());
    }

    private void TellOthers()
    {
        // Without a server only this report is dropped; the analytics below are still sent.
        Server?.OnPlayedCloudSong(
            new PlayedCloudSongRequest
            {
                identifier = song.identifier,
                ownerId = song.playerId,
                songId = song.songId,
            }
        );
        AnalyticsEvents.Match.OnCloudMatch(song.songId, song.inTab);
        // The mark can outlast the search on a shared song object, so the tab is checked as well.
        if (song is { isFounded: true, inTab: CloudSongHeaderType.All })
            AnalyticsEvents.Progress.OnPlayedFoundCloudSong(song.songId);
    }

    private IEnumerator EnterSong()
    {
        // The scene is loaded one second after the confirming sound starts.
        yield return Wait.Seconds(1);
        World.Scenes.LoadInBackground(SceneController.SCENE_CLOUD_GAME);
    }
}
