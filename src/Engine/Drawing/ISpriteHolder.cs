using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Drawing;

/// <summary>A component that shows a sprite, in the world or on the interface.</summary>
public interface ISpriteHolder : IDestroyable
{
    Sprite? Sprite { get; set; }
}
