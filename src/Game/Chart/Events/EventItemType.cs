namespace Lanternfall.Game.Chart;

/// <summary>What an event item of a stage answers.</summary>
public enum EventItemType
{
    /// <summary>A note is about to be spawned.</summary>
    GENERATE_NOTE = 0,

    /// <summary>The player touched a note.</summary>
    TOUCHED_NOTE = 1,

    /// <summary>An event of the chart is due.</summary>
    DATA_MUSIC_TRIGGER = 2,

    /// <summary>The player missed a note.</summary>
    MISS_NOTE = 3,
    NONE = 4,
}
