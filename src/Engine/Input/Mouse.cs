namespace Lanternfall.Engine.Input;

/// <summary>What a mouse tells besides being a finger: where it hovers, and its wheel.</summary>
public sealed class Mouse
{
    private Vector2 turned;
    private Vector2? clickedBeside;

    /// <summary>In screen points from the lower left corner; none without a mouse over the window.</summary>
    public Vector2? Position { get; private set; }

    /// <summary>How far the wheel was turned this frame, in notches: y upwards, x to the right.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>
    /// Where it was clicked this frame, in screen points, if the window shows no scene there but what lies around it.
    /// </summary>
    public Vector2? ClickedBeside { get; private set; }

    /// <summary>The player uses the keys now: its arrow would only lie over what he looks at.</summary>
    public bool IsAtRest { get; private set; }

    public void Hover(Vector2? position)
    {
        Position = position;
        IsAtRest = false;
    }

    public void Rest() => IsAtRest = true;

    public void ClickBeside(Vector2 position = default) => clickedBeside = position;

    public void Turn(Vector2 notches)
    {
        turned += notches;
        IsAtRest = false;
    }

    internal void Step()
    {
        Wheel = turned;
        turned = default;
        ClickedBeside = clickedBeside;
        clickedBeside = null;
    }
}
