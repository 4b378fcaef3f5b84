/*
 * Runs the training scene: the first frame ends both loading displays, starts the battle theme and
 * fills the song list, and the back button leads to the battle scene.
 */
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>All songs, each to be sung against the computer.</summary>
public sealed class TrainingController : SceneController
{
    /// <summary>
    /// Has to be set before the first frame, which reloads the list through it.
    /// </summary>
    public ListSongController listSongController = null!;

    public void OnBackButtonClicked()
    {
        AudioManager2.Instance.PlaySFX("clickText");
        LoadScene(SCENE_BATTLE);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        AlphaLoading.Instance.EndLoading();
        SceneLoading.Instance.EndLoading();
        AudioManager2.Instance.PlayBGMusic(BattleController.Theme);
        listSongController.reloadData();
    }
}
