using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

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
