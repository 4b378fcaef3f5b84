/*
 * Answers the lobby's buttons that lead into a battle or to another scene. Ordinary and custom
 * battles first write the chosen week and difficulty into Battle.Settings through ChooseWeek and
 * then open customBattleController. The ways to training share isChangingScene, so that a second
 * press cannot start another change. GoOnBattling needs no button: it runs once the player is
 * loaded and takes up the wish that the last battle left in Battle.NextFoe.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>Into battles, and to other places.</summary>
internal sealed partial class BattleController
{
    /// <summary>
    /// Static and asked of the scene list, so that the screen can leave out the button while it is
    /// being built.
    /// </summary>
    public static bool CanTrain => ClosedScenes.IsOpen(World.Current.Scenes, SCENE_LEVEL_SELECT);

    public void OnBtnFindBattleClicked() => FindBattle(isRandomWeek: false);

    public void OnBtnFindBattleRandomWeekClicked() => FindBattle(isRandomWeek: true);

    /// <summary>
    /// Does not go through ChooseWeek, so the settings stay as they are at this point.
    /// </summary>
    public void OnQuickMatchButtonClicked() => customBattleController.ShowQuickMatch();

    /// <summary>To choose the song costs a little time.</summary>
    public void OnCustomGameButtonClicked()
    {
        // Any value but 1 asks for a rewarded advert first. With 1 the AdsManager shows one, and
        // where there is no manager the custom game opens at once.
        if (GameConfig.Online.CUSTOM_BATTLE_ADS_REWARD != 1)
            RewardedAd.Ask(OpenCustomGame);
        else if (AdsManager.ins is { } ads)
            ads.ShowAdsAndLoading(
                isMain: false,
                _ => OpenCustomGame(),
                () => AlphaLoading.Instance.EndLoading()
            );
        else
            OpenCustomGame();
    }

    /// <summary>Against the computer, on any song.</summary>
    public void OnLevelSelectButtonClicked()
    {
        if (isChangingScene)
            return;
        isChangingScene = true;
        AnalyticsEvents.Match.OnTrainingMatch(weekDropdown.GetCurrentWeek());
        AlphaLoading.Instance.StartLoading();
        World.Scenes.LoadInBackground(SCENE_LEVEL_SELECT);
    }

    /// <summary>For who is not let in.</summary>
    public void OnTrainingButtonClicked()
    {
        if (isChangingScene)
            return;
        isChangingScene = true;
        door.GoToTrainingScene();
    }

    public void OnStoryModeButtonClicked()
    {
        // Weeks that are won in battles may still be locked there.
        if (Level.Story.IsOpen(GameMode.StoryMode, weekDropdown.GetCurrentWeek()))
            Level.Play.Week = weekDropdown.GetCurrentWeek();
        // Set before the scene is loaded, so that the choice of the story is already there when it
        // opens.
        World.Preferences.SetText(
            SCENE_MODE_SELECT + "subScene",
            nameof(ModeSelectSubScreen.StoryMode)
        );
        LoadScene(SCENE_MODE_SELECT);
    }

    public void OnHomeButtonClicked()
    {
        AudioManager2.Instance.StopBGM();
        LoadScene(SCENE_MODE_SELECT);
    }

    /// <summary>The player asked for it when the last battle was over.</summary>
    private void GoOnBattling()
    {
        // Taken out before it is used, so that the next visit to the lobby does not call the same
        // foe again.
        var foe = Battle.NextFoe;
        Battle.NextFoe = null;
        // An EmptyFriend stands for no particular player, so the search is repeated. Null means
        // that the player did not ask to go on.
        if (foe is EmptyFriend)
            customBattleController.SearchAgain();
        else if (foe != null)
        {
            customBattleController.Show(foe);
            // Here the week comes from the last battle's settings and not from the dropdown.
            customBattleController.KeepInWeek(Battle.Settings.week, allowChange: true);
        }
    }

    private void FindBattle(bool isRandomWeek)
    {
        ChooseWeek();
        customBattleController.Show(isCustomMatch: false, isRandomWeek, isQuickMatch: false);
    }

    private void OpenCustomGame()
    {
        ChooseWeek();
        customBattleController.Show(isCustomMatch: true, isRandomWeek: false, isQuickMatch: false);
    }

    /// <summary>
    /// Puts new settings in place of the old ones, so whatever the former held besides week and
    /// difficulty is gone.
    /// </summary>
    private void ChooseWeek() =>
        Battle.Settings = MatchSettings.ForWeek(
            weekDropdown.GetCurrentWeek(),
            difficultyController.GetDifficulty()
        );
}
