using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Drawing;

public enum MaskInteraction
{
    None,
    VisibleInside,
    VisibleOutside,
}

/// <summary>
/// An invisible box. Sprites that say so are seen only inside of all such boxes together, or only outside of them.
/// </summary>
public sealed class SpriteMask : Component
{
    /// <summary>In the object's own units, around its position.</summary>
    public Vector2 size = Vector2.One;

    /// <summary>The radius of its corners: half of the size makes a circle.</summary>
    public float corner;

    internal override void OnJoined() => World.Renderer.Masks.Join(this);

    internal override void OnLeft() => World.Renderer.Masks.Leave(this);
}
