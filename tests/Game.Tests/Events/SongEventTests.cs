/*
 * Checks events made of shared songs: when they open and end, how their songs are won in turn and
 * what a server's answer may leave out. Make wraps two date texts and the common song list in an
 * event, so a date test varies nothing but the texts, the clock and the zone. The tests of winning
 * compare the player's stored coins and singers before and after.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Events;

/// <summary>Events with songs that players shared.</summary>
public sealed class SongEventTests : LevelTest
{
    private static readonly SongEvent[] Songs =
    [
        new() { identifier = "boats", coin = 40 },
        new() { identifier = "waltz" },
    ];

    /// <summary>It is noon on 4 January in London. The event goes from then on for a day.</summary>
    [Theory]
    [InlineData(0, -1, false, false)]
    [InlineData(0, 0, true, false)]
    [InlineData(9, 0, true, false)]
    [InlineData(-10, 23, true, false)]
    [InlineData(-10, 24, true, true)]
    [InlineData(9, 25, false, true)]
    public void ItBeginsAndEndsEverywhereAtOnce(int zone, int hours, bool isOpen, bool isOver)
    {
        // The zone must change only the local date: noon becomes 21:00 at +9 and 02:00 at -10.
        // Opening and end hang on the hours alone. Both limits belong to the open time, so at
        // exactly 24 hours the event is published and expired at once, and at 25 it is only
        // expired.
        TravelTo(zone);
        Time.AdjustTime(Time.GetUtcNow().AddHours(hours));
        var live = Make("2027-01-04T12:00:00Z", "2027-01-05T12:00:00Z");
        Assert.Equal((isOpen, isOver), (live.Published, live.Expired));
        Assert.Equal(new DateTime(2027, 1, 4, 12, 0, 0).AddHours(zone), live.LocalPublishedDate);
    }

    [Fact]
    public void ADateWithoutAZoneIsThePlayersOwnAndOneThatIsNoneIsLongAgo()
    {
        TravelTo(9);
        // Noon in London is 21:00 at +9, so the date without a zone equals the device's present
        // time. The unreadable end counts as past.
        var live = Make("2027-01-04 21:00:00", "tomorrow");
        Assert.Equal(World.Device.Now, live.LocalPublishedDate);
        Assert.True(live.Expired);
    }

    /// <summary>Their calendars are in another year.</summary>
    [Theory]
    [InlineData("fa-IR")]
    [InlineData("th-TH")]
    [InlineData("ar-SA")]
    public void ADateIsTheSameInEveryLand(string land) =>
        InCulture(
            land,
            () =>
                Assert.Equal(
                    new DateTime(2027, 1, 4, 21, 0, 0),
                    Make("2027-01-04 21:00:00", "").LocalPublishedDate
                )
        );

    [Fact]
    public void EachSongPaysOnceAndOpensTheNext()
    {
        var live = Make("", "");
        int before = LocalProgressStore.GetPlayerCoin();
        // NextSongEvent is read again after each win, as it moves from boats to waltz and then to
        // an EmptySongEvent, not to null. Winning boats twice returns false and leaves the coins
        // at 40 more.
        Assert.True(live.NextSongEvent.Win());
        Assert.False(Songs[0].Win());
        Assert.Equal(before + 40, LocalProgressStore.GetPlayerCoin());
        Assert.Equal("waltz", live.NextSongEvent.identifier);
        live.NextSongEvent.Win();
        Assert.True(live.Finished);
        Assert.IsType<EmptySongEvent>(live.NextSongEvent);
    }

    /// <summary>Whether the game has heard of him or not.</summary>
    [Theory]
    [InlineData("mila", "mila")]
    [InlineData("gale", "")]
    public void ThePromisedSingerIsTheOneWhoIsWon(string id, string newcomer)
    {
        var singers = SelectedCharacterResource.Instance;
        // Copied into an array before the win. Unlocked is lazy and would otherwise run only
        // afterwards, count the new singer as an old one and leave Except nothing to return.
        string[] before = [.. Unlocked()];
        var promised = new SongCharacter { characterId = id, name = "A friend" };

        new SongEvent { identifier = "boats", rewardCharacter = promised }.Win();

        Assert.Equal([id], Unlocked().Except(before));
        // Both are unlocked, but only mila, whom the game does not know, has to be added to the
        // won singers; gale is there already.
        Assert.Equal(newcomer, string.Concat(singers.WonSingers.Select(one => one.Id)));
        Assert.Equal(id, singers.GetBoyfriend(id).Resource.Id);

        static IEnumerable<string> Unlocked() =>
            SkinKinds
                .Singers.All.Select(one => one.Id)
                .Where(id => LocalProgressStore.IsCharacterUnlocked("", id));
    }

    [Fact]
    public void WhatTheServerLeavesOutIsNotShown()
    {
        // The null event, the event of another type and the null song all drop out without an
        // error, which leaves one event with one song.
        var answer = JsonRecords.Read<GetEventResponse>(
            """{"events":[null,{"type":"Other"},{"type":"Mode","songs":[null,{"identifier":"boats"}]}]}"""
        );
        Assert.Equal("boats", answer!.ModeGameEvents.Single().SongEvents.Single().identifier);
    }

    private static ModeGameEvent Make(string begins, string ends) =>
        new(
            new()
            {
                eventId = "parade",
                publishDate = begins,
                expireDate = ends,
                songs = Songs,
            }
        );
}
