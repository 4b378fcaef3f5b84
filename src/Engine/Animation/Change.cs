/*
 * Reads the property when the motion first begins, then writes a blend of that value and To at
 * every moment shown, shared out by the easing. SetUp has to come first, since Start and Show take
 * the target, the property and Duration from it. Subclasses override At to bend the path and keep
 * the reading and writing.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>Leads one property of a target straight to a new value. Without a target it only takes its time.</summary>
internal class Change : Motion
{
    private object? target;
    private TweenProperty? property;

    public override bool IsAbandoned => IsTargetGone || base.IsAbandoned;
    public bool HasTarget => target != null;
    public bool IsTargetGone => target is IDestroyable { IsDestroyed: true };
    protected Vector4 From { get; private set; }
    protected Vector4 To { get; private set; }

    public void SetUp(object? target, TweenProperty? property, Vector4 to, float seconds)
    {
        this.target = target;
        this.property = property;
        To = to;
        // A length of zero or less becomes Instant, so Show can divide by Duration.
        Duration = Math.Max(seconds, Instant);
    }

    public override bool Moves(object thing) => target == thing || OwnerOf(target) == thing;

    /// <summary>The scale, across, that it leads an object to; none when it does something else.</summary>
    public float? ScaleFor(Transform one) =>
        target == one && property == TransformProperties.Scale && Settings.Loops == 1 ? To.X : null;

    public override void Clear()
    {
        base.Clear();
        target = null;
        property = null;
    }

    protected override void Start()
    {
        // Read at the first move and not in SetUp, so a delayed or appended motion leaves from
        // where its target stands by then.
        if (property != null)
            From = property.Read(target!);
    }

    protected override void Show(double time)
    {
        if (property != null && !IsTargetGone)
            property.Write(target!, At(Settings.Easing.At((float)(time / Duration))));
    }

    /// <summary>
    /// Share 1 gives To itself, free of rounding. From 2 to 6, a share of 0.25 gives 3.
    /// </summary>
    protected virtual Vector4 At(float share) => share == 1 ? To : From + (To - From) * share;

    private static GameObject? OwnerOf(object? thing) =>
        thing switch
        {
            Component component => component.GameObject,
            Transform transform => transform.GameObject,
            _ => null,
        };
}
