using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>A layer of scenery that is nearer or farther than the singers, and so moves otherwise than the stage.</summary>
public sealed class ParallaxBackground : Component, IClipTarget
{
    private static readonly ClipCalls<ParallaxBackground> Calls =
        new ClipCalls<ParallaxBackground>().OnNumber(
            nameof(SetValue),
            static (one, factor) => one.SetValue(factor)
        );

    /// <summary>
    /// The share of the stage's movement that comes on top: -1 stands still at the horizon, 0 moves with the singers, more
    /// passes in front of them.
    /// </summary>
    public float parallaxEffectMultiplier;

    private Transform? followedRoot;
    private Vector2 lastRootPosition;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void SetValue(float factor) => parallaxEffectMultiplier = factor;

    [Promised]
    public float GetValue() => parallaxEffectMultiplier;

    protected override void OnFirstFrame() => FindRoot();

    protected override void OnLateFrame()
    {
        if (!followedRoot.Exists())
            FindRoot();
        if (!followedRoot.Exists())
            return;
        var way = followedRoot.Position - lastRootPosition;
        lastRootPosition = followedRoot.Position;
        Transform.Move(way * parallaxEffectMultiplier);
    }

    private void FindRoot()
    {
        followedRoot = GameStatic.Game?.background?.Transform;
        lastRootPosition = followedRoot?.Position ?? default;
    }
}
