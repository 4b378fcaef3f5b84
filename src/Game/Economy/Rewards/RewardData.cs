using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Something that a player can be given.</summary>
public sealed class RewardData : Asset, IRewardInfo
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

    /// <summary>Which singer, look, stage or tune it is, nobody knows before it is given.</summary>
    public bool IsLeftToChance =>
        specialRewardId == ""
        && (
            rewardType is RewardType.UNLOCK_BACKGROUND or RewardType.UNLOCK_MUSIC_SONG
            || UnlockableKinds.Looks.AreIn(rewardType)
        );

    public RewardData() { }

    public RewardData(string id, RewardType rewardType, int num)
    {
        this.id = id;
        this.rewardType = rewardType;
        this.num = num;
    }

    /// <summary>Coins that are in no catalogue of rewards.</summary>
    public static RewardData Coins(string id, int number) =>
        new(id, RewardType.GET_COIN, number)
        {
            icon = World.Current.Resources.Load<Sprite>("pictures/signs#coin"),
        };

    public string Id => id;
    public RewardType RewardType => rewardType;
    public int Num => num;
    public string Title => title;

    public string Description =>
        GameConfig.SETTING_LANGUAGE_ENABLE == 0
            ? description
            : descriptions.ElementAtOrDefault(Language.Index) ?? description.Translated();

    public string SpecialRewardId => specialRewardId;
    public Sprite? Icon => icon;
}

public sealed class ListRewardData : Asset
{
    public List<RewardData> listRewardData = [];
}

/// <summary>What has to be known of a reward to give it to the player.</summary>
public interface IRewardInfo
{
    string Id { get; }
    RewardType RewardType { get; }

    /// <summary>How many coins, gems or items, or how many things to unlock.</summary>
    int Num { get; }

    [Promised]
    string Title { get; }
    string Description { get; }

    /// <summary>What exactly is unlocked; left to chance when empty.</summary>
    string SpecialRewardId { get; }
    Sprite? Icon { get; }
}
