using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Which songs of the current list are open, and which opened last.</summary>
public sealed partial class GameStatic
{
    private const string UnlockCount = "total_number_song_unlock";
    private const string LastUnlocks = "last_songs_unlock";

    private static List<Song> Songs => LevelController.ins?.Songs.Listed ?? [];

    public int getTotalNumberSongUnlock() => World.Preferences.GetInt(UnlockCount);

    public void setTotalNumberSongUnlock(int count) => SaveNumber(UnlockCount, count);

    /// <summary>One more.</summary>
    public void countTotalNumberSongUnlock() =>
        setTotalNumberSongUnlock(getTotalNumberSongUnlock() + 1);

    /// <summary>The newest last.</summary>
    public string[] getListLastSongsUnlock() => ReadList(LastUnlocks);

    /// <param name="ids">Separated by commas.</param>
    public void setListLastSongsUnlock(string ids) => SaveText(LastUnlocks, ids);

    /// <summary>Adds one, and lets the oldest go when there are as many as are kept.</summary>
    public void setLastSongsUnlock(string songId)
    {
        var known = getListLastSongsUnlock();
        var kept = known.Length < GameConfig.NUMBER_SONG_LAST_UNLOCK ? known : known.Skip(1);
        setListLastSongsUnlock(string.Join(',', kept.Append(songId)));
    }

    /// <summary>Only what an older version stored.</summary>
    public static int getHighScoreStar(string songId) =>
        Current.Preferences.GetInt("high_score_star_" + songId);

    [Promised]
    public List<Song> getListSongUnLocked(GameMode mode) =>
        Songs.FindAll(song => LocalProgressStore.IsSongUnlocked(mode, song.id));

    public List<Song> getListSongLocked(GameMode mode) =>
        Songs.FindAll(song => !LocalProgressStore.IsSongUnlocked(mode, song.id));

    /// <summary>The index of the last song before the first locked one; 0 when there is none of either.</summary>
    [Promised]
    public int getFirstSongLock(GameMode mode)
    {
        int locked = Songs.FindIndex(song => !LocalProgressStore.IsSongUnlocked(mode, song.id));
        return Math.Max(0, locked - 1);
    }

    /// <summary>The first locked songs, as many as are wanted.</summary>
    [Promised]
    public List<string> getListSongIDToUnlock(GameMode mode, string excludedId, int count) =>
        [
            .. getListSongLocked(mode)
                .Select(song => song.id)
                .Where(id => id != excludedId)
                .Take(count),
        ];

    [Promised]
    public Song? getNextSong(string songId)
    {
        int index = Songs.FindIndex(song => song.id == songId);
        return index >= 0 && index + 1 < Songs.Count ? Songs[index + 1] : null;
    }

    [Promised]
    public Song? getPreviousSong(string songId)
    {
        int index = Songs.FindIndex(song => song.id == songId);
        return index > 0 ? Songs[index - 1] : null;
    }
}
