namespace Lanternfall.Engine.Sound;

/// <summary>
/// The time of a playing clip as the player hears it: one value a frame. Sound is mixed in blocks, at moments that
/// waver by some milliseconds. The clock runs evenly between them and is drawn gently to where the blocks say the
/// sound is, so that it neither trembles nor drifts. It goes back only when it is set.
/// </summary>
internal sealed class SongClock
{
    /// <summary>
    /// Seconds in which most of an error is gone. A device may ask for a block late, but never early: where the sound
    /// seems further on than the clock, that is sooner to be believed.
    /// </summary>
    private const double SettlingAhead = 0.05;
    private const double SettlingBack = 0.5;

    /// <summary>Blocks waver less than this. What is further off is no wavering, but a gap in the sound.</summary>
    private const double Wavering = 0.03;

    private double lastFrame;
    private bool isRunning;

    /// <summary>In seconds.</summary>
    public double Time { get; private set; }

    /// <summary>How far it came in the last frame.</summary>
    public double Step { get; private set; }

    /// <summary>Shows at once. The clock then stands until the sound gets there.</summary>
    public void Set(double time)
    {
        Time = time;
        Step = 0;
        isRunning = false;
    }

    /// <param name="now">Seconds on the clock that also times the blocks.</param>
    public void Tick(double now, in Playhead head)
    {
        double elapsed = now - lastFrame;
        lastFrame = now;
        double heard = head.At(now);
        double expected = Time + elapsed * head.Speed;
        double off = heard - expected;
        bool isSteady = isRunning && Math.Abs(off) <= Wavering;
        double next = isSteady ? expected + off * Share(elapsed, off) : heard;
        // Behind the clock, or at the end of what was mixed, there is nothing to hear: it stands until there is.
        isRunning = next >= Time && next < head.End;
        double time = Math.Clamp(next, Time, Math.Max(Time, head.End));
        (Time, Step) = (time, time - Time);
    }

    /// <summary>How much of an error to mend in a frame.</summary>
    private static double Share(double elapsed, double off) =>
        1 - Math.Exp(-elapsed / (off > 0 ? SettlingAhead : SettlingBack));
}
