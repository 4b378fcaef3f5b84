/*
 * Puts gacha boxes on sale for gems and for coins, and carries out the draw. The two build methods
 * make a card for each pack and hand its buy action to Offer. A purchase goes through Draw, which
 * picks a reward, lets Sell take the price and grant it, and only then plays the animation. The
 * drawn reward's id goes back to the buy method, which reports it to analytics.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>Draws from gacha boxes, for gems or coins.</summary>
public sealed partial class ShopController
{
    public GameObject shopItemGachaParent = null!;
    public GameObject shopItemGachaByCoinParent = null!;

    /// <summary>Has both kinds.</summary>
    public GameObject itemGachaContainer = null!;
    public GameObject gemGachaTemplate = null!;
    public GameObject coinGachaTemplate = null!;

    private readonly GachaDraw draw = new();

    private void BuildGachaPacks()
    {
        foreach (var pack in shopData.gachaPacks)
        {
            var view = AddView(gemGachaTemplate, shopItemGachaParent, pack);
            view.OnShowProbabilityClickListener = ShowGachaProbability;
            Offer(view, ShopClaims.Gacha, BuyGachaPack);
        }
        // Counts both kinds, since they share this container: BuildGachaPacksByCoin leaves the
        // switch alone, so one coin box without any gem box still shows it.
        itemGachaContainer.SetActive(
            shopData.gachaPacks.Count + shopData.gachaPacksByCoin.Count > 0
        );
    }

    private void BuildGachaPacksByCoin()
    {
        foreach (var pack in shopData.gachaPacksByCoin)
        {
            var view = AddView(coinGachaTemplate, shopItemGachaByCoinParent, pack);
            view.OnShowProbabilityClickListener = ShowGachaProbability;
            Offer(view, ShopClaims.GachaByCoin, BuyGachaPackByCoin);
        }
    }

    private void BuyGachaPack(ShopItemUI view)
    {
        if (Draw(view, ShopClaims.Gacha, CurrencyType.Gem) is not { } rewardId)
            return;
        DebugLog.Log("[Analytics] Updating gacha purchase reward ID: " + rewardId);
        AnalyticsEvents.Purchase.OnGachaPackBought(view.Data.productId, rewardId);
    }

    private void BuyGachaPackByCoin(ShopItemUI view)
    {
        // An id comes back only if BoxOf found a box, so the ! below holds.
        if (Draw(view, ShopClaims.GachaByCoin, CurrencyType.Coin) is { } rewardId)
            AnalyticsEvents.Purchase.OnGachaBoughtWithCoins(
                BoxOf(view)!.id,
                view.Data.GetPrice(),
                rewardId
            );
    }

    /// <summary>Sells a draw, and shows what the player has got by it.</summary>
    /// <returns>What was drawn; none when nothing was sold.</returns>
    private string? Draw(ShopItemUI view, ShopClaims claims, CurrencyType currency)
    {
        // The reward is picked before anything is paid, so a card without a box, or a draw without
        // a reward, costs nothing.
        if (BoxOf(view) is not { } box || draw.PickReward(box) is not { reward: not null } drawn)
        {
            Fail();
            return null;
        }
        IReadOnlyList<RewardPopupEntry> news = [];
        // Sell runs the callback while paying, so news is filled before the popup gets it. When
        // Sell returns false it has already told the player why, and no second message is needed.
        if (!Sell(view, claims, currency, () => news = RewardSystem.ins.GrantQuietly(drawn.reward)))
            return null;
        gachaAnimationPopup.News = news;
        gachaAnimationPopup.PlayGachaAnimation(box, drawn, null);
        return drawn.reward.id;
    }

    private void ShowGachaProbability(ShopItemUI view)
    {
        if (BoxOf(view) is not { } box)
            return;
        // The popup is handed only the box, so the ranges are built first.
        draw.BuildProbabilityRanges(box);
        gachaRewardProbabilityPopup.Show(box);
    }

    private static GachaMaster? BoxOf(ShopItemUI view) =>
        (view.Data as ShopItemGachaData)?.gachaMaster;
}
