/*
 * Reaches OpenGL functions through pointers that Find gets from SDL by name, anew for each call,
 * so nothing is kept from one context to the next. TextureMaker goes through the texture calls in
 * order: it makes a texture, binds it, reserves room, checks for errors and fills it. OpenGlCanvas
 * only asks for the name of the card.
 */
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Calls of OpenGL that Skia does not make for the engine, by their own names. They work for the context of the thread.
/// </summary>
internal static unsafe class OpenGl
{
    public const uint Texture2D = 0x0DE1;
    public const uint Rgba8 = 0x8058;
    public const uint Rgba = 0x1908;
    public const uint Bgra = 0x80E1;
    public const uint UnsignedByte = 0x1401;

    public static void GenTextures(int count, uint* textures) =>
        ((delegate* unmanaged<int, uint*, void>)Find("glGenTextures"u8))(count, textures);

    public static void DeleteTextures(int count, uint* textures) =>
        ((delegate* unmanaged<int, uint*, void>)Find("glDeleteTextures"u8))(count, textures);

    public static void BindTexture(uint target, uint texture) =>
        ((delegate* unmanaged<uint, uint, void>)Find("glBindTexture"u8))(target, texture);

    /// <summary>
    /// Reserves all levels in one call. A driver may lack it, so TextureMaker asks for the
    /// extension first and otherwise calls TexImage2D for each level.
    /// </summary>
    public static void TexStorage2D(uint target, int levels, uint format, int width, int height) =>
        ((delegate* unmanaged<uint, int, uint, int, int, void>)Find("glTexStorage2D"u8))(
            target,
            levels,
            format,
            width,
            height
        );

    /// <summary>
    /// With 0 for the pixels, it reserves a level without filling it.
    /// </summary>
    public static void TexImage2D(
        uint target,
        int level,
        uint format,
        int width,
        int height,
        int border,
        uint pixelFormat,
        uint pixelType,
        nint pixels
    ) =>
        (
            (delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, nint, void>)Find(
                "glTexImage2D"u8
            )
        )(target, level, format, width, height, border, pixelFormat, pixelType, pixels);

    public static void TexSubImage2D(
        uint target,
        int level,
        int x,
        int y,
        int width,
        int height,
        uint pixelFormat,
        uint pixelType,
        nint pixels
    ) =>
        (
            (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)Find(
                "glTexSubImage2D"u8
            )
        )(target, level, x, y, width, height, pixelFormat, pixelType, pixels);

    /// <summary>As its driver calls it.</summary>
    public static string NameOfCard()
    {
        const uint renderer = 0x1F01;
        var name = ((delegate* unmanaged<uint, nint>)Find("glGetString"u8))(renderer);
        // The text belongs to the driver, so it is copied and not freed.
        return Marshal.PtrToStringUTF8(name) ?? "";
    }

    public static uint GetError() => ((delegate* unmanaged<uint>)Find("glGetError"u8))();

    /// <summary>
    /// Returns only when the card has done all earlier calls, so that another context finds the
    /// texture complete.
    /// </summary>
    public static void Finish() => ((delegate* unmanaged<void>)Find("glFinish"u8))();

    private static nint Find(ReadOnlySpan<byte> name)
    {
        // SDL needs a zero after the name. The compiler puts one behind each u8 literal, outside
        // the span's length, so pass whole literals only.
        fixed (byte* text = name)
            return SDL_GL_GetProcAddress(text);
    }
}
