namespace Lanternfall.Game.Profile;

/// <summary>How something to wear is won.</summary>
public enum ResourceUnlockType
{
    NONE = 0,
    BY_ADS = 1,
    BY_COIN = 2,
    BY_GEM = 3,

    /// <summary>In a live event, an achievement, a challenge or a login gift.</summary>
    BY_EVENT = 4,
}
