using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>A component whose colours can be multiplied by another: a sprite, a picture or a text.</summary>
public interface ITinted : IDestroyable
{
    SKColorF Color { get; set; }
    World World { get; }
}
