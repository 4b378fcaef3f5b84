/*
 * Sells coins and singers for gems, and holds the selling steps that gacha draws use as well.
 * Offer settles, when a card is built, whether a press buys at once, asks first or does nothing.
 * The buy methods then go through Sell, which checks the claims, and Pay, which settles the price.
 * Singers' cards are kept in characterPacks, so that ShowWhatIsLeft can bring them up to date
 * whenever the shop opens.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>Coins and singers, for gems.</summary>
public sealed partial class ShopController
{
    public GameObject shopItemCoinParent = null!;
    public GameObject shopItemCharacterParent = null!;
    public GameObject itemCoinContainer = null!;
    public GameObject itemCharacterContainer = null!;
    public GameObject coinPackTemplate = null!;
    public GameObject characterPackTemplate = null!;

    private readonly List<ShopItemUI> characterPacks = [];

    private void BuildCoinPacks()
    {
        foreach (var pack in shopData.coinPacks)
        {
            // The card prints amount, but GetAmount prefers the reward's own number. With amount 0
            // and a reward of 500, the card would say x0 while 500 are given; copied first, it
            // says x500. AddView fills the card, so it has to come after.
            pack.amount = pack.GetAmount();
            var view = AddView(coinPackTemplate, shopItemCoinParent, pack);
            Offer(view, ShopClaims.Coins, BuyCoinPack);
        }
        itemCoinContainer.SetActive(shopData.coinPacks.Count > 0);
    }

    private void BuildCharacterPacks()
    {
        foreach (var pack in shopData.characterPacks)
        {
            var view = AddView(characterPackTemplate, shopItemCharacterParent, pack);
            Offer(view, ShopClaims.Characters, BuyCharacterPack);
            characterPacks.Add(view);
        }
        itemCharacterContainer.SetActive(shopData.characterPacks.Count > 0);
    }

    /// <summary>Singers can be won elsewhere too.</summary>
    private void ShowWhatIsLeft()
    {
        foreach (var view in characterPacks)
            view.SetStatus(ShopClaims.Characters.IsLeft(view.Data) && BringsSomething(view.Data));
    }

    private void BuyCoinPack(ShopItemUI view)
    {
        if (!Sell(view, ShopClaims.Coins, CurrencyType.Gem, () => GiveCoins(view)))
            return;
        Thank("Successfully".Translated());
        AnalyticsEvents.Purchase.OnCoinPackBought(view.Data.productId);
    }

    private void BuyCharacterPack(ShopItemUI view)
    {
        // Asked again at the purchase, since the card shows what was true when the shop opened. It
        // also makes sure that reward is not null, on which Give relies.
        if (!BringsSomething(view.Data))
            Fail();
        else if (Sell(view, ShopClaims.Characters, CurrencyType.Gem, Give))
            AnalyticsEvents.Purchase.OnCharacterPackBought(view.Data.productId);

        void Give() => RewardSystem.ins.HandleReceivedReward(view.Data.reward!, showPopup: true);
    }

    /// <summary>A pack without a price is had at the first press; all others are asked for again.</summary>
    private void Offer(ShopItemUI view, ShopClaims claims, Action<ShopItemUI> buy)
    {
        bool canBuy = claims.IsLeft(view.Data);
        view.SetStatus(canBuy);
        // An empty price counts as 0 and buys at once. A price of 50 asks first, and so does a
        // text that is no number, which GetPrice turns into int.MaxValue. With no claims left, the
        // listener stays unset.
        if (canBuy)
            view.OnBuyButtonClickListener = view.Data.GetPrice() < 1 ? buy : AskBefore(buy);
    }

    /// <summary>Takes the price and gives the goods in one piece, or tells why not.</summary>
    private bool Sell(ShopItemUI view, ShopClaims claims, CurrencyType currency, Action give)
    {
        var pack = view.Data;
        if (!claims.IsLeft(pack))
        {
            Refuse("You have reached the maximum number of purchases for this pack!".Translated());
            return false;
        }
        if (
            !Pay(
                pack,
                currency,
                () =>
                {
                    // Claim and goods travel in the callback that Balance.Pay gets along with the
                    // price, so that all three belong to one step.
                    claims.Add(pack);
                    give();
                }
            )
        )
            return false;
        // If that was the last purchase allowed, the card changes now and doesn't wait for the
        // shop to be opened again.
        if (!claims.IsLeft(pack))
            view.SetStatus(false);
        return true;
    }

    private bool Pay(ShopItemData pack, CurrencyType currency, Action give)
    {
        int price = pack.GetPrice();
        if (!Balance.Pay(currency, price, give))
        {
            Refuse(currency);
            return false;
        }
        // Reached only when Balance.Pay has accepted, so a refused purchase neither shows money
        // spent nor raises onSold.
        Flights.ShowSpent(currency, price);
        onSold.Raise();
        return true;
    }

    private void GiveCoins(ShopItemUI view) => Give(CurrencyType.Coin, view, targetCoinAnimation);

    /// <summary>The player has them at once: what flies only shows it.</summary>
    private static void Give(CurrencyType currency, ShopItemUI view, Transform counter)
    {
        // One number serves the balance and the flight, so what is shown matches what was given.
        int amount = view.Data.GetAmount();
        Balance.Add(currency, amount);
        Flights.Fly(currency, amount, view.Source, counter);
    }

    private static bool BringsSomething(ShopItemData pack) =>
        pack.reward != null && RewardSystem.ins.CanGrant(pack.reward);

    private static void Fail() => Refuse("Failed".Translated());
}
