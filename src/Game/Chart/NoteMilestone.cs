namespace Lanternfall.Game.Chart;

/// <summary>How exact a player was up to a note.</summary>
public sealed class NoteMilestone
{
    public int noteNumber;
    public float accuracy;
}
