/*
 * Checks which songs a level offers, in which order and at what price, and which song stays chosen
 * when the catalogue, the mode or the event changes. Level.Catalogue holds all songs, while
 * Level.Songs.Listed has those for the present mode, event or stage. The inherited Catalogue
 * method replaces the songs of the level, and the tests then see whether the list and
 * Level.Play.Song follow.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class SongListTests : LevelTest
{
    /// <summary>
    /// Prices begin at 120 and rise by 60 with each sold song. The fifth would cost 360 and is held
    /// at a highest price of 300, while 0 means no limit.
    /// </summary>
    [Theory]
    [InlineData(300, "120 180 240 300 300")]
    [InlineData(0, "120 180 240 300 360")]
    public void EveryFifthSongIsSoldAndDearerThanTheLast(int highest, string prices)
    {
        GameConfig.MAX_COIN_NEED_TO_UNLOCK_SONG = highest;
        Catalogue("town/a: " + string.Join(' ', Enumerable.Range(0, 26)));
        var sold = Level.Catalogue.Songs.FindAll(song => song.unlockType == 2);
        Assert.Equal("5 10 15 20 25", string.Join(' ', sold.Select(song => song.id)));
        Assert.Equal(prices, string.Join(' ', sold.Select(song => song.GetNumCoinUnlock())));
    }

    [Fact]
    public void WithoutThatRuleANewSongMakesNoOtherOneDearer()
    {
        // A value of 0 turns the rule of every fifth song off, so that only a song with a price of
        // its own is sold.
        GameConfig.NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN = 0;
        var catalogue = Catalogue("town/a: " + string.Join(' ', Enumerable.Range(0, 8)));
        catalogue.listSong[3].numCoinUnlock = 90;
        // The new song moves "3" from index 3 to 4; its price has to go with it and not stay at
        // the place.
        catalogue.listSong.Insert(1, new Song { id = "new", weekId = "a" });
        Level.PrepareListSong(catalogue);
        var sold = Assert.Single(Level.Catalogue.Songs, song => song.unlockType == 2);
        Assert.Equal(("3", 90), (sold.id, sold.GetNumCoinUnlock()));
    }

    [Fact]
    public void PacksComeInTheConfiguredOrderAndWeeksAreCountedInIt()
    {
        // The pack hill isn't named here and comes last. Weeks are numbered through all packs
        // after sorting, so b gets 0 although it was written third.
        GameConfig.LIST_MOD_ID_SORTED = "lake,town";
        Catalogue("hill/x: x1", "town/a: a1 a2", "lake/b: b1", "town/c: c1");
        Assert.Equal(
            "b1:0 a1:1 a2:1 c1:2 x1:3",
            string.Join(' ', Level.Catalogue.Songs.Select(song => $"{song.id}:{song.week}"))
        );
    }

    /// <summary>
    /// A song for free play only is missing in the other modes, one without notes going up is
    /// missing in that mode, and a skipped mode hides its song there alone. The character test has
    /// a fixed list that doesn't come from this catalogue.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, "plain free falling")]
    [InlineData(GameMode.StoryMode, "plain falling skipped")]
    [InlineData(GameMode.FreePlayNoteUp, "plain skipped")]
    [InlineData(
        GameMode.CharacterTest,
        "sparrow-hop low-tide-lullaby moss-on-the-chimney paper-hearts"
    )]
    public void EachModeHasItsSongs(GameMode mode, string songs)
    {
        var catalogue = Catalogue("town/a: plain free falling skipped");
        catalogue.listSong[1].isFreePlayOnly = true;
        catalogue.listSong[2].hasNoteUpMode = false;
        catalogue.listSong[3].gameModeSkip = [GameMode.FreePlay];
        Level.Play.PlayListAs(GameMode.Cloud);
        Level.Play.SetMode(mode);
        Assert.Equal(songs, ListedSongs);
    }

    [Fact]
    public void ANewCatalogueLeavesTheChosenSongAndWeek()
    {
        Catalogue("town/a: a1 a2", "town/b: b1 b2");
        Level.Play.Begin(GameMode.FreePlay, "b1");
        Catalogue("hill/x: x1", "town/b: b2 b1", "town/a: a1 a2");
        // The song is found again by its id, although b1 has moved within its week and another
        // pack now comes first.
        Assert.Equal(("b1", 1), (Level.Play.Song!.id, Level.Play.Week));
        Catalogue("hill/x: x1");
        // Once b1 is gone from the catalogue, the first song and week 0 take its place.
        Assert.Equal(("x1", 0), (Level.Play.Song!.id, Level.Play.Week));
    }

    [Fact]
    public void ASongThatIsPlayedOutlivesItsCatalogue()
    {
        Catalogue("town/a: a1 a2");
        Level.Play.Begin(GameMode.FreePlay, "a2");
        // With this object present a2 stays chosen although the new catalogue lacks it; in the
        // test above, without the object, the first song replaced a missing one.
        new GameObject("game").Add<GameStatic>();
        Catalogue("hill/x: x1 x2 x3");
        Assert.Equal("a2", Level.Play.Song!.id);
        Level.Play.SetMode(GameMode.StoryMode);
        Assert.Equal("x1 x2 x3", ListedSongs);
    }

    /// <summary>What he has sung is still the present song when he comes back by way of the menu, and new songs come there.</summary>
    [Theory]
    [InlineData("last", "last")]
    [InlineData("free", "plain")]
    public void WhoGoesFromOneListToAnotherStaysWithHisSong(string sung, string inStory)
    {
        var catalogue = Catalogue("town/a: plain free last");
        catalogue.listSong[1].isFreePlayOnly = true;
        Level.Play.Begin(GameMode.FreePlay, sung);
        Level.Play.SetMode(GameMode.StoryMode);
        Level.PrepareListSong(catalogue);
        Assert.Equal(inStory, Level.Play.Song!.id);
        Level.Play.SetMode(GameMode.FreePlay);
        // The story list has no "free" and shows "plain" instead, but that must not overwrite the
        // song that was sung, even after the catalogue was prepared again.
        Assert.Equal(sung, Level.Play.Song!.id);
    }

    [Fact]
    public void PracticeStaysWithTheSongThatWasLost()
    {
        Catalogue("town/a: plain free lost").listSong[1].isFreePlayOnly = true;
        Level.Play.Begin(GameMode.StoryMode, "lost");
        // In the story list "lost" has index 1, where the free play list has "free", so carrying
        // the index over would practise the wrong song.
        Level.Play.SetMode(GameMode.PracticeFreePlay);
        Assert.Equal("lost", Level.Play.Repeat()!.id);
    }

    [Fact]
    public void AnEventCountsItsWeeksForItselfAlone()
    {
        Catalogue("town/a: a1", "town/b: b1 b2", "town/c: c1");
        Level.eventService.currentRegularEvent = new EventDataMaster
        {
            eventId = "spring",
            eventWeeksData = [new() { weekId = "c" }, new() { weekId = "b" }],
        };
        Level.LiveEvent.Enter();
        Assert.Equal("c1 b1 b2", ListedSongs);
        // The event numbers c as its week 0, while the same song in the catalogue keeps week 2;
        // the list of the event therefore can't share its numbers with the catalogue.
        Assert.Equal((0, 2), (Level.Songs.Listed[0].week, Level.Catalogue.Songs[3].week));
        Level.LiveEvent.Quit();
        Assert.Equal(("a1 b1 b2 c1", ""), (ListedSongs, Level.Play.EventId));
    }

    /// <summary>
    /// The text names a week, or "all" for the whole list, and then the songs to put there. An
    /// unknown week or a text without a colon changes nothing.
    /// </summary>
    [Theory]
    [InlineData("b:x y", "a1 x y c1")]
    [InlineData("all:c1 a1", "c1 a1")]
    [InlineData("nowhere:x", "a1 b1 b2 c1")]
    [InlineData("b1", "a1 b1 b2 c1")]
    public void AStageCanReplaceTheSongsOfAWeek(string text, string songs)
    {
        Catalogue("town/a: a1", "town/b: b1 b2", "town/c: c1", "town/d: x y");
        // Taking x and y out of the list leaves them in the catalogue, from which the replacement
        // has to fetch them.
        Level.Songs.Listed.RemoveRange(4, 2);
        // "b:x y" becomes "b:x,y,lost"; the unknown id at the end has to be passed over.
        Level.Songs.Replace(text.Replace(' ', ',') + (text.Contains(':') ? ",lost" : ""));
        Assert.Equal(songs, ListedSongs);
    }

    [Fact]
    public void RecommendsTheNextSongFirstAndNeverTheOneJustPlayedAlone()
    {
        Catalogue("town/a: a1 a2 a3", "town/b: b1 b2 b3 b4 b5 b6 b7 b8 b9");
        // Index 2 is a3, the last song of its week, so the next song comes from week b.
        Level.Play.Index = 2;
        var songs = Level.Songs.Recommend(Level.Songs.Listed[2]);
        Assert.Equal("b1", songs[0].id);
        Assert.Contains(Level.Songs.Listed[0], songs);
        Assert.True(songs.Count >= 10);
    }

    [Fact]
    public void ALaterLevelStateHandsOverItsCatalogueAndGoes()
    {
        // The first level state stays the one in use and takes over both catalogues before the
        // second is destroyed.
        Level.Catalogue.Main = null;
        var brought = new SongData { listSong = [new Song { id = "new" }] };
        var second = new GameObject("second").Add(
            new LevelController { Catalogue = { Main = brought, Event = brought } }
        );
        Assert.Same(Level, LevelController.ins);
        Assert.True(second.GameObject.IsDestroyed);
        Assert.Equal((brought, brought), (Level.Catalogue.Main, Level.Catalogue.Event));
    }
}
