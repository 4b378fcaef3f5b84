using SDL;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Whether the player is away from the game: the window is minimised, the system put the program to sleep, or the player
/// reads a page that the game opened. A window that merely lost the focus is still watched, but see <see cref="Screen.HasFocus"/>.
/// </summary>
internal sealed class Absence
{
    private bool isMinimised;
    private bool isSuspended;
    private bool isBrowserOpening;
    private bool isInBrowser;

    public bool IsAway => isMinimised || isSuspended || isInBrowser;

    /// <summary>The game opened a page: when the window loses the focus next, the player has gone there.</summary>
    public void ExpectBrowser() => isBrowserOpening = true;

    public void Read(SDL_EventType change)
    {
        switch (change)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                isMinimised = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                isMinimised = false;
                break;
            case SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                isSuspended = true;
                break;
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                isSuspended = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                isInBrowser = isBrowserOpening;
                isBrowserOpening = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                isInBrowser = false;
                break;
        }
    }
}
