namespace Lanternfall.Engine.Input;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,

    /// <summary>The system took the finger away, as for a call.</summary>
    Canceled,
}

/// <summary>One finger on the screen, as it is this frame.</summary>
/// <param name="FingerId">From 0 to 19, the lowest that was free; the next finger may get it again.</param>
/// <param name="Position">In screen points from the lower left corner.</param>
/// <param name="Delta">The way it went since the last frame.</param>
/// <param name="Time">When it was put down or lifted, exactly, on the clock's real time.</param>
public readonly record struct Touch(
    int FingerId,
    TouchPhase Phase,
    Vector2 Position,
    Vector2 Delta,
    double Time
)
{
    public bool IsDown => Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary;
}
