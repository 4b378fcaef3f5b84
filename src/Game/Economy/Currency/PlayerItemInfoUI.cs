using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>How many the player has of an item.</summary>
public class PlayerItemInfoUI : Component
{
    public Label? itemCountText;
    public Image? itemIcon;

    /// <summary>Stands before the number.</summary>
    public string countPrefix = "";

    public void SetItemInfo(GachaItemData item)
    {
        itemIcon?.Sprite = item.itemMaster.icon;
        itemCountText?.Text = countPrefix + item.num.ToString(CultureInfo.InvariantCulture);
    }
}
