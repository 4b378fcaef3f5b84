using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>What lies over scenes where something is earned or spent, under the names by which it is made.</summary>
public static class EconomyTemplates
{
    /// <summary>Over every screen that gives something, also while a scene loads; questions lie over it.</summary>
    internal const int RewardOrder = 990;

    /// <summary>Over everything that sells something.</summary>
    internal const int QuestionOrder = 985;

    /// <summary>What comes before an advert, most often while a scene loads.</summary>
    internal const int ThanksOrder = 980;

    /// <summary>Over those too.</summary>
    private const int FlyingOrder = 995;

    public static void Define(World world)
    {
        Templates.Define(world, CurrencyAnimationCanvasController.Path, BuildFlying);
        RewardSystem.Define(world);
        RewardLook.Define(world);
        Templates.Define(world, LoginBonusPopup.Path, LoginBonusLook.Build);
        Templates.Define(world, GachaPopup.Path, GachaLook.Build);
        Templates.Define(world, ShopController.Path, ShopLook.Build);
        Templates.Define(world, ShopConfirmPurchasePopup.Path, ShopQuestionLook.Build);
        StandInLook.Define(world);
        AdRewardLook.Define(world);
    }

    private static void BuildFlying(GameObject root)
    {
        root.BecomeCanvas(FlyingOrder);
        var coin = root.AddTreasure(isGem: false, 40).GameObject;
        var gem = root.AddTreasure(isGem: true, 40).GameObject;
        coin.SetActive(false);
        gem.SetActive(false);
        var flights = root.Add(
            new CurrencyAnimationController { coinTemplate = coin, gemTemplate = gem }
        );
        root.Add(new CurrencyAnimationCanvasController { currencyAnimationController = flights });
    }
}
