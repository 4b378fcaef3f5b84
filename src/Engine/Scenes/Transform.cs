using Lanternfall.Engine.Interface;

namespace Lanternfall.Engine.Scenes;

/// <summary>Where an object stands: position, rotation and scale, relative to its parent.</summary>
public sealed class Transform : IDestroyable
{
    private readonly GameObject owner;
    private Vector2 localPosition;
    private Vector2 localScale = Vector2.One;
    private float localRotation;
    private Matrix3x2 world;
    private bool isWorldKnown;

    internal Transform(GameObject owner) => this.owner = owner;

    public GameObject GameObject => owner;
    public bool IsDestroyed => owner.IsDestroyed;

    /// <summary>What puts the object in its place when it is a part of the interface.</summary>
    public Rectangle? Rectangle { get; internal set; }

    /// <summary>Goes up with every change of this placement or of one above it.</summary>
    public int Version { get; private set; }

    public Vector2 LocalPosition
    {
        get
        {
            Rectangle?.Settle();
            return localPosition;
        }
        set
        {
            Rectangle?.MoveBy(value - LocalPosition);
            Place(value);
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            Changed();
        }
    }

    /// <summary>In degrees, anticlockwise.</summary>
    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            localRotation = value;
            Changed();
        }
    }

    /// <summary>Leads from this object's own space to the world.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!isWorldKnown)
            {
                Rectangle?.Settle();
                var parent = owner.Parent;
                world = parent == null ? Local : Local * parent.Transform.World;
                isWorldKnown = true;
            }
            return world;
        }
    }

    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = owner.Parent == null ? value : owner.Parent.Transform.ToLocal(value);
    }

    /// <summary>In degrees, anticlockwise; mirrored parents turn it round.</summary>
    public float Rotation
    {
        get => MathF.Atan2(World.M12, World.M11) * 180 / MathF.PI;
        set
        {
            var parent = owner.Parent?.Transform;
            float turned = value - (parent?.Rotation ?? 0);
            LocalRotation = parent is { IsMirrored: true } ? -turned : turned;
        }
    }

    /// <summary>The size of one own unit in the world, signs included.</summary>
    public Vector2 Scale
    {
        get
        {
            var parentScale = owner.Parent?.Transform.Scale ?? Vector2.One;
            return parentScale * localScale;
        }
    }

    private bool IsMirrored => World.GetDeterminant() < 0;

    private Matrix3x2 Local =>
        Matrix3x2.CreateScale(localScale)
        * Matrix3x2.CreateRotation(localRotation * MathF.PI / 180)
        * Matrix3x2.CreateTranslation(localPosition);

    public Vector2 ToWorld(Vector2 point) => Vector2.Transform(point, World);

    /// <summary>A direction flattened by a scale of zero comes back as zero on that axis.</summary>
    public Vector2 ToLocal(Vector2 worldPoint) =>
        Vector2.Transform(worldPoint, Affine.Inverse(World));

    /// <summary>Moves by a distance in the world.</summary>
    public void Move(Vector2 distance) => Position += distance;

    /// <summary>Sets the position without telling the rectangle, which has settled it.</summary>
    internal void Place(Vector2 position)
    {
        if (localPosition == position)
            return;
        localPosition = position;
        Changed();
    }

    internal void Changed()
    {
        Version++;
        if (!isWorldKnown)
            return;
        isWorldKnown = false;
        foreach (var child in owner.ChildList)
            child.Transform.Changed();
    }

    /// <summary>Takes over another placement, so that both stand alike under their parents.</summary>
    public void CopyLocalFrom(Transform other)
    {
        LocalPosition = other.LocalPosition;
        LocalRotation = other.LocalRotation;
        LocalScale = other.LocalScale;
    }

    /// <summary>Runs a change of parent that leaves the object where it is in the world, as far as the new parent lets it.</summary>
    internal void KeepWorld(Action changeParent)
    {
        var before = World;
        var size = Rectangle?.Size ?? default;
        changeParent();
        if (Rectangle != null)
            Rectangle.Size = size;
        Changed();
        var parent = owner.Parent?.Transform.World ?? Matrix3x2.Identity;
        var local = before * Affine.Inverse(parent);
        LocalPosition = local.Translation;
        if (parent.GetDeterminant() != 0)
            TakeShape(local);
    }

    /// <summary>
    /// Reads scale and rotation out of a matrix. Two pairs give the same shape, one turned half round and mirrored both
    /// ways: the one nearer to the present rotation is meant.
    /// </summary>
    private void TakeShape(in Matrix3x2 shape)
    {
        float width = new Vector2(shape.M11, shape.M12).Length();
        if (width == 0)
            return;
        var scale = new Vector2(width, shape.GetDeterminant() / width);
        float rotation = MathF.Atan2(shape.M12, shape.M11) * 180 / MathF.PI;
        bool isTurned = MathF.Abs(MathF.IEEERemainder(rotation - localRotation, 360)) > 90;
        LocalScale = isTurned ? -scale : scale;
        LocalRotation = isTurned ? MathF.IEEERemainder(rotation + 180, 360) : rotation;
    }
}
