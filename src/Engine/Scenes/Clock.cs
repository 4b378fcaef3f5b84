namespace Lanternfall.Engine.Scenes;

/// <summary>The times of the running frame. All in seconds.</summary>
public sealed class Clock
{
    /// <summary>Fixed steps come 50 times a second of game time.</summary>
    public const float FixedStep = 0.02f;

    private const int MostFixedStepsAFrame = 17;
    private double fixedStepsOwed;
    private double sceneStart;
    private long sceneFrame;

    /// <summary>How fast game time passes: 1 by default, 0 to stand still.</summary>
    public float TimeScale { get; set; } = 1;

    public long FrameCount { get; private set; }

    /// <summary>Game time since the last frame. Never capped, so that notes keep up with the music.</summary>
    public float FrameTime { get; private set; }

    public float UnscaledFrameTime { get; private set; }

    /// <summary>Game time since the start.</summary>
    public double GameTime { get; private set; }

    /// <summary>Real time since the start, without pauses of the application.</summary>
    public double RealTime { get; private set; }

    /// <summary>Time since the start, whatever the game does: also while it is minimised or loads.</summary>
    public double Uptime { get; private set; }

    public double TimeInScene => GameTime - sceneStart;

    /// <summary>It is the first frame of the scene, which may take its time.</summary>
    internal bool IsSceneNew => FrameCount == sceneFrame;

    /// <summary>How far something has come since a moment, that goes on with the time but stands still now and then.</summary>
    /// <param name="moment">On the real time, in the running frame or shortly before it.</param>
    /// <param name="step">How far it came in the running frame.</param>
    public double ProgressSince(double moment, double step)
    {
        double ago = RealTime - moment;
        return ago < UnscaledFrameTime
            ? ago / UnscaledFrameTime * step
            : step + (ago - UnscaledFrameTime) * TimeScale;
    }

    internal void Advance(double elapsed)
    {
        FrameCount++;
        UnscaledFrameTime = (float)elapsed;
        FrameTime = (float)(elapsed * TimeScale);
        RealTime += elapsed;
        Uptime += elapsed;
        GameTime += elapsed * TimeScale;
        fixedStepsOwed += elapsed * TimeScale / FixedStep;
    }

    /// <summary>Lets time go by that belongs to no frame.</summary>
    internal void PassBy(double elapsed) => Uptime += elapsed;

    internal void StartScene() => (sceneStart, sceneFrame) = (GameTime, FrameCount + 1);

    /// <summary>How many fixed steps this frame owes. After a long stall the rest is let go.</summary>
    internal int TakeFixedSteps()
    {
        int steps = (int)Math.Min(fixedStepsOwed, MostFixedStepsAFrame);
        fixedStepsOwed = fixedStepsOwed - steps >= 1 ? 0 : fixedStepsOwed - steps;
        return steps;
    }
}
