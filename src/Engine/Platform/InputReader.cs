/*
 * Turns SDL's events into calls on the player's input, with positions converted from the window to
 * the game's screen. Read picks the handler by event type and passes on the event's time where it
 * matters. The left mouse button is reported as one more touch, under the id Touches.Mouse, beside
 * the real fingers. Two fields carry over from one mouse event to the next: the last release, and
 * whether the last press fell outside the view.
 */
using Lanternfall.Engine.Input;
using SDL;

namespace Lanternfall.Engine.Platform;

/// <summary>Tells the game what the player does with keys, mouse and fingers in its window.</summary>
internal sealed unsafe class InputReader(PlayerInput input, WindowShape shape)
{
    /// <summary>In seconds. Nobody clicks again so soon on the same spot.</summary>
    private const double Echo = 0.04;

    /// <summary>
    /// Starts at negative infinity so that the first press can't count as an echo, even at the
    /// default position.
    /// </summary>
    private (Vector2 Position, double Time) released = (default, double.NegativeInfinity);
    private bool isPressedBeside;

    /// <param name="time">On the clock's real time.</param>
    public void Read(in SDL_Event change, double time)
    {
        switch (change.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Press(change.key, time);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Text.Type(change.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                input.Text.Compose(change.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Hover(new(change.motion.x, change.motion.y), time);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                Click(change.button, time);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Turn(change.wheel);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                input.Mouse.Hover(null);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Touch(change.tfinger, time);
                break;
        }
    }

    private void Press(in SDL_KeyboardEvent change, double time)
    {
        var key = KeyMap.Find(change.key);
        if (key == Key.None)
            return;
        // Any known key does this, also when it repeats or is let go; unknown keys have returned
        // above.
        input.Mouse.Rest();
        if (change.repeat)
            input.Keys.Repeat(key);
        else
            input.Keys.Report(key, change.down, time);
    }

    private void Hover(Vector2 point, double time)
    {
        var position = shape.ToScreen(point);
        // Hovering becomes null outside the view, but the touch below still gets the real
        // position, so a drag can be followed past the edge.
        Hover(position);
        input.Touches.Move(Touches.Mouse, position, time);
    }

    private void Hover(Vector2 position) =>
        input.Mouse.Hover(shape.View.Shows(position) ? position : null);

    private void Click(in SDL_MouseButtonEvent change, double time)
    {
        if (change.Button != SDLButton.SDL_BUTTON_LEFT)
            return;
        var position = shape.ToScreen(new(change.x, change.y));
        Hover(position);
        // Some window managers hold a click back to raise the window, and the system tells of a quick one twice.
        bool isEcho = position == released.Position && time - released.Time < Echo;
        bool isBeside = !shape.View.Shows(position);
        // A release is handled before the checks for echo and view, so a touch that began inside
        // ends wherever the button is let go. An end can therefore come without a beginning, after
        // a press that was dropped or fell beside the view.
        if (!change.down)
        {
            // A press at this same position 0.03 s later is dropped as an echo; one 0.05 s later
            // counts.
            released = (position, time);
            input.Touches.End(Touches.Mouse, position, time);
            // Only when press and release both fell outside the view.
            if (isBeside && isPressedBeside)
                input.Mouse.ClickBeside(position);
            isPressedBeside = false;
        }
        else if (isEcho)
            return;
        else if (isBeside)
            isPressedBeside = true;
        else
            input.Touches.Begin(Touches.Mouse, position, time);
    }

    private void Turn(in SDL_MouseWheelEvent change)
    {
        // SDL gives flipped wheels with the opposite sign, so y = 1 becomes -1 here.
        int way = change.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
        input.Mouse.Turn(new Vector2(change.x, change.y) * way);
    }

    private void Touch(in SDL_TouchFingerEvent change, double time)
    {
        var finger = (long)change.fingerID;
        // Fingers are counted in parts of the window.
        var pixel = new Vector2(change.x * shape.Size.Width, change.y * shape.Size.Height);
        var position = shape.View.ToScreen(pixel);
        // Only a beginning must lie inside the view. A finger that has begun there may move, end
        // or be cancelled outside.
        if (change.type == SDL_EventType.SDL_EVENT_FINGER_MOTION)
            input.Touches.Move(finger, position, time);
        else if (change.type == SDL_EventType.SDL_EVENT_FINGER_UP)
            input.Touches.End(finger, position, time);
        else if (change.type == SDL_EventType.SDL_EVENT_FINGER_CANCELED)
            input.Touches.Cancel(finger, position, time);
        else if (shape.View.Shows(position))
            input.Touches.Begin(finger, position, time);
    }
}
