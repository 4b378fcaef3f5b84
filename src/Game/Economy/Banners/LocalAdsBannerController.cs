/*
 * On the first frame one list of banners is put together and handed to the item view, which opens
 * at its first entry, so the order of adding decides what the player sees first. The list is not
 * built again later.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Gathers what is new for the menu: the live events first, then news of the game.</summary>
public sealed class LocalAdsBannerController : Component
{
    public required LocalAdsBannerItemController adsBanner;

    protected override void OnFirstFrame() => LoadListBanner();

    private void LoadListBanner()
    {
        List<CloudAdsBanner> banners = [];
        AddEventBanners(banners);
        // The setting governs only the catalogue's news; events are added either way. Entries that
        // turn into another kind of banner are dropped.
        if (GameConfig.LOCAL_ADS_BANNER_ENABLE != 0)
            banners.AddRange(
                BannerCatalogue.Current.Select(raw => raw.ToBanner()).OfType<LocalAdsBanner>()
            );
        if (banners.Count > 0)
            adsBanner.Show(banners);
        else
            adsBanner.GameObject.SetActive(false);
    }

    private static void AddEventBanners(List<CloudAdsBanner> banners)
    {
        if (LevelController.ins?.eventService is not { } service)
            return;
        banners.AddRange(service.GetRunningEvents().Select(ToBanner));
        // A closing event follows the running ones, and is skipped when it is a regular one or
        // there is none.
        if (service.GetClosingEvent() is { eventType: not EventMasterType.REGULAR } closing)
            banners.Add(ToBanner(closing));
    }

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
