using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>A pack in the mod list, or one of its weeks.</summary>
public sealed class ModRow : WeekProgressionItem
{
    /// <summary>Where the cords begin: of a row's width, from the left.</summary>
    internal const float Cord = 112;

    /// <summary>Of a week that follows.</summary>
    internal const float Width = 420;
    private const float BentCord = Cord + Width - 54;

    /// <summary>Shines while the week is chosen.</summary>
    public Button? button;
    public Label? modName;

    /// <summary>Turns when the pack opens. Not seen where there is nothing to open.</summary>
    public GameObject? arrow;

    /// <summary>The week can be sung and has not been yet.</summary>
    public GameObject? playIcon;

    /// <summary>Holds the cords to the weeks that follow.</summary>
    public GameObject? cords;

    public override void RefreshCellView()
    {
        base.RefreshCellView();
        button?.IsSelected = isSelected;
    }

    public void Show(WeekInfo info, bool isUnlocked, bool isCleared)
    {
        SetInfo(info, isUnlocked, isCleared);
        modName?.Text = info.modName;
        playIcon?.SetActive(isUnlocked && !isCleared);
        arrow?.SetActive(info.canExpand);
        arrow?.Transform.LocalRotation = info.isExpand ? 90 : -90;
    }

    /// <summary>All cords go the same way down: straight if the first one can, and else around the rows between.</summary>
    /// <param name="ways">How many rows further down each week stands, and whether it is open.</param>
    public void ShowWays(IReadOnlyList<(int Rows, bool IsOpen)> ways)
    {
        foreach (var old in cords!.Children)
            old.Destroy();
        bool isBent = ways.Count > 0 && Math.Abs(ways[0].Rows) > 1;
        // Where they lie over each other, one sees those that are lit.
        foreach (var (rows, isOpen) in ways.OrderBy(way => way.IsOpen))
        {
            var size = new Vector2(isBent ? 70 : 10, Math.Abs(rows) * ModListUI.RowHeight);
            var cord = cords.AddPiece("cord", size, new WeekCord(isBent, isOpen));
            float top = (Math.Min(rows, 0) + 0.5f) * ModListUI.RowHeight;
            cord.At(Anchor.TopLeft, isBent ? BentCord : Cord - 5, top);
        }
        // The rows that it passes lie over it.
        if (isSelected)
            GameObject.SiblingIndex = 0;
    }
}
