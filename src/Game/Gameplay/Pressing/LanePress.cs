using Lanternfall.Engine.Input;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Somebody presses the lanes, stays there or lets go. Whether by finger, mouse, key or button is nobody's business any more.
/// </summary>
/// <param name="Finger">The same as long as he stays.</param>
/// <param name="Lane">That he means; none where only a point says it.</param>
/// <param name="Point">In the world of the lanes.</param>
/// <param name="Time">When he pressed or let go, exactly, on the clock's real time.</param>
internal readonly record struct LanePress(
    int Finger,
    TouchPhase Phase,
    int? Lane,
    Vector2 Point,
    double Time
)
{
    public bool IsDown => Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary;
}
