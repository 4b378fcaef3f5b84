/*
 * Fills one list row from its data: SetData keeps the row and draws it at once, and
 * RefreshCellView can draw it again later from what was kept.
 */
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Selection;

/// <summary>Shows a row of avatars.</summary>
public sealed class PlayerAvatarRowItem : ListCell
{
    public List<PlayerAvatarItem> playerAvatarItems = [];

    private PlayerAvatarRowData rowData = new();

    public void SetData(PlayerAvatarRowData row)
    {
        rowData = row;
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        foreach (var (i, item) in playerAvatarItems.Index())
        {
            // With 4 views and 2 avatars, views 2 and 3 are switched off, so a short row shows
            // nothing left over.
            bool isThere = i < rowData.items.Count;
            item.GameObject.SetActive(isThere);
            if (isThere)
                item.SetInfo(rowData.items[i]);
        }
    }
}
