using Lanternfall.Game.Songs;

namespace Lanternfall.Charts.Checking;

/// <summary>The game counts weeks along the list of songs: one that comes again would be a week of its own.</summary>
public static class SplitWeeks
{
    public static IEnumerable<string> Find(IReadOnlyList<Song> songs) =>
        songs
            .Where((song, i) => i == 0 || song.weekId != songs[i - 1].weekId)
            .CountBy(song => song.weekId)
            .Where(week => week.Value > 1)
            .Select(week => week.Key);
}
