namespace Lanternfall.Game.Chart;

/// <summary>How a stage's rules name the side of a note.</summary>
public static class NoteSide
{
    /// <summary>As a new side: the note is dropped.</summary>
    public const int None = -1;

    /// <summary>As a new side: it stays.</summary>
    public const int Any = 0;
    public const int Opponent = 1;
    public const int Player = 2;
}
