namespace Lanternfall.Game.Economy.Gacha;

/// <summary>So many items of a kind, as the end of a song grants them.</summary>
public sealed record GachaItemData(ItemMaster itemMaster, int num);
