/*
 * Downloads the songs of the current week one by one once the player agrees, and renews the menu
 * when new song data arrives. DownloadWeekData asks and starts DownloadWeek as a routine, which a
 * skip of the loading screen stops. The same test of the week that hides the button also ends that
 * routine early.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>Songs that have yet to come to the device, and catalogues that just did.</summary>
public sealed partial class WeekSelect
{
    public void DownloadWeekData() =>
        DownloadQuestion.Ask(() =>
        {
            // Level.Play.Week is read when this callback runs, not when the question is put.
            var download = DownloadWeek(Level.Catalogue.GetWeekId(Level.Play.Week));
            SceneLoading.Instance.OnSkip = StartRoutine(download).Stop;
        });

    private void ShowDownloadButton(string weekId) =>
        btnDownloadWeek?.SetActive(
            GameConfig.DOWNLOAD_WEEK_ENABLE > 0 && !Level.Songs.IsWeekDownloaded(weekId)
        );

    /// <summary>Stops at the first song that cannot be had; those before it stay.</summary>
    private IEnumerator DownloadWeek(string weekId)
    {
        if (Level.Songs.IsWeekDownloaded(weekId))
            yield break;
        SceneLoading.Instance.StartLoading();
        var songs = Level.Songs.OfWeek(weekId);
        foreach (var song in songs)
        {
            // Three songs give two calls here, none before the first.
            if (song != songs[0])
                AdsManager.ins?.ShowAdsAndLoading(isMain: true, null, null);
            yield return AssetDeliveryDownload.Instance.CheckAndDownloadMap(song, true, true, null);
            // The wait hands back no result, so success is looked up afterwards.
            if (!AssetDeliveryDownload.Instance.IsDownloaded(song))
            {
                Log.Error($"Download song {song.id} failure");
                ToastManager.Instance.Refuse(FailedDownload.Text);
                SceneLoading.Instance.EndLoading();
                yield break;
            }
            ToastManager.Instance.showToast("Downloaded successfully".Translated());
        }
        ShowDownloadButton(weekId);
        SceneLoading.Instance.EndLoading();
    }

    private void OnSongDataDownloaded()
    {
        // A hidden menu only leaves a mark for the list; a visible one asks, then runs OnEnabled
        // to settle the week again.
        if (GameObject.IsActive)
            NewSongsQuestion.Ask(
                this,
                () =>
                {
                    ModListUI.ins?.ReloadData();
                    OnEnabled();
                }
            );
        else
            ModListUI.ins?.needReloadData = true;
    }
}
