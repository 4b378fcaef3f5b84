using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>The game's window on a desktop.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const SDL_InitFlags Parts =
        SDL_InitFlags.SDL_INIT_VIDEO | SDL_InitFlags.SDL_INIT_GAMEPAD;

    private readonly DataFolder data;

    /// <summary>Fails with a <see cref="CannotPlayException"/> on a machine without a display.</summary>
    /// <param name="data">Remembers the window's shape.</param>
    public GameWindow(string title, DataFolder data)
    {
        this.data = data;
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        if (!SDL_Init(Parts))
            throw new CannotPlayException($"There is no display: {SDL_GetError()}");
        Canvas = WindowCanvas.Open(title);
        Shape = new WindowShape(Canvas.Window, WindowHabit.Load(data));
        Device = new WindowDevice(Canvas.Window, Absence);
        Shape.Show();
        Darken();
    }

    /// <summary>The machine as the game sees it, for <see cref="WorldOptions"/>.</summary>
    public Device Device { get; }

    internal WindowCanvas Canvas { get; }
    internal WindowShape Shape { get; }
    internal Absence Absence { get; } = new();

    /// <summary>For the player who sees no console: the system's own box, without a game. Nothing happens without a display.</summary>
    public static void ShowObstacle(string title, string message) =>
        SDL_ShowSimpleMessageBox(
            SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR,
            title,
            message,
            window: null
        );

    /// <summary>What the system shows for the window in its task bar.</summary>
    public void SetIcon(Picture picture)
    {
        using var pixels = new SKBitmap(
            new SKImageInfo(
                picture.Width,
                picture.Height,
                SKColorType.Rgba8888,
                SKAlphaType.Unpremul
            )
        );
        picture.Image.ReadPixels(pixels.PeekPixels(), 0, 0);
        var icon = SDL_CreateSurfaceFrom(
            pixels.Width,
            pixels.Height,
            SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            pixels.GetPixels(),
            pixels.RowBytes
        );
        SDL_SetWindowIcon(Canvas.Window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>Plays the game until the player leaves.</summary>
    /// <param name="whenShown">What the first picture must not wait for.</param>
    public void Run(World world, Action whenShown)
    {
        using var loop = new FrameLoop(world, this);
        loop.Run(whenShown);
    }

    public void Dispose()
    {
        Shape.Habit.Save(data);
        Canvas.Dispose();
        SDL_QuitSubSystem(Parts);
    }

    /// <summary>
    /// Until the game has a picture, the window would show what was behind it. The first time may still be cut off at the size
    /// with which the window was made.
    /// </summary>
    private void Darken()
    {
        for (int i = 0; i < 2; i++)
        {
            Canvas.Begin(Shape.Size.Width, Shape.Size.Height).Clear(Screen.Darkness);
            Canvas.Finish();
            Canvas.Show();
        }
    }

    internal void Draw(Screen screen)
    {
        Canvas.Memory?.Step();
        screen.Draw(Canvas.Begin(Shape.Size.Width, Shape.Size.Height));
        Canvas.Finish();
    }
}
