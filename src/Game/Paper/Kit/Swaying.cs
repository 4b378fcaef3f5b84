using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Moves a part of the interface a little around its place, like a lantern in the wind.</summary>
public sealed class Swaying : Component
{
    /// <summary>Up and down, in units.</summary>
    public float height;
    public float degrees;

    /// <summary>How much larger it becomes, as a share.</summary>
    public float growth;

    /// <summary>Its scale while it does not grow.</summary>
    public float size = 1;

    private Vector2 place;

    private Rectangle Rectangle => Transform.Rectangle!;

    protected override void OnFirstFrame() => place = Rectangle.AnchoredPosition;

    protected override void OnFrame()
    {
        float time = (float)Clock.RealTime;
        Rectangle.AnchoredPosition = place + new Vector2(0, height * MathF.Sin(time * 1.7f));
        Transform.LocalRotation = degrees * MathF.Sin(time * 1.1f);
        Transform.LocalScale = new(size + growth * (0.5f + 0.5f * MathF.Sin(time * 3.2f)));
    }
}
