using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>The way into the pause screen and out of it. While it is open, game time stands still.</summary>
public partial class GameUI
{
    private bool wasPlayingWhenLeft;
    private bool isElsewhere;

    /// <summary>
    /// Who leaves the song already is not held: the way out takes game time. Nor is a loss that the stage shows.
    /// </summary>
    public virtual void OnPauseButtonClick(GameObject pauseScreen)
    {
        if (Game?.Flow.isLeaving == true || gGameOver is { IsActive: true })
            return;
        if (pauseScreen.Get<PauseGameUI>() is { } menu)
            menu.Show();
        else
            pauseScreen.SetActive(true);
        Game?.PauseGame();
        AdsManager.ins?.showBannerView(checkInGame: false);
        Clock.TimeScale = 0;
    }

    public void OnPauseScreenPlayButtonClick(GameObject pauseScreen)
    {
        Clock.TimeScale = 1;
        if (pauseScreen.Get<PauseGameUI>() is { } menu)
            menu.Hide();
        else
            pauseScreen.SetActive(false);
        AudioManager2.Instance.StopBGM();
        AdsManager.GoOnAfterAd(() => Game?.ResumeGame());
        AdsManager.ins?.hideBannerView(force: false);
    }

    /// <summary>The window was minimised: nobody is there to play. A song that was being counted in is counted in anew.</summary>
    protected override void OnApplicationPaused()
    {
        if (wasPlayingWhenLeft || Game?.Flow.CanBeHeld != true)
            return;
        wasPlayingWhenLeft = true;
        Game.PauseGame();
    }

    protected override void OnApplicationResumed()
    {
        if (!wasPlayingWhenLeft)
            return;
        wasPlayingWhenLeft = false;
        Game?.ResumeGame();
    }

    /// <summary>Nobody can sing whose keys go to another window. Whoever only listens may look elsewhere.</summary>
    protected override void OnFrame()
    {
        bool wasElsewhere = isElsewhere;
        isElsewhere = !World.Screen.HasFocus && PresentPlay.ins?.Start.PlaysItself != true;
        // In each frame, as a song may also begin meanwhile.
        if (isElsewhere)
            OnApplicationPaused();
        else if (wasElsewhere)
            OnApplicationResumed();
    }

    public void OnPauseScreenExitButtonClick()
    {
        Clock.TimeScale = 1;
        // Whoever leaves the first song has seen it.
        LocalProgressStore.isTutorialGame = false;
        Game?.GoToHome();
        PresentPlay.ins?.ForgetChoices();
        ActiveBoosts.PutAway();
    }
}
