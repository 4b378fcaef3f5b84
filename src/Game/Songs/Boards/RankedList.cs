using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>A row of a board.</summary>
internal readonly record struct RankedPlayer(int Rank, SongLeaderboardPlayer Player);

/// <summary>
/// The rows of a board. While the player's own one is out of sight it stands at the foot, and a press on it leads there.
/// </summary>
internal sealed class RankedList : Component, IListSource
{
    /// <summary>The rank of somebody who is not on the board.</summary>
    private const int NoRank = 9999;
    private const float JumpSeconds = 0.5f;

    public required ScrollList scroller;
    public required LeaderboardItemController template;

    /// <summary>At the foot.</summary>
    public required LeaderboardItemController myPlayerItem;

    /// <summary>What that row lies on.</summary>
    public required GameObject foot;

    /// <summary>Tells in the row's place why the player has no rank.</summary>
    public required Label noRank;

    /// <summary>Says that the row leads somewhere.</summary>
    public required GameObject arrow;

    /// <summary>How many rows are seen above the player's own one when he is led there.</summary>
    public int rowsAbove = 4;

    /// <summary>A row was pressed.</summary>
    public Action<LeaderboardItemController>? onChosen;

    private IReadOnlyList<RankedPlayer> rows = [];
    private int myPlayerIndex = -1;

    private bool IsOnBoard => myPlayerIndex >= 0;

    public int GetNumberOfCells(ScrollList list) => rows.Count;

    public float GetCellViewSize(ScrollList list, int row) => PlayerRows.Height;

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var item = list.TakeCell(template);
        item.onClick = onChosen;
        item.Show(rows[row].Player, rows[row].Rank);
        return item;
    }

    /// <param name="isOwnAbove">The player's own row stands above the list, and so needs no place at its foot.</param>
    public void Show(IReadOnlyList<RankedPlayer> shown, bool isOwnAbove = false)
    {
        rows = shown;
        bool hasName = LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName();
        myPlayerIndex = hasName ? IndexOfOwn() : -1;
        scroller.Source = this;
        scroller.Reload();
        foot.SetActive(hasName && !isOwnAbove);
        if (hasName && !isOwnAbove)
            ShowOwn();
    }

    public void Clear()
    {
        Show([]);
        foot.SetActive(false);
    }

    /// <summary>For a board that tells the player's rank even when he is not on it.</summary>
    /// <param name="message">Why he has none; empty when he has one.</param>
    public void ShowRank(RankedPlayer own, string message)
    {
        if (IsOnBoard)
            return;
        foot.SetActive(true);
        myPlayerItem.GameObject.SetActive(message == "");
        myPlayerItem.Show(own.Player, own.Rank);
        noRank.Say(() => message.Translated());
    }

    /// <summary>The player pressed his own row at the foot.</summary>
    public void OnScrollToMyPlayerIndex()
    {
        if (IsOnBoard)
            scroller.JumpTo(Math.Max(0, myPlayerIndex - rowsAbove), JumpSeconds);
        else
        {
            myPlayerItem.onClick = onChosen;
            myPlayerItem.OnClick();
        }
    }

    public void OnScrolled(Vector2 place)
    {
        if (IsOnBoard)
            foot.SetActive(!IsInSight(myPlayerIndex));
    }

    private void ShowOwn()
    {
        arrow.SetActive(IsOnBoard);
        myPlayerItem.GameObject.SetActive(true);
        noRank.Text = "";
        if (IsOnBoard)
            myPlayerItem.Show(rows[myPlayerIndex].Player, rows[myPlayerIndex].Rank);
        else
        {
            var own = new SongLeaderboardPlayer();
            own.LoadLocalIdentity();
            myPlayerItem.Show(own, NoRank);
        }
        OnScrolled(default);
    }

    private int IndexOfOwn()
    {
        for (int row = 0; row < rows.Count; row++)
            if (rows[row].Player.IsMainPlayer)
                return row;
        return -1;
    }

    private bool IsInSight(int row)
    {
        foreach (var cell in scroller.Cells)
            if (cell.Row == row)
                return true;
        return false;
    }
}
