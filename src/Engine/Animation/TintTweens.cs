using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Animation;

/// <summary>Tweens of the colour of sprites, pictures and texts.</summary>
public static class TintTweens
{
    public static Tween ColorTo(this ITinted one, SKColorF color, float seconds) =>
        one.World.Tweens.Change(
            one,
            TintProperties.Color,
            new Vector4(color.Red, color.Green, color.Blue, color.Alpha),
            seconds
        );

    /// <summary>Leaves the colour as it is and changes only how much shows through.</summary>
    public static Tween FadeTo(this ITinted one, float alpha, float seconds) =>
        one.World.Tweens.Change(one, TintProperties.Alpha, Vector4.UnitX * alpha, seconds);
}
