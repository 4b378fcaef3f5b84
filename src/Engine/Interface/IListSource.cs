namespace Lanternfall.Engine.Interface;

/// <summary>What a list shows.</summary>
public interface IListSource
{
    int GetNumberOfCells(ScrollList list);

    /// <summary>How high the row is, or how wide in a horizontal list.</summary>
    float GetCellViewSize(ScrollList list, int row);

    /// <summary>The row's cell, filled: take one with <see cref="ScrollList.TakeCell"/>.</summary>
    /// <param name="cell">Its place among the cells that the list shows.</param>
    ListCell GetCellView(ScrollList list, int row, int cell);
}
