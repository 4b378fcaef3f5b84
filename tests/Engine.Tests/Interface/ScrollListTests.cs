/*
 * Checks a list that shows thousands of rows with a handful of cells. Rows is its source: it tells
 * the number and height of the rows, takes cells from the list and remembers which ones it was
 * given. With 90 units a row and a spacing of 10, a row takes 100 units and the view of 1000 holds
 * ten. The constructor runs one frame, so the tests start with a list that is already filled.
 */
using Lanternfall.Engine.Interface;

namespace Lanternfall.Engine.Tests.Interface;

public class ScrollListTests : IDisposable
{
    private readonly Desk desk = new();
    private readonly Rows rows;
    private readonly ScrollList list;

    public ScrollListTests()
    {
        var template = desk.World.Scenes.MakeTemplate("row", row => row.Add<RowCell>());
        rows = new Rows { Template = template.Get<RowCell>()!, Count = 2000 };
        list = desk.Add(new ScrollList { spacing = 10, Source = rows }, 0, 0, 500, 1000);
        desk.Run();
    }

    public void Dispose() => desk.Dispose();

    [Fact]
    public void ShowsTwoThousandRowsWithADozenCells()
    {
        for (int row = 0; row < 2000; row += 7)
        {
            list.JumpTo(row);
            // The last ten rows fill the view, so no row after 1990 can come first; a jump to 1995
            // stops there. The cells are sorted below because their order in the list need not be
            // that of the rows.
            Assert.Equal(Math.Min(row, 1990), list.FirstVisibleRow);
            Assert.Equal(
                Enumerable.Range(list.FirstVisibleRow, list.Cells.Count),
                list.Cells.Select(cell => cell.Row).Order()
            );
        }
        Assert.InRange(rows.Made, 10, 12);
    }

    [Fact]
    public void AllocatesNothingWhileItScrolls()
    {
        desk.Put(250, 100);
        desk.Drag(0, 800, frames: 8);
        desk.Lift();
        // What the first frames of scrolling need is allocated before the measurement starts. The
        // list must still be moving afterwards, which the last check confirms, or the zero would
        // prove nothing.
        desk.Run(20);
        var before = (Row: list.FirstVisibleRow, Memory: GC.GetAllocatedBytesForCurrentThread());

        desk.Run(30);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before.Memory);
        Assert.True(list.FirstVisibleRow > before.Row);
    }

    /// <summary>As an advert does, which hides the banner below the list meanwhile.</summary>
    [Fact]
    public void WhoWasAtTheEndIsThereAgainWhenTheListHasBecomeShorter()
    {
        list.Position = list.Range;
        desk.Run();
        // A view that is 100 taller leaves 100 less to scroll, so the end moves both when the
        // height grows and when it shrinks back.
        foreach (int height in new[] { 1100, 1000 })
        {
            list.Rectangle.Height = height;
            desk.Run(100);
            Assert.Equal(list.Range.Y, list.Position.Y, 0.5f);
        }
    }

    /// <summary>Whoever has come to a row by the keys would be on another one otherwise.</summary>
    [Fact]
    public void ARowKeepsItsCellWhenAllIsReadAnew()
    {
        var before = list.Cells.ToDictionary(cell => cell.Row);
        list.Reload(keepPosition: true);
        Assert.All(list.Cells, cell => Assert.Same(before[cell.Row], cell));
    }

    [Fact]
    public void KeepsItsPlaceWhenAskedToAndGoesNoFurtherThanItsRows()
    {
        list.JumpTo(500);
        rows.Count = 1000;
        list.Reload(keepPosition: true);
        Assert.Equal(500, list.FirstVisibleRow);

        // Twenty rows are too few for row 500, so the list moves to its new end: 0 is the bottom
        // and 1 the top.
        rows.Count = 20;
        list.Reload(keepPosition: true);
        Assert.Equal(0, list.NormalizedPosition.Y);
        Assert.Contains(list.Cells, cell => cell.Row == 19);

        list.Reload();
        Assert.Equal((0, 1), (list.FirstVisibleRow, list.NormalizedPosition.Y));

        rows.Count = 0;
        list.Reload();
        Assert.Empty(list.Cells);
    }

    [Fact]
    public void TellsWhenItMovesAndWhenItHasStopped()
    {
        var heard = new List<bool>();
        list.Moving.Add(heard.Add);

        list.JumpTo(100, seconds: 0.5f);
        desk.Run(40);
        Assert.Equal(100, list.FirstVisibleRow);

        desk.Put(250, 500);
        desk.Drag(0, -400);
        desk.Lift();
        desk.Run(600);

        Assert.Equal([true, false, true, false], heard);
        // The drag alone goes back four rows, from 100 to 96, and the swing after it carries the
        // list further.
        Assert.InRange(list.FirstVisibleRow, 60, 97);
    }

    private class RowCell : ListCell;

    private class Rows : IListSource
    {
        /// <summary>
        /// A cell that is used again is the same object, so the set counts the cells made and not
        /// the times one was taken.
        /// </summary>
        private readonly HashSet<ListCell> made = [];
        public required RowCell Template { get; init; }
        public int Count { get; set; }
        public int Made => made.Count;

        public int GetNumberOfCells(ScrollList list) => Count;

        public float GetCellViewSize(ScrollList list, int row) => 90;

        public ListCell GetCellView(ScrollList list, int row, int cell)
        {
            var taken = list.TakeCell(Template);
            made.Add(taken);
            return taken;
        }
    }
}
