namespace Lanternfall.Engine.Scenes;

/// <summary>
/// What a routine yields to be continued later. Nothing, or anything unknown, means the next frame; another routine or
/// an <see cref="ILoading"/> means its end.
/// </summary>
public sealed class Wait
{
    public static readonly Wait NextFrame = new(Moment.Frame);
    public static readonly Wait FixedStep = new(Moment.FixedStep);
    public static readonly Wait EndOfFrame = new(Moment.EndOfFrame);

    private Wait(Moment moment) => Moment = moment;

    internal Moment Moment { get; }
    internal double Duration { get; private init; }
    internal bool IsReal { get; private init; }
    internal Func<bool>? Condition { get; private init; }

    /// <summary>Game time. Even 0 seconds take one frame.</summary>
    public static Wait Seconds(double seconds) => new(Moment.Frame) { Duration = seconds };

    /// <summary>Goes on while game time stands still.</summary>
    public static Wait RealSeconds(double seconds) =>
        new(Moment.Frame) { Duration = seconds, IsReal = true };

    /// <summary>Asks once a frame, from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new(Moment.Frame) { Condition = condition };

    public static Wait While(Func<bool> condition) => Until(() => !condition());
}

/// <summary>The moments of a frame at which routines go on.</summary>
internal enum Moment
{
    FixedStep,
    Frame,
    EndOfFrame,
}
