namespace Lanternfall.Game.Economy;

/// <summary>Adverts that fill the screen.</summary>
public enum AdFormat
{
    /// <summary>Comes between two screens.</summary>
    Interstitial,

    /// <summary>The player asks for it, and earns something.</summary>
    Rewarded,

    /// <summary>Comes by itself, and earns something.</summary>
    RewardedInterstitial,
}
