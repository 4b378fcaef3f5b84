using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>The weeks of the story: their songs, names and order.</summary>
public partial class LevelController
{
    /// <summary>One for each week of the catalogue that free play has songs of, whatever is listed now.</summary>
    public List<WeekInfo> weeksInfo { get; private set; } = [];

    /// <summary>Belongs to <see cref="weeksInfo"/>, in the same order.</summary>
    public List<WeekRelationship> listWeekRelationships { get; private set; } = [];

    [Promised]
    public List<WeekInfo> GetWeekInfos() => GetWeekInfos(listSong);

    /// <summary>Not every mode has songs in every week, and a newer catalogue may have lost some.</summary>
    public List<WeekInfo> GetOfferedWeeks() =>
        weeksInfo.FindAll(info => listSong.Exists(song => song.week == info.week));

    /// <summary>Weeks of which the catalogue says nothing follow each other in a line.</summary>
    public void BuildWeekRelationships()
    {
        weeksInfo = GetWeekInfos(
            listSongAll.FindAll(song => !song.IsGameModeSkipped(GameMode.FreePlay))
        );
        listWeekRelationships = [.. weeksInfo.Select((week, i) => FindRelationship(week, i))];
        foreach (var relationship in listWeekRelationships)
            Array.Sort(relationship.nextWeeksId, CompareWeekIds);
    }

    /// <summary>Below 0 when the first one comes first.</summary>
    public int CompareWeekIds(string a, string b) => GetWeekByWeekId(a) - GetWeekByWeekId(b);

    public List<Song> GetWeekSong(int week) => listSong.FindAll(song => song.week == week);

    public List<Song> GetWeekSong(string weekId) => listSong.FindAll(song => song.weekId == weekId);

    /// <summary>Only those that the mode can play.</summary>
    public List<Song> GetWeekSong(int week, GameMode mode) =>
        GetWeekSong(week).FindAll(song => song.hasVocal || mode != GameMode.CharacterTestV2);

    /// <summary>Ascending.</summary>
    public List<int> GetWeekNumbers() => [.. WeeksAsListed().Order()];

    /// <summary>Whom the week is about; empty for a week without songs.</summary>
    public string GetWeekName(int week) => GetWeekSong(week).FirstOrDefault()?.singer ?? "";

    /// <summary>The same, but the tutorial does not speak for its week.</summary>
    public string GetWeekTitle(int week) => FindWeek(week)?.weekName ?? GetWeekName(week);

    /// <summary>Without the last week.</summary>
    public List<string> GetListWeekName() =>
        [
            .. GetWeekNumbers()
                .Where(week => week >= 0 && week < GetMaxWeekLocal())
                .Select(GetWeekName),
        ];

    /// <summary>Empty for a number that is no week.</summary>
    public string GetWeekIdByWeek(int week)
    {
        if (FindWeek(week) is { } info)
            return info.weekId;
        DebugLog.LogError("Not found week: " + week);
        return "";
    }

    /// <summary>0 for an id that is no week's.</summary>
    public int GetWeekByWeekId(string weekId)
    {
        if (weeksInfo.Find(info => info.weekId == weekId) is { } found)
            return found.week;
        DebugLog.LogError("Not found week id: " + weekId);
        return 0;
    }

    /// <summary>The week that the story sings the song in. None for songs of free play alone, and those from elsewhere.</summary>
    public int? FindStoryWeek(Song song) =>
        song.isFreePlayOnly ? null : weeksInfo.Find(info => info.weekId == song.weekId)?.week;

    /// <summary>The highest week that is shown.</summary>
    public int GetMaxWeekLocal() =>
        Math.Min(listSong.LastOrDefault()?.week ?? 0, GameConfig.MAX_WEEK_SHOW_IN_GAME);

    /// <summary>The last week that can be chosen. Those of other games, which banners tell of, follow our own.</summary>
    public int GetMaxWeek() => GetMaxWeekLocal() + BannerAds.listWeekBanner.Count;

    /// <summary>Which of these the current week is; 0 is the last of our own.</summary>
    public int GetWeekBannerIndex() => currentWeek - GetMaxWeekLocal();

    private IEnumerable<int> WeeksAsListed() => listSong.Select(song => song.week).Distinct();

    private WeekInfo? FindWeek(int week) => weeksInfo.Find(info => info.week == week);

    private static List<WeekInfo> GetWeekInfos(List<Song> songs) =>
        [
            .. songs
                .Where(song => song.week >= 0 && song.week <= GameConfig.MAX_WEEK_SHOW_IN_GAME)
                .GroupBy(song => song.week)
                .OrderBy(week => week.Key)
                .Select(week => MakeWeekInfo([.. week])),
        ];

    /// <summary>The tutorial does not speak for its week.</summary>
    private static WeekInfo MakeWeekInfo(List<Song> songs)
    {
        var song = songs is [{ id: Song.TutorialId }, var second, ..] ? second : songs[0];
        return new WeekInfo
        {
            week = song.week,
            weekId = song.weekId,
            weekName = song.singer,
            modId = song.ModOrWeekId,
            modName = song.modName.Length > 0 ? song.modName : song.singer,
            iconOP = song.opCharacterIcon,
        };
    }

    private WeekRelationship FindRelationship(WeekInfo week, int place)
    {
        var known = songData?.weeksRelationships.Find(link => link.weekId == week.weekId);
        if (known != null)
            return known;
        string[] next = [.. weeksInfo.Skip(place + 1).Take(1).Select(info => info.weekId)];
        return new WeekRelationship
        {
            weekId = week.weekId,
            previousWeeksId = place > 0 ? [weeksInfo[place - 1].weekId] : [],
            nextWeeksId = next,
            nextWeeksIdCanUnlock = [.. next],
        };
    }
}
