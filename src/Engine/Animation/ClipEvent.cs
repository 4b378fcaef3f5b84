namespace Lanternfall.Engine.Animation;

/// <summary>The kinds of argument that a clip event can bring. Together with its name it chooses the operation.</summary>
public enum ClipArgument
{
    None,
    Text,
    Number,
    Integer,

    /// <summary>An object, found by its path.</summary>
    Object,

    /// <summary>Something loaded by its path.</summary>
    Asset,
}

/// <summary>A call that a clip makes when it passes a moment.</summary>
/// <param name="Text">The text itself, or the path of the object or asset.</param>
public sealed record ClipEvent(
    float Time,
    string Name,
    ClipArgument Argument,
    string Text = "",
    double Number = 0
);
