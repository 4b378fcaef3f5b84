/*
 * Runs the screen on which a lost song can be revived or given up. OnEnabled chooses between the
 * free and the paid buttons and starts the countdown, whose end takes the advert without a press.
 * Free and gem revivals both go through FreeRevival straight to the game, while the advert leads
 * to Revive or GiveUp, which hand over to the game UI. Skip accepts the loss.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Offers to go on with a lost song: for nothing, for an advert or for gems.</summary>
public sealed class ReplayGame : Component
{
    private const int SecondsToAdvert = 3;

    /// <summary>On the screen where the advert comes by itself.</summary>
    public TimeCountDown? txtCountDown;
    public GameObject? btnRevival;
    public GameObject? btnFreeRevival;
    public GemButtonUI? gemButtonUI;

    private static GameController? Game => GameStatic.Game;

    /// <summary>Early in the song a revival is free.</summary>
    public static bool IsSongYoung =>
        (Game?.musicController?.GetCurrentTimePlay() ?? 0)
        <= GameConfig.TIME_PLAY_SONG_FREE_REVIVAL;

    /// <summary>So is the first one of a new player.</summary>
    public static bool IsRevivalFree =>
        !LocalProgressStore.isFreeRevivalOffered
            && LocalProgressStore.GetNumberTimePlayGame() <= GameConfig.TIME_PLAY_GAME_FREE_REVIVAL
        || IsSongYoung;

    public void FreeRevival()
    {
        GameObject.SetActive(false);
        // Tells the game whether the song is still young, not whether the revival was free: a new
        // player late in a song gets one for nothing and still passes false.
        Game?.Revival(IsSongYoung);
        AudioManager2.Instance.StopBGM();
    }

    public void ShowAdsRewardToRevival()
    {
        // Practice takes its own path, with Revive as the only outcome. Otherwise both other
        // callbacks of the advert give up, as does a missing ads manager.
        if (PresentPlay.ins?.IsPractice == true)
            AdsManager.GoOnAfterAd(Revive);
        else if (AdsManager.ins is { } ads)
            ads.ShowRewardedInterstitialAd(Revive, GiveUp, GiveUp);
        else
            GiveUp();
    }

    public void Skip()
    {
        // The end of this countdown calls TakeAdvert, which must not follow a refusal.
        txtCountDown?.Stop();
        GameObject.SetActive(false);
        Game?.Loss.Accept();
    }

    protected override void OnEnabled()
    {
        // Started before the buttons are checked, so a screen that lacks either of them still
        // counts down to its advert.
        txtCountDown?.StartRun(SecondsToAdvert, _ => TakeAdvert());
        if (btnRevival == null || btnFreeRevival == null)
            return;
        // Food mode gets no free revival, even early in the song.
        bool isFree = PresentPlay.ins?.Mode != GameMode.Food && IsRevivalFree;
        btnFreeRevival.SetActive(isFree);
        btnRevival.SetActive(!isFree);
        gemButtonUI?.GameObject.SetActive(!isFree);
        int price = GameConfig.NUM_GEM_REVIVAL;
        // The button gets the price along with the callback; FreeRevival itself takes no gems.
        gemButtonUI?.SetInfo(
            string.Format("Spend {0} gems to revive".Translated(), price),
            price,
            FreeRevival
        );
    }

    private void TakeAdvert()
    {
        ShowAdsRewardToRevival();
        GameObject.SetActive(false);
    }

    private void Revive()
    {
        GameObject.SetActive(false);
        Game?.gameUI?.ReviveAfterAd();
    }

    private static void GiveUp() => Game?.gameUI?.GiveUp();
}
