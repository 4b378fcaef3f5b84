using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>Songs that come by chance.</summary>
public sealed partial class SongList
{
    private const string FallbackMap = "turtorial";
    private const int RecommendedOfAKind = 3;
    private const int RecommendedAtLeast = 10;

    public Song PickAny() => ListShuffleUtils.PickRandom(Listed);

    /// <summary>The id of a song whose stage comes with the game and suits other songs. The last one never comes up.</summary>
    public string PickStage()
    {
        var ids = Listed
            .Where(song => song.isSelectBackground && song.isIncludeInBuild)
            .Select(song => song.id)
            .Where(id => id != FallbackMap)
            .ToList();
        return ids.Count == 0
            ? FallbackMap
            : ids[ListShuffleUtils.SharedRandom.Next(Math.Max(1, ids.Count - 1))];
    }

    /// <summary>What to play after a song: the next one first, then its week, new songs, hot songs and others.</summary>
    public List<Song> Recommend(Song current)
    {
        var others = Listed.FindAll(song => song.id != current.id);
        var hot = others.Where(song =>
            level.Catalogue.Main?.listHotSongsID.Contains(song.id) == true
        );
        List<Song> songs =
        [
            .. others.Where(song => song.weekId == current.weekId),
            .. ListShuffleUtils.TakeRandom(FindNewest(), RecommendedOfAKind),
            .. ListShuffleUtils.TakeRandom(hot, RecommendedOfAKind),
        ];
        int missing = Math.Max(0, RecommendedAtLeast - songs.Count);
        songs.AddRange(ListShuffleUtils.TakeRandom(others.Except(songs), missing));
        if (level.Play.NextSong is { } next)
        {
            songs.Remove(next);
            songs.Insert(0, next);
        }
        return songs;
    }
}
