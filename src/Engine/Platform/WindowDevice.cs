/*
 * Serves clipboard, file and link requests of the desktop through SDL, with file dialogs tied to
 * the given window.
 */
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>A machine with a desktop.</summary>
internal sealed unsafe class WindowDevice(SDL_Window* window, Absence absence) : Device
{
    public override string Clipboard
    {
        // A null from SDL becomes an empty text, so callers get no null.
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override void ChooseFiles(
        string kind,
        string[] endings,
        bool areMany,
        Action<string[]> chosen
    ) => FileDialog.Open(window, kind, endings, areMany, chosen, FailToChoose);

    protected override bool Open(Uri link)
    {
        if (!SDL_OpenURL(link.AbsoluteUri))
        {
            Log.Warning($"No browser opens {link}: {SDL_GetError()}");
            return false;
        }
        // Only after SDL accepted the link; a refused one leaves absence untold.
        absence.ExpectBrowser();
        return true;
    }
}
