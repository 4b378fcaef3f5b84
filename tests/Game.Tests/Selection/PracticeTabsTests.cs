/*
 * Tests the tabs above the practice song list. Each test lays out packs, opens the screen and
 * presses tabs by name, then compares three lines of text: the names of all tabs, the lit ones and
 * the ids of the songs shown. Those are read from the live scene on every use, so they stay right
 * after the menu is rebuilt.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class PracticeTabsTests : MenuTest
{
    /// <summary>
    /// Looked up each time, as a stored one would belong to the old scene after a second Open.
    /// </summary>
    private PracticeFreePlayTabHeaderController Strip =>
        Find<PracticeFreePlayTabHeaderController>();

    private List<FreePlayTabHeader> Tabs => Strip.GameObject.AllInChildren<FreePlayTabHeader>();

    private string Names => string.Join(' ', Tabs.Select(tab => tab.text!.Text));

    private string Lit =>
        string.Join(' ', Tabs.FindAll(tab => tab.active).Select(tab => tab.text!.Text));

    private string Songs =>
        string.Join(' ', Strip.listSongController.Shown.Select(song => song.id));

    [Fact]
    public void APackIsNamedAfterItsFirstOpenWeekAndOpensWhole()
    {
        Catalogue("hill/a: a0", "hill/b: b0 b1", "lake/c: c0").listNewSongsID = ["c0"];
        // Closes week a, so b is the first open week of the hill pack and gives it its name. No
        // week of the lake pack is opened here, and it gets no tab.
        Level.Story.SetOpen(GameMode.StoryMode, 0, 0);
        Level.Story.Open(Level.Catalogue.GetWeek("b"), GameMode.StoryMode);
        Open(ModeSelectSubScreen.PracticeFreePlay);
        Assert.Equal(("All New Favorite B", "All"), (Names, Lit));

        Press("B");

        // The pack opens whole: a0 is listed although its week is closed.
        Assert.Equal(("a0 b0 b1", "B"), (Songs, Lit));
    }

    [Fact]
    public void TheLitTabIsThatOfTheListWheneverThePlayerComesBack()
    {
        Catalogue("hill/a: a0", "lake/b: b0");
        Open(ModeSelectSubScreen.PracticeFreePlay);
        // No new songs are listed in this catalogue, so there is no tab for them.
        Assert.Equal("All Favorite A", Names);
        Press("Favorite");
        Assert.Equal(("", "Favorite"), (Songs, Lit));

        // Changes the sub screen within the same scene, where the tabs must neither double nor
        // lose their light.
        Menu.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
        Play(2);
        Menu.OpenSubScreen(nameof(ModeSelectSubScreen.PracticeFreePlay));
        Play(2);
        Assert.Equal(("", "Favorite", "All Favorite A"), (Songs, Lit, Names));

        // A new scene builds its tabs anew.
        Open(ModeSelectSubScreen.PracticeFreePlay);
        Assert.Equal(("", "Favorite"), (Songs, Lit));
    }

    [Fact]
    public void ATabEndsTheSearch()
    {
        Catalogue("hill/a: a0 a1");
        Open(ModeSelectSubScreen.PracticeFreePlay);
        Strip.gSearchBox.Value = "a1";
        Assert.Equal("a1", Songs);
        // All is pressed after a search, and has to empty the search box as well as bring back the
        // full list.
        Press("All");
        Assert.Equal(("a0 a1", ""), (Songs, Strip.gSearchBox.Value));
    }

    /// <summary>
    /// Single fails the test if two tabs share a name, so a doubled strip is noticed here too.
    /// </summary>
    private void Press(string name) =>
        Tabs.Single(tab => tab.text!.Text == name).Get<Button>()!.Press();
}
