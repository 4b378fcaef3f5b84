using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Economy;

/// <summary>What has to be known of a reward to give it to the player.</summary>
public interface IRewardInfo
{
    string Id { get; }
    RewardType RewardType { get; }

    /// <summary>How many coins, gems or items, or how many things to unlock.</summary>
    int Num { get; }
    string Title { get; }
    string Description { get; }

    /// <summary>What exactly is unlocked; left to chance when empty.</summary>
    string SpecialRewardId { get; }
    Sprite? Icon { get; }
}
