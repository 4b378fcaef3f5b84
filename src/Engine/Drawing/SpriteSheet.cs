namespace Lanternfall.Engine.Drawing;

/// <summary>Named sprites cut from one picture.</summary>
public sealed class SpriteSheet(IReadOnlyDictionary<string, Sprite> sprites) : Asset
{
    /// <summary>In the order of the file.</summary>
    public IReadOnlyDictionary<string, Sprite> Sprites => sprites;
}
