/*
 * Compares the game's text entry with what SDL was last told, once a frame, and calls SDL only
 * where the two differ.
 */
using Lanternfall.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>Asks the system for typed text exactly while a text field of the game wants some.</summary>
internal sealed unsafe class TextFieldFollower(
    TextEntry text,
    WindowShape shape,
    SDL_Window* window
)
{
    private bool isOpen;
    private SDL_Rect area;

    /// <summary>To be called once a frame.</summary>
    public void Follow()
    {
        // Before the start below, so that the system knows the place when text input begins.
        if (text.IsOpen)
            Place();
        if (isOpen == text.IsOpen)
            return;
        isOpen = text.IsOpen;
        if (isOpen)
            SDL_StartTextInput(window);
        else
            SDL_StopTextInput(window);
    }

    private void Place()
    {
        var (corner, size) = text.Area;
        // Y grows upwards in the game but downwards in the window: a field at Y 20 with height 30
        // has its upper edge at 50.
        var upperLeft = shape.ToWindow(corner with { Y = corner.Y + size.Y });
        var lowerRight = shape.ToWindow(corner with { X = corner.X + size.X });
        var now = new SDL_Rect
        {
            x = (int)upperLeft.X,
            y = (int)upperLeft.Y,
            w = (int)(lowerRight.X - upperLeft.X),
            h = (int)(lowerRight.Y - upperLeft.Y),
        };
        if (now.Equals(area))
            return;
        area = now;
        SDL_SetTextInputArea(window, &now, 0);
    }
}
