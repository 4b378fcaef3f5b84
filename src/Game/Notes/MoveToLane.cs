using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>Slides its object to a lane. For events that are bound in a scene.</summary>
public sealed class MoveToLane : Component
{
    /// <summary>In seconds.</summary>
    public float timeMove;
    public Easing ease = Easing.Linear;

    /// <summary>Above 0 for the axes along which it moves.</summary>
    public Vector2 isMoved = new(1, 0);

    public void MoveToTarget(Transform target)
    {
        var (from, to) = (Transform.Position, target.Position);
        var goal = new Vector2(isMoved.X > 0 ? to.X : from.X, isMoved.Y > 0 ? to.Y : from.Y);
        Transform.MoveTo(goal, timeMove).Ease(ease);
    }

    [Promised]
    public void MoveToLaneX(int lane)
    {
        if (GameStatic.Game is { } game)
            MoveToTarget(game.GetDefaultBoxPos(game.isNoteDownToUp, isOpponent: false)[lane]);
    }
}
