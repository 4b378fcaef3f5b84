using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Turns its object for as long as it is seen.</summary>
public sealed class LoadingCircle : Component
{
    /// <summary>Degrees a second, anticlockwise.</summary>
    public float rotationSpeed = 200;

    protected override void OnFrame() => Transform.LocalRotation += rotationSpeed * Clock.FrameTime;
}
