/*
 * Shows one banner at a time and turns to the next after seven seconds. Show sets the words and
 * dots at once, then starts a routine that waits for the week's pictures before it changes the
 * place and the singer. The banner list, the index and the turning come from the base class. A
 * click leads into a live event, to a sub-screen, or to the base class's handling when the banner
 * has no id.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Events;

/// <summary>The poster on the menu where news take turns. Each shows the place and somebody that it is about.</summary>
public sealed class LocalAdsBannerItemController : CloudAdsBannerItemController
{
    private const float SecondsEach = 7;
    private const float SingerSize = 0.67f;

    public required Label contentTxt;
    public required Label descriptionTxt;
    public required Image place;

    /// <summary>Where the singers hang, behind the words.</summary>
    public required GameObject stage;
    public required Painting dots;
    public required BPMTick beat;

    /// <summary>Who was here once waits behind the scenes.</summary>
    private readonly Dictionary<string, GameObject> singers = [];
    private double turnsAt;
    private Routine? changing;

    private static LevelController Level => LevelController.ins!;

    public override void Show(CloudAdsBanner banner)
    {
        base.Show(banner);
        // Set anew at each showing, so a banner that comes up early still gets its full seven
        // seconds.
        turnsAt = Clock.RealTime + SecondsEach;
        contentTxt.Say(() => banner.Content.Translated());
        descriptionTxt.Say(() => banner.Description.Translated());
        dots.Artwork = new Dots(banners.Count, bannerIndex);
        dots.GameObject.SetActive(banners.Count > 1);
        // A routine still waiting for an earlier banner's pictures would otherwise finish late and
        // put its place and singer behind the new words.
        changing?.Stop();
        changing = StartRoutine(ChangePlace(banner));
    }

    public void OnClickLocal()
    {
        if (currentBanner is not { } banner)
            return;
        if (banner.screenId.Length == 0)
            OnClick();
        else if (FindEvent(banner) is { } live)
            EventWays.Open(live);
        else
        {
            // OpenSubScreen gets only the screen type, so the wish carries the id along.
            Level.Wish.Follow(new(banner.screenType, banner.screenId));
            ModeSelectController.ins!.OpenSubScreen(banner.screenType);
        }
    }

    /// <summary>Whoever comes back to the menu sees the first news again.</summary>
    protected override void OnEnabled()
    {
        if (banners.Count > 0)
            Show(banners);
    }

    protected override void OnFrame()
    {
        if (banners.Count > 1 && Clock.RealTime >= turnsAt)
            Turn(1);
    }

    /// <summary>
    /// The id alone is not enough: the screen type has to match the event's kind too. Null means
    /// ordinary news, which a click takes to its sub-screen.
    /// </summary>
    private static EventDataMaster? FindEvent(CloudAdsBanner banner) =>
        Level.eventService.FindEvent(banner.screenId) is { } live
        && banner.screenType == EventLeaderboardService.GetEventScreenType(live.eventType)
            ? live
            : null;

    private IEnumerator ChangePlace(CloudAdsBanner banner)
    {
        var live = FindEvent(banner);
        // News that is no event has its screen id taken as the week.
        var week = live?.StageWeekId ?? banner.screenId;
        var reading = WeekPlaces.Preload(World, week);
        yield return Wait.Until(() => reading.IsCompleted);
        place.Sprite = World.Resources.Load<Sprite>(WeekPlaces.PictureOf(week));
        foreach (var singer in singers.Values)
            singer.SetActive(false);
        var who = live?.eventType == EventMasterType.REGULAR ? NewsPoster.Singer : HostOf(week);
        // The singers are all hidden by now, so the stage stays empty when nobody fits or the
        // banner brings an icon of its own.
        if (who == null || banner.IconUrl.Length > 0)
            yield break;
        if (!singers.TryGetValue(who, out var host))
        {
            host = EventHost.Add(stage, who, SingerSize, beat);
            singers[who] = host.At(Anchor.BottomRight, 64, 24);
        }
        host.SetActive(true);
    }

    /// <summary>News can be about one of the cast too.</summary>
    private string? HostOf(string id) =>
        WeekPlaces.HostOf(id) ?? (Dancer.StandingOf(id) == null ? null : id);
}
