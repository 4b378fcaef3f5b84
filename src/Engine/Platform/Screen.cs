using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Platform;

/// <summary>The part of the display that the game has.</summary>
public sealed class Screen(Renderer renderer)
{
    /// <summary>In pixels.</summary>
    public Vector2 Size => renderer.ScreenSize;

    /// <summary>The part without notches and round corners, in pixels. The window leaves those out: it is all of it.</summary>
    public Bounds SafeArea => new(default, Size);

    public ScreenOrientation Orientation =>
        Size.X > Size.Y ? ScreenOrientation.Landscape : ScreenOrientation.Portrait;

    /// <summary>How many pictures a second the display can show.</summary>
    public float RefreshRate { get; set; } = 60;

    /// <summary>How many frames a second the game wants; never more than the display shows.</summary>
    public float FrameRate { get; set; } = float.PositiveInfinity;
}
