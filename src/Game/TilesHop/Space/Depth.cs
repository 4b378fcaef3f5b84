using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// The third dimension of an object: how far along the canal it is, from what holds it. Its ordinary placement says how far
/// across and how high.
/// </summary>
public sealed class Depth : Component
{
    public float along;
}

internal static class Places
{
    public static Vector3 GetPlace(this GameObject one) =>
        new(one.Transform.Position, one.GetDepth());

    private static float GetDepth(this GameObject one) =>
        (one.Get<Depth>()?.along ?? 0) + (one.Parent?.GetDepth() ?? 0);
}
