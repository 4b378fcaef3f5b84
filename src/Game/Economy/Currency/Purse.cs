using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>What the player has, at the upper right of a screen, in line with its heading.</summary>
internal static class Purse
{
    /// <summary>What it leaves for a heading.</summary>
    public const float HeadingRoom = 228;

    private const float Top = 37;
    private const float Coins = 136;
    private const float Gems = 120;

    /// <summary>Coins and gems, always as many as the player has.</summary>
    /// <param name="hasMore">A plus leads to the shop.</param>
    public static void AddPurse(this GameObject screen, bool hasGems = true, bool hasMore = true)
    {
        var purse = new GameObject("purse", screen);
        purse.Add<Rectangle>().Fill();
        var info = purse.Add<PlayerInfo>();
        float right = Space.Edge;
        if (hasGems)
            info.gemText = Add(isGems: true, Gems).Amount;
        var coins = Add(isGems: false, Coins);
        info.coinText = coins.Amount;
        info.getMoreCoinButton = coins.More?.GameObject;

        Counter Add(bool isGems, float width)
        {
            var counter = purse.AddCounter(isGems, width, hasMore);
            var currency = isGems ? CurrencyType.Gem : CurrencyType.Coin;
            counter.More?.Clicked.Bind(() => ShopController.Instance.OpenShopFor(currency));
            counter.Panel.At(Anchor.TopRight, right, Top);
            right += counter.Panel.Transform.Rectangle!.SizeOffset.X + Space.Gap;
            return counter;
        }
    }

    /// <summary>Shows wherever coins or gems are counted that there are too few.</summary>
    public static void ShakeHead(CurrencyType currency)
    {
        foreach (var info in World.Current.FindAll<PlayerInfo>())
        {
            var amount = currency == CurrencyType.Gem ? info.gemText : info.coinText;
            amount?.GameObject.Parent!.ShakeHead();
        }
    }
}
