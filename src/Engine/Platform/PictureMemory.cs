using System.Runtime.InteropServices;

namespace Lanternfall.Engine.Platform;

/// <summary>The memory of pictures, which the runtime does not see.</summary>
public static partial class PictureMemory
{
    private const int LargestKept = 4 * 1024 * 1024;

    /// <summary>What a frame needs for a moment, and the next one again.</summary>
    private const int MostKept = 64 * 1024 * 1024;

    private const int TrimThreshold = -1;
    private const int MmapThreshold = -3;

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
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems have another allocator, which needs no telling.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
