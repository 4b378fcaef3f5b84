using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>How it comes to its place and its size.</summary>
public sealed partial class Rectangle
{
    private Vector2 position;
    private Bounds area;
    private bool isStale = true;

    private Rectangle? Above => GameObject.Parent?.Transform.Rectangle;

    /// <summary>The point between the anchors that the pivot is measured from.</summary>
    private Vector2 Hook
    {
        get
        {
            var above = Above?.area ?? default;
            return above.Min + (AnchorMin + (AnchorMax - AnchorMin) * Pivot) * above.Size;
        }
    }

    private bool FitsContent => FitWidth || FitHeight;

    /// <summary>Nothing else has a say in its size: there is no need to place all that waits only to know it.</summary>
    private bool IsSizeCertain =>
        IsAttached
        && World.Layout.IsWaiting
        && AnchorMin == AnchorMax
        && !FitsContent
        && !(Above?.Arrangement != null && Arrangement.Takes(this))
        && Get<AspectFit>() == null
        && Get<Canvas>() == null;

    private Arrangement? Arrangement => Get<Arrangement>() is { IsEnabled: true } own ? own : null;

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        if (owner.Transform.Rectangle != null)
            throw new InvalidOperationException($"{owner} has a rectangle already");
        // An object that had a place before it became a rectangle keeps it.
        if (position == default)
            position = owner.Transform.LocalPosition;
        owner.Transform.Rectangle = this;
        PlaceAgain();
    }

    /// <summary>What came from the original may not be where a row or column wants the copy.</summary>
    protected internal override void OnCopied(Component original) => PlaceAgain();

    internal void Settle()
    {
        if (IsAttached)
            World.Layout.Settle();
    }

    /// <summary>The object was moved by hand.</summary>
    internal void MoveBy(Vector2 distance) => position += distance;

    /// <summary>Its text or picture changed.</summary>
    internal void ContentChanged()
    {
        if (FitsContent)
            PlaceAgain();
    }

    /// <summary>A child came, went, changed places or was switched.</summary>
    internal void ArrangeAgain()
    {
        if (Arrangement != null)
            PlaceAgain();
    }

    internal void PlaceAgain()
    {
        var top = this;
        top.isStale = true;
        // Up to where nothing depends on what is below.
        while (!top.IsFree && top.Above is { Arrangement: not null } above)
        {
            top = above;
            top.isStale = true;
            if (!top.FitsContent)
                break;
        }
        top.Transform.Changed();
        World.Layout.Add(top);
    }

    /// <summary>A member of an arrangement keeps the size that it was given there.</summary>
    internal void PlaceIfStale()
    {
        if (!isStale || IsDestroyed)
            return;
        if (Above?.Arrangement != null && Arrangement.Takes(this))
            Take(area.Size);
        else
            PlaceByAnchors();
    }

    /// <summary>The size that it takes where it is offered this much room.</summary>
    internal Vector2 FitInto(Vector2 room) =>
        FitHeightTo(FitWidth ? PreferredWidth : room.X, room.Y);

    /// <summary>The size that it takes at a width that is already certain.</summary>
    internal Vector2 FitHeightTo(float width, float height)
    {
        var size = new Vector2(width, FitHeight ? PreferredHeight(width) : height);
        return Get<AspectFit>()?.Fit(size) ?? size;
    }

    /// <summary>Takes a place that an arrangement or a canvas worked out.</summary>
    /// <param name="corner">The lower left corner, in the space of the object above.</param>
    internal void Take(Vector2 corner, Vector2 size)
    {
        position = corner + size * Pivot - Hook;
        Take(size);
    }

    private void PlaceByAnchors()
    {
        if (Get<Canvas>() is { IsRoot: true } canvas)
        {
            (position, var size) = canvas.Cover();
            position -= Hook;
            Take(size);
        }
        else
            Take(FitInto((AnchorMax - AnchorMin) * (Above?.area.Size ?? default) + SizeOffset));
    }

    private void Take(Vector2 size)
    {
        var before = area;
        area = new Bounds(-Pivot * size, (Vector2.One - Pivot) * size);
        bool isChanged = isStale || area != before;
        isStale = false;
        Transform.Place(Hook + position);
        if (isChanged)
            PlaceChildren();
    }

    private void PlaceChildren()
    {
        var arrangement = Arrangement;
        arrangement?.Arrange(this);
        foreach (var child in GameObject.ChildList)
            if (
                child.Transform.Rectangle is { } one
                && !(arrangement != null && Arrangement.Takes(one))
            )
                one.PlaceByAnchors();
    }
}
