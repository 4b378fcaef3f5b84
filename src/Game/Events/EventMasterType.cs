namespace Lanternfall.Game.Events;

/// <summary>How a live event is played. Stored as its number.</summary>
public enum EventMasterType
{
    /// <summary>Week by week.</summary>
    REGULAR,

    /// <summary>Every song brings points.</summary>
    FARMING,

    /// <summary>Nobody can take part in these yet.</summary>
    RANKING,

    /// <summary>The best songs count.</summary>
    PP_RANKING,
}
