using Lanternfall.Engine.Scenes;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Gives a window the size that it last had for scenes of the running one's orientation. A maximised or full-screen window
/// gets it when it is neither any more.
/// </summary>
internal sealed unsafe class WindowShape
{
    private const float ShareOfDisplay = 0.85f;
    private const SDL_WindowFlags Filling =
        SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    private readonly SDL_Window* window;
    private readonly Dictionary<ScreenOrientation, SKSizeI> lastSizes = [];
    private ScreenOrientation orientation;

    /// <summary>What the window's size was chosen for.</summary>
    private ScreenOrientation? sizedFor;

    public WindowShape(SDL_Window* window)
    {
        this.window = window;
        Turn(ScreenOrientation.Portrait);
    }

    /// <summary>Where the game is drawn.</summary>
    public View View { get; private set; }

    /// <summary>All of the window, in pixels.</summary>
    public SKSizeI Size { get; private set; }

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
        orientation = wanted;
        Measure();
    }

    public void ToggleFullScreen()
    {
        bool isFull = (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        SDL_SetWindowFullscreen(window, !isFull);
        SDL_SyncWindow(window);
    }

    /// <summary>To be called whenever the window has changed.</summary>
    public void Measure()
    {
        if (!FillsDisplay)
            TakeSize();
        int width,
            height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        SDL_Rect safe;
        SDL_GetWindowSafeArea(window, &safe);
        float density = SDL_GetWindowPixelDensity(window);
        Size = new(width, height);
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

    /// <summary>Keeps the player's size in mind, or brings back the one for scenes that have turned.</summary>
    private void TakeSize()
    {
        if (sizedFor == orientation)
        {
            int width,
                height;
            SDL_GetWindowSize(window, &width, &height);
            lastSizes[orientation] = new(width, height);
            return;
        }
        sizedFor = orientation;
        Resize(lastSizes.TryGetValue(orientation, out var last) ? last : UsualSize());
    }

    private void Resize(SKSizeI size)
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

    private SKSizeI UsualSize()
    {
        SDL_Rect display;
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &display);
        return View.UsualSize(
            (int)(display.w * ShareOfDisplay),
            (int)(display.h * ShareOfDisplay),
            orientation
        );
    }
}
