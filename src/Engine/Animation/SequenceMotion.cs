/*
 * Keeps its parts sorted by delay, with each part's start added to its own delay, so that the time
 * of the sequence can be handed to them unchanged. Show passes that time to GoOn when it moves
 * forward and to GoBack when it moves back, as in yoyo and repeated loops. Parts must be set up
 * before they are added, because Insert reads their length only then.
 */
namespace Lanternfall.Engine.Animation;

/// <summary>Moves other motions, each in its time.</summary>
internal sealed class SequenceMotion : Motion
{
    private readonly List<Motion> parts = [];
    private double shown;
    private double lastStart;

    public SequenceMotion() => Duration = Instant;

    public List<Motion> Parts => parts;

    public override bool IsAbandoned => base.IsAbandoned || HasOnlyLostTargets();

    public void Insert(double start, Motion part)
    {
        // A part that has already run is undone, so that it can start afresh inside the sequence.
        if (part.IsOver)
            part.TakeBack();
        part.IsPart = true;
        part.Settings.Delay += start;
        if (part.Settings.Loops == MotionSettings.Endless)
            part.Settings.Loops = 1;
        // Goes behind parts with the same delay, so equal ones keep the order in which they were
        // added.
        int place = parts.Count;
        while (place > 0 && parts[place - 1].Settings.Delay > part.Settings.Delay)
            place--;
        parts.Insert(place, part);
        lastStart = start;
        // A part of 1 second with its own delay of 0.5, inserted at 2, makes the sequence at least
        // 3.5 long.
        Duration = Math.Max(Duration, part.Length);
    }

    public void Append(Motion part) => Insert(Duration, part);

    public void Join(Motion part) => Insert(lastStart, part);

    public void Pause(double seconds) => Duration += seconds;

    public override void Clear()
    {
        base.Clear();
        parts.Clear();
        shown = lastStart = 0;
        Duration = Instant;
    }

    protected override void Start() => shown = 0;

    protected override void Show(double time)
    {
        // Going back runs in reverse order, so where parts move the same property the earliest has
        // the last word. Parts that ended before this time are left alone.
        if (time >= shown)
            for (int i = 0; i < parts.Count && !IsOver; i++)
                parts[i].GoOn(time);
        else
            for (int i = parts.Count - 1; i >= 0; i--)
                if (parts[i].Length >= time)
                    parts[i].GoBack(time);
        shown = time;
    }

    /// <summary>
    /// One part with a living target keeps the sequence going. Without one, some part must have
    /// lost something, so an empty sequence does not count as abandoned.
    /// </summary>
    private bool HasOnlyLostTargets()
    {
        bool hasLost = false;
        foreach (var part in parts)
        {
            if (
                part
                is Change { HasTarget: true, IsTargetGone: false }
                    or SequenceMotion { IsAbandoned: false }
            )
                return false;
            hasLost |= part.IsAbandoned;
        }
        return hasLost;
    }
}
