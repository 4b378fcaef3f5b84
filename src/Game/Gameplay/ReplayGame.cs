/*
 * Runs the short choice between a lost song and its end. Enabling the object starts the countdown
 * and shows one of two buttons; from there a free revival, an advert or a skip leads to the game
 * controller, through Revival or gameOver. The advert answers through callbacks, so Revive and
 * GiveUp may run when this object is already hidden; they are static and need only the shared
 * controllers.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Frame.Overlays;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Gameplay;

/// <summary>Offers a player who has lost to go on: for nothing early in a song or in the first games, else for an advert.</summary>
public sealed class ReplayGame : Component
{
    private const int SecondsToDecide = 3;
    private const float FadeTime = 0.5f;

    /// <summary>Shows the advert by itself when it is over.</summary>
    public TimeCountDown? txtCountDown;

    /// <summary>For an advert.</summary>
    public GameObject? btnRevival;
    public GameObject? btnFreeRevival;

    private static GameController Game => GameStatic.ins!.gameController!;

    private static bool IsSongYoung =>
        (Game.musicController?.GetCurrentTimePlay() ?? 0) <= GameConfig.TIME_PLAY_SONG_FREE_REVIVAL;

    /// <summary>
    /// Food mode rules it out first. Then a young song is enough, whatever was offered before;
    /// later in a song the offer must be unused and the number of games still low.
    /// </summary>
    private static bool IsFree =>
        LevelController.ins?.gameMode != GameMode.Food
        && (
            IsSongYoung
            || !LocalProgressStore.isFreeRevivalOffered
                && LocalProgressStore.GetNumberTimePlayGame()
                    <= GameConfig.TIME_PLAY_GAME_FREE_REVIVAL
        );

    /// <summary>Early in a song it gives back only half of the health.</summary>
    public void FreeRevival()
    {
        GameObject.SetActive(false);
        Game.Revival(halfHealth: IsSongYoung);
        AudioManager2.Instance.StopBGM();
    }

    public void ShowAdsRewardToRevival()
    {
        // Practice is asked first and passes no way to lose. Without an ads manager nothing can be
        // watched, so the game ends at once.
        if (LevelController.ins?.IsPracticeMode() == true)
            AdsManager.GoOnAfterAd(Revive);
        else if (AdsManager.ins is { } ads)
            ads.ShowRewardedInterstitialAd(Revive, GiveUp, GiveUp);
        else
            GiveUp();
    }

    public void Skip()
    {
        GameObject.SetActive(false);
        Game.gameOver();
        txtCountDown?.Stop();
    }

    protected override void OnEnabled()
    {
        txtCountDown?.StartRun(SecondsToDecide, _ => StopWaiting());
        if (btnRevival == null || btnFreeRevival == null)
            return;
        btnFreeRevival.SetActive(IsFree);
        btnRevival.SetActive(!IsFree);
    }

    private void StopWaiting()
    {
        ShowAdsRewardToRevival();
        GameObject.SetActive(false);
    }

    private static void Revive()
    {
        Game.Revival(halfHealth: false);
        AlphaLoading.Instance.EndLoading(FadeTime);
        AudioManager2.Instance.StopBGM();
    }

    private static void GiveUp()
    {
        Game.gameOver();
        AlphaLoading.Instance.EndLoading(FadeTime);
    }
}
