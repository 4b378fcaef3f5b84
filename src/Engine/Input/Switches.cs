namespace Lanternfall.Engine.Input;

/// <summary>
/// Things that are either down or up, such as keys. Each changes at most once a frame: a press and a release that come
/// within one frame are reported in two, so that the quickest tap is seen.
/// </summary>
public abstract class Switches<T>
    where T : notnull
{
    private readonly List<Change> coming = [];
    private readonly List<Change> changes = [];
    private readonly Dictionary<T, double> held = [];

    /// <summary>What went down this frame, in the order of the presses.</summary>
    public IEnumerable<T> Pressed =>
        changes.Where(static change => change.IsDown).Select(static change => change.One);

    /// <summary>Whether it went down this frame.</summary>
    public bool WasPressed(T one) => HasChange(one, isDown: true);

    /// <summary>Whether it went up this frame.</summary>
    public bool WasReleased(T one) => HasChange(one, isDown: false);

    /// <summary>Whether it is down, the frame of the press included.</summary>
    public bool IsHeld(T one) => held.ContainsKey(one);

    /// <summary>When it was pressed, exactly, on the clock's real time; none while it is up.</summary>
    public double? PressTime(T one) => held.TryGetValue(one, out double time) ? time : null;

    /// <summary>When it went down or up this frame, exactly, on the clock's real time; none where it did neither.</summary>
    public double? ChangeTime(T one)
    {
        foreach (var change in changes)
            if (change.One.Equals(one))
                return change.Time;
        return null;
    }

    /// <summary>Tells of a press or a release. One that changes nothing is left out.</summary>
    /// <param name="time">When it happened, on the clock's real time; none for the time of the frame that sees it.</param>
    public void Report(T one, bool isDown, double? time = null) =>
        coming.Add(new(one, isDown, time));

    /// <param name="now">On the clock's real time.</param>
    internal virtual void Step(double now)
    {
        changes.Clear();
        int left = 0;
        for (int i = 0; i < coming.Count; i++)
            if (WasPressed(coming[i].One) || WasReleased(coming[i].One))
                coming[left++] = coming[i];
            else
                Apply(coming[i] with { Time = coming[i].Time ?? now });
        coming.RemoveRange(left, coming.Count - left);
    }

    private void Apply(Change change)
    {
        if (change.IsDown == IsHeld(change.One))
            return;
        if (change.IsDown)
            held[change.One] = change.Time!.Value;
        else
            held.Remove(change.One);
        changes.Add(change);
    }

    private bool HasChange(T one, bool isDown)
    {
        foreach (var change in changes)
            if (change.IsDown == isDown && change.One.Equals(one))
                return true;
        return false;
    }

    private readonly record struct Change(T One, bool IsDown, double? Time);
}
