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

    /// <summary>The game turns; whoever owns the window gives it the new shape at once.</summary>
    public event Action? Turned;

    /// <summary>The shape that the running scene wants. A change shows in <see cref="Size"/> before the call returns.</summary>
    public ScreenOrientation Orientation
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            renderer.ScreenSize = new Vector2(Size.Y, Size.X);
            Turned?.Invoke();
        }
    }

    /// <summary>All that the display can show, in pixels. Without a display nothing is too large.</summary>
    public Vector2 DisplaySize { get; set; } = new(float.PositiveInfinity);

    /// <summary>
    /// How much of a picture's width and height is worth reading. Pictures are made for a view whose shorter side has 1080
    /// pixels. Most displays have no room for that, and there the rest would only cost time and memory.
    /// </summary>
    internal float PictureDetail
    {
        get
        {
            var (shorter, longer) = (DisplaySize.X, DisplaySize.Y);
            if (Orientation == ScreenOrientation.Landscape)
                (shorter, longer) = (longer, shorter);
            return MathF.Min(1, MathF.Min(shorter, longer * 9 / 16) / 1080);
        }
    }

    /// <summary>How many pictures a second the display can show.</summary>
    public float RefreshRate { get; set; } = 60;

    /// <summary>How many frames a second the game wants; never more than the display shows.</summary>
    public float FrameRate { get; set; } = float.PositiveInfinity;
}
