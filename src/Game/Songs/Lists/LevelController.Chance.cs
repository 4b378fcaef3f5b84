using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>Songs that come by chance.</summary>
public partial class LevelController
{
    private const string FallbackMap = "turtorial";
    private const int RecommendedOfAKind = 3;
    private const int RecommendedAtLeast = 10;

    private List<Song> Catalogue => songData?.listSong ?? [];

    /// <summary>Any song of the list. Changes nothing.</summary>
    public Song SetRandomSong() => ListShuffleUtils.PickRandom(listSong);

    /// <summary>Any song of the week, or of the catalogue when the week has none.</summary>
    public Song GetSong(int week) => GetRandomSong(week, week);

    /// <inheritdoc cref="GetSong(int)"/>
    public Song GetRandomSong(int lowestWeek, int highestWeek)
    {
        var songs = Catalogue.FindAll(song => song.week >= lowestWeek && song.week <= highestWeek);
        return ListShuffleUtils.PickRandom(songs.Count > 0 ? songs : Catalogue);
    }

    /// <summary>The id of a song whose stage comes with the game and suits other songs. The last one never comes up.</summary>
    public string RandomInBuildMap()
    {
        var ids = listSong
            .Where(song => song.isSelectBackground && song.isIncludeInBuild)
            .Select(song => song.id)
            .Where(id => id != FallbackMap)
            .ToList();
        return ids.Count == 0
            ? FallbackMap
            : ids[ListShuffleUtils.SharedRandom.Next(Math.Max(1, ids.Count - 1))];
    }

    /// <summary>What to play after a song: the next one first, then its week, new songs, hot songs and others.</summary>
    public List<Song> GetListSongRecommend(Song current)
    {
        var others = listSong.FindAll(song => song.id != current.id);
        var hot = others.Where(song => songData?.listHotSongsID.Contains(song.id) == true);
        List<Song> songs =
        [
            .. others.Where(song => song.weekId == current.weekId),
            .. ListShuffleUtils.TakeRandom(GetNewestSongs(), RecommendedOfAKind),
            .. ListShuffleUtils.TakeRandom(hot, RecommendedOfAKind),
        ];
        int missing = Math.Max(0, RecommendedAtLeast - songs.Count);
        songs.AddRange(ListShuffleUtils.TakeRandom(others.Except(songs), missing));
        if (GetNextSong() is { } next)
        {
            songs.Remove(next);
            songs.Insert(0, next);
        }
        return songs;
    }
}
