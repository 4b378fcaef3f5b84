/*
 * Downloads a song and enters it, with the loading screen up meanwhile. CloudSongDownload reports
 * to OnChartLoaded or OnDownloadFailed, and a chart that can't be entered ends like a failed
 * download.
 */
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The way from the list into the song.</summary>
public sealed partial class CloudSongItemController
{
    /// <summary>
    /// The download gets this as a function, so it can read the choice when it needs it.
    /// </summary>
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
        // Set before Start, so the player can leave from the beginning.
        loading.OnSkip = download.Leave;
        download.Start();
    }

    private void OnDownloadFailed()
    {
        AlphaLoading.Instance.EndLoading();
        SceneLoading.Instance.EndLoading();
        ToastManager.Instance.Refuse(FailedDownload.Text);
    }

    private void OnChartLoaded(string text)
    {
        if (!CloudSongEntrance.Enter(song, Difficulty, text))
        {
            OnDownloadFailed();
            return;
        }
        // Reported only after Enter has succeeded, so failed tries aren't counted as matches.
        AnalyticsEvents.Match.OnCloudMatch(song.songId, song.inTab);
        if (song is { isFounded: true, inTab: CloudSongHeaderType.All })
            AnalyticsEvents.Progress.OnPlayedFoundCloudSong(song.songId);
    }
}
