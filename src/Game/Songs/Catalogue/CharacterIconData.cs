using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Songs;

/// <summary>A character's icon, with the first song of the catalogue that shows it.</summary>
public sealed class CharacterIconData
{
    public required Sprite icon;

    /// <summary>The name of the sprite.</summary>
    public required string iconId;
    public string songName = "";
    public string singer = "";
    public string songId = "";
    public string weekId = "";
    public string modId = "";
}
