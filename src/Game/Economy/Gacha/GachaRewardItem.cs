using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using SkiaSharp;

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

/// <summary>One of the things around a gacha box.</summary>
public sealed class GachaRewardItemUI : Component
{
    private const float Growth = 0.14f;

    public string rewardId = "";
    public Image? icon;

    /// <summary>Beside a thing that nobody knows yet.</summary>
    public Label? question;
    public Label? numText;

    /// <summary>The light that runs around.</summary>
    public AlphaGroup selected = null!;

    /// <summary>The paper behind the icon, and a picture on it that few rewards have.</summary>
    public Graphic? background;
    public Image? backgroundImg;

    /// <summary>How much of the light is on it, from 0 to 1.</summary>
    public void Light(float share)
    {
        selected.alpha = share;
        Transform.LocalScale = new(1 + Growth * share);
    }

    /// <param name="amount">None is written below 1.</param>
    public void SetInfo(string id, Sprite? picture, int amount)
    {
        rewardId = id;
        icon?.Sprite = picture;
        numText?.Text = amount < 1 ? "" : $"x{amount}";
    }

    public void SetBackground(Sprite? picture, SKColorF colour)
    {
        background?.color = colour;
        backgroundImg?.GameObject.SetActive(picture != null);
        backgroundImg?.Sprite = picture;
    }
}
