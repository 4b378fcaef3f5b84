using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>Tweens that shake an object and leave it as it was. Times are in seconds, angles in degrees.</summary>
public static class SwingTweens
{
    private const float GoldenAngle = 2.4f;

    /// <summary>Pushes it and lets it swing back to its place.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="elasticity">How far it swings to the other side: 0 not at all, 1 as far as forward.</param>
    public static Tween PunchPosition(
        this Transform one,
        Vector2 push,
        float seconds,
        int vibrato = 10,
        float elasticity = 1
    ) => one.Punch(TransformProperties.LocalPosition, push, seconds, vibrato, elasticity);

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchScale(
        this Transform one,
        Vector2 push,
        float seconds,
        int vibrato = 10,
        float elasticity = 1
    ) => one.Punch(TransformProperties.Scale, push, seconds, vibrato, elasticity);

    /// <inheritdoc cref="PunchPosition"/>
    public static Tween PunchRotation(
        this Transform one,
        float degrees,
        float seconds,
        int vibrato = 10,
        float elasticity = 1
    ) =>
        one.Punch(
            TransformProperties.LocalRotation,
            new Vector2(degrees, 0),
            seconds,
            vibrato,
            elasticity
        );

    /// <summary>Shakes it about its place.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="randomness">In degrees: how far a swing may be off the line of the one before.</param>
    /// <param name="fadeOut">Whether the swings get smaller.</param>
    public static Tween ShakePosition(
        this Transform one,
        float seconds,
        float strength,
        int vibrato = 10,
        float randomness = 90,
        bool fadeOut = true
    ) =>
        one.Shake(
            TransformProperties.LocalPosition,
            seconds,
            strength,
            vibrato,
            randomness,
            fadeOut
        );

    /// <inheritdoc cref="ShakePosition"/>
    public static Tween ShakeScale(
        this Transform one,
        float seconds,
        float strength,
        int vibrato = 10,
        float randomness = 90,
        bool fadeOut = true
    ) => one.Shake(TransformProperties.Scale, seconds, strength, vibrato, randomness, fadeOut);

    /// <inheritdoc cref="ShakePosition"/>
    public static Tween ShakeRotation(
        this Transform one,
        float seconds,
        float degrees,
        int vibrato = 10,
        float randomness = 90,
        bool fadeOut = true
    ) =>
        one.Shake(
            TransformProperties.LocalRotation,
            seconds,
            degrees,
            vibrato,
            randomness,
            fadeOut
        );

    private static Tween Punch(
        this Transform one,
        TweenProperty property,
        Vector2 push,
        float seconds,
        int vibrato,
        float elasticity
    )
    {
        var punch = one.Runner().Make<Punch>();
        (punch.Swings, punch.Elasticity) = (Swings(vibrato, seconds), elasticity);
        return Start(punch, one, property, push, seconds);
    }

    private static Tween Shake(
        this Transform one,
        TweenProperty property,
        float seconds,
        float strength,
        int vibrato,
        float randomness,
        bool fadeOut
    )
    {
        var shake = one.Runner().Make<Shake>();
        shake.Swings = Swings(vibrato, seconds);
        shake.Spread = randomness * MathF.PI / 180;
        shake.IsFading = fadeOut;
        // An angle has one axis only; everything else sets off in another direction each time.
        shake.Direction =
            property == TransformProperties.LocalRotation ? 0 : shake.Use * GoldenAngle;
        return Start(shake, one, property, new Vector2(strength), seconds);
    }

    private static Tween Start(
        Change change,
        Transform one,
        TweenProperty property,
        Vector2 size,
        float seconds
    ) => Tweens.Start(change, one, property, new Vector4(size, 0, 0), seconds).Ease(Easing.Linear);

    private static int Swings(int vibrato, float seconds) => Math.Max(2, (int)(vibrato * seconds));
}
