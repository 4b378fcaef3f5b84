using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>
/// Changes that run by themselves over some time. They go on while their target is switched off and end silently when it
/// is destroyed. The usual ones are methods of what they change, such as <see cref="TransformTweens.MoveTo"/>.
/// </summary>
public sealed class Tweens
{
    private static readonly TweenProperty Setter = TweenProperty.Number<Action<float>>(
        static _ => 0,
        static (set, value) => set(value)
    );

    private readonly Clock clock;
    private readonly List<Motion> motions = [];
    private readonly Dictionary<Type, Stack<Motion>> spare = [];

    internal Tweens(Clock clock) => this.clock = clock;

    /// <summary>Leads a property to a new value. Without a delay, 0 seconds are over when the call returns.</summary>
    public Tween Change(object target, TweenProperty property, Vector4 value, float seconds) =>
        Start(Make<Change>(), target, property, value, seconds);

    /// <summary>Hands over every number on the way from one to the other.</summary>
    public Tween Number(float from, float to, float seconds, Action<float> set) =>
        Change(
            (Action<float>)(share => set(share == 1 ? to : from + (to - from) * share)),
            Setter,
            Vector4.UnitX,
            seconds
        );

    /// <summary>Calls something later.</summary>
    public Tween Call(float afterSeconds, Action action) =>
        Start(Make<Change>(), null, null, default, afterSeconds).OnComplete(action);

    /// <summary>Several tweens that run as one. It starts by itself in the next frame.</summary>
    public Sequence Sequence() => new(this, Make<SequenceMotion>());

    /// <summary>Ends all tweens that change this thing or carry this tag, an object or a text.</summary>
    /// <param name="complete">Jump to their ends first, with all their callbacks.</param>
    /// <remarks>A game object stands for its transform and all its components. A sequence goes by its tag only.</remarks>
    public void Kill(object thing, bool complete = false)
    {
        for (int i = 0, count = motions.Count; i < count; i++)
            if (IsMeant(motions[i], thing))
                End(motions[i], complete);
    }

    /// <summary>Whether any tween changes this thing or carries this tag, even if it still waits for its start.</summary>
    public bool IsRunning(object thing)
    {
        foreach (var motion in motions)
            if (IsMeant(motion, thing))
                return true;
        return false;
    }

    /// <summary>Where a change leads the scale of an object; none where it stays.</summary>
    internal float? ScaleToCome(Transform one)
    {
        foreach (var motion in motions)
            if (motion is Change { IsOver: false } change && change.ScaleFor(one) is { } end)
                return end;
        return null;
    }

    internal static void End(Motion motion, bool complete)
    {
        if (complete)
            Run(motion, static ending => ending.Complete());
        motion.Stop();
    }

    internal T Make<T>()
        where T : Motion, new()
    {
        bool isUsed = spare.TryGetValue(typeof(T), out var known) && known.Count > 0;
        var motion = isUsed ? (T)known!.Pop() : new T();
        motion.MadeIn = clock.FrameCount;
        motions.Add(motion);
        return motion;
    }

    internal static Tween Start(
        Change change,
        object? target,
        TweenProperty? property,
        Vector4 value,
        float seconds
    )
    {
        change.SetUp(target, property, value, seconds);
        if (seconds <= 0)
            Run(change, static instant => instant.GoOn(0));
        return new Tween(change);
    }

    internal void Step()
    {
        for (int i = 0, count = motions.Count; i < count; i++)
            Step(motions[i]);
        Tidy();
    }

    private static bool IsMeant(Motion motion, object thing) =>
        motion is { IsOver: false, IsPart: false, IsAbandoned: false }
        && (Equals(motion.Settings.Tag, thing) || motion.Moves(thing));

    private static void Run(Motion motion, Action<Motion> action)
    {
        try
        {
            action(motion);
        }
        catch (Exception error)
        {
            Log.Error("A tween failed and ends", error);
            motion.Stop();
        }
    }

    private void Step(Motion motion)
    {
        if (motion.IsOver || motion.IsPart || motion.MadeIn == clock.FrameCount)
            return;
        if (motion.IsAbandoned)
        {
            motion.Stop();
            return;
        }
        motion.Elapsed += motion.Settings.IsUnscaled ? clock.UnscaledFrameTime : clock.FrameTime;
        Run(motion, static moving => moving.GoOn(moving.Elapsed));
    }

    private void Tidy()
    {
        // Sequences let go of their parts below: then nothing tells these from others any more.
        motions.RemoveAll(static motion => motion.IsPart);
        int kept = 0;
        for (int i = 0; i < motions.Count; i++)
            if (motions[i].IsOver)
                Recycle(motions[i]);
            else
                motions[kept++] = motions[i];
        motions.RemoveRange(kept, motions.Count - kept);
    }

    private void Recycle(Motion motion)
    {
        if (motion is SequenceMotion sequence)
            foreach (var part in sequence.Parts)
                Recycle(part);
        motion.Clear();
        if (!spare.TryGetValue(motion.GetType(), out var alike))
            spare[motion.GetType()] = alike = new Stack<Motion>();
        alike.Push(motion);
    }
}
