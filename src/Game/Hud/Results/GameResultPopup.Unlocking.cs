/*
 * Handles the result popup's unlock buttons. A press is dropped unless CanGoOn holds and the song
 * exists; AskAboutNewerGame then receives the rest as a callback, which leads to a rewarded advert
 * or a coin purchase. PriceInAds and CountAdsLeft supply the numbers that the recommended songs
 * display.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Opens the next song, or this one again, for adverts or coins.</summary>
public partial class GameResultPopup
{
    /// <summary>Once the player is on his way, the next song is another one.</summary>
    private static bool CanGoOn => Scene is { isOnTheWay: false };

    public virtual void OnClickBtnUnlockAndNext()
    {
        if (CanGoOn && Level.Play.NextSong is { } next)
            AskAboutNewerGame(next, () => UnlockByAdvert(next, () => Scene?.NextLevel()));
    }

    public void OnClickBtnUnlockAndReplay()
    {
        if (CanGoOn && Level.Play.Song is { } song)
            AskAboutNewerGame(song, () => UnlockByAdvert(song, Replay));
    }

    public virtual void OnClickButtonUnlockByCoinAndNext()
    {
        if (CanGoOn && Level.Play.NextSong is { } next)
            AskAboutNewerGame(next, () => AskForCoins(next));
    }

    private void AskForCoins(Song next) =>
        SongPurchase.Ask(
            GameObject,
            next,
            next.GetNumCoinUnlock(),
            () => UnlockByCoinAndGoOn(next)
        );

    private void UnlockByCoinAndGoOn(Song next)
    {
        // Read again when the player has agreed, and used for both the purchase and the spent
        // animation, so the amount shown is the amount asked of Buy.
        int price = next.GetNumCoinUnlock();
        // Coins go on to the next song only if Buy succeeds; otherwise the player stays on the
        // result and the exits remain free.
        if (!SongPurchase.Buy(Level.Play.Mode, next, price))
        {
            ShopController.Refuse(CurrencyType.Coin);
            return;
        }
        currencyAnimationController?.ShowSpent(CurrencyType.Coin, price);
        ToastManager.Instance.Confirm("Unlocked successfully".Translated());
        Scene?.NextLevel();
    }

    /// <summary>The song is played after every advert, also when more of them are needed to open it for good.</summary>
    private static void UnlockByAdvert(Song song, Action play)
    {
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(() => CountAdvert(song, play), TellNoAdvert, null, true);
        else
            TellNoAdvert();
    }

    private static void CountAdvert(Song song, Action play)
    {
        // Counted before play runs, because play starts the way out of this scene.
        SongPurchase.CountAdvert(Level.Play.Mode, song);
        play();
    }

    /// <summary>
    /// An online song carries its own price, 0 included; any other takes the common one from
    /// GameConfig.
    /// </summary>
    private static int PriceInAds(Song song) =>
        song.IsOnline ? song.costAds : GameConfig.NUMBER_ADS_TO_UNLOCK_SONG;

    /// <summary>
    /// Adverts are counted per mode: a price of 3 with 1 watched in this mode leaves 2. A song with
    /// unlock set gives 0 whatever was watched.
    /// </summary>
    private static int CountAdsLeft(Song song) =>
        song.unlock
            ? 0
            : PriceInAds(song) - LocalProgressStore.GetAdsWatchedForSong(Level.Play.Mode, song.id);

    private static void TellNoAdvert()
    {
        Engine.Log.Info("No ads avaiable now");
        ToastManager.Instance.Refuse(
            "No ads or network is not available, please try again later".Translated()
        );
    }
}
