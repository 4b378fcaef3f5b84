using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>
/// Gives every event the time at which the player did it. SDL may only know when it read it, which is up to a frame later and
/// after a hitch much more, or have it from a clock that is coarse or goes wrong by and by.
/// </summary>
internal sealed unsafe class EventTimes : IDisposable
{
    private const ulong NanosecondsAMillisecond = 1_000_000;

    /// <summary>What the system may need to hand an event over, in nanoseconds.</summary>
    private const ulong Delivery = NanosecondsAMillisecond;

    /// <summary>In milliseconds. What seems older was stamped by another machine's clock.</summary>
    private const uint Oldest = 10_000;

    private readonly GCHandle self;
    private bool isWaiting;

    /// <summary>When everything had been read that came until then.</summary>
    private ulong lookedAt = SDL_GetTicksNS();

    /// <summary>The X server's time of the event that SDL makes one of its own just now, in milliseconds.</summary>
    private uint? serverTime;

    public EventTimes()
    {
        self = GCHandle.Alloc(this);
        SDL_SetEventFilter(&Stamp, GCHandle.ToIntPtr(self));
        if (SDL_GetCurrentVideoDriver() == "x11")
            SDL_SetX11EventHook(&NoteServerTime, GCHandle.ToIntPtr(self));
    }

    /// <summary>From now on, events are read as soon as they come.</summary>
    public void BeginWaiting() => isWaiting = true;

    /// <summary>Everything was read. What comes now has to wait for the next time.</summary>
    public void EndReading()
    {
        isWaiting = false;
        lookedAt = SDL_GetTicksNS();
    }

    public void Dispose()
    {
        SDL_SetEventFilter(null, 0);
        SDL_SetX11EventHook(null, 0);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Stamp(nint handle, SDL_Event* change)
    {
        var times = (EventTimes)GCHandle.FromIntPtr(handle).Target!;
        ulong now = SDL_GetTicksNS();
        ref ulong time = ref change->common.timestamp;
        time = times.AgeByServer(change->Type) is { } age
            ? now - Math.Min(age, now)
            : Math.Clamp(time, times.EarliestAt(now), now);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool NoteServerTime(nint handle, nint change)
    {
        ((EventTimes)GCHandle.FromIntPtr(handle).Target!).serverTime = XEvent.TimeOf(change);
        return true;
    }

    /// <summary>What came since the last look can't have happened long before it.</summary>
    private ulong EarliestAt(ulong now) => (isWaiting ? now : Math.Min(lookedAt, now)) - Delivery;

    /// <summary>In nanoseconds; none for what no X server tells.</summary>
    private ulong? AgeByServer(SDL_EventType type)
    {
        if (serverTime is not { } time || !IsByHand(type))
            return null;
        // Both count from the start of the machine, the server in a number that begins anew after 49 days.
        uint age = (uint)Stopwatch.GetElapsedTime(0).TotalMilliseconds - time;
        return age < Oldest ? age * NanosecondsAMillisecond : null;
    }

    private static bool IsByHand(SDL_EventType type) =>
        type
            is >= SDL_EventType.SDL_EVENT_KEY_DOWN
                and < SDL_EventType.SDL_EVENT_JOYSTICK_AXIS_MOTION
                or >= SDL_EventType.SDL_EVENT_FINGER_DOWN
                and <= SDL_EventType.SDL_EVENT_FINGER_CANCELED;
}
