/*
 * Decides which songs need coins and for how many, writing unlock type and runtime price into the
 * given songs themselves, and changes nothing while the coin system is off.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>Songs cost what their catalogue says, or by a rule: every few songs there is one to buy, each dearer than the last.</summary>
internal static class SongPrices
{
    private const int OrdinaryUnlock = 1;
    private const int CoinUnlock = 2;
    private const int NoHighestPrice = 99999999;

    public static void Set(List<Song> songs)
    {
        int step = GameConfig.NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN;
        if (GameConfig.IS_COIN_SYSTEM_ENABLED < 1)
            return;
        // A positive step prices by place and leaves the song at index 0 as it was. Otherwise the
        // catalogue's own prices are taken, but only if at least one song has one.
        if (step > 0)
            for (int i = 1; i < songs.Count; i++)
                SetPrice(songs[i], i % step == 0 ? PriceAt(i, step) : Song.NotSold);
        else if (songs.Exists(song => song.numCoinUnlock > Song.NotSold))
            foreach (var song in songs)
                SetPrice(song, song.numCoinUnlock);
    }

    private static void SetPrice(Song song, int price) =>
        (song.unlockType, song.NumCoinUnlockRuntime) = (
            price > Song.NotSold ? CoinUnlock : OrdinaryUnlock,
            price
        );

    /// <summary>
    /// With step 3, base 100 and increase 50, indexes 3, 6 and 9 cost 100, 150 and 200.
    /// </summary>
    private static int PriceAt(int index, int step)
    {
        int highest = GameConfig.MAX_COIN_NEED_TO_UNLOCK_SONG;
        return Math.Min(
            GameConfig.NUM_COIN_UNLOCK_EACH_SONG
                + GameConfig.NUM_COIN_INCREASE_FOR_EACH_SONG_NEED_UNLOCK * (index - step) / step,
            highest < 1 ? NoHighestPrice : highest
        );
    }
}
