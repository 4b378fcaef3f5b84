using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Home;

/// <summary>Moves an object like a lantern in the wind.</summary>
public sealed class Sway : Component
{
    public float height = 0.25f;
    public float degrees = 4;

    protected override void OnFrame()
    {
        var time = (float)Clock.TimeInScene;
        Transform.LocalPosition = new(0, height * MathF.Sin(time * 1.7f));
        Transform.LocalRotation = degrees * MathF.Sin(time * 1.1f);
    }
}
