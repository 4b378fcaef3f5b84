using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>For battles, weeks go by their place among the weeks of the list.</summary>
public partial class LevelController
{
    private const int TrophyStep = 100;
    private const int CoinStep = 50;

    /// <summary>As players count: the first week has the number 0.</summary>
    public static string TellWeek(int week) => string.Format("Week {0}".Translated(), week + 1);

    /// <summary>0 for a week that the list does not have.</summary>
    public int GetWeekIndexByWeek(int week)
    {
        int place = WeeksAsListed().ToList().IndexOf(week);
        if (place >= 0)
            return place;
        DebugLog.LogWarning($"Week {week} not found. Returning 0 (first week)");
        return 0;
    }

    /// <summary>The first week for a place that there is not.</summary>
    public int GetWeekByWeekIndex(int index)
    {
        var weeks = WeeksAsListed().ToList();
        if (index >= 0 && index < weeks.Count)
            return weeks[index];
        DebugLog.LogWarning($"Invalid weekIndex: {index}. Available weeks: {weeks.Count}");
        return weeks.Count > 0 ? weeks[0] : 1;
    }

    /// <inheritdoc cref="GetWeekByWeekIndex"/>
    public List<Song> GetSongsByWeekIndex(int index)
    {
        var weeks = WeeksAsListed().ToList();
        return weeks.Count == 0
            ? []
            : GetWeekSong(weeks[index >= 0 && index < weeks.Count ? index : 0]);
    }

    /// <summary>Leaves out weeks that the list does not reach, and goes on with those that the records do not.</summary>
    public List<UnlockWeek> LoadUnlockWeek(IEnumerable<UnlockWeek> records)
    {
        int last = listSong.Select(song => song.week).DefaultIfEmpty().Max();
        var kept = records.Where(record => record.number <= last).ToList();
        int number = kept.Select(record => record.number).DefaultIfEmpty().Max();
        int trophy = kept.Select(record => record.trophy).DefaultIfEmpty().Max();
        int coin = kept.Select(record => record.coin).DefaultIfEmpty().Max();
        var added = WeeksAsListed()
            .Where(week => week > number)
            .Select(week => new UnlockWeek
            {
                number = week,
                trophy = (week - number) * TrophyStep + trophy,
                coin = (week - number) * CoinStep + coin,
            });
        return [.. kept.Concat(added).OrderBy(record => record.number)];
    }
}
