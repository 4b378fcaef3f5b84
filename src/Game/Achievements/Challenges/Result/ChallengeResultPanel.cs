using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>What both results of a challenge lead to.</summary>
public abstract class ChallengeResultPanel : Component
{
    /// <summary>A map of its own, for who goes on from here.</summary>
    public ChallengeController? challengeController;

    protected BaseChallenge? challenge;
    protected ChallengeAchievement? achievement;

    protected static GameResultSceneController Scene => GameResultSceneController.ins!;

    /// <summary>An advert leads on only where nothing else does yet.</summary>
    protected bool CanPassByAdvert =>
        challenge!.HasNextChallenge
        && !Array.Exists(challenge.ChallengeAchievements, goal => goal.IsGotOver(challenge.id));

    public void OnClickBtnReplay()
    {
        if (Scene.isOnTheWay)
            return;
        Scene.isReplayPress = true;
        StartRoutine(ReplayAfterLoadRoutine());
    }

    /// <summary>To the menu, past the map.</summary>
    public void OnClickBtnHome()
    {
        Scene.OnCloseSubScreen();
        Scene.OnBtnHomeClick();
    }

    /// <summary>To the map.</summary>
    public void OnClickBtnNext()
    {
        ModeSelectController.preSubscene = nameof(ModeSelectSubScreen.Challenge);
        Scene.OnBtnHomeClick();
    }

    /// <summary>Passes the challenge by an advert, and shows what it opens.</summary>
    public void OnClickBtnUnlockAndNext()
    {
        if (Scene.isOnTheWay)
            return;
        RewardedAd.Ask(UnlockByAdsRewarded);
    }

    private void UnlockByAdsRewarded()
    {
        World.Preferences.SaveTogether(() => achievement!.SetGotOverByAds(challenge!.id));
        challengeController?.Show();
        AnalyticsEvents.Challenge.OnWatchAdsToGetOver(challenge!.id, achievement!.id);
    }

    private static IEnumerator ReplayAfterLoadRoutine()
    {
        Scene.StartLoadNextLevel();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        Scene.ReplayLevel();
    }
}
