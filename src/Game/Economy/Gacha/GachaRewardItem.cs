using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>One of the cards that fly past.</summary>
public sealed class GachaRewardItem : Component
{
    public Image? iconImage;
    public Label? nameText;

    public void SetData(GachaRewardMaster reward)
    {
        iconImage?.Sprite = reward.icon;
        nameText?.Text = reward.name.Translated();
    }
}
