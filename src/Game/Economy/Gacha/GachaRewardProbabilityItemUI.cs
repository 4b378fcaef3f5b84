using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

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
