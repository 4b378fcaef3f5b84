using Lanternfall.Engine.Interface;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>Lets the mouse's arrow tell what a click would do: a hand over what can be pressed, a beam over what can be written.</summary>
internal sealed unsafe class MouseCursor : IDisposable
{
    private readonly SDL_Cursor* hand = SDL_CreateSystemCursor(
        SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER
    );
    private readonly SDL_Cursor* beam = SDL_CreateSystemCursor(
        SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT
    );
    private SDL_Cursor* shown;
    private bool isHidden;

    public void Follow(Control? hovered, bool isAtRest)
    {
        if (isAtRest != isHidden)
            isHidden = isAtRest ? SDL_HideCursor() : !SDL_ShowCursor();
        var wanted = hovered switch
        {
            null => SDL_GetDefaultCursor(),
            TextField => beam,
            _ => hand,
        };
        if (wanted == shown || wanted == null)
            return;
        SDL_SetCursor(wanted);
        shown = wanted;
    }

    public void Dispose()
    {
        SDL_DestroyCursor(hand);
        SDL_DestroyCursor(beam);
    }
}
