using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player listen to a song before he sings it.</summary>
public partial class SongUI
{
    /// <summary>Seen where there is something to listen to.</summary>
    public GameObject? btnPreviewMusic;

    public void OnClickPreviewSong()
    {
        if (song == null || !MusicPlayerScreen.CanPlay(song))
            return;
        AdsManager.ins?.ShowAdsAndLoading(isMain: true, null, null);
        var player = MusicPlayerScreen.ins ?? MusicPlayerLook.Build();
        player.OnClickButtonShow();
        player.Play(song);
    }

    private void ShowPreviewButton() =>
        btnPreviewMusic?.SetActive(
            GameConfig.SONG_MUSIC_PREVIEW_ENABLE > 0 && MusicPlayerScreen.CanPlay(song!)
        );
}
