using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>Tweens of an object's place. Times are in seconds, angles in degrees, anticlockwise.</summary>
public static class TransformTweens
{
    /// <summary>To a point of the world.</summary>
    public static Tween MoveTo(this Transform one, Vector2 point, float seconds) =>
        one.Change(TransformProperties.Position, point, seconds);

    public static Tween MoveXTo(this Transform one, float x, float seconds) =>
        one.Change(TransformProperties.X, new Vector2(x, 0), seconds);

    public static Tween MoveYTo(this Transform one, float y, float seconds) =>
        one.Change(TransformProperties.Y, new Vector2(y, 0), seconds);

    /// <summary>To a point under the parent.</summary>
    public static Tween LocalMoveTo(this Transform one, Vector2 point, float seconds) =>
        one.Change(TransformProperties.LocalPosition, point, seconds);

    public static Tween LocalMoveXTo(this Transform one, float x, float seconds) =>
        one.Change(TransformProperties.LocalX, new Vector2(x, 0), seconds);

    public static Tween LocalMoveYTo(this Transform one, float y, float seconds) =>
        one.Change(TransformProperties.LocalY, new Vector2(y, 0), seconds);

    /// <summary>To a point under the parent, in hops of this height.</summary>
    public static Tween LocalJumpTo(
        this Transform one,
        Vector2 point,
        float height,
        float seconds,
        int hops = 1
    )
    {
        var jump = one.Runner().Make<Jump>();
        (jump.Height, jump.Hops) = (height, hops);
        return Tweens.Start(
            jump,
            one,
            TransformProperties.LocalPosition,
            new Vector4(point, 0, 0),
            seconds
        );
    }

    public static Tween ScaleTo(this Transform one, float scale, float seconds) =>
        one.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleTo(this Transform one, Vector2 scale, float seconds) =>
        one.Change(TransformProperties.Scale, scale, seconds);

    /// <summary>To an angle in the world. More than 360 degrees away, it turns right round.</summary>
    public static Tween RotateTo(this Transform one, float degrees, float seconds) =>
        one.Change(TransformProperties.Rotation, new Vector2(degrees, 0), seconds);

    /// <summary>To an angle under the parent. More than 360 degrees away, it turns right round.</summary>
    public static Tween LocalRotateTo(this Transform one, float degrees, float seconds) =>
        one.Change(TransformProperties.LocalRotation, new Vector2(degrees, 0), seconds);

    internal static Tweens Runner(this Transform one) => one.GameObject.World.Tweens;

    private static Tween Change(
        this Transform one,
        TweenProperty property,
        Vector2 value,
        float seconds
    ) => one.Runner().Change(one, property, new Vector4(value, 0, 0), seconds);
}
