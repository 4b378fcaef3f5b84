namespace Lanternfall.Game.Events;

/// <summary>Counts what the performance points of a running song depend on.</summary>
public sealed partial class PPRankingService
{
    /// <summary>The player's notes so far.</summary>
    public int notesSpawned;

    /// <summary>The longest streak so far.</summary>
    public int maxCombo;
}
