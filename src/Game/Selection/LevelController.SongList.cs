/*
 * Builds the song lists that the rest of the controller plays from. PrepareListSong orders the
 * catalogue by pack, writes prices and week numbers into the songs, and then lets UpdateListSong
 * pick those of the current mode. Prices and weeks depend on a song's place in listSongAll, so the
 * ordering has to come first. A change of mode needs only UpdateListSong.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

/// <summary>Turns the catalogue into the songs of each mode, with their weeks and prices.</summary>
public partial class LevelController
{
    private const int OrdinaryUnlock = 1;
    private const int CoinUnlock = 2;
    private const int NoHighestPrice = 99999999;

    /// <summary>The main catalogue.</summary>
    public SongData? songData;

    /// <summary>The catalogue of the advertised songs.</summary>
    public SongData? songDataAds;

    /// <summary>All songs, in the order of their mod packs.</summary>
    public List<Song> listSongAll = [];

    /// <summary>Makes this the main catalogue.</summary>
    public void PrepareListSong(SongData catalogue)
    {
        songData = catalogue;
        PrepareListSong();
    }

    /// <summary>
    /// Without a catalogue, listSongAll stays as it is, and the mode's list and the date for new
    /// songs are still worked out from it.
    /// </summary>
    public void PrepareListSong()
    {
        if (songData != null)
        {
            listSongAll = OrderByMod(songData.listSong);
            SetPrices();
            CountWeeks();
        }
        UpdateListSong();
        var newest = listSong
            .OrderByDescending(song => song.CreatedDate)
            .Take(GameConfig.NUM_SONGS_NEW_IN_LIST)
            .ToList();
        // The oldest of the newest songs sets the limit: with three of them, from the 9th, 7th and
        // 4th, songs count as new from the 4th on. The songs come from the current mode's list,
        // and an empty list gives the present time.
        NewSongCreatedDate = newest.LastOrDefault()?.CreatedDate ?? DateTime.Now;
        DebugLog.Log("Prepare list song done  new songs " + newest.Count);
    }

    /// <summary>Takes the songs of the current mode.</summary>
    public void UpdateListSong()
    {
        // Event and practice modes keep the list they find. The other cases make a new list, so
        // that changes to it leave listSongAll alone.
        listSong = gameMode switch
        {
            GameMode.StoryMode => listSongAll.FindAll(song => !song.isFreePlayOnly),
            GameMode.StoryModeNoteUp or GameMode.FreePlayNoteUp => listSongAll.FindAll(song =>
                song.hasNoteUpMode && !song.isFreePlayOnly
            ),
            GameMode.EventMode or GameMode.PracticeFreePlay => listSong,
            _ => [.. listSongAll],
        };
        var skipped = listSong.FindAll(song => song.IsGameModeSkipped(gameMode));
        if (skipped.Count == 0)
            return;
        listSong = [.. listSong.Except(skipped)];
        var ids = string.Join(", ", skipped.Select(song => song.id));
        DebugLog.Log($"Skipping {skipped.Count} songs for game mode {gameMode}: {ids}");
    }

    public void UpdateSongDataAds(SongData catalogue)
    {
        songDataAds = catalogue;
        foreach (var song in catalogue.listSong)
            song.songType = SongType.ADS;
    }

    /// <summary>The packs that the configuration names come first; a song without one follows in the catalogue's order.</summary>
    private static List<Song> OrderByMod(List<Song> songs)
    {
        // Without a configured order the catalogue's own list is returned, not a copy.
        if (GameConfig.LIST_MOD_ID_SORTED.Length == 0)
            return songs;
        // Pack ids must match exactly, as spaces around the commas are not removed.
        var sorted = GameConfig
            .LIST_MOD_ID_SORTED.Split(',')
            .SelectMany(mod => songs.Where(song => song.ModOrWeekId == mod))
            .ToList();
        return [.. sorted, .. songs.Except(sorted)];
    }

    /// <summary>Every few songs there is one to buy, each dearer than the last.</summary>
    private void SetPrices()
    {
        int step = GameConfig.NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN;
        if (GameConfig.IS_COIN_SYSTEM_ENABLED < 1 || step < 1)
            return;
        // Starts at 1, so the first song keeps the unlock type it came with. With a step of 5,
        // songs 5, 10 and 15 are sold, and those between get -1 as their price.
        for (int i = 1; i < listSongAll.Count; i++)
        {
            var isSold = i % step == 0;
            listSongAll[i].unlockType = isSold ? CoinUnlock : OrdinaryUnlock;
            listSongAll[i].NumCoinUnlockRuntime = isSold ? PriceAt(i, step) : -1;
        }
    }

    /// <summary>
    /// With a step of 5, a first price of 100 and an increase of 50, index 5 costs 100, index 10
    /// costs 150 and index 15 costs 200. Only multiples of the step come here, so the division
    /// leaves no remainder. A configured maximum below 1 means that NoHighestPrice is the limit.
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

    /// <summary>
    /// A new number starts wherever the week id differs from that of the song before. The ids a, a,
    /// b, a give 0, 0, 1, 2, so songs of one week must stand together to share a number.
    /// </summary>
    private void CountWeeks()
    {
        int week = -1;
        var weekId = "";
        foreach (var song in listSongAll)
        {
            if (song.weekId != weekId)
                week++;
            weekId = song.weekId;
            song.week = week;
        }
    }
}
