/*
 * Opens the system's file dialog and hands the chosen paths back to the game. Open makes one
 * object for each call and passes SDL a handle to it; SDL later calls Answer with that handle,
 * which reads the paths and frees everything Open allocated. The callbacks are only posted to the
 * current world, not run inside Answer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Lanternfall.Engine.Scenes;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>The system's own dialog for choosing files. It answers from another thread, at any later time.</summary>
internal sealed unsafe class FileDialog
{
    private readonly Action<string[]> chosen;
    private readonly Action failed;
    private readonly byte* name;
    private readonly byte* pattern;
    private readonly SDL_DialogFileFilter* filter;

    private FileDialog(string kind, string[] endings, Action<string[]> chosen, Action failed)
    {
        (this.chosen, this.failed) = (chosen, failed);
        name = (byte*)Marshal.StringToCoTaskMemUTF8(kind);
        // The endings become one pattern: "png" and "jpg" give "png;jpg".
        pattern = (byte*)Marshal.StringToCoTaskMemUTF8(string.Join(';', endings));
        // The dialog reads its filters until it answers.
        filter = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));
        *filter = new SDL_DialogFileFilter { name = name, pattern = pattern };
    }

    public static void Open(
        SDL_Window* window,
        string kind,
        string[] endings,
        bool areMany,
        Action<string[]> chosen,
        Action failed
    )
    {
        var dialog = new FileDialog(kind, endings, chosen, failed);
        // Only native code knows the dialog until the answer comes, so this handle keeps the
        // collector from taking it. Answer frees it.
        nint handle = GCHandle.ToIntPtr(GCHandle.Alloc(dialog));
        SDL_ShowOpenFileDialog(&Answer, handle, window, dialog.filter, 1, (byte*)null, areMany);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Answer(nint handle, byte** files, int filter)
    {
        var kept = GCHandle.FromIntPtr(handle);
        var dialog = (FileDialog)kept.Target!;
        kept.Free();
        if (files == null)
        {
            Log.Warning($"No file can be chosen: {SDL_GetError()}");
            World.Current.Post(dialog.failed);
        }
        // Runs after a failure too: Read turns null into an empty list, so the memory is freed and
        // chosen still gets its call, posted after failed.
        dialog.Close(Read(files));
    }

    /// <summary>The list ends with none. Some dialogs answer with an empty name when the player cancels.</summary>
    private static string[] Read(byte** files)
    {
        var names = new List<string>();
        for (; files != null && *files != null; files++)
            if (Marshal.PtrToStringUTF8((nint)(*files)) is { Length: > 0 } name)
                names.Add(name);
        return [.. names];
    }

    private void Close(string[] files)
    {
        NativeMemory.Free(filter);
        Marshal.FreeCoTaskMem((nint)name);
        Marshal.FreeCoTaskMem((nint)pattern);
        // Posted because the answer may come on another thread than the game's.
        World.Current.Post(() => chosen(files));
    }
}
