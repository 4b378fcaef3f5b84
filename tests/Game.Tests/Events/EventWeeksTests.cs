/*
 * Plays an event that is made up of weeks of songs, from its menu scene through the songs to the
 * rewards. OpenAfterWeeks saves how many weeks are cleared, selects the event and loads the scene,
 * and the tests then press the next button of its EventController. The first press after a cleared
 * week collects the reward, and the following one starts a song. The level is kept across scenes,
 * so its play state can be checked after each change.
 */
using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Selection;

namespace Lanternfall.Game.Tests.Events;

public sealed class EventWeeksTests : MenuTest
{
    /// <summary>
    /// Week "a" has two songs and pays 60 coins; week "b" has one song, is played on hard and has
    /// no rewards of its own.
    /// </summary>
    private readonly EventDataMaster live = new()
    {
        eventId = "sparks",
        eventName = "Sparks",
        startTime = "01/01/2020 12:00:00AM",
        endTime = "01/01/2040 12:00:00AM",
        eventWeeksData =
        [
            new() { weekId = "a", rewards = [new("coins", RewardType.GET_COIN, 60)] },
            new() { weekId = "b", gameDifficultMode = GameDifficulty.hard },
        ],
    };

    public EventWeeksTests()
    {
        // The tests load other scenes, and the level with its catalogue has to outlive them.
        Level.GameObject.KeepAcrossScenes();
        Catalogue("town/a: a1 a2", "town/b: b1").eventDataMasters.Add(live);
        foreach (var song in Level.Catalogue.Main!.listSong)
            song.isIncludeInBuild = true;
        // Makes the event's scene known to the world, so that it can be loaded by its name.
        World.Scenes.Define(EventRegularScene.Definition);
    }

    [Fact]
    public void AClearedWeekPaysOnceAndThenTheNextBegins()
    {
        OpenAfterWeeks(1);
        int before = LocalProgressStore.GetPlayerCoin();
        Find<EventController>().OnNextButtonClicked();
        // The week was paid by the press before, so asking for it directly must add nothing: the
        // sum stays at 60 more.
        Find<EventController>().HandleReceiveReward("sparks", live.eventWeeksData[0]);
        Assert.Equal(before + 60, LocalProgressStore.GetPlayerCoin());
        // Collecting took up the first press, so no song may be on its way yet.
        Assert.False(Find<EventController>().isChangingScene);

        Find<EventController>().OnNextButtonClicked();
        WaitForTheSong();
        Assert.Equal(
            ("b1", GameMode.EventMode, GameDifficulty.hard),
            (Level.Play.Song!.id, Level.Play.Mode, Level.Play.Difficulty)
        );
        // Week "b" has just the song "b1", so there is none to go on to. The week is then done,
        // and two weeks are reached.
        Assert.Null(Level.Play.GoOn());
        Assert.Equal(SceneController.SCENE_EVENT_REGULAR, SongScenes.Menu);
        Assert.Equal(2, Level.Story.Reached);
    }

    [Fact]
    public void WhoLeavesInMidWeekGoesOnWithTheSongThatHeReached()
    {
        OpenAfterWeeks(0);
        foreach (var song in new[] { "a1", "a2" })
        {
            Find<EventController>().OnNextButtonClicked();
            WaitForTheSong();
            Assert.Equal(song, Level.Play.Song!.id);
            // Going on saves the next song, so that after the return to the menu the button starts
            // "a2". After "a2" the saved song is empty and the week has moved to 1.
            Level.Play.GoOn();
            World.Scenes.Load(SceneController.SCENE_EVENT_REGULAR);
            Play(2);
        }
        Assert.Equal((1, ""), (Level.Play.Week, LocalProgressStore.GetEventSong("sparks")));
    }

    [Fact]
    public void ANewerCatalogueBringsSingersForItsEvent()
    {
        // The two rewards without a weekIndex belong to week 0, and "jam" to week 1.
        Level.Catalogue.Main!.eventData = new EventData
        {
            eventId = "sparks",
            listEventReward =
            [
                new() { rewardType = 1, rewardId = "posy" },
                new() { rewardType = 3, rewardId = "gingerbread" },
                new() { weekIndex = 1, rewardId = "jam" },
            ],
        };
        // Whoever has one of them already gets coins for it.
        LocalProgressStore.SetCharacterUnlock("NOTE-", "gingerbread", 1);
        int coins = LocalProgressStore.GetPlayerCoin();
        OpenAfterWeeks(1);
        var live = Find<EventController>();
        // Just the first week is cleared. It pays on the first call and not on the second, and
        // week 1 cannot be collected yet.
        Assert.Equal(
            [true, false, false],
            new[] { live.ReceiveReward(0), live.ReceiveReward(0), live.ReceiveReward(1) }
        );
        Assert.Equal(
            [true, true, false],
            new[] { ("GF-", "posy"), ("NOTE-", "gingerbread"), ("", "jam") }.Select(one =>
                LocalProgressStore.IsCharacterUnlocked(one.Item1, one.Item2)
            )
        );
        // "gingerbread" was unlocked beforehand, so 30 coins are given in its place.
        Assert.Equal(coins + 30, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void WhatWasNotCollectedIsPaidOnceWhenTheEventIsOver()
    {
        // Written straight to the preferences, as the event is over and is not opened in this
        // test.
        World.Preferences.SetInt("sparkscurrent-week-unlock", 1);
        live.endTime = GameTimeUtils
            .Now.AddDays(-1)
            .ToString(EventLeaderboardService.EVENT_DATE_FORMAT, CultureInfo.InvariantCulture);
        Level.Catalogue.Main!.eventData = new EventData
        {
            eventId = "sparks",
            listEventReward =
            [
                new() { rewardType = 1, rewardId = "posy" },
                new()
                {
                    weekIndex = 1,
                    rewardType = 1,
                    rewardId = "jam",
                },
            ],
        };
        int before = LocalProgressStore.GetPlayerCoin();
        // The second round stands for a later visit. No popup may show then, and a click on the
        // claim button must leave the coins at 60 more.
        for (int i = 0; i < 2; i++)
        {
            var rewards = EventResultLook.Build();
            Play(3);
            Assert.Equal(i == 0, rewards.container.IsActive);
            rewards.OnClickClaimReward();
            Assert.Equal(before + 60, LocalProgressStore.GetPlayerCoin());
            Assert.True(LocalProgressStore.IsCharacterUnlocked("GF-", "posy"));
            // Belongs to week 1, which was not cleared, so it is lost with the end of the event.
            Assert.False(LocalProgressStore.IsCharacterUnlocked("GF-", "jam"));
        }
    }

    [Fact]
    public void AfterTheLastWeekTheEventBeginsAnew()
    {
        // Both weeks are cleared, so the button starts again with the first song of the first
        // week.
        OpenAfterWeeks(2);
        Find<EventController>().OnNextButtonClicked();
        WaitForTheSong();
        Assert.Equal("a1", Level.Play.Song!.id);
    }

    [Fact]
    public void WithoutAnEventTheMenuOpens()
    {
        // No event was selected before the load, so the scene has nothing to show and hands over
        // to the mode menu.
        World.Scenes.Load(SceneController.SCENE_EVENT_REGULAR);
        WaitFor(SceneController.SCENE_MODE_SELECT);
        Assert.Equal(SceneController.SCENE_MODE_SELECT, Scene);
    }

    /// <summary>
    /// Leaving after "a1" keeps the week open, as "a2" is still to come. After "a2" the week counts
    /// as cleared, even though GoOn was not called.
    /// </summary>
    [Theory]
    [InlineData("a1", 0)]
    [InlineData("a2", 1)]
    public void WhoGoesHomeAfterTheLastSongHasDoneTheWeek(string song, int cleared)
    {
        OpenAfterWeeks(0);
        Level.Play.Begin(GameMode.EventMode, song);
        Level.LiveEvent.KeepWeek();
        Assert.Equal(cleared, Level.Story.Reached);
    }

    /// <summary>
    /// The count and the selection have to be in place before the scene loads, since without a
    /// selected event it would leave for the mode menu. The key is the event's id followed directly
    /// by "current-week-unlock".
    /// </summary>
    private void OpenAfterWeeks(int cleared)
    {
        World.Preferences.SetInt("sparkscurrent-week-unlock", cleared);
        Assert.True(Level.eventService.SelectEvent("sparks"));
        World.Scenes.Load(SceneController.SCENE_EVENT_REGULAR);
        Play(3);
    }
}
