using Lanternfall.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>A window together with the surface that its pictures are drawn on.</summary>
internal abstract unsafe class WindowCanvas(SDL_Window* window) : IDisposable
{
    // The window gets its true size before it is shown.
    protected const int FirstWidth = 540;
    protected const int FirstHeight = 960;
    protected const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN
        | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
        | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    public SDL_Window* Window => window;

    /// <summary>Whether <see cref="Show"/> waits until the display takes the next picture.</summary>
    public abstract bool WaitsForDisplay { get; }

    /// <summary>Whether a graphics card draws, and not a program that stands in for one.</summary>
    public virtual bool HasCard => false;

    /// <summary>For pictures, on the graphics card. None without one.</summary>
    public virtual CardMemory? Memory => null;

    /// <summary>Drawn by the graphics card where there is one, otherwise by the processor.</summary>
    public static WindowCanvas Open(string title) =>
        OpenGlCanvas.TryOpen(title) ?? (WindowCanvas)PlainCanvas.Open(title);

    /// <summary>The canvas for the next picture, which it must cover.</summary>
    public abstract SKCanvas Begin(int width, int height);

    /// <summary>To be called when all of the picture is drawn.</summary>
    public virtual void Finish() { }

    public abstract void Show();

    /// <summary>Lets go of pictures on the graphics card that were not shown since the last call.</summary>
    public virtual void FreeMemory() { }

    public virtual void Dispose() => SDL_DestroyWindow(window);
}
