namespace Lanternfall.Engine.Interface;

/// <summary>A finger that the interface holds, from the frame in which it was put down to the one in which it is lifted.</summary>
public sealed class Press
{
    /// <summary>Where it was put down, in screen points.</summary>
    public Vector2 Start { get; internal init; }

    /// <summary>Where it is now.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The way it went since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Who answers to it; none for a picture that only holds presses back.</summary>
    public Control? Control { get; internal set; }

    /// <summary>Whether it went so far that it is no tap any more.</summary>
    public bool IsDragged { get; internal set; }

    internal bool IsOver { get; set; }

    /// <summary>Where the finger is in a rectangle's own space.</summary>
    public Vector2 PointIn(Rectangle rectangle) =>
        rectangle.Transform.ToLocal(Canvas.Of(rectangle.GameObject).ScreenToWorld(Position));

    public bool IsOn(Rectangle rectangle) => rectangle.Area.Contains(PointIn(rectangle));
}
