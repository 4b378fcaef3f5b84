/*
 * Adds a tween of the camera's size, a single number that SizeTo passes in the X of a Vector4: 5
 * becomes 5, 0, 0, 0.
 */
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Animation;

public static class CameraTweens
{
    private static readonly TweenProperty Size = TweenProperty.Number<Camera>(
        static one => one.size,
        static (one, value) => one.size = value
    );

    /// <summary>Comes nearer or goes away: see <see cref="Camera.size"/>.</summary>
    public static Tween SizeTo(this Camera one, float size, float seconds) =>
        one.World.Tweens.Change(one, Size, Vector4.UnitX * size, seconds);
}
