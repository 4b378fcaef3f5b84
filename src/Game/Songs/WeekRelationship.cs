namespace Lanternfall.Game.Songs;

/// <summary>Where a story week lies among the others.</summary>
public sealed class WeekRelationship
{
    public string weekId = "";

    /// <summary>In the order in which the road map draws them.</summary>
    public string[] nextWeeksId = [];
    public string[] previousWeeksId = [];

    /// <summary>Those that clearing the week opens.</summary>
    public string[] nextWeeksIdCanUnlock = [];
}
