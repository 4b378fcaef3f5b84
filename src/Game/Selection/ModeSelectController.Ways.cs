/*
 * Turns presses on the menu into screens, scenes and reports. Many ways run through OpenWay, which
 * does nothing while a scene is loading and otherwise opens a sub-screen by its name. The story
 * ways set the week first, in OpenStory. Achievements, events and the ranking go to OpenScreen
 * instead, and food mode and battles load another scene. Those two share isLoading with OpenWay:
 * it is raised when a load begins, and all three look at it before they act.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>What the buttons of the menu do.</summary>
public sealed partial class ModeSelectController
{
    public void OnClickStoryMode()
    {
        OpenStory(ModeSelectSubScreen.StoryMode, GameMode.StoryMode);
        AnalyticsEvents.NavigationMenu.OnClick("StoryMode");
    }

    public void OnClickStoryModeNoteUp()
    {
        OpenStory(ModeSelectSubScreen.StoryModeNoteUp, GameMode.StoryModeNoteUp);
        AnalyticsEvents.NavigationMenu.OnClick("NoteUp");
    }

    /// <summary>To the songs of any way to play that has a screen of them.</summary>
    public void OpenSongs(GameMode mode) =>
        OpenWay(GameModes.Of(mode).Screen, GameModes.Of(mode).ReportedAs);

    public void OnClickFreePlay() => OpenWay(ModeSelectSubScreen.FreePlay);

    [Promised]
    public void OnClickPracticeFreePlay() => OpenWay(ModeSelectSubScreen.PracticeFreePlay);

    [Promised]
    public void OnClickFreePlayTwoBrawler() => OpenWay(ModeSelectSubScreen.TwoBrawler);

    [Promised]
    public void OnClickTilesHopFreePlay() => OpenWay(ModeSelectSubScreen.TilesHopFreePlay);

    public override void OnClickLooks() => OpenWay(ModeSelectSubScreen.character);

    public void OnClickShop() => ShopController.Instance.OpenShop();

    public void OnClickAchievements()
    {
        // Goes past OpenSubScreen, so currentSubScene keeps its value and the mode stays as it is.
        // The events and the ranking do the same.
        OpenScreen(AchievementsScreen.Build);
        AnalyticsEvents.NavigationMenu.OnClick("Achievement");
    }

    public void OnClickEvents()
    {
        OpenScreen(EventBoardScreen.Build);
        AnalyticsEvents.NavigationMenu.OnClick("Event");
    }

    public void OnClickRanking()
    {
        OpenScreen(LeaderboardScreen.Build);
        // Reported as Leaderboard_StoryMode, whatever the present mode is.
        AnalyticsEvents.NavigationMenu.OnClick("Leaderboard_" + GameMode.StoryMode);
    }

    public void OnClickCharacterTest()
    {
        LoadScene(SCENE_SELECT_CHARACTER);
        AnalyticsEvents.NavigationMenu.OnClick("Character test");
    }

    /// <summary>The run takes its songs from the story: the list stays as it is.</summary>
    public void OnClickFoodMode()
    {
        if (isLoading)
            return;
        // Raised before the load begins, so that a second press ends at the check above and cannot
        // start the run twice.
        isLoading = true;
        Level.Play.PlayListAs(GameMode.Food);
        AudioManager2.Instance.StopBGM();
        SceneLoading.Instance.StartLoading();
        LoadScene(SongScenes.Game);
        AnalyticsEvents.NavigationMenu.OnClick("Food Mode");
    }

    /// <summary>To where players battle each other.</summary>
    public void OnOnlineButtonClicked()
    {
        // While something loads, or when the setting is 0, the mode stays as it was and nothing is
        // reported.
        if (isLoading || GameConfig.IS_ENABLE_ONLINE_MODE == 0)
            return;
        Level.Play.SetMode(GameMode.Online);
        StartRoutine(LoadSceneDelayed(SCENE_BATTLE));
        AnalyticsEvents.NavigationMenu.OnClick(SCENE_BATTLE);
    }

    public void OnClickHome() => LoadScene(SCENE_HOME);

    private IEnumerator LoadSceneDelayed(string scene)
    {
        // Raised before the wait of one second, in which the menu can still be pressed. OpenWay,
        // food mode and battles then return early.
        isLoading = true;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        SceneLoading.Instance.StartLoading();
        yield return Wait.Seconds(1);
        World.Scenes.LoadInBackground(scene);
    }

    /// <summary>Where the player got to, and not to the week of a song that he played freely since.</summary>
    private void OpenStory(ModeSelectSubScreen screen, GameMode mode)
    {
        // The week must be set first, because OpenSubScreen switches the story screen on before it
        // returns.
        Level.Play.Week = Level.Story.FindLastOpen(mode);
        OpenSubScreen(screen.ToString());
    }

    /// <summary>
    /// The member's name is the screen's name: character becomes "character", which OpenSubScreen
    /// compares with. Renaming a member therefore changes what is reported too.
    /// </summary>
    private void OpenWay(ModeSelectSubScreen screen) => OpenWay(screen.ToString());

    /// <param name="reported">What it is called in reports, when not by its own name.</param>
    private void OpenWay(string screen, string? reported = null)
    {
        if (isLoading)
            return;
        OpenSubScreen(screen);
        // With no name given for reports the screen's own is used, so free play is reported as
        // FreePlay.
        AnalyticsEvents.NavigationMenu.OnClick(reported ?? screen);
    }
}
