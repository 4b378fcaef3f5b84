using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Platform;

/// <summary>The part of a window that shows the game, in pixels from the window's upper left corner.</summary>
internal readonly record struct View(int Left, int Top, int Width, int Height)
{
    private const float Usual = 16f / 9;

    /// <summary>Width by height of a window in which a scene can lie on its side.</summary>
    private const float NarrowestWide = 4f / 3;

    /// <summary>
    /// Width by height of the widest window that a wide scene fills. In a wider one it has the usual shape: who looks at one end
    /// of it would have to turn his head.
    /// </summary>
    private const float WidestWide = 2;

    /// <summary>
    /// What an upright scene has of the width where one can lie on its side: as upright as a window of 9:16, if that one has the
    /// usual shape.
    /// </summary>
    public const float Column = 1 / (Usual * Usual);

    public SKRectI Area => SKRectI.Create(Left, Top, Width, Height);

    /// <summary>
    /// As much as a scene can fill, in the middle. In a window that lies on its side, an upright one stands at its right edge.
    /// </summary>
    public static View Within(
        int left,
        int top,
        int width,
        int height,
        ScreenOrientation orientation
    )
    {
        if (
            orientation == ScreenOrientation.Portrait
            && OrientationOf(new(width, height)) == ScreenOrientation.Landscape
        )
        {
            var whole = Within(left, top, width, height, ScreenOrientation.Landscape);
            int column = (int)MathF.Round(whole.Width * Column);
            return whole with { Left = whole.Left + whole.Width - column, Width = column };
        }
        // The shapes in which nothing is cut off or drawn apart.
        var (narrowest, widest) =
            orientation == ScreenOrientation.Portrait
                ? (5f / 12, 3f / 4)
                : (NarrowestWide, width > height * WidestWide ? Usual : WidestWide);
        int fittingWidth = Math.Min(width, (int)MathF.Round(height * widest));
        int fittingHeight = Math.Min(height, (int)MathF.Round(width / narrowest));
        return new(
            left + (width - fittingWidth) / 2,
            top + (height - fittingHeight) / 2,
            fittingWidth,
            fittingHeight
        );
    }

    /// <summary>What suits a window: one that is wider than 4:3 lies on its side.</summary>
    public static ScreenOrientation OrientationOf(SKSizeI window) =>
        window.Width > window.Height * NarrowestWide
            ? ScreenOrientation.Landscape
            : ScreenOrientation.Portrait;

    /// <summary>A window of 16:9 that has no more than this share of the display's width and height.</summary>
    public static SKSizeI UsualSize(SKSizeI display, float share) =>
        new(
            (int)(share * MathF.Min(display.Width, display.Height * Usual)),
            (int)(share * MathF.Min(display.Height, display.Width / Usual))
        );

    /// <summary>For a first start: a window of the usual size, which lies or stands as the display does.</summary>
    /// <inheritdoc cref="UsualSize"/>
    public static SKSizeI FirstSize(SKSizeI display, float share)
    {
        if (display.Width >= display.Height)
            return UsualSize(display, share);
        var lying = UsualSize(new(display.Height, display.Width), share);
        return new(lying.Height, lying.Width);
    }

    /// <summary>From a pixel of the window to a screen point, which is counted from the view's lower left corner.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new(pixel.X - Left, Top + Height - pixel.Y);

    public Vector2 ToWindow(Vector2 point) => new(point.X + Left, Top + Height - point.Y);

    /// <summary>Whether this screen point is in the view.</summary>
    public bool Shows(Vector2 point) =>
        point is { X: >= 0, Y: >= 0 } && point.X <= Width && point.Y <= Height;
}
