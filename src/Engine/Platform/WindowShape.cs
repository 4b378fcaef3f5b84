using Lanternfall.Engine.Scenes;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Gives a window the shape that the running scene wants. A maximised or full-screen window keeps its own and shows the
/// game in the largest area of the wanted shape.
/// </summary>
internal sealed unsafe class WindowShape
{
    private const float ShareOfDisplay = 0.85f;
    private const SDL_WindowFlags Filling =
        SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    private readonly SDL_Window* window;
    private readonly Dictionary<ScreenOrientation, (int Width, int Height)> lastSizes = [];
    private ScreenOrientation orientation;

    public WindowShape(SDL_Window* window)
    {
        this.window = window;
        Turn(ScreenOrientation.Portrait);
    }

    /// <summary>Where the game is drawn.</summary>
    public View View { get; private set; }

    /// <summary>All of the window, in pixels.</summary>
    public (int Width, int Height) Size { get; private set; }

    /// <summary>All of the window's display, in pixels; none when it does not tell.</summary>
    public Vector2? DisplaySize
    {
        get
        {
            var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? null : new Vector2(mode->w, mode->h) * mode->pixel_density;
        }
    }

    /// <summary>How many pictures a second the window's display shows; 0 when it does not tell.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? 0 : mode->refresh_rate;
        }
    }

    private bool FillsDisplay => (SDL_GetWindowFlags(window) & Filling) != 0;

    public void Turn(ScreenOrientation wanted)
    {
        int width,
            height;
        SDL_GetWindowSize(window, &width, &height);
        if (!FillsDisplay && orientation != wanted)
            lastSizes[orientation] = (width, height);
        orientation = wanted;
        float shape = View.ShapeOf(wanted);
        SDL_SetWindowAspectRatio(window, shape, shape);
        if (!FillsDisplay)
            Resize(lastSizes.TryGetValue(wanted, out var last) ? last : UsualSize());
        Measure();
    }

    public void ToggleFullScreen()
    {
        bool isFull = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        SDL_SetWindowFullscreen(window, !isFull);
    }

    /// <summary>To be called whenever the window has changed.</summary>
    public void Measure()
    {
        int width,
            height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        SDL_Rect safe;
        SDL_GetWindowSafeArea(window, &safe);
        float density = SDL_GetWindowPixelDensity(window);
        Size = (width, height);
        View = View.Within(
            (int)(safe.x * density),
            (int)(safe.y * density),
            (int)(safe.w * density),
            (int)(safe.h * density),
            orientation
        );
    }

    /// <summary>From a point of the window, as the system counts it, to a screen point.</summary>
    public Vector2 ToScreen(Vector2 point) =>
        View.ToScreen(point * SDL_GetWindowPixelDensity(window));

    /// <summary>From a screen point to a point of the window, as the system counts it.</summary>
    public Vector2 ToWindow(Vector2 point) =>
        View.ToWindow(point) / SDL_GetWindowPixelDensity(window);

    private void Resize((int Width, int Height) size)
    {
        var display = SDL_GetDisplayForWindow(window);
        SDL_SetWindowSize(window, size.Width, size.Height);
        SDL_SetWindowPosition(
            window,
            SDL_WINDOWPOS_CENTERED_DISPLAY(display),
            SDL_WINDOWPOS_CENTERED_DISPLAY(display)
        );
        // The scene that comes is built for the new size.
        SDL_SyncWindow(window);
    }

    private (int Width, int Height) UsualSize()
    {
        SDL_Rect display;
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &display);
        var size = View.Within(
            0,
            0,
            (int)(display.w * ShareOfDisplay),
            (int)(display.h * ShareOfDisplay),
            orientation
        );
        return (size.Width, size.Height);
    }
}
