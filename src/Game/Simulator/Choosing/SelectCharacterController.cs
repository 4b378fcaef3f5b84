/*
 * Starts the character choice on its first frame: it sets the CharacterTest mode, ends both
 * loading displays, starts the menu music and has the list built. The back button quits the live
 * event before the mode selection is loaded.
 */
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>Lets the player choose whom to try out.</summary>
public sealed class SelectCharacterController : SceneController
{
    public ListCharacterController listCharacterController = null!;

    public void OnBackButtonClick()
    {
        LevelController.ins!.LiveEvent.Quit();
        LoadScene(SCENE_MODE_SELECT);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        PresentPlay.ins!.SetMode(GameMode.CharacterTest);
        SceneLoading.Instance.EndLoading();
        SceneLoadingIcon.Instance.EndLoading();
        AudioManager2.Instance.PlayBGMusic("menuTheme");
        listCharacterController.LoadListCharacter();
    }
}
