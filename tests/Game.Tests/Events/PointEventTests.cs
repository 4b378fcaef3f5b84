/*
 * Plays through an event in which songs are paid for with an item, from the menu into a song and
 * back. The constructor puts a running event into the catalogue and loads the menu; each test then
 * enters through OpenEvent. The id in Level.Play.EventId ties the scenes together: while it is
 * set, loading the menu leads back to the event, and leaving or ending the event has to clear it.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Selection;

namespace Lanternfall.Game.Tests.Events;

public sealed class PointEventTests : MenuTest
{
    private readonly ItemMaster oil = new()
    {
        id = "oil",
        itemName = "Oil",
        maxNum = 3,
    };
    private readonly EventDataMaster live;

    public PointEventTests()
    {
        // The dates span twenty years, so the event is running unless a test moves its end. It
        // names week b alone, which is why b1 and b2 are offered and a1 and a2 are not.
        live = new()
        {
            eventId = "moths",
            eventType = EventMasterType.FARMING,
            startTime = "01/01/2020 12:00:00AM",
            endTime = "01/01/2040 12:00:00AM",
            eventWeeksData = [new() { weekId = "b" }],
            itemRequired = oil,
        };
        // The tests go from menu to song and back, and the level has to outlive those scene
        // changes.
        Level.GameObject.KeepAcrossScenes();
        Catalogue("town/a: a1 a2", "town/b: b1 b2").eventDataMasters.Add(live);
        foreach (var song in Level.Catalogue.Main!.listSong)
            song.isIncludeInBuild = true;
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Juniper");
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(2);
    }

    /// <summary>
    /// Looked up anew on each read, because a scene change replaces the rows.
    /// </summary>
    private List<PointEventSongUI> Songs => World.FindAll<PointEventSongUI>();

    /// <summary>Without one, his song would bring no points.</summary>
    [Fact]
    public void WhoHasNoNameIsAskedForItBeforeHePays()
    {
        // This name counts as having none.
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Anonymous");
        OpenEvent();
        var naming = Find<FarmingEventController>().playerNamePopup;
        // Hidden first, so that finding it active later proves that the attempt to play opened it.
        naming.GameObject.SetActive(false);
        int before = LocalProgressStore.GetPlayerItem("oil");
        Songs[1].Play();
        Play(20);
        Assert.Equal(before, LocalProgressStore.GetPlayerItem("oil"));
        Assert.True(naming.GameObject.IsActive);
    }

    [Fact]
    public void ASongCostsAnItemAndLeadsBackToTheEvent()
    {
        OpenEvent();
        int before = LocalProgressStore.GetPlayerItem("oil");
        Assert.Equal("b1 b2", string.Join(' ', Songs.Select(song => song.songID)));
        Songs[1].Play();
        WaitForTheSong();
        Assert.Equal(before - 1, LocalProgressStore.GetPlayerItem("oil"));
        Assert.Equal(("b2", GameMode.EventMode), (Level.Play.Song!.id, Level.Play.Mode));

        // The event id is still set, so the menu opens the event again. Hide clears the id and the
        // mode, and the next load of the menu must then bring no event screen.
        World.Scenes.Load(SongScenes.Menu);
        WaitForTheEvent();
        Find<FarmingEventController>().Hide();
        Assert.Equal(("", GameMode.StoryMode), (Level.Play.EventId, Level.Play.Mode));
        Assert.Single(World.FindAll<GameEventController>());
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(10);
        Assert.Empty(World.FindAll<FarmingEventController>());
    }

    [Fact]
    public void WithoutTheItemNothingBegins()
    {
        OpenEvent();
        LocalProgressStore.SetPlayerItem("oil", 0);
        // With the last use set to now, no time has passed in which an item could have come back.
        LocalProgressStore.SetLastTimeUseItem("oil", GameTimeUtils.Now);
        Songs[0].Play();
        Play(100);
        Assert.Equal(SceneController.SCENE_MODE_SELECT, Scene);
        Assert.Equal(0, LocalProgressStore.GetPlayerItem("oil"));
    }

    [Fact]
    public void AnEventThatEndedMeanwhileLetsGoOfThePlayer()
    {
        OpenEvent();
        live.endTime = "01/02/2020 12:00:00AM";
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(10);
        Assert.Equal(("", GameMode.StoryMode), (Level.Play.EventId, Level.Play.Mode));
        Assert.True(Menu.menu!.IsActive);
    }

    /// <summary>Its bill still hangs, and another event ended before it.</summary>
    [Fact]
    public void AnEventThatIsOverShowsItsOwnPlaces()
    {
        var other = new EventDataMaster
        {
            eventId = "steeples",
            eventType = EventMasterType.PP_RANKING,
        };
        // Ended but not yet closed, so the event can still be opened. The other one goes to the
        // front of the list, where a search for just any finished event would meet it first.
        foreach (var one in new[] { live, other })
            (one.endTime, one.closeTime) = ("01/02/2020 12:00:00AM", "01/01/2040 12:00:00AM");
        Level.Catalogue.Main!.eventDataMasters.Insert(0, other);
        OpenEvent();
        var screen = Find<FarmingEventController>();
        Assert.True(screen.eventFinishedUI.IsActive);
        // Nothing is asserted afterwards: the click only has to get through without an exception.
        screen.OnClickReward();
    }

    private void OpenEvent()
    {
        EventWays.Open(live);
        WaitForTheEvent();
    }

    private void WaitForTheEvent()
    {
        // Opening depends on preloaded resources, so each round waits for those before it plays
        // on. After 500 rounds the loop gives up without an error of its own.
        for (int i = 0; i < 500 && World.FindFirst<FarmingEventController>() == null; i++)
        {
            World.Resources.Preloading.Wait(TestContext.Current.CancellationToken);
            Play();
        }
        Play(2);
        Assert.Equal("moths", Level.Play.EventId);
    }
}
