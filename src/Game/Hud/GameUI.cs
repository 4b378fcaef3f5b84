using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Everything that lies over a running song. It shows what the gameplay controller and the level state hold, and hands on
/// what the player chooses. Whatever a scene does not bring is passed over.
/// </summary>
public partial class GameUI : Component
{
    /// <summary>The score line.</summary>
    public Label? textInfo;

    /// <summary>What is seen while a song is played: health, length, score line.</summary>
    public List<GameObject> listStartGame = [];

    /// <summary>Holds all that zooms with the stage.</summary>
    public Transform? hudContainer;
    public GameObject? buttonPause;

    /// <summary>None where others play along.</summary>
    public GameObject? pauseScreen;

    /// <summary>Hangs between the stage and the lanes, behind the health.</summary>
    public Rectangle? cloth;

    /// <summary>Lets the player pass over what the stage shows before and after a song.</summary>
    public GameObject? gButtonSkip;
    public GameObject? gButtonSkipTutorial;
    public FCRatingIconController? fcRatingIconController;

    private protected static GameController? Game => GameStatic.Game;

    /// <summary>The player has changed his settings during the song.</summary>
    public void ApplySetting()
    {
        RefreshHudVisibility();
        var player = Game?.musicController?.musicPlayer;
        player?.SetVolume(1, 1);
        player?.SetVolume(0, 1);
    }

    protected override void OnWake() => RefreshHudVisibility();

    protected override void OnFirstFrame() => ShowWayOutOfLesson();

    /// <summary>One way past something at a time: what the stage shows comes first.</summary>
    private void ShowWayOutOfLesson()
    {
        var play = PresentPlay.ins;
        bool isShown =
            play?.Mode == GameMode.StoryMode
            && play.Song?.id == Songs.Song.TutorialId
            && gButtonSkip is not { IsSwitchedOn: true };
        gButtonSkipTutorial?.SetActive(isShown);
        // It has the place of the rating, which says little of a lesson.
        if (isShown)
            fcRatingIconController?.GameObject.SetActive(false);
    }

    private void RefreshHudVisibility()
    {
        foreach (var part in listStartGame)
            part.SetActive(IsWanted(part));
        bool isForTwo = Game?.isTwoBrawlerMode == true;
        textInfo?.GameObject.SetActive(SettingController.IsShowHUD && !isForTwo);
        fcRatingIconController?.UpdateVisibility(SettingController.IsShowHUD, isForTwo);
        FpsCounter.ins?.ShowFPS(SettingController.IsShowFPSStatus);
        ShowWayOutOfLesson();
    }

    private static bool IsWanted(GameObject part) =>
        (part.Get<MusicTimeBar>() == null || SettingController.IsShowSongLengthStatus)
        && (part.Get<HealthBar>() == null || SettingController.IsShowHUD)
        && part.Get<NumberSign>()?.IsWanted() != false;
}
