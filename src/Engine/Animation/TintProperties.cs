/*
 * Gives tweens access to the colour of an ITinted as plain numbers, either all four channels at
 * once or one alone; ColorTo and FadeTo pass these properties to the world's Tweens.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Animation;

internal static class TintProperties
{
    /// <summary>
    /// X, Y, Z and W carry red, green, blue and alpha, the order in which ColorTo packs its goal.
    /// </summary>
    public static readonly TweenProperty Color = TweenProperty.Of<ITinted>(
        static one => new Vector4(one.Color.Red, one.Color.Green, one.Color.Blue, one.Color.Alpha),
        static (one, value) => one.Color = new SKColorF(value.X, value.Y, value.Z, value.W)
    );
    /// <summary>
    /// Rereads the colour at each write, so changes made meanwhile to the other channels stay.
    /// </summary>
    public static readonly TweenProperty Red = TweenProperty.Number<ITinted>(
        static one => one.Color.Red,
        static (one, value) => one.Color = one.Color.WithRed(value)
    );
    public static readonly TweenProperty Green = TweenProperty.Number<ITinted>(
        static one => one.Color.Green,
        static (one, value) => one.Color = one.Color.WithGreen(value)
    );
    public static readonly TweenProperty Blue = TweenProperty.Number<ITinted>(
        static one => one.Color.Blue,
        static (one, value) => one.Color = one.Color.WithBlue(value)
    );
    /// <summary>
    /// The number travels in X, not W: a fade to 0.5 arrives as (0.5, 0, 0, 0).
    /// </summary>
    public static readonly TweenProperty Alpha = TweenProperty.Number<ITinted>(
        static one => one.Color.Alpha,
        static (one, value) => one.Color = one.Color.WithAlpha(value)
    );
}
