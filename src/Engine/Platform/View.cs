using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Platform;

/// <summary>The part of a window that shows the game, in pixels from the window's upper left corner.</summary>
internal readonly record struct View(int Left, int Top, int Width, int Height)
{
    private const float Portrait = 9f / 16;

    /// <summary>The largest area of the scene's shape, in the middle.</summary>
    public static View Within(
        int left,
        int top,
        int width,
        int height,
        ScreenOrientation orientation
    )
    {
        float shape = ShapeOf(orientation);
        int fittingWidth = Math.Min(width, (int)MathF.Round(height * shape));
        int fittingHeight = Math.Min(height, (int)MathF.Round(width / shape));
        return new(
            left + (width - fittingWidth) / 2,
            top + (height - fittingHeight) / 2,
            fittingWidth,
            fittingHeight
        );
    }

    /// <summary>Width by height.</summary>
    public static float ShapeOf(ScreenOrientation orientation) =>
        orientation == ScreenOrientation.Portrait ? Portrait : 1 / Portrait;

    /// <summary>From a pixel of the window to a screen point, which is counted from the view's lower left corner.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new(pixel.X - Left, Top + Height - pixel.Y);

    public Vector2 ToWindow(Vector2 point) => new(point.X + Left, Top + Height - point.Y);

    /// <summary>Whether this screen point is in the view.</summary>
    public bool Shows(Vector2 point) =>
        point is { X: >= 0, Y: >= 0 } && point.X <= Width && point.Y <= Height;
}
