using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Falls as soon as nobody carries it any more.</summary>
public sealed class RigidBody : Component
{
    private const float Gravity = 9.81f;

    /// <summary>Somebody else moves it.</summary>
    public bool isKinematic = true;

    /// <summary>In units a second.</summary>
    public Vector3 velocity;

    protected override void OnFixedStep()
    {
        if (isKinematic)
            return;
        velocity.Y -= Gravity * Clock.FixedStep;
        var way = velocity * Clock.FixedStep;
        Transform.Move(new(way.X, way.Y));
        Get<Depth>()!.along += way.Z;
    }
}
