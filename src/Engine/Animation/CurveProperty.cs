/*
 * Maps the property names that curves use to a way of finding the holder on a game object and a
 * TweenProperty that reads and writes one number there. A caller takes the entry from Named,
 * passes an object to Holder and hands the result, unless it is null, to Value.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>A number of an object that curves can change.</summary>
/// <param name="Holder">Finds what has it, on or behind the object.</param>
internal sealed record CurveProperty(Func<GameObject, object?> Holder, TweenProperty Value)
{
    /// <summary>
    /// Names match exactly, case included. For active, a value of 0.5 or more switches the object
    /// on and a lower one switches it off.
    /// </summary>
    private static readonly Dictionary<string, CurveProperty> Known = new()
    {
        ["position.x"] = OfPlace(TransformProperties.LocalX),
        ["position.y"] = OfPlace(TransformProperties.LocalY),
        ["scale.x"] = OfPlace(TransformProperties.ScaleX),
        ["scale.y"] = OfPlace(TransformProperties.ScaleY),
        ["rotation"] = OfPlace(TransformProperties.LocalRotation),
        ["color.r"] = OfTint(TintProperties.Red),
        ["color.g"] = OfTint(TintProperties.Green),
        ["color.b"] = OfTint(TintProperties.Blue),
        ["color.a"] = OfTint(TintProperties.Alpha),
        ["active"] = new(
            static one => one,
            TweenProperty.Number<GameObject>(
                static one => one.IsSwitchedOn ? 1 : 0,
                static (one, value) => one.SetActive(value >= 0.5f)
            )
        ),
    };

    /// <summary>Null for a name that means nothing.</summary>
    public static CurveProperty? Named(string name) => Known.GetValueOrDefault(name);

    private static CurveProperty OfPlace(TweenProperty value) =>
        new(static one => one.Transform, value);

    /// <summary>
    /// When Get finds nothing, the null makes ClipBinding log the curve and leave it out.
    /// </summary>
    private static CurveProperty OfTint(TweenProperty value) =>
        new(static one => one.Get<ITinted>(), value);
}
