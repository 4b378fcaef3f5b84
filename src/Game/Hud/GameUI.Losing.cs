using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>What is shown when the last light has gone out: the loss itself, and the offer to go on.</summary>
public partial class GameUI
{
    /// <summary>Offers a revival.</summary>
    public GameObject? gReplayScreen;

    /// <summary>The same with an advert that comes by itself.</summary>
    public GameObject? gReplayAutoScreen;

    /// <summary>Has a <see cref="GameOverController"/>.</summary>
    public GameObject? gGameOver;

    public void ShowReplayScreen()
    {
        bool isPractice = PresentPlay.ins?.IsPractice == true;
        bool isFree = !isPractice && ReplayGame.IsRevivalFree;
        bool isAuto =
            !isPractice
            && !isFree
            && GameConfig.REPLAY_DIALOG_TYPE == 0
            && AdsManager.ins?.IsRewardedInterstitialAdReady() == true;
        (isAuto ? gReplayAutoScreen : gReplayScreen)?.SetActive(true);
        // The screen has asked the same question while it appeared.
        if (isFree)
            LocalProgressStore.isFreeRevivalOffered = true;
    }

    /// <summary>Revives the player for an advert.</summary>
    public void ShowAdsRewardToRevival() =>
        AdsManager.ins?.ShowRewardedAd(ReviveAfterAd, TellAdFailed, GiveUp, isHideLoading: true);

    /// <param name="custom">The stage's own animation of the loss.</param>
    public void ShowGameOverScreen(Animator? custom)
    {
        if (gGameOver?.Get<GameOverController>() is not { } screen)
        {
            Game?.Loss.OfferRevival();
            return;
        }
        if (custom != null)
        {
            screen.animator = custom;
            custom.GameObject.SetActive(true);
            // It may leave the lanes in sight, where nothing can be done before a revival.
            HidePlaying();
            buttonPause?.SetActive(false);
        }
        else if (Game?.mapData?.myPlayer is { } player)
            screen.charPosStart = player.Transform.Position;
        HideReplayScreens();
        gGameOver.SetActive(true);
        foreach (var part in listStartGame)
            if (part != textInfo?.GameObject)
                part.SetActive(false);
    }

    public void OnBtnHomeClick() => StartRoutine(LeaveGameOver(isReplay: false));

    public void OnBtnReplayClick() => StartRoutine(LeaveGameOver(isReplay: true));

    private IEnumerator LeaveGameOver(bool isReplay)
    {
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("gameOverEnd");
        gGameOver?.Get<GameOverController>()?.animator?.SetTrigger("Confirm");
        if (isReplay)
            Game?.StartLoadNextLevel();
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        if (isReplay)
            Game?.ReplayLevel();
        else
            Game?.GoToHome();
    }

    private void HideReplayScreens()
    {
        gReplayAutoScreen?.SetActive(false);
        gReplayScreen?.SetActive(false);
    }

    internal void ReviveAfterAd()
    {
        HideReplayScreens();
        Game?.Revival(halfHealth: false);
        AlphaLoading.Instance.EndLoading();
        AudioManager2.Instance.StopBGM();
    }

    private static void TellAdFailed()
    {
        CommonPopup.ins.Show(
            "Error".Translated(),
            "No ads or network is not available, please try again later".Translated(),
            "OK".Translated(),
            CommonPopup.ins.Hide,
            close: true
        );
        AlphaLoading.Instance.EndLoading();
    }

    internal void GiveUp()
    {
        Game?.Loss.Accept();
        AlphaLoading.Instance.EndLoading();
    }
}
