using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A week on the road map, with the lines to those that follow it.</summary>
public class WeekProgressionItem : ListCell
{
    public const float SelectedScale = 1.1f;

    public static readonly SKColorF ReachableColor = new(0, 200 / 255f, 1);
    public static readonly SKColorF LockedColor = new(0.5f, 0.5f, 0.5f);

    /// <summary>What is left of a lantern's colours while its week is locked.</summary>
    internal static readonly SKColorF Asleep = new(0.42f, 0.38f, 0.66f);

    /// <summary>Grows with the choice.</summary>
    public GameObject? container;
    public Image? weekIcon;
    public Label? weekName;

    /// <summary>Seen by its alpha, like <see cref="clearIcon"/>.</summary>
    public Graphic? lockIcon;
    public Graphic? clearIcon;

    /// <summary>Tells the chosen week from the others.</summary>
    public GameObject? border;

    /// <summary>The first is where lines begin; each other one is the bend of the line with its number.</summary>
    public List<GameObject> points = [];

    /// <summary>The first leads straight to the next week.</summary>
    public List<LinePathUI> linePaths = [];

    public int week { get; private set; }
    public string weekId { get; private set; } = "";
    public WeekInfo? weekInfo { get; private set; }
    public bool isSelected { get; private set; }

    public void SetInfo(WeekInfo info, bool isUnlocked, bool isCleared)
    {
        weekInfo = info;
        SetInfo(info.week, info.weekId, info.iconOP, info.weekName, isUnlocked, isCleared);
    }

    public void SetInfo(
        int number,
        string id,
        Sprite? icon,
        string name,
        bool isUnlocked,
        bool isCleared
    )
    {
        (week, weekId) = (number, id);
        weekIcon?.Sprite = icon;
        weekIcon?.color = isUnlocked ? new(1, 1, 1) : Asleep;
        weekName?.Text = name;
        Show(lockIcon, !isUnlocked);
        Show(clearIcon, isCleared);
    }

    /// <summary>For a row of the mod list: opens its pack or chooses its week.</summary>
    public void OnClickWeekItem() => ModListUI.ins?.OnClickWeekItem(week);

    public void SetWeekSelected(bool isChosen)
    {
        isSelected = isChosen;
        border?.SetActive(isChosen);
    }

    public void SetScale(float scale) => container?.Transform.LocalScale = new(scale);

    public override void RefreshCellView()
    {
        SetScale(isSelected ? SelectedScale : 1);
        border?.SetActive(isSelected);
    }

    [Promised]
    public void DisableAllLine() => linePaths.ForEach(line => line.DeleteAllLines());

    /// <summary>To a cell that lies beside this one.</summary>
    /// <param name="line">0 leads straight there; others go round by the bend of their number.</param>
    public void DrawLine(WeekProgressionItem other, int line)
    {
        var way = other.Transform.LocalPosition - Transform.LocalPosition;
        bool isReachable =
            LevelController.ins is { } level && level.Story.IsOpen(level.Play.Mode, other.week);
        Draw(line, PointOf(0), PointOf(line), other.PointOf(line) + way, other.PointOf(0) + way);
        SetLineColor(line, isReachable);
    }

    /// <summary>Sideways out of this cell.</summary>
    /// <inheritdoc cref="DrawLine(WeekProgressionItem, int)"/>
    [Promised]
    public void DrawLine(float x, int line, bool isReachable)
    {
        var way = new Vector2(x, 0);
        Draw(line, PointOf(0), PointOf(line), PointOf(line) + way, PointOf(0) + way);
        SetLineColor(line, isReachable);
    }

    public void SetLineColor(int line, bool isReachable) =>
        linePaths.ElementAtOrDefault(line)?.SetColor(isReachable ? ReachableColor : LockedColor);

    private void Draw(int line, Vector2 from, Vector2 bend, Vector2 otherBend, Vector2 to)
    {
        if (linePaths.ElementAtOrDefault(line) is not { } path)
            return;
        path.AddPoint(from);
        if (line > 0)
        {
            path.AddPoint(bend);
            path.AddPoint(otherBend);
        }
        path.AddPoint(to);
        path.DrawLines();
    }

    private Vector2 PointOf(int number) =>
        points.ElementAtOrDefault(number)?.Transform.LocalPosition ?? default;

    private static void Show(Graphic? icon, bool isShown)
    {
        if (icon != null)
            icon.color = icon.color.WithAlpha(isShown ? 1 : 0);
    }
}
