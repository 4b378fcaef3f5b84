using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Opens songs for good.</summary>
internal static class SongPurchase
{
    /// <summary>Asks before <paramref name="buy"/> takes the coins.</summary>
    /// <param name="place">Where the player is.</param>
    public static void Ask(GameObject place, Song song, int price, Action buy) =>
        ShopConfirmPurchasePopup.Ask(
            place,
            new(CurrencyType.Coin, price, song.songName, SongPictures.CoverOf(song)),
            buy
        );

    public static bool Buy(GameMode mode, Song song, int price) =>
        Balance.Pay(CurrencyType.Coin, price, () => Unlock(mode, song));

    /// <summary>Counts an advert that was watched for the song. The last one opens it.</summary>
    public static void CountAdvert(GameMode mode, Song song)
    {
        int price = song.IsOnline ? song.costAds : GameConfig.NUMBER_ADS_TO_UNLOCK_SONG;
        int watched = LocalProgressStore.GetAdsWatchedForSong(mode, song.id) + 1;
        World.Current.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetAdsWatchedForSong(mode, song.id, watched);
            if (price <= watched)
                Unlock(mode, song);
        });
        if (price <= watched)
            ToastManager.Instance.showToast("Unlocked successfully".Translated());
        AnalyticsService.Instance.SendDesignEvent("FreePlay:WatchAds:" + song.id, 1);
    }

    /// <summary>A song is paid for once: it is then open in all ways to play that have songs to buy. Saves too.</summary>
    public static void Unlock(GameMode mode, Song song)
    {
        foreach (var way in GameModes.Where(way => way.SellsSongs).Union([mode]))
            LocalProgressStore.SetSongUnlock(way, song.id, 1);
        GameStatic.ins?.setLastSongsUnlock(song.id);
        GameStatic.ins?.countTotalNumberSongUnlock();
    }
}
