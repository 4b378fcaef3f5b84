namespace Lanternfall.Game.Songs;

/// <summary>The weeks after a week, and which of them its clearing opens. A week without links leads to the next number.</summary>
public partial class LevelController
{
    public static List<int> GetNextWeeks(int week) => Follow(week, link => link.nextWeeksId);

    public static List<int> GetNextWeeksCanUnlock(int week) =>
        Follow(week, link => link.nextWeeksIdCanUnlock);

    public static List<string> GetNextWeeksId(int week) =>
        [.. GetNextWeeks(week).Select(ins!.GetWeekIdByWeek)];

    public static List<string> GetNextWeeksIdCanUnlock(int week) =>
        [.. GetNextWeeksCanUnlock(week).Select(ins!.GetWeekIdByWeek)];

    /// <summary>0 when none follows.</summary>
    public static int GetNextWeek(int week) => GetNextWeeks(week).FirstOrDefault();

    /// <inheritdoc cref="GetNextWeek"/>
    [Promised]
    public static int GetNextWeekCanUnlock(int week) =>
        GetNextWeeksCanUnlock(week).FirstOrDefault();

    /// <summary>Empty when none follows.</summary>
    public static string GetNextWeekId(int week) => GetNextWeeksId(week).FirstOrDefault("");

    /// <inheritdoc cref="GetNextWeekId"/>
    [Promised]
    public static string GetNextWeekIdCanUnlock(int week) =>
        GetNextWeeksIdCanUnlock(week).FirstOrDefault("");

    /// <summary>Links to weeks that are not in the list lead nowhere.</summary>
    private static List<int> Follow(int week, Func<WeekRelationship, string[]> choose)
    {
        var level = ins!;
        var links = level.FindLinks(level.GetWeekIdByWeek(week));
        return links == null
            ? [week + 1]
            :
            [
                .. choose(links)
                    .Select(id => level.weeksInfo.Find(info => info.weekId == id))
                    .OfType<WeekInfo>()
                    .Select(info => info.week),
            ];
    }

    private WeekRelationship? FindLinks(string weekId) =>
        listWeekRelationships.Find(links => links.weekId == weekId);
}
