using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Brings the song's stage to the device, for playing without a connection.</summary>
public partial class SongUI
{
    public GameObject? downloadButton;

    /// <summary>Seen while the song is on its way.</summary>
    public GameObject? iconLoading;

    public void DownloadSong() => DownloadQuestion.Ask(StartSongDownload);

    public virtual void StartSongDownload()
    {
        DownloadManager.Instance?.DownloadSong(
            song!,
            came => HideFor(came, downloadButton),
            failed => HideFor(failed, iconLoading),
            null
        );
        iconLoading?.SetActive(true);
    }

    private void ShowDownloadButton()
    {
        bool isWanted =
            GameConfig.ENABLE_DOWNLOAD_SONG_BUTTON > 0
            && DownloadManager.Instance != null
            && !AssetDeliveryDownload.Instance.IsDownloaded(song!);
        downloadButton?.SetActive(isWanted);
        iconLoading?.SetActive(isWanted && DownloadManager.Instance!.IsDownloadingSong(song!));
    }

    /// <summary>The entry may show another song by now.</summary>
    private void HideFor(Song reported, GameObject? part)
    {
        if (reported == song)
            part?.SetActive(false);
    }
}
