using Lanternfall.Engine.Interface;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Selection;

/// <summary>The rows of the list.</summary>
public sealed partial class ModListUI : IListSource
{
    public const float RowHeight = 100;

    /// <summary>For packs and for what a search found.</summary>
    public ModRow? weekItemTemplate;

    /// <summary>For the other weeks of an open pack.</summary>
    public ModRow? followingTemplate;

    public int GetNumberOfCells(ScrollList list) => listModInfo.Count;

    public float GetCellViewSize(ScrollList list, int row) => RowHeight;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var info = listModInfo[row];
        var view = list.TakeCell((info.isMainWeek ? weekItemTemplate : followingTemplate)!);
        view.Show(
            info,
            Level.Story.IsOpen(Level.Play.Mode, info.week),
            LocalProgressStore.IsWeekComplete(Level.Play.Mode, info.weekId)
        );
        Mark(view);
        return view;
    }

    private void Mark(ModRow view)
    {
        view.SetWeekSelected(view.week == selectedWeek);
        view.RefreshCellView();
        view.ShowWays(view.isSelected ? [.. WaysFrom(view.weekId)] : []);
    }

    /// <summary>How many rows further down each of the following weeks stands, and whether it is open.</summary>
    private IEnumerable<(int Rows, bool IsOpen)> WaysFrom(string weekId)
    {
        int from = listModInfo.FindIndex(info => info.weekId == weekId);
        var links = Level.Catalogue.WeekLinks.Find(one => one.weekId == weekId);
        foreach (var id in links?.nextWeeksId ?? [])
            if (listModInfo.FindIndex(info => info.weekId == id) is var to and >= 0)
                yield return (to - from, Level.Story.IsOpen(Level.Play.Mode, listModInfo[to].week));
    }
}
