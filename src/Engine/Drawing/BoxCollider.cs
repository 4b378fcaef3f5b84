using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Drawing;

/// <summary>A box that can be hit by a point and entered by other boxes. Nothing is pushed or stopped by it.</summary>
public sealed class BoxCollider : Component
{
    /// <summary>In the object's own units.</summary>
    public Vector2 size = Vector2.One;

    /// <summary>From the object's position to the middle of the box.</summary>
    public Vector2 offset;

    /// <summary>The upright rectangle around the box, in the world.</summary>
    public Bounds Bounds => Bounds.Around(offset, size).Placed(Transform.World);

    /// <summary>Whether a point of the world lies in the box, turned as it may be.</summary>
    public bool Contains(Vector2 point) =>
        Bounds.Contains(point) && Bounds.Around(offset, size).Contains(Transform.ToLocal(point));

    internal override void OnJoined() => World.Colliders.Join(this);

    internal override void OnLeft() => World.Colliders.Leave(this);
}
