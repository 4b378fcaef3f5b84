using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps its distance from something that moves, and gets there softly.</summary>
public sealed class CameraFollow : Component
{
    public Transform? target;

    /// <summary>About how many seconds it is behind.</summary>
    public float smoothDamp = 0.5f;

    private Vector2 followOffset;
    private Vector2 followVelocity;

    protected override void OnWake()
    {
        if (target.Exists())
            followOffset = Transform.Position - target.Position;
    }

    protected override void OnLateFrame()
    {
        if (!target.Exists() || Clock.FrameTime <= 0)
            return;
        // A spring that never swings past its rest.
        float pull = 2 / MathF.Max(smoothDamp, 0.0001f);
        float left = MathF.Exp(-pull * Clock.FrameTime);
        var goal = target.Position + followOffset;
        var away = Transform.Position - goal;
        var push = (followVelocity + pull * away) * Clock.FrameTime;
        followVelocity = (followVelocity - pull * push) * left;
        Transform.Position = goal + (away + push) * left;
    }
}
