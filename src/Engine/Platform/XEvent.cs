using System.Runtime.InteropServices;

namespace Lanternfall.Engine.Platform;

/// <summary>Reads the time in the X server's own events, whose layout is that of its C library.</summary>
internal static unsafe class XEvent
{
    private const int KeyPress = 2;
    private const int MotionNotify = 6;
    private const int GenericEvent = 35;

    /// <summary>On the server's clock, in milliseconds; none for what nobody did with his hands.</summary>
    public static uint? TimeOf(nint change) =>
        *(int*)change switch
        {
            >= KeyPress and <= MotionNotify => (uint)((Core*)change)->Time,
            GenericEvent when ((Generic*)change)->Data is var data and not null => (uint)data->Time,
            _ => null,
        };

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Head
    {
        private readonly int type;
        private readonly nuint serial;
        private readonly int isSent;
        private readonly nint display;
    }

    /// <summary>Of a key, a button or the mouse.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Core
    {
        private readonly Head head;
        private readonly nuint window;
        private readonly nuint root;
        private readonly nuint child;
        public readonly nuint Time;
    }

    /// <summary>Of an extension, which keeps its own things elsewhere.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Generic
    {
        private readonly Head head;
        private readonly int extension;
        private readonly int kind;
        private readonly uint cookie;
        public readonly Input* Data;
    }

    /// <summary>Of one device among several, such as a finger.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Input
    {
        private readonly Head head;
        private readonly int extension;
        private readonly int kind;
        public readonly nuint Time;
    }
}
