using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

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
