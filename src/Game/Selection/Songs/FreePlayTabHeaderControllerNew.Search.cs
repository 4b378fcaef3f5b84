using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Selection;

/// <summary>A search leaves only the tabs of packs that it finds songs of.</summary>
public sealed partial class FreePlayTabHeaderControllerNew
{
    /// <summary>How many tabs are still seen before the open one.</summary>
    private const int TabsBefore = 2;

    public TextField? searchInputField;

    private bool isSearchFiltered;

    /// <summary>The player typed something.</summary>
    public void OnSearch(string text)
    {
        var list = freePlayController.listSongController;
        list.OnSearchSong(text);
        isSearchFiltered = text.Length > 0;
        var packs = list.Shown.Select(song => song.ModOrWeekId).ToHashSet();
        shownTabs = isSearchFiltered
            ? allTabs.FindAll(tab =>
                tab.type == ListSongController.MOD_SONGS && packs.Contains(tab.modId)
            )
            : [.. allTabs];
        scroller.Reload();
    }

    /// <summary>Brings all tabs and the songs of the open one back.</summary>
    public void CloseSearchContainer() => searchInputField?.Value = "";

    private void LeaveSearch(FreePlayTabHeaderData chosen)
    {
        CloseSearchContainer();
        BringIntoSight(chosen, seconds: 0);
    }

    private void BringIntoSight(FreePlayTabHeaderData chosen, float seconds)
    {
        int place = shownTabs.FindIndex(tab => tab.type == chosen.type && tab.week == chosen.week);
        scroller.JumpTo(Math.Max(0, place - TabsBefore), seconds);
    }
}
