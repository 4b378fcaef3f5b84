/*
 * Joins conditions with "and" (CombinedFilter) or with "or" (OrFilter, whose members are
 * CombinedFilters). Evaluate first hands its own achievementId down, since members may need it to
 * find their stored counts, and then asks them in list order. The live and result texts are
 * gathered from members, one per line.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>All of its members hold.</summary>
public sealed class CombinedFilter : BaseAchievementFilter, IPlayRecordFilter
{
    public List<BaseAchievementFilter> filters = [];

    public override string Description =>
        string.Join(" & ", filters.Select(filter => filter.Description));

    /// <summary>
    /// Members that cannot be watched during a song are left out here: they add no line to the
    /// texts and cannot break the whole, but Evaluate still asks them.
    /// </summary>
    private IEnumerable<IPlayRecordFilter> RecordFilters => filters.OfType<IPlayRecordFilter>();

    public override bool Evaluate(IActivityContext? context)
    {
        filters.ForEach(filter => filter.achievementId = achievementId);
        // Stops at the first member that fails, so a counting member after it does not count this
        // play. An empty list holds.
        return filters.TrueForAll(filter => filter.Evaluate(context));
    }

    public bool IsBroken(GamePlayRecord record) =>
        RecordFilters.Any(filter => filter.IsBroken(record));

    public string LiveText(GamePlayRecord record) =>
        string.Join("\n", RecordFilters.Select(filter => filter.LiveText(record)));

    public string ResultText(SongPlayContext? context) =>
        string.Join("\n", RecordFilters.Select(filter => filter.ResultText(context)));
}

/// <summary>One of its members holds.</summary>
[Promised]
public sealed class OrFilter : BaseAchievementFilter, IPlayRecordFilter
{
    public List<CombinedFilter> orCollection = [];

    public override string Description =>
        string.Join("\n", orCollection.Select(filter => filter.Description));

    public override bool Evaluate(IActivityContext? context)
    {
        orCollection.ForEach(filter => filter.achievementId = achievementId);
        return orCollection.Exists(filter => filter.Evaluate(context));
    }

    /// <summary>
    /// One broken member breaks a CombinedFilter, but here every alternative must be broken before
    /// the whole is lost.
    /// </summary>
    public bool IsBroken(GamePlayRecord record) =>
        orCollection.TrueForAll(filter => filter.IsBroken(record));

    public string LiveText(GamePlayRecord record) =>
        string.Join("\n", orCollection.Select(filter => filter.LiveText(record)));

    public string ResultText(SongPlayContext? context) =>
        string.Join("\n", orCollection.Select(filter => filter.ResultText(context)));
}
