using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>What a tween or sequence can be told while it runs.</summary>
public static class TweenOptions
{
    /// <summary><see cref="Easing.OutQuad"/> unless told otherwise. A sequence has none of its own.</summary>
    public static T Ease<T>(this T tween, Easing easing)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.Easing = easing;
        return tween;
    }

    /// <summary>Waits before the start. An instant change is taken back until then.</summary>
    public static T Delay<T>(this T tween, float seconds)
        where T : struct, ITween
    {
        if (tween.Live is not { } motion)
            return tween;
        if (motion.IsOver)
            motion.TakeBack();
        motion.Settings.Delay = seconds;
        return tween;
    }

    /// <summary>Runs several times, each from the start again. Without a number, until it is killed.</summary>
    public static T Loop<T>(this T tween, int times = -1)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.Loops = times < 0 ? MotionSettings.Endless : Math.Max(times, 1);
        return tween;
    }

    /// <summary>Runs forth and back. Each way counts as one time.</summary>
    public static T Yoyo<T>(this T tween, int times = -1)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.IsYoyo = true;
        return tween.Loop(times);
    }

    /// <summary>Goes on while game time is slowed or stands still.</summary>
    public static T Unscaled<T>(this T tween)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.IsUnscaled = true;
        return tween;
    }

    /// <summary>An object or a text by which <see cref="Tweens"/> finds it. It ends when the object is destroyed.</summary>
    public static T Tagged<T>(this T tween, object tag)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.Tag = tag;
        return tween;
    }

    /// <summary>Calls something after each step.</summary>
    public static T OnStep<T>(this T tween, Action action)
        where T : struct, ITween
    {
        if (tween.Live is { } motion)
            motion.Settings.OnStep += action;
        return tween;
    }

    /// <summary>Calls something at the end, at once if an instant change is over already. Not called when killed.</summary>
    public static T OnComplete<T>(this T tween, Action action)
        where T : struct, ITween
    {
        if (tween.Live is not { } motion)
            return tween;
        motion.Settings.OnComplete += action;
        if (motion.IsOver)
            Guard.Run(action);
        return tween;
    }

    /// <param name="complete">Jump to the end first, with all callbacks.</param>
    public static void Kill<T>(this T tween, bool complete = false)
        where T : struct, ITween
    {
        if (tween.Live is { IsOver: false } motion)
            Tweens.End(motion, complete);
    }
}
