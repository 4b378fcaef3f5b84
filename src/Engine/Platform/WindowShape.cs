using Lanternfall.Engine.Scenes;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Leaves a window the shape that the player gave it, over the end of the game too. Only scenes that cannot be upright turn an
/// upright window, for as long as they last.
/// </summary>
internal sealed unsafe class WindowShape
{
    private const float ShareOfDisplay = 0.9f;

    /// <summary>In a smaller window, nobody could read anything.</summary>
    private const int LeastWidth = 360,
        LeastHeight = 480;

    private readonly SDL_Window* window;
    private ScreenOrientation orientation;

    /// <summary>What the window has whenever it does not fill the display, as the system counts it.</summary>
    private SKSizeI size;

    /// <summary>The player's size of a window that the game has turned, and the one that it has instead.</summary>
    private (SKSizeI Upright, SKSizeI Wide)? turned;

    /// <param name="habit">None at the first start.</param>
    public WindowShape(SDL_Window* window, WindowHabit? habit)
    {
        this.window = window;
        SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
        Resize(
            habit == null ? View.FirstSize(Room, ShareOfDisplay) : new(habit.width, habit.height)
        );
        // One that fills the display from now on to the end of the game keeps this size for later.
        Measure();
        if (habit is { isMaximised: true })
            SDL_MaximizeWindow(window);
        if (habit is { isFullScreen: true })
            SDL_SetWindowFullscreen(window, true);
        Measure();
    }

    /// <summary>How the player left it.</summary>
    public WindowHabit Habit
    {
        get
        {
            var own = turned is var (upright, wide) && size == wide ? upright : size;
            return new WindowHabit
            {
                width = own.Width,
                height = own.Height,
                isMaximised = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED),
                isFullScreen = IsFullScreen,
            };
        }
    }

    public bool IsFullScreen => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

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

    /// <summary>What the display has for a window within its frame, which is there as soon as the window is seen.</summary>
    private SKSizeI Room
    {
        get
        {
            SDL_Rect room;
            SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room);
            int top = 0,
                left = 0,
                bottom = 0,
                right = 0;
            SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
            return new(room.w - left - right, room.h - top - bottom);
        }
    }

    private bool FillsDisplay => IsFullScreen || Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);

    /// <summary>One that was left on a larger display, and would hang over the edges with its frame, fills this one.</summary>
    public void Show()
    {
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
        if (!FillsDisplay && (size.Width > Room.Width || size.Height > Room.Height))
        {
            Resize(View.FirstSize(Room, ShareOfDisplay));
            SDL_MaximizeWindow(window);
            SDL_SyncWindow(window);
        }
        Measure();
    }

    public void Turn(ScreenOrientation wanted)
    {
        orientation = wanted;
        if (!FillsDisplay)
            TurnWindow();
        Measure();
    }

    public void ToggleFullScreen()
    {
        SDL_SetWindowFullscreen(window, !IsFullScreen);
        SDL_SyncWindow(window);
    }

    /// <summary>To be called whenever the window has changed.</summary>
    public void Measure()
    {
        int width,
            height;
        if (!FillsDisplay)
        {
            SDL_GetWindowSize(window, &width, &height);
            size = new(width, height);
        }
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

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    /// <summary>A window that the player has resized meanwhile stays as it is.</summary>
    private void TurnWindow()
    {
        Measure();
        if (orientation == ScreenOrientation.Landscape)
        {
            // A wide window would be smaller than the middle of an upright one on an upright display.
            if (View.OrientationOf(size) == ScreenOrientation.Landscape || Room.Width < Room.Height)
                return;
            var upright = size;
            Resize(View.UsualSize(Room, ShareOfDisplay));
            Measure();
            turned = (upright, size);
        }
        else if (turned is var (before, wide))
        {
            turned = null;
            if (size == wide)
                Resize(before);
        }
    }

    private void Resize(SKSizeI wanted)
    {
        var room = Room;
        SDL_SetWindowSize(
            window,
            Math.Min(wanted.Width, room.Width),
            Math.Min(wanted.Height, room.Height)
        );
        int middle = (int)SDL_WINDOWPOS_CENTERED_DISPLAY(SDL_GetDisplayForWindow(window));
        SDL_SetWindowPosition(window, middle, middle);
        // The scene that comes is built for the new size.
        SDL_SyncWindow(window);
    }
}
