using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>What a locked song costs, and how it opens: by adverts or by coins.</summary>
public partial class SongUI
{
    private const int ByAdsOnly = 1;
    private const int ByCoinsOnly = 2;

    /// <summary>Seen while the song is open, and while it is locked.</summary>
    public GameObject? unlockGroup;

    /// <inheritdoc cref="unlockGroup"/>
    public GameObject? iconLock;

    public GameObject? unlockButton;

    /// <summary>How many adverts are left.</summary>
    public Label? numAdsRemainText;
    public GameObject? unlockByCoinObject;
    public Label? numCoinNeedText;

    public void updateSongStatus(bool isOpen, int remaining)
    {
        isUnlocked = isOpen;
        adsRemaining = remaining;
        unlockGroup?.SetActive(isOpen);
        iconLock?.SetActive(!isOpen);
        favoriteStar?.GameObject.SetActive(isOpen);
        mainBackground?.Skin = isOpen ? Skin.Paper : Skin.Unlit;
        unlockButton?.SetActive(!isOpen && song!.unlockType != ByCoinsOnly);
        numAdsRemainText?.Text = "x" + remaining;
        unlockByCoinObject?.SetActive(
            !isOpen && song!.unlockType != ByAdsOnly && GameConfig.IS_COIN_SYSTEM_ENABLED > 0
        );
        numCoinNeedText?.Text = TextFormatUtil.FormatThousands(song!.GetNumCoinUnlock());
        ShowRating();
    }

    private void LeadToPrice()
    {
        var price = unlockByCoinObject is { IsActive: true } coins ? coins : unlockButton;
        if (price?.Get<Button>() is { } button)
            World.Presses.Cursor.LeadTo(button);
    }

    public void viewAdsToUnlock()
    {
        onClickSong?.Invoke(this);
        StartRoutine(EnsureSongAssetsThen(UnlockByAds));
    }

    /// <summary>Every advert is good for one game, and the last one for all.</summary>
    public virtual void UnlockByAds()
    {
        if (GameConfig.AUTO_PLAY)
            CountAd();
        else
            RewardedAd.Ask(
                () =>
                {
                    CountAd();
                    AnalyticsService.Instance.SendDesignEvent($"{ReportName}:WatchAds:{AdsKey}");
                },
                SceneLoading.Instance.EndLoading
            );
    }

    public void OnClickUnlockByCoin()
    {
        var wanted = song!;
        SongPurchase.Ask(GameObject, wanted, wanted.GetNumCoinUnlock(), Unlock);

        void Unlock()
        {
            // A list that was made anew meanwhile may show another one here.
            if (song == wanted)
                UnlockByCoin();
        }
    }

    /// <summary>The coins are taken once the song is there to be played.</summary>
    private void UnlockByCoin()
    {
        if (!Balance.CanPay(CurrencyType.Coin, song!.GetNumCoinUnlock()))
        {
            ShopController.Refuse(CurrencyType.Coin);
            return;
        }
        onClickSong?.Invoke(this);
        StartRoutine(EnsureSongAssetsThen(Buy));
    }

    private void Buy()
    {
        // Much may have happened while the song came: another press may have paid, or the coins may be gone.
        if (!IsOpenForGood)
        {
            if (!Balance.Pay(CurrencyType.Coin, song!.GetNumCoinUnlock(), UnlockForGood))
            {
                SceneLoading.Instance.EndLoading();
                ShopController.Refuse(CurrencyType.Coin);
                return;
            }
            updateSongStatus(isOpen: true, 0);
            TellUnlocked();
        }
        PlayIfSongSet();
    }

    /// <summary>What the adverts were watched for, as analytics know it.</summary>
    protected virtual string AdsKey => songID;

    protected virtual int AdsWatched
    {
        get => LocalProgressStore.GetAdsWatchedForSong(gameMode, songID);
        set => LocalProgressStore.SetAdsWatchedForSong(gameMode, songID, value);
    }

    protected virtual bool IsOpenForGood => LocalProgressStore.IsSongUnlocked(gameMode, song!);

    protected virtual void UnlockForGood() => SongPurchase.Unlock(gameMode, song!);

    private void TellUnlocked()
    {
        GameObject.LightUp();
        ToastManager.Instance.showToast("Unlocked successfully".Translated());
    }

    private void CountAd()
    {
        int left = totalNumAdsToUnlock - AdsWatched - 1;
        World.Preferences.SaveTogether(() =>
        {
            AdsWatched++;
            if (left <= 0)
                UnlockForGood();
        });
        if (left <= 0)
            TellUnlocked();
        updateSongStatus(left <= 0, left);
        PlayIfSongSet();
    }
}
