using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>The gacha boxes that players open with items.</summary>
public sealed class GachaMasterCollection : Asset
{
    public const string Path = "gacha/GachaMasterCollection";

    public List<GachaMaster> listGachaMaster = [];

    /// <summary>Those that are open now.</summary>
    public List<GachaMaster> GetActiveGachas()
    {
        var now = GameTimeUtils.Now;
        return listGachaMaster.FindAll(box => OfferTime.Includes(box.startTime, box.endTime, now));
    }
}

/// <summary>A gacha box: rewards, of which each draw gives one.</summary>
public sealed class GachaMaster : Asset
{
    public string id = "";

    /// <summary>A draw costs <see cref="numItemPerRound"/> of these.</summary>
    public ItemMaster? itemRequire;
    public int numItemPerRound = 5;
    public string description = "";

    /// <summary>One for each language, by its number.</summary>
    public List<string> descriptions = [];
    public List<GachaRewardMaster> listRewards = [];

    /// <summary>Open from the start when empty.</summary>
    public string startTime = "";

    /// <summary>Open for ever when empty.</summary>
    public string endTime = "";

    /// <summary>Opens this box instead of the usual popup.</summary>
    public Template? customGachaPopup;

    /// <summary>What it holds now: nothing of a kind that is switched off.</summary>
    public List<GachaRewardMaster> Rewards =>
        listRewards.FindAll(one =>
            one.reward == null || UnlockableKinds.Looks.IsOffered(one.reward.rewardType)
        );

    public string DescriptionByCurrentLanguage =>
        GameConfig.SETTING_LANGUAGE_ENABLE == 0
            ? description
            : descriptions.ElementAtOrDefault(Language.Index) ?? description.Translated();
}

/// <summary>One thing that a gacha box can hold.</summary>
public sealed class GachaRewardMaster
{
    public string name = "";
    public RewardData? reward;
    public Sprite? icon;
    public Sprite? customBgIcon;
    public SKColorF customColor = new(1, 1, 1, 1);

    /// <summary>The chance, against those of the others in the box.</summary>
    public float weight;
    public GachaRarity rarity;

    /// <summary>From here to <see cref="probTo"/> of a hundred, a draw gives this.</summary>
    public float probFrom;
    public float probTo;
    public float probPercent;
}

public enum GachaRarity
{
    Normal,
    Rare,
    Epic,
    Legendary,
}
