using System.Diagnostics;
using Lanternfall.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

internal sealed unsafe class OpenGlCanvas : WindowCanvas
{
    private const uint Rgba8 = 0x8058;
    private const int StencilBits = 8;

    /// <summary>
    /// Halved copies of pictures are drawn as all else is. Software that stands in for a graphics card would first compile a
    /// way of its own for each kind of size, and hold up a frame for 50 to 100 ms.
    /// </summary>
    private static readonly GRContextOptions Options = new() { DoManualMipmapping = true };

    /// <summary>What systems call the programs that stand in for a graphics card.</summary>
    private static readonly string[] StandIns =
    [
        "llvmpipe",
        "softpipe",
        "swrast",
        "SwiftShader",
        "Software",
        "GDI Generic",
        "Basic Render",
    ];

    private readonly SDL_GLContextState* openGl;
    private readonly GRContext skia;
    private readonly Stopwatch sinceLastFreed = Stopwatch.StartNew();
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private OpenGlCanvas(SDL_Window* window, SDL_GLContextState* openGl, GRContext skia)
        : base(window)
    {
        this.openGl = openGl;
        this.skia = skia;
        WaitsForDisplay = SDL_GL_SetSwapInterval(1);
        Memory = new CardMemory(skia);
        var card = OpenGl.NameOfCard();
        HasCard = !StandIns.Any(name => card.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    public override bool HasCard { get; }

    public override CardMemory Memory { get; }

    public override bool WaitsForDisplay { get; }

    /// <summary>Null on a machine without OpenGL.</summary>
    public static OpenGlCanvas? TryOpen(string title)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        var window = SDL_CreateWindow(
            title,
            FirstWidth,
            FirstHeight,
            Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL
        );
        if (window == null)
            return null;
        var openGl = SDL_GL_CreateContext(window);
        var skia = openGl == null ? null : CreateSkia();
        if (skia != null)
            return new OpenGlCanvas(window, openGl, skia);
        if (openGl != null)
            SDL_GL_DestroyContext(openGl);
        SDL_DestroyWindow(window);
        return null;
    }

    public override SKCanvas Begin(int width, int height)
    {
        if (target?.Width != width || target.Height != height)
            Resize(width, height);
        return surface!.Canvas;
    }

    public override void Finish() => skia.Flush();

    public override void Show() => SDL_GL_SwapWindow(Window);

    public override void FreeMemory()
    {
        skia.PurgeUnusedResources(sinceLastFreed.ElapsedMilliseconds);
        sinceLastFreed.Restart();
    }

    public override void Dispose()
    {
        Memory.Dispose();
        surface?.Dispose();
        target?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(openGl);
        base.Dispose();
    }

    private static GRContext? CreateSkia()
    {
        // Skia calls whatever it finds, and its calls to EGL would crash where the window came from elsewhere.
        using var calls = GRGlInterface.Create(name =>
            name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name)
        );
        return calls == null ? null : GRContext.CreateGl(calls, Options);
    }

    private void Resize(int width, int height)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(
            width,
            height,
            0,
            StencilBits,
            new GRGlFramebufferInfo(0, Rgba8)
        );
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
