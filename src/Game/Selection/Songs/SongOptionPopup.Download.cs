/*
 * Handles the two download buttons of the option sheet. Show calls ShowDownloads to pick the
 * fitting one, and both lead to the same routine, the first by way of a question.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>Fetches the song's stage, or fetches it anew.</summary>
public sealed partial class SongOptionPopup
{
    public GameObject? downloadButton;
    public GameObject? redownloadButton;

    public void DownloadSong() => DownloadQuestion.Ask(ReDownloadSong);

    public void ReDownloadSong() => StartRoutine(Redownload());

    /// <summary>
    /// Neither is offered if the configuration has them off or the song comes with the game.
    /// </summary>
    private void ShowDownloads()
    {
        bool isOffered = GameConfig.ENABLE_DOWNLOAD_SONG_BUTTON > 0 && !song.isIncludeInBuild;
        bool isThere = AssetDeliveryDownload.Instance.IsDownloaded(song);
        downloadButton?.SetActive(isOffered && !isThere);
        redownloadButton?.SetActive(isOffered && isThere);
    }

    private IEnumerator Redownload()
    {
        SmallLoadingUI.Instance.ShowLoading(withBackground: true);
        var delivery = AssetDeliveryDownload.Instance;
        // Removed first, so that the check after the fetch tells of the new stage and not of an
        // older one.
        delivery.RemoveDownloadedSong(song);
        yield return delivery.CheckAndDownloadMap(song, true, true, null);
        SmallLoadingUI.Instance.HideLoading();
        if (!delivery.IsDownloaded(song))
        {
            Log.Error($"Download song {song.id} failure");
            ToastManager.Instance.Refuse(FailedDownload.Text);
            yield break;
        }
        // Both stay hidden until the sheet is shown for a song again. After a failure they are
        // left as they were, for another try.
        downloadButton?.SetActive(false);
        redownloadButton?.SetActive(false);
        ToastManager.Instance.showToast("Downloaded successfully".Translated());
    }
}
