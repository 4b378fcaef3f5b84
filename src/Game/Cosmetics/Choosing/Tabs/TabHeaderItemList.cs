using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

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

/// <summary>What the server has told about one kind of things. The lists only grow.</summary>
public sealed class TabHeaderItem(string key)
{
    public string Key => key;
    public bool ResourcesLoaded { get; set; }
    public bool DetailsLoaded { get; set; }
    public bool CloudLoaded { get; set; }
    public List<GameResources> Resources { get; } = [];
    public List<GameResourceDetail> Details { get; } = [];

    /// <summary>Only the player's characters have some.</summary>
    public List<SongCharacter> CloudResources { get; } = [];
}
