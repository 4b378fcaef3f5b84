namespace Lanternfall.Game.Economy;

/// <summary>
/// How adverts are to go, to try what the game makes of it: the name of one of these, stored in the preferences under
/// "StandInAds".
/// </summary>
public enum StandInOutcome
{
    /// <summary>As the player wants.</summary>
    Free,

    /// <summary>There is none to be had.</summary>
    NotReady,

    /// <summary>It cannot be shown.</summary>
    Failed,

    /// <summary>It is never watched to the end.</summary>
    Skipped,
}
