using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Selection;

/// <summary>A tab of free play.</summary>
/// <param name="type">The number of a tab of the list, or of a piece that only the bar has.</param>
/// <param name="week">Of a pack: its first week.</param>
/// <param name="isPinned">Stands among the packs that the player has pinned.</param>
public sealed record FreePlayTabHeaderData(
    int type,
    int week = 0,
    string modId = "",
    Sprite? icon = null,
    bool isPinned = false
)
{
    public bool active { get; set; }
}
