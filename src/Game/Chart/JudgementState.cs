namespace Lanternfall.Game.Chart;

/// <summary>How well a note was hit.</summary>
public enum JudgementState
{
    PERFECT = 0,
    GOOD = 1,
    COOL = 2,
    BAD = 3,
}
