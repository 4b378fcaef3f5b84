/*
 * Checks that the list of note looks shows several things per row in a wide window and one in a
 * tall window, also after changing back. One driver runs through the three sizes, and the list is
 * read after a short wait each time.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class StripOrGridTests : IDisposable
{
    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public void Dispose() => driver.Dispose();

    /// <summary>
    /// Looked up anew at each use, so a resize cannot leave the test with an old list.
    /// </summary>
    private ListNoteSelect List => driver.World.FindFirst<ListNoteSelect>()!;

    /// <summary>How many things stand beside each other in a row that is seen.</summary>
    private int InRow => ((CharacterSelectCellMulti)List.scroller!.Cells[0]).cells.Count;

    [Fact]
    public void ThingsStandInRowsOnlyWhereTheStageIsBesideThem()
    {
        driver.Wait(1);
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(1);
        LevelController.ins!.Wish.AskFor(SkinKinds.Notes.Way);
        ModeSelectController.ins!.OnClickLooks();
        driver.Wait(2);
        Assert.Equal(StripOrGrid.Columns, InRow);
        // A grid has no room to scroll sideways; the strip below must have some, so X tells the
        // two layouts apart.
        Assert.Equal(0, List.scroller!.Range.X);

        driver.Resize(540, 960);
        // The cells are read only after the layout has had time to follow the new size.
        driver.Wait(0.5);
        Assert.Equal(1, InRow);
        Assert.True(List.scroller.Range.X > 0);

        driver.Resize(1280, 720);
        driver.Wait(0.5);
        Assert.Equal(StripOrGrid.Columns, InRow);
    }
}
