using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>A box that others can touch. It belongs to the <see cref="Room"/> above its object.</summary>
public sealed class Solid : Component
{
    public Vector3 size = Vector3.One;

    /// <summary>Of its middle, from the object's place.</summary>
    public Vector3 offset;

    private readonly HashSet<Solid> within = [];
    private Room? room;

    /// <summary>Another one came to overlap this one. Told once, until it has left.</summary>
    public event Action<Solid>? Entered;

    public Vector3 Middle => GameObject.GetPlace() + offset;

    public bool Overlaps(Solid other)
    {
        var distance = Vector3.Abs(Middle - other.Middle) * 2;
        var reach = size + other.size;
        return distance.X < reach.X && distance.Y < reach.Y && distance.Z < reach.Z;
    }

    /// <summary>Whether a ball is less than its radius away.</summary>
    public bool Touches(Vector3 middle, float radius)
    {
        var nearest = Vector3.Clamp(middle, Middle - size / 2, Middle + size / 2);
        return Vector3.DistanceSquared(middle, nearest) < radius * radius;
    }

    /// <summary>How far a ray goes until it meets the box. None if it does not.</summary>
    public float? Meets(Ray ray)
    {
        var first = (Middle - size / 2 - ray.Start) / ray.Direction;
        var second = (Middle + size / 2 - ray.Start) / ray.Direction;
        var (near, far) = (Vector3.Min(first, second), Vector3.Max(first, second));
        float enters = MathF.Max(MathF.Max(near.X, near.Y), near.Z);
        float leaves = MathF.Min(MathF.Min(far.X, far.Y), far.Z);
        return leaves < MathF.Max(0, enters) ? null : MathF.Max(0, enters);
    }

    /// <summary>Tells whoever listens when something that moves has come in.</summary>
    internal void LookFor(Solid body)
    {
        if (Entered == null)
            return;
        if (!Overlaps(body))
            within.Remove(body);
        else if (within.Add(body))
            Entered(body);
    }

    protected override void OnEnabled()
    {
        room = GameObject.InParents<Room>(includeInactive: true);
        room?.Join(this);
    }

    protected override void OnDisabled() => room?.Leave(this);
}
