namespace Lanternfall.Engine.Input;

/// <summary>
/// What the player does. The window or the driver tells of every event as it comes; the game reads the state of the
/// frame, which changes only at its start.
/// </summary>
public sealed class PlayerInput
{
    public Keyboard Keys { get; } = new();
    public TextEntry Text { get; } = new();
    public Touches Touches { get; } = new();
    public Mouse Mouse { get; } = new();
    public GamePads Pads { get; } = new();

    /// <param name="now">On the clock's real time.</param>
    internal void Step(double now)
    {
        Keys.Step(now);
        Text.Step();
        Touches.Step(now);
        Mouse.Step();
        Pads.Step(now);
    }
}
