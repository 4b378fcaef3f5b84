using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection.Songs;

/// <summary>Opens songs for good.</summary>
internal static class SongPurchase
{
    public static bool CanPay(int price) => LocalProgressStore.GetPlayerCoin() >= price;

    /// <summary>Takes the coins and opens the song in one step. Nothing happens when they do not suffice.</summary>
    public static bool Buy(GameMode mode, Song song, int price)
    {
        if (!CanPay(price))
            return false;
        LocalProgressStore.BuySong(mode, song.id, price);
        Unlock(mode, song);
        PlayerInfoController.Instance.UpdatePlayerCoin();
        return true;
    }

    /// <summary>Saves too.</summary>
    public static void Unlock(GameMode mode, Song song)
    {
        LocalProgressStore.SetSongUnlock(mode, song.id, 1);
        GameStatic.ins?.setLastSongsUnlock(song.id);
        GameStatic.ins?.countTotalNumberSongUnlock();
    }
}
