using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>The weeks that it has songs of. For battles, they go by their place among each other.</summary>
public sealed partial class SongList
{
    private const int TrophyStep = 100;
    private const int CoinStep = 50;

    static SongList() => ProcessState.OnReset(() => WeeksElsewhere = []);

    /// <summary>Of other games, as banners tell of them.</summary>
    internal static List<BannerData> WeeksElsewhere { get; set; } = [];

    /// <summary>Ascending.</summary>
    public List<int> WeekNumbers => [.. WeeksAsListed.Order()];

    /// <summary>The highest week that is shown.</summary>
    public int LastWeek =>
        Math.Min(Listed.LastOrDefault()?.week ?? 0, GameConfig.MAX_WEEK_SHOW_IN_GAME);

    /// <summary>The last week that can be chosen. Those of other games, which banners tell of, follow our own.</summary>
    public int LastWeekOrBanner => LastWeek + WeeksElsewhere.Count;

    private List<int> WeeksAsListed => [.. Listed.Select(song => song.week).Distinct()];

    public List<Song> OfWeek(int week) => Listed.FindAll(song => song.week == week);

    public List<Song> OfWeek(string weekId) => Listed.FindAll(song => song.weekId == weekId);

    /// <summary>Only those that can be played so.</summary>
    public List<Song> OfWeek(int week, GameMode mode) =>
        OfWeek(week).FindAll(song => song.hasVocal || mode != GameMode.CharacterTestV2);

    /// <summary>Not every way to play has songs in every week, and a newer catalogue may have lost some.</summary>
    public List<WeekInfo> FindWeeks() =>
        level.Catalogue.Weeks.FindAll(info => Listed.Exists(song => song.week == info.week));

    /// <summary>Whom the week is about; empty for a week without songs.</summary>
    public string GetSinger(int week) => OfWeek(week).FirstOrDefault()?.singer ?? "";

    /// <summary>The same, but the tutorial does not speak for its week.</summary>
    public string GetWeekTitle(int week) =>
        level.Catalogue.FindWeek(week)?.weekName ?? GetSinger(week);

    /// <summary>Without the last week.</summary>
    public List<string> GetSingers() =>
        [.. WeekNumbers.Where(week => week >= 0 && week < LastWeek).Select(GetSinger)];

    /// <summary>All of its songs can be played without a connection.</summary>
    public bool IsWeekDownloaded(string weekId) =>
        OfWeek(weekId).TrueForAll(AssetDeliveryDownload.Instance.IsDownloaded);

    /// <summary>0 for a week that the list does not have.</summary>
    public int GetWeekPlace(int week)
    {
        int place = WeeksAsListed.IndexOf(week);
        if (place >= 0)
            return place;
        DebugLog.LogWarning($"Week {week} not found. Returning 0 (first week)");
        return 0;
    }

    /// <summary>The first week for a place that there is not.</summary>
    public int GetWeekAtPlace(int place)
    {
        var weeks = WeeksAsListed;
        if (place >= 0 && place < weeks.Count)
            return weeks[place];
        DebugLog.LogWarning($"Invalid weekIndex: {place}. Available weeks: {weeks.Count}");
        return weeks.Count > 0 ? weeks[0] : 1;
    }

    /// <inheritdoc cref="GetWeekAtPlace"/>
    public List<Song> OfWeekAtPlace(int place)
    {
        var weeks = WeeksAsListed;
        return weeks.Count == 0 ? [] : OfWeek(weeks[place >= 0 && place < weeks.Count ? place : 0]);
    }

    /// <summary>Leaves out weeks that the list does not reach, and goes on with those that the records do not.</summary>
    public List<UnlockWeek> Complete(IEnumerable<UnlockWeek> records)
    {
        int last = Listed.Select(song => song.week).DefaultIfEmpty().Max();
        var kept = records.Where(record => record.number <= last).ToList();
        int number = kept.Select(record => record.number).DefaultIfEmpty().Max();
        int trophy = kept.Select(record => record.trophy).DefaultIfEmpty().Max();
        int coin = kept.Select(record => record.coin).DefaultIfEmpty().Max();
        var added = WeeksAsListed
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
