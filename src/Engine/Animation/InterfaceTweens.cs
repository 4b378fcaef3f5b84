/*
 * Gives interface objects extension methods that ask the Tweens of their world for a change of one
 * property, described by a TweenProperty that reads and writes it. Values travel as Vector4:
 * points fill the first two numbers, single values only the first, and the rest stay 0. Callers
 * give only the value to arrive at, because a Change reads the one it leaves from when it begins.
 */
using Lanternfall.Engine.Interface;

namespace Lanternfall.Engine.Animation;

/// <summary>Tweens of what only the interface has.</summary>
public static class InterfaceTweens
{
    /// <summary>
    /// Like the other properties here, this holds no object, only how to read and write one, so a
    /// single instance serves all tweens of its kind.
    /// </summary>
    private static readonly TweenProperty AnchoredPosition = TweenProperty.Point<Rectangle>(
        static one => one.AnchoredPosition,
        static (one, value) => one.AnchoredPosition = value
    );
    private static readonly TweenProperty Size = TweenProperty.Point<Rectangle>(
        static one => one.Size,
        static (one, value) => one.Size = value
    );
    private static readonly TweenProperty Fill = TweenProperty.Number<Image>(
        static one => one.fillAmount,
        static (one, value) => one.fillAmount = value
    );
    private static readonly TweenProperty GroupAlpha = TweenProperty.Number<AlphaGroup>(
        static one => one.alpha,
        static (one, value) => one.alpha = value
    );
    private static readonly TweenProperty SliderValue = TweenProperty.Number<Slider>(
        static one => one.Value,
        static (one, value) => one.Value = value
    );

    /// <summary>
    /// The cast drops the fraction, so a letter appears only when its whole number is reached: 3.9
    /// still shows 3.
    /// </summary>
    private static readonly TweenProperty Letters = TweenProperty.Number<Label>(
        static one => one.visibleLetters,
        static (one, value) => one.visibleLetters = (int)value
    );

    /// <summary>Changes its place on its anchors.</summary>
    public static Tween MoveTo(this Rectangle one, Vector2 anchoredPosition, float seconds) =>
        one.World.Tweens.Change(
            one,
            AnchoredPosition,
            new Vector4(anchoredPosition, 0, 0),
            seconds
        );

    public static Tween SizeTo(this Rectangle one, Vector2 size, float seconds) =>
        one.World.Tweens.Change(one, Size, new Vector4(size, 0, 0), seconds);

    /// <summary>
    /// Multiplying the unit vector puts the amount in X, where single numbers are kept, and leaves
    /// the rest 0.
    /// </summary>
    public static Tween FillTo(this Image one, float amount, float seconds) =>
        one.World.Tweens.Change(one, Fill, Vector4.UnitX * amount, seconds);

    public static Tween FadeTo(this AlphaGroup one, float alpha, float seconds) =>
        one.World.Tweens.Change(one, GroupAlpha, Vector4.UnitX * alpha, seconds);

    /// <summary>Shows a text letter by letter, its markup applied from the start.</summary>
    public static Tween TypeOut(this Label one, string text, float seconds)
    {
        // Set before LetterCount is read below, so that the count belongs to the new text.
        one.Text = text;
        // Hides the text at once and gives the tween 0 to start from.
        one.visibleLetters = 0;
        // Linear replaces the usual OutQuad so that letters come evenly: 40 letters in 2 seconds
        // make 20 a second.
        return one
            .World.Tweens.Change(one, Letters, Vector4.UnitX * one.LetterCount, seconds)
            .Ease(Easing.Linear);
    }

    /// <summary>Raises its changes on the way, as if the player moved it.</summary>
    public static Tween ValueTo(this Slider one, float value, float seconds) =>
        one.World.Tweens.Change(one, SliderValue, Vector4.UnitX * value, seconds);
}
