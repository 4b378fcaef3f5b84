namespace Lanternfall.Engine.Input;

/// <summary>
/// The fingers on the screen, in the order in which they came. The mouse is one of them while its button is held. Each
/// finger begins and ends in different frames, however quick it was.
/// </summary>
public sealed class Touches : IReadOnlyList<Touch>
{
    /// <summary>Further fingers are not seen.</summary>
    public const int Most = 20;

    /// <summary>The device's own number for the mouse, where every finger has another.</summary>
    public const long Mouse = -1;

    private readonly List<Event> coming = [];
    private readonly List<Touch> touches = [];
    private readonly long[] fingers = new long[Most];

    /// <summary>It was a finger on the screen that touched last, not the mouse.</summary>
    public bool AreFingers { get; private set; }

    public int Count => touches.Count;

    public Touch this[int index] => touches[index];

    /// <param name="finger">The device's own number for the finger.</param>
    /// <param name="time">On the clock's real time; none for the time of the frame that sees it.</param>
    public void Begin(long finger, Vector2 position, double? time = null) =>
        coming.Add(new(finger, TouchPhase.Began, position, time));

    public void Move(long finger, Vector2 position, double? time = null) =>
        coming.Add(new(finger, TouchPhase.Moved, position, time));

    public void End(long finger, Vector2 position, double? time = null) =>
        coming.Add(new(finger, TouchPhase.Ended, position, time));

    public void Cancel(long finger, Vector2 position, double? time = null) =>
        coming.Add(new(finger, TouchPhase.Canceled, position, time));

    public IEnumerator<Touch> GetEnumerator() => touches.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <param name="now">On the clock's real time.</param>
    internal void Step(double now)
    {
        touches.RemoveAll(static touch => !touch.IsDown);
        for (int i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };
        int left = 0;
        for (int i = 0; i < coming.Count; i++)
            if (!Apply(coming[i] with { Time = coming[i].Time ?? now }))
                coming[left++] = coming[i];
        coming.RemoveRange(left, coming.Count - left);
    }

    /// <summary>Answers false when the event has to wait for the next frame.</summary>
    private bool Apply(Event change)
    {
        int place = touches.FindIndex(touch => fingers[touch.FingerId] == change.Finger);
        if (place < 0)
        {
            if (change.Phase == TouchPhase.Began)
                Add(change);
            return true;
        }
        var touch = touches[place];
        if (touch.Phase == TouchPhase.Began || !touch.IsDown)
            return false;
        if (change.Phase != TouchPhase.Began)
            touches[place] = Follow(touch, change);
        return true;
    }

    private void Add(Event change)
    {
        int id = 0;
        while (touches.Exists(touch => touch.FingerId == id))
            id++;
        if (id == Most)
            return;
        fingers[id] = change.Finger;
        AreFingers = change.Finger != Mouse;
        touches.Add(new Touch(id, TouchPhase.Began, change.Position, default, change.Time!.Value));
    }

    private static Touch Follow(Touch touch, Event change) =>
        touch with
        {
            Phase = change.Phase,
            Position = change.Position,
            Delta = touch.Delta + change.Position - touch.Position,
            Time = change.Phase == TouchPhase.Moved ? touch.Time : change.Time!.Value,
        };

    private readonly record struct Event(
        long Finger,
        TouchPhase Phase,
        Vector2 Position,
        double? Time
    );
}
