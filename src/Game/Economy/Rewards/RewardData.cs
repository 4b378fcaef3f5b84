using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Economy.Rewards;

/// <summary>Something that a player can be given.</summary>
public sealed class RewardData : Asset
{
    public string id = "";
    public RewardType rewardType;

    /// <summary>How many coins, gems or items, or how many looks to open.</summary>
    public int num;
    public string title = "";
    public string description = "";

    /// <summary>One for each language, by its number.</summary>
    public string[] descriptions = [];

    /// <summary>What exactly is opened; left to chance when empty.</summary>
    public string specialRewardId = "";
    public Sprite? icon;
}
