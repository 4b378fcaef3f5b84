using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>
/// Gathers what is new for the menu: the live events first, then news of the game. An event that begins or ends meanwhile
/// comes and goes, a singer who has been won is no news any more, and a way to play that is still locked none yet.
/// </summary>
public sealed class LocalAdsBannerController : Component
{
    private const double SecondsBetweenLooks = 1;

    public required LocalAdsBannerItemController adsBanner;

    private List<EventDataMaster> events = [];
    private List<RawCloudAdsBanner> news = [];
    private double nextLook;

    protected override void OnFirstFrame()
    {
        (events, news) = (FindEvents(), FindNews());
        LoadListBanner();
    }

    protected override void OnFrame()
    {
        // On the way out, the next scene's pictures may be read in another size, and these with them.
        if (Clock.RealTime < nextLook || ModeSelectController.ins is { isChangingScene: true })
            return;
        nextLook = Clock.RealTime + SecondsBetweenLooks;
        var (live, open) = (FindEvents(), FindNews());
        if (live.SequenceEqual(events) && open.SequenceEqual(news))
            return;
        (events, news) = (live, open);
        LoadListBanner();
    }

    private void LoadListBanner()
    {
        List<CloudAdsBanner> banners =
        [
            .. events.Select(ToBanner),
            .. news.Select(raw => raw.ToBanner()).OfType<LocalAdsBanner>(),
        ];
        adsBanner.GameObject.SetActive(banners.Count > 0);
        if (banners.Count > 0)
            adsBanner.Show(banners);
    }

    private static List<EventDataMaster> FindEvents()
    {
        if (LevelController.ins?.eventService is not { } service)
            return [];
        var live = service.GetRunningEvents();
        if (
            service.GetClosingEvent() is { eventType: not EventMasterType.REGULAR } closing
            && HasBoard(closing)
        )
            live.Add(closing);
        return live;
    }

    /// <summary>All that is left of an event is its board. Without a server that is nothing to whoever didn't sing for it.</summary>
    private static bool HasBoard(EventDataMaster closing) =>
        GameConfig.IS_CALL_API_REQUEST > 0 || LocalProgressStore.GetEventPoint(closing.eventId) > 0;

    private static List<RawCloudAdsBanner> FindNews() =>
        GameConfig.LOCAL_ADS_BANNER_ENABLE == 0
            ? []
            :
            [
                .. BannerCatalogue.Current.Where(news =>
                    !IsAboutWonSinger(news) && !IsAboutLockedWay(news)
                ),
            ];

    private static bool IsAboutWonSinger(RawCloudAdsBanner news) =>
        news.screenName == nameof(ModeSelectSubScreen.character)
        && LocalProgressStore.IsCharacterUnlocked("", news.screenId);

    private static bool IsAboutLockedWay(RawCloudAdsBanner news) =>
        GameModes.FindByScreen(news.screenName) is { } mode
        && GameModes.Of(mode).Locker?.Invoke().IsLocked == true;

    private static LocalAdsBanner ToBanner(EventDataMaster live) =>
        new()
        {
            screenId = live.eventId,
            screenType = EventLeaderboardService.GetEventScreenType(live.eventType),
            Content = live.eventName,
            Description = live.eventDescription,
            BackgroundUrl = live.bgUrl,
        };
}
