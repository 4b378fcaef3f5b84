using System.Runtime.InteropServices;

namespace Lanternfall.Engine.Platform;

/// <summary>The memory of pictures, which the runtime does not see.</summary>
public static partial class PictureMemory
{
    /// <summary>
    /// What is larger goes back at once, whichever thread it was for: those that are older than the program keep pools of
    /// their own.
    /// </summary>
    private const int LargestKept = 512 * 1024;

    /// <summary>What a frame needs for a moment, and the next one again.</summary>
    private const int MostKept = 64 * 1024 * 1024;

    private const int TrimThreshold = -1;
    private const int MmapThreshold = -3;
    private const int MostArenas = -8;

    /// <summary>By then, what a scene let go of is gone, and a song has not begun.</summary>
    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(2.5);

    /// <summary>
    /// Has it go back to the system as soon as a picture is gone. Linux would keep more of it with every song, for pictures
    /// of the same size that never come.
    /// </summary>
    public static void GiveBackSoon()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(MmapThreshold, LargestKept);
            SetOption(TrimThreshold, MostKept);
            // Each thread that reads pictures would keep memory of its own.
            SetOption(MostArenas, 1);
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems have another allocator, which needs no telling.
        }
    }

    /// <summary>To be called when the game has let go of something large, such as a scene.</summary>
    /// <param name="reading">What is still being read leaves the most.</param>
    internal static async void Trim(Func<Task> reading)
    {
        if (!OperatingSystem.IsLinux())
            return;
        await Task.Delay(Settling).ConfigureAwait(false);
        await reading().ConfigureAwait(false);
        try
        {
            Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // As above.
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint kept);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
