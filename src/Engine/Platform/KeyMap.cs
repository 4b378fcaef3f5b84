/*
 * Turns SDL's key codes into the game's own keys, in three steps that Find takes in order. Codes
 * up to Delete keep their number, runs of neighbouring codes are moved by a fixed distance, and
 * the rest are looked up one by one. Rows and Others are only asked about codes above Delete, so
 * an entry for a smaller one would have no effect.
 */
using Lanternfall.Engine.Input;
using SDL;

namespace Lanternfall.Engine.Platform;

/// <summary>Which of the game's keys a key of the system is.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Codes that lie in none of the Rows. Keypad 0 is here because SDL numbers it after keypad 9,
    /// not before keypad 1.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, Key> Others = new()
    {
        [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_PAUSE] = Key.Pause,
        [SDL_Keycode.SDLK_KP_0] = Key.Keypad0,
        [SDL_Keycode.SDLK_KP_PERIOD] = Key.KeypadPeriod,
        [SDL_Keycode.SDLK_KP_DIVIDE] = Key.KeypadDivide,
        [SDL_Keycode.SDLK_KP_MULTIPLY] = Key.KeypadMultiply,
        [SDL_Keycode.SDLK_KP_MINUS] = Key.KeypadMinus,
        [SDL_Keycode.SDLK_KP_PLUS] = Key.KeypadPlus,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.KeypadEnter,
        [SDL_Keycode.SDLK_KP_EQUALS] = Key.KeypadEquals,
        [SDL_Keycode.SDLK_UP] = Key.UpArrow,
        [SDL_Keycode.SDLK_DOWN] = Key.DownArrow,
        [SDL_Keycode.SDLK_RIGHT] = Key.RightArrow,
        [SDL_Keycode.SDLK_LEFT] = Key.LeftArrow,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_NUMLOCKCLEAR] = Key.Numlock,
        [SDL_Keycode.SDLK_CAPSLOCK] = Key.CapsLock,
        [SDL_Keycode.SDLK_SCROLLLOCK] = Key.ScrollLock,
        [SDL_Keycode.SDLK_RSHIFT] = Key.RightShift,
        [SDL_Keycode.SDLK_LSHIFT] = Key.LeftShift,
        [SDL_Keycode.SDLK_RCTRL] = Key.RightControl,
        [SDL_Keycode.SDLK_LCTRL] = Key.LeftControl,
        [SDL_Keycode.SDLK_RALT] = Key.RightAlt,
        [SDL_Keycode.SDLK_LALT] = Key.LeftAlt,
        [SDL_Keycode.SDLK_RGUI] = Key.RightCommand,
        [SDL_Keycode.SDLK_LGUI] = Key.LeftCommand,
        [SDL_Keycode.SDLK_PRINTSCREEN] = Key.Print,
        [SDL_Keycode.SDLK_APPLICATION] = Key.Menu,
    };

    /// <summary>
    /// Both ends belong to a row. Key has to number its members in the same unbroken order from the
    /// one given here, since Find only adds a distance.
    /// </summary>
    private static readonly (SDL_Keycode First, SDL_Keycode Last, Key Key)[] Rows =
    [
        (SDL_Keycode.SDLK_F1, SDL_Keycode.SDLK_F12, Key.F1),
        (SDL_Keycode.SDLK_F13, SDL_Keycode.SDLK_F15, Key.F13),
        (SDL_Keycode.SDLK_KP_1, SDL_Keycode.SDLK_KP_9, Key.Keypad1),
    ];

    /// <summary><see cref="Key.None"/> for one that the game does not know.</summary>
    public static Key Find(SDL_Keycode code)
    {
        // A key that stands for a character has that character's number in both worlds.
        if (code <= SDL_Keycode.SDLK_DELETE)
            return Enum.IsDefined((Key)code) ? (Key)code : Key.None;
        // SDLK_F3 lies 2 after SDLK_F1, so it becomes Key.F1 + 2.
        foreach (var row in Rows)
            if (code >= row.First && code <= row.Last)
                return row.Key + (int)(code - row.First);
        // A code that is not listed gives the zero value of Key, so None has to stay that value.
        return Others.GetValueOrDefault(code);
    }
}
