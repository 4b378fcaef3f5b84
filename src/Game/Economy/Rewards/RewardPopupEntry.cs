using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Economy;

/// <summary>Something that the player got and is yet to be told of.</summary>
public sealed record RewardPopupEntry
{
    public RewardType rewardType { get; init; }
    public Sprite? icon { get; init; }

    /// <summary>What it is.</summary>
    public string name { get; init; } = "";

    /// <summary>In place of a name, a whole sentence.</summary>
    public string message { get; init; } = "";

    /// <summary>Such as "x3".</summary>
    public string amountText { get; init; } = "";

    /// <summary>How many coins or gems; 0 for all else.</summary>
    public int treasure { get; init; }

    /// <summary>Below the amount or the name.</summary>
    public string guideText { get; init; } = "";

    /// <summary>Where it can be put in use at once.</summary>
    public WonLook? look { get; init; }
}
