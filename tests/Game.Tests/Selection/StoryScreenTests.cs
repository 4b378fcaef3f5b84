/*
 * Tests the story screen: the arrows and the road of weeks, the ratings, and the ways to open a
 * week by gems, adverts or progress. Most tests lay out a catalogue, set progress in Level.Story
 * and the current week in Level.Play, and only then open the screen, which builds itself from
 * both. Weeks are counted from 0 in the order of the catalogue.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Selection;

public sealed class StoryScreenTests : MenuTest
{
    private const GameMode Story = GameMode.StoryMode;

    /// <summary>
    /// Writes the visible cells of the road as text, with "!" after the chosen week and "?" after
    /// one whose lock can be seen. A lock is hidden by its transparency, so its alpha is what
    /// counts.
    /// </summary>
    private static string Road =>
        string.Join(
            ' ',
            WeekProgressionUI
                .ins!.weekContainer!.Children.Select(cell => cell.Get<WeekProgressionItem>()!)
                .Where(cell => cell.GameObject.IsActive)
                .Select(cell =>
                    cell.weekId
                    + (cell.isSelected ? "!" : "")
                    + (cell.lockIcon!.color.Alpha > 0 ? "?" : "")
                )
        );

    [Fact]
    public void TheArrowsGoRoundAllWeeks()
    {
        Catalogue("t/a: a", "t/b: b", "u/c: c");
        Open(ModeSelectSubScreen.StoryMode);
        // Going back from week 0 leads to the last of the three, and going on from there leads to
        // 0 again.
        WeekSelect.ins!.PrevWeek();
        Assert.Equal(2, Level.Play.Week);
        WeekSelect.ins!.NextWeek();
        Assert.Equal(0, Level.Play.Week);
    }

    [Fact]
    public void TheRoadBeginsWithTheCurrentWeekAndFollowsWhoGoesBack()
    {
        // Fourteen weeks with one song each, more than the ten cells that the road shows.
        Catalogue([.. "abcdefghijklmn".Select(week => $"{week}/{week}: {week}1")]);
        Level.Story.Open(0, Story);
        Level.Play.Week = 1;
        Open(ModeSelectSubScreen.StoryMode);
        // The road starts at week 1, not 0. Only week a was opened, so even the chosen b carries a
        // lock.
        Assert.Equal("b!? c? d? e? f? g? h? i? j? k?", Road);
        WeekSelect.ins!.NextWeek();
        // The next week is already on the road, so only the mark moves.
        Assert.Equal("b? c!? d? e? f? g? h? i? j? k?", Road);
        Level.Play.Week = 1;
        WeekSelect.ins!.PrevWeek();
        Play();
        // Week a was not on the road, so the road is laid again from there. It is the only one
        // without a lock.
        Assert.Equal("a! b? c? d? e? f? g? h? i? j?", Road);
    }

    [Fact]
    public void ASongShowsItsRatingOfTheChosenDifficulty()
    {
        Catalogue("t/a: a");
        Level.Story.Open(0, Story);
        LocalProgressStore.SetRatingIfHigher("a", GameDifficulty.hard, 3, Story);
        Open(ModeSelectSubScreen.StoryMode);
        var rating = Find<WeekTrack>().rating!.GameObject;
        // The rating was stored for hard, which is not the difficulty chosen at first, so nothing
        // is shown until NextMode reaches it.
        Assert.False(rating.IsActive);
        Menu.selectMode!.NextMode();
        Assert.True(rating.IsActive);
    }

    /// <summary>A song of free play can belong to an older week, or to one that is still locked.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void TheMenuLeadsToWhereTheStoryGotTo(int weekOfFreePlay)
    {
        Catalogue("t/a: a", "t/b: b", "u/c: c", "u/d: d");
        Level.Story.Open(2, Story);
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(2);
        // Set after the scene has loaded, as a song of free play would leave it. The story button
        // has to replace it with 2, the week that was opened.
        Level.Play.Week = weekOfFreePlay;
        Menu.OnClickStoryMode();
        Play(2);
        Assert.Equal(2, Level.Play.Week);
    }

    [Fact]
    public void OnlyWaysToOpenWeeksAreLit()
    {
        Catalogue("t/a: a", "t/b: b", "u/c: c");
        Level.Story.Open(2, Story);
        // The road begins with the current week, so the first way on it leads from week 1 to week
        // 2.
        Level.Play.Week = 1;
        Open(ModeSelectSubScreen.StoryMode);
        Play(5);
        Assert.Equal(WeekProgressionItem.ReachableColor, ColorOfTheFirstWay());
        // Progress is kept for each mode. Week 2 is open in the story but not with rising notes,
        // so the same way is now unlit.
        Open(ModeSelectSubScreen.StoryModeNoteUp);
        Assert.Equal(WeekProgressionItem.LockedColor, ColorOfTheFirstWay());

        static SkiaSharp.SKColorF ColorOfTheFirstWay() =>
            WeekProgressionUI
                .ins!.weekContainer!.AllInChildren<WeekProgressionItem>()[0]
                .linePaths[0]
                .GameObject.InChildren<Graphic>()!
                .color;
    }

    [Theory]
    [InlineData(true, 3, true)]
    [InlineData(false, 4, false)]
    public void GemsOpenAWeekOnceAndOnlyIfItCanBePlayed(bool isThere, int left, bool isOpen)
    {
        // The second song is the only one of week 1. If it is not in the build, the week cannot be
        // played, so no gem may be taken.
        Catalogue("t/a: a", "u/b: b").listSong[1].isIncludeInBuild = isThere;
        GameConfig.NUM_GEM_UNLOCK_WEEK = 1;
        LocalProgressStore.SetPlayerGem(4);
        Level.Play.Week = 1;
        Open(ModeSelectSubScreen.StoryMode);
        Seller.Ask(Menu.OnClickTryWeekWithGem);
        // Asks again before the song has come. Of four gems at a price of one, three must be left,
        // not two.
        Menu.OnClickTryWeekWithGem();
        Level.Play.Week = 0; // The player turns the page while the song comes.
        // For the week that cannot be played this runs until it gives up, and the scene is still
        // the menu.
        WaitForTheSong();
        Assert.Equal(
            (left, isOpen),
            (LocalProgressStore.GetPlayerGem(), Level.Story.IsOpen(Story, 1))
        );
        Assert.Equal(isOpen, Scene == SceneController.SCENE_GAME);
    }

    [Fact]
    public void AWeekStaysClosedWhenTheAdvertIsSkipped()
    {
        Catalogue("t/a: a", "u/b: b");
        Level.Play.Week = 1;
        Open(ModeSelectSubScreen.StoryMode);
        Menu.OnClickTryWeekWithAds();
        Adverts.Skip(World);
        Play(200);
        // The menu must also stop loading, or the player could not choose anything else.
        Assert.Equal((false, false), (Level.Story.IsOpen(Story, 1), Menu.isLoading));
    }

    [Fact]
    public void RisingNotesOpenWithTheSecondWeek()
    {
        Catalogue("t/a: a", "u/b: b");
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(2);
        Press("Notes up");
        // With only the first week to play, the button is there but leads nowhere.
        Assert.Equal("", Menu.currentSubScene);
        Level.Story.Open(1, Story);
        // The menu is loaded again after the progress has changed, and the same button now opens
        // its screen.
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(2);
        Press("Notes up");
        Assert.Equal("StoryModeNoteUp", Menu.currentSubScene);
    }

    [Fact]
    public void AWeekWithoutSongsForTheModeIsNotOffered()
    {
        Catalogue("t/a: a", "u/b: b");
        foreach (var song in Level.Catalogue.Songs)
            song.hasNoteUpMode = song.id == "a";
        Open(ModeSelectSubScreen.StoryModeNoteUp);
        var weeks = WeekSelect.ins!;
        weeks.SelectWeek(1);
        // Such a week shows neither a lock nor a start button, since opening it would be of no
        // use. FindWeeks leaves it out, so one week is counted.
        Assert.Equal(
            (false, false, 1),
            (weeks.gLockWeek!.IsActive, weeks.gStartGame!.IsActive, Level.Songs.FindWeeks().Count)
        );
        // Goes round from the last week to week 0, which has a song and can be started.
        weeks.NextWeek();
        Assert.True(weeks.gStartGame.IsActive);
    }

    [Fact]
    public void PicksAWeekByItsNameAndTellsOfEachOnce()
    {
        Catalogue("t/a: a", "t/b: b", "u/c: c");
        var control = new GameObject("weeks").Add<DropDown>();
        var weeks = control.GameObject.Add(new WeekDropdown { dropdown = control });
        var told = new List<int>();
        weeks.OnValueChangedEvent += told.Add;
        weeks.Show(2);
        // The options begin with the second week, yet GetCurrentWeek answers with the index in the
        // catalogue: C is the second option but week 2.
        Assert.Equal(("B C", 2), (string.Join(' ', control.options), weeks.GetCurrentWeek()));
        // There is nothing after week 2, so this changes nothing. The first step back tells of
        // week 1, and the second finds no earlier option and is silent.
        weeks.NextWeek();
        weeks.PreviousWeek();
        weeks.PreviousWeek();
        // A week that does not exist is ignored, and the choice stays at 1.
        weeks.Show(9);
        Assert.Equal(("1", 1), (string.Join(' ', told), weeks.GetCurrentWeek()));
    }

    /// <summary>
    /// Looks through the whole world for the first button whose object has this name, and throws if
    /// there is none.
    /// </summary>
    private void Press(string name) =>
        World.FindAll<Button>().First(button => button.GameObject.Name == name).Press();
}
