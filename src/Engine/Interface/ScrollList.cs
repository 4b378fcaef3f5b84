using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// A list of any length with only as many cells as are seen: a cell that leaves on one side comes back with another row on
/// the other.
/// </summary>
public sealed class ScrollList : ScrollArea
{
    private const int MostMadeAFrame = 2;

    private readonly List<ListCell> cells = [];
    private readonly List<ListCell> spare = [];
    private readonly List<float> ends = [];
    private IListSource? source;
    private Vector2 shownSize;
    private bool isStale;

    /// <summary>Between two rows.</summary>
    public float spacing;

    /// <summary>Kept free around the rows.</summary>
    public Margins padding;

    /// <summary>What it shows. A new source is read in the coming frame, or at once by <see cref="Reload"/>.</summary>
    public IListSource? Source
    {
        get => source;
        set
        {
            source = value;
            isStale = true;
        }
    }

    public int RowCount => ends.Count;

    /// <summary>The cells that are seen, in no order.</summary>
    public IReadOnlyList<ListCell> Cells => cells;

    /// <summary>The first row of which anything is seen.</summary>
    public int FirstVisibleRow => RowAt(Along(Position));

    /// <summary>Asks the source for everything again.</summary>
    /// <param name="keepPosition">Otherwise it goes back to its beginning.</param>
    public void Reload(bool keepPosition = false)
    {
        isStale = false;
        Measure();
        // The last is taken first: a row keeps its cell, and with it the keys that have come there.
        spare.AddRange(cells.OrderByDescending(cell => cell.Row));
        cells.Clear();
        Position = keepPosition ? Position : default;
        ShowRows();
    }

    /// <summary>Lets the visible cells show their rows anew.</summary>
    public void RefreshVisible()
    {
        foreach (var cell in cells.ToArray())
            Guard.Run(static cell => cell.RefreshCellView(), cell);
    }

    /// <summary>Destroys the cells that wait for another row.</summary>
    public void ClearSpareCells()
    {
        foreach (var cell in spare)
            cell.GameObject.Destroy();
        spare.Clear();
    }

    /// <summary>Brings a row to the beginning of the view, as far as the rows behind it let it.</summary>
    /// <param name="seconds">Of real time; 0 for at once.</param>
    public void JumpTo(int row, float seconds = 0)
    {
        if (isStale)
            Reload();
        // As far from the edge as the first one is.
        ScrollTo(
            new Vector2(row <= 0 ? 0 : Start(Math.Min(row, RowCount - 1)) - Start(0)),
            seconds
        );
    }

    /// <summary>A cell made like the template, used before if there is one.</summary>
    public T TakeCell<T>(T template)
        where T : ListCell
    {
        for (int i = spare.Count - 1; i >= 0; i--)
            if (spare[i].Template == template)
            {
                var used = (T)spare[i];
                spare.RemoveAt(i);
                return used;
            }
        return Make(template);
    }

    /// <summary>
    /// A routine that makes as many cells as can be seen at once, a few in each frame. All together would be felt when the
    /// list appears.
    /// </summary>
    /// <param name="size">Of a row.</param>
    public IEnumerator MakeAhead(ListCell template, float size)
    {
        if (!World.IsWatched)
            yield break;
        int missing = (int)(Along(Rectangle.Size) / (size + spacing)) + 2;
        missing -= cells.Concat(spare).Count(cell => cell.Template == template);
        for (int made = 1; made <= missing; made++)
        {
            var cell = Make(template);
            cell.GameObject.SetActive(false);
            spare.Add(cell);
            if (made % MostMadeAFrame == 0)
                yield return Wait.NextFrame;
        }
    }

    protected internal override void OnFrame()
    {
        base.OnFrame();
        if (isStale)
            Reload();
        else if (shownSize != Rectangle.Size)
            ShowRows();
    }

    private protected override Margins Edges => padding;

    private protected override void OnMoved() => ShowRows();

    private T Make<T>(T template)
        where T : ListCell
    {
        var made = template.GameObject.Copy(Content.GameObject).Get<T>()!;
        made.Template = template;
        return made;
    }

    private float Along(Vector2 size) => isHorizontal ? size.X : size.Y;

    private float Start(int row) =>
        row > 0 ? ends[row - 1] + spacing
        : isHorizontal ? padding.Left
        : padding.Top;

    /// <summary>The first row that ends behind a place.</summary>
    private int RowAt(float place)
    {
        int row = ends.BinarySearch(place);
        return Math.Clamp(row < 0 ? ~row : row + 1, 0, Math.Max(0, RowCount - 1));
    }

    private void Measure()
    {
        ends.Clear();
        int count = source?.GetNumberOfCells(this) ?? 0;
        for (int row = 0; row < count; row++)
            ends.Add(Start(row) + source!.GetCellViewSize(this, row));
        float length = count == 0 ? 0 : ends[^1] + (isHorizontal ? padding.Right : padding.Bottom);
        Content.SizeOffset = isHorizontal ? new Vector2(length, 0) : new Vector2(0, length);
    }

    private void ShowRows()
    {
        shownSize = Rectangle.Size;
        if (source == null || isStale)
            return;
        int first = FirstVisibleRow;
        int last = RowCount == 0 ? -1 : RowAt(Along(Position) + Along(shownSize));
        for (int i = cells.Count - 1; i >= 0; i--)
            if (cells[i].Row < first || cells[i].Row > last)
            {
                spare.Add(cells[i]);
                cells.RemoveAt(i);
            }
        for (int row = first; row <= last; row++)
            if (!HasCell(row))
                Show(row);
        // Only now, so that a cell which went straight to another row was never switched off.
        foreach (var cell in spare)
            cell.GameObject.SetActive(false);
    }

    private bool HasCell(int row)
    {
        foreach (var cell in cells)
            if (cell.Row == row)
                return true;
        return false;
    }

    private void Show(int row)
    {
        var cell = source!.GetCellView(this, row, cells.Count);
        cell.Row = row;
        cells.Add(cell);
        float start = Start(row);
        float size = ends[row] - start;
        var place = cell.Rectangle;
        place.Pivot = new Vector2(0.5f);
        place.AnchorMin = new Vector2(0, isHorizontal ? 0 : 1);
        place.AnchorMax = new Vector2(isHorizontal ? 0 : 1, 1);
        place.SizeOffset = isHorizontal
            ? new Vector2(size, -padding.Size.Y)
            : new Vector2(-padding.Size.X, size);
        var middle = (padding.Corner - new Vector2(padding.Right, padding.Top)) / 2;
        place.AnchoredPosition = isHorizontal
            ? new Vector2(start + size / 2, middle.Y)
            : new Vector2(middle.X, -start - size / 2);
        cell.GameObject.SetActive(true);
    }
}
