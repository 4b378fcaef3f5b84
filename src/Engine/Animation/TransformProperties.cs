/*
 * Lets tweens read and write a Transform's position, scale and rotation as numbers, each through a
 * pair of accessors without state of its own. TransformTweens picks one of them for each kind of
 * move and packs the goal to match: points fill X and Y, single numbers X alone. Position and
 * rotation come both in the world and under the parent, scale only under the parent.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

internal static class TransformProperties
{
    public static readonly TweenProperty Position = TweenProperty.Point<Transform>(
        static one => one.Position,
        static (one, value) => one.Position = value
    );
    /// <summary>
    /// Takes Y from the position at the time of each write, so a tween of X and one of Y can run
    /// side by side.
    /// </summary>
    public static readonly TweenProperty X = TweenProperty.Number<Transform>(
        static one => one.Position.X,
        static (one, value) => one.Position = one.Position with { X = value }
    );
    public static readonly TweenProperty Y = TweenProperty.Number<Transform>(
        static one => one.Position.Y,
        static (one, value) => one.Position = one.Position with { Y = value }
    );
    /// <summary>
    /// LocalJumpTo uses this one too, with a Jump in place of a plain Change.
    /// </summary>
    public static readonly TweenProperty LocalPosition = TweenProperty.Point<Transform>(
        static one => one.LocalPosition,
        static (one, value) => one.LocalPosition = value
    );
    public static readonly TweenProperty LocalX = TweenProperty.Number<Transform>(
        static one => one.LocalPosition.X,
        static (one, value) => one.LocalPosition = one.LocalPosition with { X = value }
    );
    /// <summary>
    /// Its number travels in X as well: LocalMoveYTo with 3 passes (3, 0), and the 3 ends up in Y.
    /// </summary>
    public static readonly TweenProperty LocalY = TweenProperty.Number<Transform>(
        static one => one.LocalPosition.Y,
        static (one, value) => one.LocalPosition = one.LocalPosition with { Y = value }
    );
    public static readonly TweenProperty Scale = TweenProperty.Point<Transform>(
        static one => one.LocalScale,
        static (one, value) => one.LocalScale = value
    );
    /// <summary>
    /// Leaves the other axis as it is, whereas Scale writes both.
    /// </summary>
    public static readonly TweenProperty ScaleX = TweenProperty.Number<Transform>(
        static one => one.LocalScale.X,
        static (one, value) => one.LocalScale = one.LocalScale with { X = value }
    );
    public static readonly TweenProperty ScaleY = TweenProperty.Number<Transform>(
        static one => one.LocalScale.Y,
        static (one, value) => one.LocalScale = one.LocalScale with { Y = value }
    );
    /// <summary>
    /// Hands degrees on unchanged, with no wrapping at 360 here.
    /// </summary>
    public static readonly TweenProperty Rotation = TweenProperty.Number<Transform>(
        static one => one.Rotation,
        static (one, value) => one.Rotation = value
    );
    public static readonly TweenProperty LocalRotation = TweenProperty.Number<Transform>(
        static one => one.LocalRotation,
        static (one, value) => one.LocalRotation = value
    );
}
