/*
 * Checks how the story moves through its weeks: which week a finished one opens, what it pays, and
 * which scores are kept. A test describes a catalogue as texts such as "town/a: a1 a2", meaning
 * pack town, week a and its songs, and then drives the shared Level through Begin, GoOn and
 * Repeat. Weeks are named by their index in that catalogue. Play holds the position in the story,
 * Story the open weeks and Score the points, so the order of the calls within a test matters.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class StoryTests : LevelTest
{
    private const GameMode Story = GameMode.StoryMode;

    [Fact]
    public void LeavingAWeekOpensWhatFollowsIt()
    {
        Catalogue("town/a: a1 a2", "lake/b: b1");
        Assert.False(Level.Story.IsOpen(Story, 1));
        // An empty song id starts at the week's first song, as the a2 that follows shows.
        Level.Play.Begin(Story, "");
        Assert.False(Level.Play.EndsWeek);
        Assert.Equal("a2", Level.Play.GoOn()!.id);
        Assert.True(Level.Play.EndsWeek);
        // Reaching the last song is not enough. Week 1 opens with the GoOn that leaves a2, and for
        // the mode being played, not for its note-up twin.
        Assert.False(Level.Story.IsOpen(Story, 1));
        Assert.Equal("b1", Level.Play.GoOn()!.id);
        Assert.True(Level.Story.IsOpen(Story, 1));
        Assert.False(Level.Story.IsOpen(GameMode.StoryModeNoteUp, 1));
        // Nothing follows b1, so GoOn hands out the same song again instead of null.
        Assert.Equal("b1", Level.Play.GoOn()!.id);
    }

    /// <summary>It may come while the songs of something else are listed.</summary>
    [Fact]
    public void EachNewCatalogueOpensAWeekForTheStoryToBeginWith()
    {
        var catalogue = Catalogue("town/a: a1", "lake/b: b1", "hill/c: c1");
        Assert.True(Level.Story.IsOpen(Story, 0));
        catalogue.listSong[0].isFreePlayOnly = true;
        catalogue.listSong[1].hasNoteUpMode = false;
        // The mode is changed before the catalogue is prepared again, so the story's weeks must be
        // found without relying on the songs listed at that moment.
        Level.Play.SetMode(GameMode.CharacterTest);
        Level.PrepareListSong(catalogue);
        // Week 0 is for free play alone, so the story starts at 1. Week 1 lacks the note-up mode,
        // so there the start moves on to 2.
        Assert.Equal(1, Level.Story.FindLastOpen(Story));
        Assert.Equal(2, Level.Story.FindLastOpen(GameMode.StoryModeNoteUp));
    }

    /// <summary>
    /// Week a names c and d as its successors, in a different order in each of its two lists. The
    /// story goes on with c, the first in nextWeeksIdCanUnlock, while c and d both open. Week b,
    /// the neighbour in the catalogue, stays closed.
    /// </summary>
    [Fact]
    public void ABranchLeadsToItsFirstWeekAndOpensAll()
    {
        var catalogue = Catalogue("town/a: a1", "lake/b: b1", "hill/c: c1", "moor/d: d1");
        catalogue.weeksRelationships =
        [
            new()
            {
                weekId = "a",
                nextWeeksId = ["d", "c"],
                nextWeeksIdCanUnlock = ["c", "d"],
            },
            new() { weekId = "b" },
        ];
        Level.PrepareListSong(catalogue);
        Assert.Equal([2, 3], Level.Story.GetNext(0));
        Assert.Equal("c", LevelController.GetNextWeekIdCanUnlock(0));
        // A relationship without successors gives an empty id, not null.
        Assert.Equal("", LevelController.GetNextWeekId(1));
        Level.Play.Begin(Story, "a1");
        Assert.Equal([2, 3], ClearedWeek.Settle(Level).Opened);
        Assert.Equal("c1", Level.Play.GoOn()!.id);
        Assert.Equal(
            [true, false, true, true],
            Enumerable.Range(0, 4).Select(week => Level.Story.IsOpen(Story, week))
        );
    }

    /// <summary>
    /// A week on trial has no successor even though the catalogue lists one: GoOn returns null
    /// after a1, and week b stays closed.
    /// </summary>
    [Fact]
    public void ATriedWeekEndsWithItsLastSongAndOpensNothing()
    {
        Catalogue("town/a: a1", "lake/b: b1");
        Level.Play.Begin(Story, "a1", isTryWeek: true);
        Assert.Null(Level.Play.GoOn());
        Assert.False(Level.Story.IsOpen(Story, 1));
    }

    /// <summary>
    /// Week 0 is open as the start of the story. Week 2 is open because it is the first of the
    /// three in town; lake has just two, so its second week gains nothing.
    /// </summary>
    [Fact]
    public void OnlyAPackOfThreeWeeksIsOpenFromItsFirst()
    {
        Catalogue("lake/b: b1", "lake/c: c1", "town/d: d1", "town/e: e1", "town/f: f1");
        Assert.Equal(
            [true, false, true, false, false],
            Enumerable.Range(0, 5).Select(week => Level.Story.IsOpen(Story, week))
        );
        Assert.Equal(2, Level.Story.FindLastOpen(Story));
    }

    [Fact]
    public void TheStoryEndsBeforeSongsForFreePlayAlone()
    {
        var catalogue = Catalogue("town/a: a1", "lake/b: b1");
        Level.Story.Open(1, Story);
        // The flag is set after week 1 was opened, so being open does not suffice: FindLastOpen
        // passes over it and falls back to 0.
        catalogue.listSong[1].isFreePlayOnly = true;
        Assert.Equal(0, Level.Story.FindLastOpen(Story));
    }

    [Fact]
    public void TheTutorialDoesNotSpeakForItsWeek()
    {
        var catalogue = Catalogue("town/a: tutorial a1", "lake/b: b1", "hill/c: c1");
        catalogue.listSong[0].singer = "Nell";
        // The tutorial is the first song of week a and now has another singer, yet the week keeps
        // the name A. The list of singers does include Nell.
        Assert.Equal("A", Level.GetWeekInfos()[0].weekName);
        Assert.Equal("Nell B", string.Join(' ', Level.Songs.GetSingers()));
    }

    [Theory]
    [InlineData(GameDifficulty.hard, -1, 60)]
    [InlineData(GameDifficulty.easy, 7, 26)]
    public void AClearedWeekPaysAtOnceAndOnceHoweverOftenItsLastSongIsReplayed(
        GameDifficulty difficulty,
        int bonus,
        int coins
    )
    {
        var catalogue = Catalogue("town/a: a1 a2 a3");
        catalogue.listSong[0].numCoinBonusEasy = bonus;
        Level.Play.ChooseDifficulty(difficulty);
        // Starting at a3, the last of three songs, lets the week be settled after a single score.
        Level.Play.Begin(Story, "a3");
        Level.Score.Add(50, skipStoring: false);
        int before = LocalProgressStore.GetPlayerCoin();
        var cleared = ClearedWeek.Settle(Level);
        Assert.Equal((50, coins), (cleared.Score, cleared.Coins));
        Assert.Equal(before + coins, LocalProgressStore.GetPlayerCoin());

        // Repeat takes the score of the last play back out, and reads it from here. Without this
        // line the 50 would still be counted beside the 70.
        DataTransaction.Instance.songScore = 50;
        Level.Play.Repeat();
        Level.Score.Add(70, skipStoring: false);
        cleared = ClearedWeek.Settle(Level);
        // The replay replaces the score but pays 0, because this run of the week has been paid
        // already.
        Assert.Equal((70, 0), (cleared.Score, cleared.Coins));
        Level.WeekBonus.LeaveWeek();
        Assert.Equal((before + coins, 0), (LocalProgressStore.GetPlayerCoin(), Level.Score.OfWeek));
        // LeaveWeek ended that run, so a fresh one earns the full bonus again.
        Level.Play.Begin(Story, "a3");
        Assert.Equal(coins, ClearedWeek.Settle(Level).Coins);
    }

    [Fact]
    public void ScoresAreKeptForTheRunTheWeekAndTheSong()
    {
        Catalogue("town/a: a1 a2", "lake/b: b1");
        Level.Play.Begin(Story, "a1");
        // The scores fall on a1, a2 and b1 in turn. Week a therefore ends with 1000 + 500 = 1500,
        // week b holds 700, and the run has 2200.
        foreach (int score in new[] { 1000, 500, 700 })
        {
            Level.Score.Add(score, skipStoring: false);
            Level.Play.GoOn();
        }
        Assert.Equal((2200, 700), (Level.Score.Total, Level.Score.OfWeek));
        Assert.Equal(2200, Level.Score.GetBest(300, "a1"));
        // A week's best is stored under the story mode with the prefix "week-", a single song's
        // best under free play with its bare id.
        Assert.Equal(1500, LocalProgressStore.GetHighScore(Story, "week-a"));
        Assert.Equal(500, LocalProgressStore.GetHighScore(GameMode.FreePlay, "a2"));

        DataTransaction.Instance.songScore = 700;
        Level.Play.Repeat();
        // Repeating b1 removes its 700 from both sums: 2200 becomes 1500 for the run, and 700
        // becomes 0 for the week.
        Assert.Equal((1500, 0), (Level.Score.Total, Level.Score.OfWeek));
    }

    /// <summary>
    /// Five weeks need four entries. Numbers 1 and 2 come from the table, while 3 and 4 continue
    /// its steps of 100 trophies and 50 coins. The entry numbered 9 lies beyond the weeks and
    /// neither appears nor bends the steps.
    /// </summary>
    [Fact]
    public void BattlesGoOnBeyondTheTableOfWeeks()
    {
        Catalogue("t/a: a", "t/b: b", "t/c: c", "t/d: d", "t/e: e");
        UnlockWeek[] table =
        [
            new()
            {
                number = 1,
                trophy = 100,
                coin = 50,
            },
            new()
            {
                number = 2,
                trophy = 200,
                coin = 100,
            },
            new()
            {
                number = 9,
                trophy = 900,
                coin = 900,
            },
        ];
        Assert.Equal(
            "1:100:50 2:200:100 3:300:150 4:400:200",
            string.Join(
                ' ',
                Level.Songs.Complete(table).Select(w => $"{w.number}:{w.trophy}:{w.coin}")
            )
        );
    }
}
