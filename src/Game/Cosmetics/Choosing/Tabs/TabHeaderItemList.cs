using Lanternfall.Engine;

namespace Lanternfall.Game.Cosmetics;

/// <summary>What the server keeps for the player, one entry for each kind, so that it is asked only once a run.</summary>
public sealed class TabHeaderItemList
{
    private static TabHeaderItemList? instance;

    private readonly TabHeaderItem[] items =
    [
        new(CharacterSelect.CHARACTER_SELECT_ID_BF),
        new(CharacterSelect.CHARACTER_SELECT_ID_NOTE),
        new(CharacterSelect.CHARACTER_SELECT_ID_OP),
        new(CharacterSelect.CHARACTER_SELECT_ID_MAP),
        new(CharacterSelect.CHARACTER_SELECT_ID_GF),
    ];

    static TabHeaderItemList() => ProcessState.OnReset(() => instance = null);

    public static TabHeaderItemList Instance => instance ??= new TabHeaderItemList();

    /// <param name="key">As the keys of the kind begin; empty for the player's characters.</param>
    public TabHeaderItem GetItem(string? key) => items.Single(item => item.Key == (key ?? ""));

    /// <summary>The server gave the player something of this kind: it is asked again.</summary>
    public void ClearResourcesLoaded(string? key) => GetItem(key).ResourcesLoaded = false;
}
