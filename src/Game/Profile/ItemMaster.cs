using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Profile;

/// <summary>A kind of item that the player holds some of.</summary>
public sealed class ItemMaster : Asset
{
    public string id = "";
    public string itemName = "";
    public Sprite? icon;

    /// <summary>Items that come back with time stop at this many.</summary>
    public int maxNum;
}

/// <summary>So many items of a kind, as the end of a song grants them.</summary>
public sealed record GachaItemData(ItemMaster itemMaster, int num);
