using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Lets a stick on the screen move an object.</summary>
public sealed class PlayerMoveController : Component
{
    public Joystick? inputControl;
    public GameObject? target;

    /// <summary>In units a frame, along the axis that the stick is pushed to most.</summary>
    public float moveSpeed = 5;
    public bool canMove = true;

    /// <summary>The lower left corner of where it may go.</summary>
    public GameObject? boundaryTransform1;

    /// <summary>The upper right one.</summary>
    public GameObject? boundaryTransform2;

    protected override void OnFrame()
    {
        if (!canMove || inputControl == null || target == null)
            return;
        var push = inputControl.Value;
        float most = MathF.Max(MathF.Abs(push.X), MathF.Abs(push.Y));
        var place = target.Transform.Position;
        if (most > 0)
            place += push / most * moveSpeed;
        if (boundaryTransform1 != null)
            place = Vector2.Max(place, boundaryTransform1.Transform.Position);
        if (boundaryTransform2 != null)
            place = Vector2.Min(place, boundaryTransform2.Transform.Position);
        target.Transform.Position = place;
    }
}
