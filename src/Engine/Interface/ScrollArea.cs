using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Shows a part of something larger, which the player drags, flings or moves with the mouse wheel.</summary>
public class ScrollArea : Control
{
    private readonly ScrollMotion motion = new();
    private Vector2 position;
    private Vector2 grip;
    private bool isHung;
    private float seenView;
    private float seenWhole;

    /// <summary>What is moved: a rectangle below this one, which it fills unless it scrolls. Made if there is none.</summary>
    public Rectangle? content;

    public bool isHorizontal;
    public bool isVertical = true;

    /// <summary>How far one notch of the mouse wheel leads, in units.</summary>
    public float wheelStep = 120;

    /// <summary>Gives the normalised position whenever it changed.</summary>
    [Setting]
    public Signal<Vector2> Scrolled { get; private set; } = new();

    /// <summary>Tells when it begins to move and, with false, when it has come to rest.</summary>
    [Setting]
    public Signal<bool> Moving { get; private set; } = new();

    public bool IsMoving { get; private set; }

    /// <summary>Too fast to press anything on it: a finger stops it instead.</summary>
    internal bool IsFast => motion.IsFast;

    /// <summary>How far the content was moved on, in units: x from its left edge, y from its top.</summary>
    public Vector2 Position
    {
        get => position;
        set
        {
            motion.Stop();
            MoveTo(Vector2.Clamp(value, Vector2.Zero, Range));
        }
    }

    /// <summary>From 0 to 1: x is 0 at the left end, y is 1 at the top and 0 at the bottom.</summary>
    public Vector2 NormalizedPosition
    {
        get =>
            new(Range.X > 0 ? position.X / Range.X : 0, Range.Y > 0 ? 1 - position.Y / Range.Y : 1);
        set => Position = new Vector2(value.X, 1 - value.Y) * Range;
    }

    /// <summary>The furthest position.</summary>
    public Vector2 Range => Vector2.Max(Vector2.Zero, Content.Size - Rectangle.Size) * Axes;

    private protected Rectangle Content
    {
        get
        {
            if (!isHung)
                Hang();
            return content!;
        }
    }

    private Vector2 Axes => new(isHorizontal ? 1 : 0, isVertical ? 1 : 0);

    /// <summary>Moves there within some seconds of real time.</summary>
    public void ScrollTo(Vector2 goal, float seconds)
    {
        if (seconds <= 0)
            Position = goal;
        else
            motion.LeadTo(position, Vector2.Clamp(goal, Vector2.Zero, Range), seconds);
    }

    protected internal override bool WantsDrag(Vector2 way) =>
        MathF.Abs(way.X) > MathF.Abs(way.Y) ? Range.X > 0 : Range.Y > 0;

    protected override void OnPressed(Press press)
    {
        motion.Stop();
        grip = press.PointIn(Rectangle);
    }

    protected override void OnDragged(Press press)
    {
        var point = press.PointIn(Rectangle);
        if (press.IsDragged)
        {
            var way = new Vector2(grip.X - point.X, point.Y - grip.Y) * Axes;
            MoveTo(position + motion.Drag(position, way, Range, Rectangle.Size));
        }
        grip = point;
    }

    protected override void OnReleased(Press press, bool isTap)
    {
        if (press.IsDragged)
            motion.Fling();
    }

    protected internal override void OnWake() => Hang();

    protected internal override void OnFrame()
    {
        StayAtEnd();
        MoveTo(motion.Step(position, Range, Clock.UnscaledFrameTime, IsPressed));
        bool isMoving = motion.IsMoving || (IsPressed && IsMoving);
        if (isMoving == IsMoving)
            return;
        IsMoving = isMoving;
        Moving.Raise(isMoving);
    }

    /// <summary>Where something below comes back and takes room from the list, its end is still seen.</summary>
    private void StayAtEnd()
    {
        var (view, whole) = (Rectangle.Size.Y, Content.Size.Y);
        bool wasAtEnd = position.Y > 0 && position.Y >= seenWhole - seenView;
        if (wasAtEnd && view < seenView && whole == seenWhole)
            Position = position with { Y = Range.Y };
        (seenView, seenWhole) = (view, whole);
    }

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<ClipArea>();
    }

    /// <summary>The mouse wheel was turned over it.</summary>
    internal void Turn(Vector2 notches)
    {
        // Most wheels turn only one way, which has to serve for both.
        float across = isVertical ? notches.X : notches.X - notches.Y;
        var way = new Vector2(across, -notches.Y) * Axes * wheelStep;
        ScrollTo((motion.Goal ?? position) + way, 0.2f);
    }

    /// <summary>Where a member is seen whole, in the world: at its edges the area may lie under something else.</summary>
    public Bounds Sight
    {
        get
        {
            var view = Rectangle.WorldBounds;
            var unit = view.Size / Rectangle.Size;
            return new(
                view.Min + Edges.Corner * unit,
                view.Max - new Vector2(Edges.Right, Edges.Top) * unit
            );
        }
    }

    /// <summary>Moves no further than it has to for a member to be seen whole, with as much around it as there is room for.</summary>
    internal void Reveal(Rectangle member)
    {
        var (min, max) = Sight;
        var part = member.WorldBounds;
        var around = member.GameObject.Parent;
        for (; around != null && around != Content.GameObject; around = around.Parent)
        {
            if (around.Transform.Rectangle is not { WorldBounds: var larger })
                break;
            var room = (max - min - larger.Size) * Axes;
            if (room.X < 0 || room.Y < 0)
                break;
            part = larger;
        }
        Reveal(part);
    }

    /// <param name="part">In the world.</param>
    internal void Reveal(in Bounds part)
    {
        var (min, max) = Sight;
        var hidden = Vector2.Min(default, part.Min - min) + Vector2.Max(default, part.Max - max);
        MoveOn(hidden * Rectangle.Size / Rectangle.WorldBounds.Size);
    }

    /// <param name="way">In units, y upwards.</param>
    /// <returns>Whether there was any way left.</returns>
    internal bool MoveOn(Vector2 way)
    {
        var before = position;
        Position += new Vector2(way.X, -way.Y) * Axes;
        return position != before;
    }

    /// <summary>Nobody sees a member whole there: something may lie over them.</summary>
    private protected virtual Margins Edges =>
        Content.GameObject.Get<Arrangement>()?.Padding ?? default;

    private protected virtual void OnMoved() { }

    /// <summary>Scrolls only sideways from now on, or only up and down.</summary>
    public void Turn(bool sideways)
    {
        (isHorizontal, isVertical) = (sideways, !sideways);
        position = default;
        Hang();
    }

    private void MoveTo(Vector2 place)
    {
        if (place == position)
            return;
        position = place;
        Content.AnchoredPosition = new Vector2(-place.X, place.Y);
        OnMoved();
        Scrolled.Raise(NormalizedPosition);
    }

    /// <summary>Hangs the content at the upper left corner; where it does not scroll it fills the view.</summary>
    private void Hang()
    {
        isHung = true;
        content ??= new GameObject("content", GameObject).Add<Rectangle>();
        content.Pivot = new Vector2(0, 1);
        content.AnchorMin = new Vector2(0, isVertical ? 1 : 0);
        content.AnchorMax = new Vector2(isHorizontal ? 0 : 1, 1);
        content.SizeOffset *= Axes;
        content.AnchoredPosition = default;
    }
}
