/*
 * Tests the list of weeks, in which a pack is a head row that unfolds into its other weeks. The
 * constructor shows the list in a scene of its own, beside a LevelController that supplies the
 * catalogue. Tests click weeks through Click and compare Rows, a line of text with the visible ids
 * and the chosen one in brackets.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class ModListTests : GameTest
{
    private readonly ModListUI list;
    private readonly LevelController level;

    public ModListTests()
    {
        level = new GameObject("level").Add<LevelController>();
        World.Scenes.Define(new("Packs", _ => ModListScreen.Build(() => { }).SetActive(true)));
        World.Scenes.Load("Packs");
        // Has to come before the steps that follow, or the level would go with the scene it was
        // made in.
        level.GameObject.KeepAcrossScenes();
        Play(3);
        list = ModListUI.ins!;
    }

    /// <summary>The ids of the weeks, from the top down; the chosen one in brackets.</summary>
    private string Rows
    {
        get
        {
            // Gives the list time to finish folding and scrolling before its cells are read.
            Play(60);
            return string.Join(
                ' ',
                list.scroller!.Cells.OrderBy(cell => cell.Row)
                    .Cast<ModRow>()
                    .Select(row => row.isSelected ? $"[{row.weekId}]" : row.weekId)
            );
        }
    }

    [Fact]
    public void APackOpensAndClosesAroundTheChosenWeek()
    {
        Assert.Equal("[market] harbour garden depot gate", Rows);

        Click("garden");
        Assert.Equal("market harbour [garden] depot gate", Rows);
        // The first click on the head only chooses it and leaves the pack open. The second finds
        // it already chosen and folds the pack.
        Click("market");
        Assert.Equal("[market] harbour garden depot gate", Rows);
        Click("market");
        Assert.Equal("[market] depot gate", Rows);
    }

    [Theory]
    [InlineData("harbour depot", false)]
    [InlineData("garden depot", true)]
    public void TheCordsOfAWeekGoTheWayOfTheFirst(string next, bool areBent)
    {
        // Changed after the list was built, so the choice goes to harbour and back to have the
        // cords of market drawn with the new links.
        level.Catalogue.WeekLinks[0].nextWeeksId = next.Split(' ');
        Click("harbour");
        Click("market");
        Play();
        var chosen = list.scroller!.Cells.Cast<ModRow>().Single(row => row.isSelected);
        var cords = chosen.cords!.AllInChildren<Painting>();
        // Harbour is the row right below market, so the cords run straight. Garden is one row
        // further down, so both bend, including the one to depot.
        Assert.Equal([areBent, areBent], cords.Select(cord => ((WeekCord)cord.Artwork!).IsBent));
    }

    [Fact]
    public void AWeekThatIsChosenElsewhereComesIntoSight()
    {
        // Market is chosen from the start, so this click folds its pack. Choosing theatre then
        // unfolds the pack of depot and leaves market folded.
        Click("market");
        list.OnSelectWeekItem(level.Catalogue.GetWeek("theatre"));

        Assert.Equal("market depot [theatre] gate", Rows);
    }

    [Fact]
    public void ASearchFindsTheWeeksOfSongs()
    {
        list.searchInputField!.Value = "TWIN";
        // A hit stands alone, without depot, the head of its pack.
        Assert.Equal("theatre", Rows);
        Click("theatre");
        Assert.Equal("[theatre]", Rows);

        list.searchInputField.Value = "no such song";
        Assert.Equal("", Rows);
        Assert.True(list.requestSongButton!.IsActive);

        list.searchInputField.Value = "";
        // Theatre is still chosen, but the packs come back folded, so no row is in brackets.
        Assert.Equal("market depot gate", Rows);
        Assert.False(list.requestSongButton.IsActive);
    }

    [Fact]
    public void WhoComesBackFindsAllPacksAgain()
    {
        list.searchInputField!.Value = "harbour";
        var canvas = list.GameObject.Parent!;
        // Hiding and showing the canvas stands for leaving the screen. Coming back empties the
        // search and unfolds the pack of the chosen week.
        canvas.SetActive(false);
        canvas.SetActive(true);

        Assert.Equal("", list.searchInputField.Value);
        Assert.Equal("[market] harbour garden depot gate", Rows);
    }

    private void Click(string week) => list.OnClickWeekItem(level.Catalogue.GetWeek(week));
}
