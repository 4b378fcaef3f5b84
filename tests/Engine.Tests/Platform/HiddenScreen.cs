using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Tests.Platform;

/// <summary>
/// Where windows open without a display. It stays open until the tests are over: OpenGL in software crashes now and then when it
/// is closed and opened again.
/// </summary>
internal static class HiddenScreen
{
    public static readonly bool IsThere = Open();

    private static bool Open()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
