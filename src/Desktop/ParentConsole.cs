using System.Runtime.InteropServices;

namespace Lanternfall.Desktop;

/// <summary>A program with windows has no console on Windows, not even when it is typed into one.</summary>
internal static class ParentConsole
{
    private const int Parent = -1;

    /// <summary>What the program says appears where it was started from, if that was a console.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(Parent);
    }

    [DllImport("kernel32")]
    private static extern bool AttachConsole(int process);
}
