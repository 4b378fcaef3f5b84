using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The way into a battle that the level state has begun.</summary>
internal static class BattleEntrance
{
    /// <param name="seconds">In which the player sees whom he meets.</param>
    public static IEnumerator Enter(float seconds)
    {
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        yield return Wait.Seconds(seconds);
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(1);
        // A song that came by lot may not be on the device yet.
        var song = PresentPlay.ins!.Song!;
        var delivery = AssetDeliveryDownload.Instance;
        if (song.NeedToDownloadAsset)
            yield return delivery.CheckAndDownloadMap(song, true, true, null);
        if (delivery.IsLoaded(song))
        {
            World.Current.Scenes.LoadInBackground(SceneController.SCENE_GAME_BATTLE);
            yield break;
        }
        SceneLoading.Instance.EndLoading();
        SceneController.DownloadSongFailPopup(song);
    }
}
