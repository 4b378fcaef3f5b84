/*
 * Passes SDL's gamepad events on to GamePads, in the button numbers and axis names of PadLayout.
 * Read sorts the events: a pad that is added gets opened and remembered, and one that is removed
 * gets closed and forgotten. Rumbling goes the other way, from an event of GamePads to all
 * remembered pads, until Dispose ends it.
 */
using Lanternfall.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine.Platform;

/// <summary>Tells the game what happens to the pads of this machine.</summary>
internal sealed unsafe class PadReader : IDisposable
{
    private const float TriggerPressedAt = 0.5f;

    private readonly GamePads pads;
    /// <summary>
    /// Holds the pads that were opened and not yet closed. The name is kept because GamePads is
    /// told by name which pad has gone.
    /// </summary>
    private readonly Dictionary<SDL_JoystickID, string> names = [];

    public PadReader(GamePads pads)
    {
        this.pads = pads;
        pads.Rumbling += Rumble;
    }

    /// <param name="time">On the clock's real time.</param>
    public void Read(in SDL_Event change, double time)
    {
        switch (change.Type)
        {
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                Connect(change.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                Disconnect(change.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                Press(change.gbutton, time);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                Push(change.gaxis, time);
                break;
        }
    }

    public void Dispose()
    {
        // Comes first, so that no rumble reaches a reader whose pads are closed.
        pads.Rumbling -= Rumble;
        foreach (var id in names.Keys)
            SDL_CloseGamepad(SDL_GetGamepadFromID(id));
    }

    private void Connect(SDL_JoystickID id)
    {
        var pad = SDL_OpenGamepad(id);
        // A pad that cannot be opened, or whose number is known already, is not reported as
        // connected.
        if (pad == null || !names.TryAdd(id, SDL_GetGamepadName(pad) ?? "Game pad"))
            return;
        pads.Connect(names[id]);
    }

    private void Disconnect(SDL_JoystickID id)
    {
        if (!names.Remove(id, out var name))
            return;
        SDL_CloseGamepad(SDL_GetGamepadFromID(id));
        pads.Disconnect(name);
    }

    private void Press(in SDL_GamepadButtonEvent change, double time)
    {
        var name = names.GetValueOrDefault(change.which, "");
        Report(change.which, PadLayout.NumberOf(change.Button, name), change.down, time);
        var (axes, way) = PadLayout.AxesOf(change.Button);
        // Left on the cross moves both sideways axes to -1, and letting go moves them back to 0.
        foreach (var axis in axes)
            pads.MoveAxis(axis, change.down ? way : 0, time);
    }

    private void Push(in SDL_GamepadAxisEvent change, double time)
    {
        // A short reaches down to -32768, which would give slightly less than -1.
        float value = Math.Max(-1, (float)change.value / short.MaxValue);
        var (name, way) = PadLayout.NameOf(change.Axis);
        pads.MoveAxis(name, value * way, time);
        // A trigger moves its axis and is a button too: 16384 of 32767 is just over half and
        // counts as pressed, 16383 does not.
        if (PadLayout.NumberOf(change.Axis) is { } trigger)
            Report(change.which, trigger, value > TriggerPressedAt, time);
    }

    private void Report(SDL_JoystickID id, int number, bool isDown, double time)
    {
        var button = GamePads.ButtonName(number);
        // Pads count from 1 in the order of their SDL numbers. With 3, 5 and 8 open, 5 is pad 2,
        // and becomes pad 1 once 3 is gone.
        int pad = 1 + names.Keys.Count(other => (uint)other < (uint)id);
        // Reported twice: as the button of whichever pad, and as that of this one.
        pads.Report(button, isDown, time);
        pads.Report(GamePads.ButtonOf(pad, button), isDown, time);
    }

    private void Rumble(float strength, float seconds)
    {
        // Clamped first, since more than 1 would not fit into the ushort. A strength of 0.5 gives
        // 32767.
        var force = (ushort)(Math.Clamp(strength, 0, 1) * ushort.MaxValue);
        foreach (var id in names.Keys)
            SDL_RumbleGamepad(SDL_GetGamepadFromID(id), force, force, (uint)(seconds * 1000));
    }
}
