using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>What a gacha box can hold and how likely each thing is, the rarest first.</summary>
public sealed class GachaRewardProbabilityPopup : Component
{
    /// <summary>Switched on while it is open.</summary>
    public GameObject content = null!;
    public GameObject listProbabilityParent = null!;

    /// <summary>A row for each <see cref="GachaRarity"/>, switched off.</summary>
    public GameObject[] rowTemplates = [];

    /// <param name="box">Its chances are known already.</param>
    public void Show(GachaMaster box)
    {
        foreach (var row in listProbabilityParent.Children)
            row.Destroy();
        foreach (var reward in box.listRewards.OrderByDescending(reward => reward.rarity))
        {
            var row = rowTemplates[(int)reward.rarity].Copy(listProbabilityParent);
            row.SetActive(true);
            var item = row.Get<GachaRewardProbabilityItemUI>()!;
            item.SetData(reward.customBgIcon, reward.icon, reward.probPercent);
            item.nameText?.Text = reward.name.Translated();
        }
        content.SetActive(true);
    }

    public void Hide() => content.SetActive(false);
}
