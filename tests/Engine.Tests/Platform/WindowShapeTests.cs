/*
 * Checks that a WindowShape made from a stored WindowHabit hands back the stored size and not that
 * of a window which fills the display.
 */
using Lanternfall.Engine.Platform;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Tests.Platform;

public sealed unsafe class WindowShapeTests : IDisposable
{
    private readonly SDL_Window* window;

    public WindowShapeTests()
    {
        // Reading IsThere starts SDL's video, which has to happen before a window is created.
        Assert.True(HiddenScreen.IsThere, SDL_GetError());
        window = SDL_CreateWindow(
            "",
            400,
            500,
            SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
        );
    }

    public void Dispose() => SDL_DestroyWindow(window);

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void KeepsItsSizeOverAGameThatFilledTheDisplay(bool isFullScreen, bool isMaximised)
    {
        var left = new WindowHabit
        {
            width = 700,
            height = 600,
            isFullScreen = isFullScreen,
            isMaximised = isMaximised,
        };
        // The window itself is 400 by 500, so 700 by 600 can only come from the habit.
        var next = new WindowShape(window, left).Habit;
        Assert.Equal((700, 600, isFullScreen), (next.width, next.height, next.isFullScreen));
    }
}
