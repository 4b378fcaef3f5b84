namespace Lanternfall.Art.Characters;

/// <summary>The line of a mouth, and what is seen behind it when it is open.</summary>
public sealed record Lips(SKPath Shape, bool IsOpen = true)
{
    public SKPath? Teeth { get; init; }
    public SKPath? Tongue { get; init; }

    /// <summary>The line between two rows of teeth, or between two lips.</summary>
    public SKPath? Bite { get; init; }

    /// <summary>Full lips, pressed together: their own colour shows instead of the throat.</summary>
    public bool ArePressed { get; init; }
}
