using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Economy;

/// <summary>Something that the player got and is yet to be told of.</summary>
public sealed record RewardPopupEntry
{
    public RewardType rewardType { get; init; }
    public Sprite? icon { get; init; }

    /// <summary>In place of a picture.</summary>
    public string message { get; init; } = "";

    /// <summary>Such as "x3".</summary>
    public string amountText { get; init; } = "";

    /// <summary>Below the amount.</summary>
    public string guideText { get; init; } = "";
}
