using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>
/// All mod packs in a list. One that is opened shows its other weeks below it; who chooses a week there chooses it for the story.
/// </summary>
public sealed partial class ModListUI : Component
{
    private const float ScrollSeconds = 0.5f;

    /// <summary>That many rows stay above the chosen one, and that many are seen together.</summary>
    private const int RowsAbove = 2;
    private const int RowsSeen = 5;

    private static ModListUI? instance;

    public ScrollList? scroller;

    /// <summary>Shows the chosen week large.</summary>
    public ChosenWeek? chosenWeek;

    /// <summary>The catalogue has changed while nobody looked.</summary>
    public bool needReloadData;

    private List<WeekInfo> listModInfo = [];
    private int selectedWeek;

    static ModListUI() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before it was first opened.</summary>
    public static ModListUI? ins => instance.OrNone();

    private static LevelController Level => LevelController.ins!;

    /// <summary>Begins anew with all packs closed. The chosen week stays chosen.</summary>
    public void ReloadData()
    {
        BuildMainList();
        scroller?.Reload();
    }

    /// <summary>Follows a choice that was made elsewhere.</summary>
    public void OnSelectWeekItem(int week)
    {
        if (week != selectedWeek)
            OnClickWeekItem(week);
    }

    /// <summary>
    /// Opens or closes a pack, and chooses the week. A pack closes only when its own week is chosen already, so that the first
    /// press never hides what the player is looking for.
    /// </summary>
    public void OnClickWeekItem(int week)
    {
        bool keepsPlace = true;
        if (listModInfo.Find(info => info.week == week) is { } entry)
        {
            if (entry is { canExpand: true, isExpand: false })
                Open(entry);
            else if (entry.canExpand && week == selectedWeek)
                Close(entry);
        }
        else if (Level.Catalogue.Weeks.Find(info => info.week == week) is { } hidden)
        {
            if (listModInfo.Find(info => info.isMainWeek && info.modId == hidden.modId) is { } pack)
                Open(pack);
            keepsPlace = false;
        }
        selectedWeek = week;
        scroller?.Reload(keepsPlace);
        UpdateState(week, ScrollSeconds);
        WeekSelect.ins?.SelectWeek(week);
    }

    [Promised]
    public void ScrollToWeek(int week, float seconds) => UpdateState(week, seconds);

    /// <summary>Shows a week as the chosen one and brings it into sight.</summary>
    public void UpdateState(int week, float seconds)
    {
        selectedWeek = week;
        int row = listModInfo.FindIndex(info => info.week == week);
        if (row < 0)
            return;
        int last = Math.Max(0, listModInfo.Count - RowsSeen);
        scroller?.JumpTo(Math.Clamp(row - RowsAbove, 0, last), seconds);
        foreach (var view in scroller?.Cells ?? [])
            Mark((ModRow)view);
        chosenWeek?.Show(week);
    }

    protected override void OnFirstFrame()
    {
        instance = this;
        BuildMainList();
        scroller?.Source = this;
        OnClickWeekItem(Math.Clamp(Level.Play.Week, 0, Level.Songs.LastWeekOrBanner));
    }

    protected override void OnEnabled()
    {
        if (!needReloadData)
            return;
        ReloadData();
        OnClickWeekItem(selectedWeek);
    }

    protected override void OnDisabled() => ForgetSearch();

    /// <summary>One entry for each pack: its first week.</summary>
    private void BuildMainList() =>
        listModInfo = [
            .. Level
                .Songs.FindWeeks()
                .DistinctBy(info => info.modId)
                .Select(info => new WeekInfo
                {
                    week = info.week,
                    weekId = info.weekId,
                    weekName = info.weekName,
                    modId = info.modId,
                    modName = info.modName,
                    iconOP = info.iconOP,
                    isMainWeek = true,
                }),
        ];

    private void Open(WeekInfo pack)
    {
        if (pack.isExpand)
            return;
        pack.isExpand = true;
        listModInfo.InsertRange(
            listModInfo.IndexOf(pack) + 1,
            Level
                .Songs.FindWeeks()
                .Where(info => info.modId == pack.modId && info.weekId != pack.weekId)
                .Select(info => new WeekInfo
                {
                    week = info.week,
                    weekId = info.weekId,
                    weekName = info.weekName,
                    modId = info.modId,
                    iconOP = info.iconOP,
                    isExpand = true,
                    canExpand = false,
                })
        );
    }

    private void Close(WeekInfo pack)
    {
        pack.isExpand = false;
        listModInfo.RemoveAll(info => info.modId == pack.modId && !info.isMainWeek);
    }
}
