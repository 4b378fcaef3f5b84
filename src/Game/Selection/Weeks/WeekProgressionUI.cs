using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The road map: the story's weeks from the current one on, in a chain that can be scrolled.</summary>
public sealed partial class WeekProgressionUI : Component
{
    private const int MostCells = 10;

    private static WeekProgressionUI? instance;

    public WeekProgressionItem? weekItemPrefab;
    public GameObject? weekContainer;
    public ScrollArea? scrollRect;

    /// <summary>Weeks that have just opened and look locked until that is shown.</summary>
    internal List<int> Opening { get; set; } = [];

    private readonly List<WeekProgressionItem> weekItems = [];
    private bool isLoaded;

    static WeekProgressionUI() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where there is no map.</summary>
    public static WeekProgressionUI? ins => instance.OrNone();

    private static LevelController Level => LevelController.ins!;

    public void LoadWeekProgression()
    {
        if (isLoaded || weekItemPrefab == null)
            return;
        isLoaded = true;
        var weeks = Level.Songs.FindWeeks();
        int first = weeks.FindIndex(info => info.week == Level.Play.Week);
        foreach (var info in weeks.Skip(first).Take(MostCells))
            AddCell(info, weekItemPrefab);
        UpdateState();
        StartRoutine(CoroutineUtils.WaitAndCall(Clock.FrameTime, DrawLines));
    }

    public void UpdateState() => ScrollToWeek(Level.Play.Week, 0);

    /// <summary>Shows a week as the chosen one.</summary>
    public void ScrollToWeek(int week, float seconds)
    {
        if (weekItems.Count == 0)
            return;
        foreach (var cell in weekItems)
            Refresh(cell, cell.week == week);
        foreach (var (cell, line, next) in FindWays())
            cell.SetLineColor(line, IsOpen(next.week));
        int chosen = Math.Max(0, weekItems.FindLastIndex(cell => cell.isSelected));
        ScrollTo(MathF.Max((float)chosen / weekItems.Count, LeastPartFor(chosen)), seconds);
    }

    /// <summary>The same, but a week before the first one of the map makes the map begin with it.</summary>
    public void Follow(int week, float seconds)
    {
        if (weekItems.Exists(cell => cell.week == week))
        {
            ScrollToWeek(week, seconds);
            return;
        }
        foreach (var cell in weekItems)
            cell.GameObject.Destroy();
        weekItems.Clear();
        isLoaded = false;
        LoadWeekProgression();
    }

    [Promised]
    public void ScrollToCurrent(float seconds) =>
        ScrollTo((float)Level.Play.Week / Math.Max(Level.Songs.LastWeekOrBanner, 1), seconds);

    protected override void OnFirstFrame()
    {
        instance = this;
        LoadWeekProgression();
    }

    protected override void OnEnabled() => UpdateState();

    private void AddCell(WeekInfo info, WeekProgressionItem prefab)
    {
        var cell = prefab.GameObject.Copy(weekContainer).Get<WeekProgressionItem>()!;
        cell.GameObject.SetActive(true);
        cell.SetInfo(info, isUnlocked: false, isCleared: false);
        cell.Get<Button>()?.Clicked.Add(() => Choose(cell));
        weekItems.Add(cell);
    }

    private static void Choose(WeekProgressionItem cell)
    {
        AudioManager2.Instance.PlaySFX("clickText");
        WeekSelect.ins?.SelectWeek(cell.week);
    }

    private void Refresh(WeekProgressionItem cell, bool isChosen)
    {
        cell.SetInfo(
            cell.weekInfo!,
            IsOpen(cell.week),
            LocalProgressStore.IsWeekComplete(Level.Play.Mode, cell.weekId)
        );
        cell.SetWeekSelected(isChosen);
        cell.RefreshCellView();
        foreach (var line in cell.linePaths)
            line.GameObject.SetActive(isChosen);
    }

    private bool IsOpen(int week) =>
        !Opening.Contains(week) && Level.Story.IsOpen(Level.Play.Mode, week);

    /// <summary>Where a lantern stands whole at the right end.</summary>
    private float LeastPartFor(int chosen)
    {
        if (scrollRect is not { Range.X: > 0 })
            return 0;
        float behind = (weekItems.Count - 1 - chosen) * weekItems[0].Rectangle.Width;
        return 1 - behind / scrollRect.Range.X;
    }

    /// <param name="part">Of the way from the left end to the right one.</param>
    private void ScrollTo(float part, float seconds) =>
        scrollRect?.ScrollTo(scrollRect.Range * Math.Min(part, 1), seconds);

    private void DrawLines()
    {
        foreach (var (cell, line, next) in FindWays())
            cell.DrawLine(next, line);
    }

    /// <summary>
    /// The ways between the weeks of the map, with the number of the line for each. A branch leaves room for the straight
    /// line to the week beside it.
    /// </summary>
    private IEnumerable<(WeekProgressionItem From, int Line, WeekProgressionItem To)> FindWays()
    {
        foreach (var cell in weekItems.SkipLast(1))
        {
            var next = NextWeeksOf(cell);
            int first = next.Length > 0 && FindCell(next[0])?.week > cell.week + 1 ? 1 : 0;
            for (int i = 0; i < next.Length; i++)
                if (FindCell(next[i]) is { } other)
                    yield return (cell, i + first, other);
        }
    }

    private static string[] NextWeeksOf(WeekProgressionItem cell) =>
        Level.Catalogue.WeekLinks.Find(links => links.weekId == cell.weekId)?.nextWeeksId ?? [];

    private WeekProgressionItem? FindCell(string weekId) =>
        weekItems.Find(cell => cell.weekId == weekId);
}
