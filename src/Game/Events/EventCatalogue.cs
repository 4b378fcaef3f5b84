using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The events that came with the game. They lie beside the songs, whose catalogue would wait for their pictures.</summary>
public sealed class EventCatalogue : Asset
{
    public const string Path = "events/eventDataMasters";

    /// <summary>So long the places of a month can still be asked for.</summary>
    private const int MonthsBack = 2;

    public List<EventDataMaster> eventDataMasters = [];

    /// <summary>A newer song catalogue may bring others.</summary>
    public static List<EventDataMaster> Current =>
        [
            .. (
                LevelController.ins?.Catalogue.Main?.eventDataMasters is { Count: > 0 } newer
                    ? newer
                    : World.Current.Resources.Load<EventCatalogue>(Path)?.eventDataMasters ?? []
            ).SelectMany(Unfold),
        ];

    /// <summary>One that comes every month is this month's, followed by the last ones.</summary>
    private static IEnumerable<EventDataMaster> Unfold(EventDataMaster live)
    {
        if (!live.isMonthly)
            return [live];
        var now = GameTimeUtils.Now;
        var month = new DateTime(now.Year, now.Month, 1);
        return Enumerable
            .Range(0, MonthsBack + 1)
            .Select(back => month.AddMonths(-back))
            .Where(start => start >= live.StartsAt && start < live.EndsAt)
            .Select(live.InMonth);
    }
}
