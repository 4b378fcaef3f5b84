using Lanternfall.Engine;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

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

    public string DescriptionByCurrentLanguage =>
        GameConfig.SETTING_LANGUAGE_ENABLE == 0
            ? description
            : descriptions.ElementAtOrDefault(SettingController.CurrentLanguage)
                ?? description.Translated();
}
