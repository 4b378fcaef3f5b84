using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

/// <summary>What holds wherever something is sold: nobody pays before he has said yes.</summary>
internal static class Seller
{
    private static (int Coins, int Gems) Purse =>
        (LocalProgressStore.GetPlayerCoin(), LocalProgressStore.GetPlayerGem());

    /// <summary>Lets the player press a price, however often, and then say yes.</summary>
    public static void Ask(Action press)
    {
        var before = Purse;
        press();
        press();
        Assert.Equal(before, Purse);
        Assert.True(ShopConfirmPurchasePopup.ins.content.IsActive);
        ShopConfirmPurchasePopup.ins.OnClickButtonPurchase();
    }
}
