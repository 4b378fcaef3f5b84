namespace Lanternfall.Game.Paper;

/// <summary>
/// A face as it is used: scaled to match the others at the same size, and thickened (a share of the size) where it
/// is too thin beside them.
/// </summary>
public sealed record Letters(string File, float Scale = 1, float Thicken = 0)
{
    /// <summary>Those that it draws badly, and where they come from instead.</summary>
    public (string Which, Letters From)? Except { get; init; }
}
