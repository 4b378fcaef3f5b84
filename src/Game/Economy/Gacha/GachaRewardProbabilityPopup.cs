using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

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
        foreach (var reward in box.Rewards.OrderByDescending(reward => reward.rarity))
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

/// <summary>How likely one thing is.</summary>
public sealed class GachaRewardProbabilityItemUI : Component
{
    /// <summary>A picture on the row's paper, which few rewards have.</summary>
    public Image? background;
    public Image? icon;
    public Label? probabilityText;
    public Label? nameText;

    public void SetData(Sprite? ground, Sprite? picture, float percent)
    {
        background?.GameObject.SetActive(ground != null);
        background?.Sprite = ground;
        if (picture != null)
            icon?.Sprite = picture;
        probabilityText?.Text = $"{percent:F2}%";
    }
}
