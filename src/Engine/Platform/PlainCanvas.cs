/*
 * Has the processor draw each frame into a Skia surface in memory, which Show then copies to the
 * window. Begin has to come before Show, because it makes the surface.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>Draws without a graphics card.</summary>
internal sealed unsafe class PlainCanvas(SDL_Window* window) : WindowCanvas(window)
{
    private SKSurface? surface;

    public override bool WaitsForDisplay => false;

    public static new PlainCanvas Open(string title)
    {
        // Read before the next call of SDL, which could replace the message.
        Log.Info($"Drawing without a graphics card: {SDL_GetError()}");
        var window = SDL_CreateWindow(title, FirstWidth, FirstHeight, Flags);
        return window == null
            ? throw new CannotPlayException($"No window can be opened: {SDL_GetError()}")
            : new PlainCanvas(window);
    }

    public override SKCanvas Begin(int width, int height)
    {
        // Also true at first, when there is no surface yet.
        if (surface?.Canvas.DeviceClipBounds.Size != new SKSizeI(width, height))
        {
            surface?.Dispose();
            surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888));
        }
        return surface!.Canvas;
    }

    public override void Show()
    {
        using var pixels = surface!.PeekPixels();
        // Borrows Skia's memory instead of copying it, so the surface must outlive the picture.
        // Both formats have the same byte order on little-endian machines; SDL ignores the alpha.
        var picture = SDL_CreateSurfaceFrom(
            pixels.Width,
            pixels.Height,
            SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            pixels.GetPixels(),
            pixels.RowBytes
        );
        // Asked for each time, since SDL replaces the window's surface when the size changes.
        SDL_BlitSurface(picture, null, SDL_GetWindowSurface(Window), null);
        SDL_DestroySurface(picture);
        SDL_UpdateWindowSurface(Window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        base.Dispose();
    }
}
