/*
 * Puts the boosts on the shop's shelf and sells them. BuildBoostItems makes a view for each useful
 * item and binds BuyBoostItem to it through AskBefore. BuyBoostItem checks the reward first, then
 * hands its local Give to Pay or WatchAd, depending on the price type. WatchAd also serves the
 * coins for adverts among the daily packs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>Help for a song, for coins, gems or an advert.</summary>
public sealed partial class ShopController
{
    public GameObject shopItemOtherParent = null!;
    public GameObject boostTemplate = null!;
    public GameObject boostForAdTemplate = null!;
    public Artwork? priceIconCoin;
    public Artwork? priceIconGem;

    private void BuildBoostItems()
    {
        foreach (var item in shopData.boostItems.Where(IsUseful))
        {
            bool isForAd = item.priceType == ShopPriceType.Ads;
            var template = isForAd ? boostForAdTemplate : boostTemplate;
            var view = AddView(template, shopItemOtherParent, item);
            view.SetPriceIcon(item.priceType == ShopPriceType.Gem ? priceIconGem : priceIconCoin);
            view.OnBuyButtonClickListener = AskBefore(BuyBoostItem);
        }
    }

    /// <summary>
    /// An item without a reward passes too and gets a view; BuyBoostItem turns it down when it is
    /// pressed.
    /// </summary>
    private static bool IsUseful(ShopItemData item) =>
        item.reward?.rewardType != RewardType.GET_BOOST_LUCKY_STAR
        || RemoteConfig.IsOn(RemoteFeatureKey.LUCKY_STAR_BOOST_ITEM);

    private void BuyBoostItem(ShopItemUI view)
    {
        var item = view.Data;
        // Checked before any payment or advert, so the player gives nothing for a reward that is
        // missing, has no positive number or is no boost.
        if (item.reward is not { num: > 0 } reward || KindOf(reward.rewardType) is not { } kind)
        {
            Fail();
            return;
        }
        switch (item.priceType)
        {
            case ShopPriceType.Coin:
                // Reported only when Pay returns true.
                if (Pay(item, CurrencyType.Coin, Give))
                    AnalyticsEvents.Purchase.OnBoosterBoughtWithCoins(
                        item.productId,
                        reward.num,
                        item.GetPrice()
                    );
                break;
            case ShopPriceType.Gem:
                Pay(item, CurrencyType.Gem, Give);
                break;
            case ShopPriceType.Ads:
                WatchAd(Give);
                break;
        }

        void Give()
        {
            // The count is read when Give runs, not when the button is pressed, because an advert
            // may end much later. With 2 in stock and a reward of 3 it stores 5.
            int count = LocalProgressStore.GetBoostItemCount(kind) + reward.num;
            LocalProgressStore.SetBoostItemCount(kind, count);
            BoostItem.UpdateAll();
            Thank("Successfully".Translated());
        }
    }

    private static BoostItemKind? KindOf(RewardType type) =>
        type switch
        {
            RewardType.GET_BOOST_GHOST_TAP => BoostItemKind.GhostTap,
            RewardType.GET_BOOST_LUCKY_STAR => BoostItemKind.LuckyStar,
            RewardType.GET_BOOST_SPEED => BoostItemKind.Speed,
            RewardType.GET_BOOST_HEALTH => BoostItemKind.Health,
            _ => null,
        };

    private void WatchAd(Action give)
    {
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(Thank, Fail, null, isHideLoading: true);
        else
            Fail();

        // Inside WatchAd this hides the Thank that takes a text. The goods are given before onSold
        // is raised, so its listeners already see the new stock.
        void Thank()
        {
            give();
            onSold.Raise();
        }
    }
}
