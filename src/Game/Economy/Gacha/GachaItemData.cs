namespace Lanternfall.Game.Economy;

/// <summary>So many items of a kind, as the end of a song grants them.</summary>
public sealed record GachaItemData(ItemMaster itemMaster, int num);
