using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>A world with three dimensions, as small as a ball on a canal needs it: whoever touches what in it.</summary>
public sealed class Room : Component
{
    private readonly List<Solid> solids = [];

    /// <summary>One that a ball overlaps, or none.</summary>
    /// <param name="layers">Where to look, one bit each.</param>
    public Solid? FindTouched(Vector3 middle, float radius, uint layers) =>
        solids.Find(one => IsIn(one, layers) && one.Touches(middle, radius));

    /// <summary>The first point that a ray meets within a distance, or none.</summary>
    /// <inheritdoc cref="FindTouched"/>
    public Vector3? Cast(Ray ray, float distance, uint layers)
    {
        float? nearest = null;
        foreach (var one in solids)
            if (IsIn(one, layers) && one.Meets(ray) is { } met && met <= (nearest ?? distance))
                nearest = met;
        return nearest is { } way ? ray.Start + ray.Direction * way : null;
    }

    internal void Join(Solid solid) => solids.Add(solid);

    internal void Leave(Solid solid) => solids.Remove(solid);

    /// <summary>Only what falls or is carried can come upon others.</summary>
    protected override void OnFixedStep()
    {
        foreach (var body in solids.FindAll(static one => one.Get<RigidBody>() != null))
            for (int i = solids.Count - 1; i >= 0; i--)
                if (solids[i] != body)
                    solids[i].LookFor(body);
    }

    private static bool IsIn(Solid solid, uint layers) =>
        (layers & (1u << solid.GameObject.Layer)) != 0;
}
