using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using Lanternfall.Engine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Copies pictures to the graphics card while another thread draws. It has an OpenGL context of its own, which shares all
/// textures with the first, and a window that nobody sees, since no two threads may draw in the same one.
/// </summary>
internal sealed unsafe class TextureMaker : IDisposable
{
    /// <summary>While some drivers copy, whoever draws has to wait.</summary>
    private const int MostPixelsAtOnce = 400_000;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;

    /// <summary>Shares with the context of this thread.</summary>
    public TextureMaker()
    {
        var drawn = SDL_GL_GetCurrentWindow();
        var first = SDL_GL_GetCurrentContext();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        window = SDL_CreateWindow(
            "",
            1,
            1,
            SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OPENGL
        );
        context = SDL_GL_CreateContext(window);
        SDL_GL_MakeCurrent(drawn, first);
    }

    /// <summary>
    /// Has the halved copies too: the first frame to show the picture small would take several times as long to make them. Null
    /// when that is impossible. To be called by one thread at a time, but not by the one that draws.
    /// </summary>
    public GRBackendTexture? Make(SKPixmap picture)
    {
        if (context == null || !SDL_GL_MakeCurrent(window, context))
            return null;
        uint texture;
        OpenGl.GenTextures(1, &texture);
        OpenGl.BindTexture(OpenGl.Texture2D, texture);
        Reserve(picture.Width, picture.Height);
        bool hasRoom = OpenGl.GetError() == 0;
        if (hasRoom)
            Copy(picture, level: 0);
        else
            OpenGl.DeleteTextures(1, &texture);
        OpenGl.Finish();
        SDL_GL_MakeCurrent(null, null);
        return hasRoom
            ? new GRBackendTexture(
                picture.Width,
                picture.Height,
                mipmapped: true,
                new GRGlTextureInfo(OpenGl.Texture2D, texture, OpenGl.Rgba8)
            )
            : null;
    }

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
    }

    private static void Reserve(int width, int height)
    {
        int levels = 1 + BitOperations.Log2((uint)Math.Max(width, height));
        if (SDL_GL_ExtensionSupported("GL_ARB_texture_storage"))
        {
            OpenGl.TexStorage2D(OpenGl.Texture2D, levels, OpenGl.Rgba8, width, height);
            return;
        }
        // Some drivers would let whoever draws wait for this.
        for (int i = 0; i < levels; i++)
            OpenGl.TexImage2D(
                OpenGl.Texture2D,
                i,
                OpenGl.Rgba8,
                Math.Max(1, width >> i),
                Math.Max(1, height >> i),
                0,
                OpenGl.Rgba,
                OpenGl.UnsignedByte,
                0
            );
    }

    private static void Copy(SKPixmap picture, int level)
    {
        int most = Math.Max(1, MostPixelsAtOnce / picture.Width);
        for (int y = 0; y < picture.Height; y += most)
            OpenGl.TexSubImage2D(
                OpenGl.Texture2D,
                level,
                0,
                y,
                picture.Width,
                Math.Min(most, picture.Height - y),
                picture.ColorType == SKColorType.Bgra8888 ? OpenGl.Bgra : OpenGl.Rgba,
                OpenGl.UnsignedByte,
                picture.GetPixels(0, y)
            );
        if (picture.Width > 1 || picture.Height > 1)
            CopyHalved(picture, level + 1);
    }

    private static void CopyHalved(SKPixmap picture, int level)
    {
        var size = new SKSizeI(Math.Max(1, picture.Width / 2), Math.Max(1, picture.Height / 2));
        using var half = new SKBitmap(picture.Info.WithSize(size));
        using var pixels = half.PeekPixels();
        if (picture.Width % 2 == 0 && picture.Height > 1)
            Halve(picture, pixels);
        else
            picture.ScalePixels(pixels, Sampling.Shrunk);
        Copy(pixels, level);
    }

    /// <summary>
    /// As Skia does it, in a third of the time. Where the height is odd, each row is made of three, of which the middle one
    /// counts twice.
    /// </summary>
    private static void Halve(SKPixmap picture, SKPixmap half)
    {
        int row = picture.RowBytes / sizeof(uint);
        for (int y = 0; y < half.Height; y++)
            HalveRow(
                (uint*)picture.GetPixels(0, 2 * y),
                row,
                picture.Height % 2,
                (uint*)half.GetPixels(0, y),
                half.Width
            );
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void HalveRow(uint* from, int row, int odd, uint* to, int width)
    {
        int x = 0;
        for (; x <= width - 4; x += 4, from += 8)
            (Mean(from, row, odd, 0) | Mean(from, row, odd, 8) << 8).Store(to + x);
        for (; x < width; x++, from += 2)
            to[x] = Mean(from, row, odd, 0, x: 0) | Mean(from, row, odd, 8, x: 0) << 8;
    }

    /// <summary>Two of the four channels, so that their sums have room.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<uint> Mean(uint* from, int row, int odd, int channel)
    {
        var left = Sum(from, row, odd, channel);
        var right = Sum(from + 4, row, odd, channel);
        var pairs = Vector128.Create(
            (
                Vector128.Shuffle(left, Vector128.Create(0u, 2, 0, 2))
                + Vector128.Shuffle(left, Vector128.Create(1u, 3, 1, 3))
            ).GetLower(),
            (
                Vector128.Shuffle(right, Vector128.Create(0u, 2, 0, 2))
                + Vector128.Shuffle(right, Vector128.Create(1u, 3, 1, 3))
            ).GetLower()
        );
        return pairs >>> 2 + odd & Vector128.Create(Channels);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<uint> Sum(uint* from, int row, int odd, int channel)
    {
        var channels = Vector128.Create(Channels);
        var sum =
            (Vector128.Load(from) >>> channel & channels)
            + ((Vector128.Load(from + row) >>> channel & channels) << odd);
        return odd == 0 ? sum : sum + (Vector128.Load(from + 2 * row) >>> channel & channels);
    }

    private static uint Mean(uint* from, int row, int odd, int channel, int x)
    {
        uint sum = 0;
        for (; x < 2; x++)
        {
            sum += (from[x] >> channel & Channels) + ((from[x + row] >> channel & Channels) << odd);
            sum += odd == 0 ? 0 : from[x + 2 * row] >> channel & Channels;
        }
        return sum >> 2 + odd & Channels;
    }

    private const uint Channels = 0x00FF00FF;
}
