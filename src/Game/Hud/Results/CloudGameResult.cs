using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>After a song that a player shared: its own board, and the way back to the songs of the others.</summary>
public sealed class CloudGameResult : GameResultPopup
{
    /// <summary>Stands where other songs offer the next one.</summary>
    public GameObject? gCloudResult;

    public void OnClickBtnCloudSongs() =>
        GameResultSceneController.ins?.LoadScene(
            SongScenes.IsBackToEvents
                ? SceneController.SCENE_MODE_SELECT
                : SceneController.SCENE_CLOUD_SONG
        );

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        btnHome?.SetActive(false);
        btnNext?.SetActive(false);
        gCloudResult?.SetActive(true);
    }
}
