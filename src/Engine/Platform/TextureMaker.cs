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
        picture.ScalePixels(pixels, Sampling.Shrunk);
        Copy(pixels, level);
    }
}
