/*
 * Buys goods in the shop and checks what the player's purse holds afterwards. The constructor
 * hangs one ShopData on the level's catalogue, a test fills it before the shop opens, and
 * ShopController then shows a ShopItemUI for what is on offer. Buy presses the buttons and
 * confirms the question, while a few tests open the shop themselves to look at the views. Sums are
 * counted from 100 coins and 10 gems, on a clock that stands two seconds before midnight.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Economy;

public sealed class ShopTests : LevelTest
{
    /// <summary>
    /// The constructor sets this same object as the catalogue's shopData, so whatever a test adds
    /// here is what the shop offers.
    /// </summary>
    private readonly ShopData goods = new();

    public ShopTests()
    {
        World.Resources.Put("Audio/shopTheme", TestClips.Silence(1));
        // Main has to be set before its shopData can be. The song "one" is the one that the
        // rewards in WhatBringsNothingNewCostsNothing name.
        Level.Catalogue.Main = Catalogue("a/b: one two");
        Level.Catalogue.Main.shopData = goods;
        // So close to midnight that FreeGemsComeAgainAtMidnightUntilTheyAreUsedUp reaches the next
        // day just by playing on.
        GameTimeManager.Instance.Initialize(new DateTime(2026, 12, 30, 23, 59, 58));
        LocalProgressStore.SetPlayerCoin(100);
        LocalProgressStore.SetPlayerGem(10);
    }

    private static (int Coins, int Gems) Purse =>
        (LocalProgressStore.GetPlayerCoin(), LocalProgressStore.GetPlayerGem());

    /// <summary>
    /// Three tries at 100 coins a pack. At price 4 with no limit (0), the gems go 10, 6, 2 and the
    /// third try fails, which leaves 300 coins. A limit of 1 stops after one sale, and a price of 0
    /// is free but still limited. A price equal to the purse is accepted; one above it, one that is
    /// no number, or a limit of -1 sells nothing.
    /// </summary>
    [Theory]
    [InlineData("4", 0, 300, 2)]
    [InlineData("4", 1, 200, 6)]
    [InlineData("0", 2, 300, 10)]
    [InlineData("10", 0, 200, 0)]
    [InlineData("11", 0, 100, 10)]
    [InlineData("a lot", 0, 100, 10)]
    [InlineData("4", -1, 100, 10)]
    public void APackIsSoldWhileThePlayerCanHaveIt(string price, int most, int coins, int gems)
    {
        goods.coinPacks.Add(Pack(price, most));
        for (int i = 0; i < 3; i++)
            Buy();
        Assert.Equal((coins, gems), Purse);
    }

    /// <summary>
    /// Both rows buy twice. The first unlocks the song once, so 10 - 4 = 6 gems remain and the
    /// second try is refused. The other row pays nothing even the first time.
    /// </summary>
    [Theory]
    [InlineData(RewardType.UNLOCK_MUSIC_SONG, 1)]
    [InlineData(RewardType.UNLOCK_SONG_FREE_PLAY, 0)]
    public void WhatBringsNothingNewCostsNothing(RewardType type, int unlocked)
    {
        var reward = new RewardData("", type, 1) { specialRewardId = "one" };
        // Set on the songs before buying, so that the free-play row has nothing left to bring.
        Level.Catalogue.Songs.ForEach(song => song.isSelectBackground = true);
        goods.characterPacks.Add(Pack("4", 0, reward));
        Buy();
        Buy();
        Assert.Equal((100, 10 - 4 * unlocked), Purse);
    }

    /// <summary>
    /// The purse could pay 4 for either, so the refusal must come from the goods: a boost item
    /// whose reward is coins, and a gacha without rewards. Neither the price nor the 9 coins may
    /// move.
    /// </summary>
    [Fact]
    public void GoodsThatAreNoneAreRefusedBeforeTheirPrice()
    {
        goods.boostItems.Add(Pack("4", 0, new RewardData("", RewardType.GET_COIN, 9)));
        goods.gachaPacks.Add(new() { price = "4", gachaMaster = new GachaMaster() });
        Buy();
        Assert.Equal((100, 10), Purse);
    }

    [Theory]
    [InlineData(ShopPriceType.Coin, 96, 10)]
    [InlineData(ShopPriceType.Gem, 100, 6)]
    public void HelpForASongIsPaidInItsCurrency(ShopPriceType currency, int coins, int gems)
    {
        var item = Pack("4", 0, new RewardData("", RewardType.GET_BOOST_HEALTH, 5));
        item.priceType = currency;
        goods.boostItems.Add(item);
        Buy();
        Assert.Equal((coins, gems), Purse);
        Assert.Equal(5, LocalProgressStore.GetBoostItemCount(BoostItemKind.Health));
    }

    [Fact]
    public void AQuestionShowsItsGoodsWithoutTheirButtons()
    {
        goods.gachaPacksByCoin.Add(new() { price = "50", gachaMaster = new() });
        var shop = ShopController.Instance;
        shop.OpenShop();
        Play();
        // The question is opened but not answered, as its container is what gets examined.
        World.FindFirst<ShopItemUI>()!.OnBuyButtonClick();
        var shown = shop.shopConfirmPurchasePopup.iconRewardContainer;
        Assert.DoesNotContain(shown.AllInChildren<Button>(), button => button.IsUsable);
    }

    /// <summary>As a click that was meant for the picture.</summary>
    [Fact]
    public void NothingIsTakenByAPressBesideItsButton()
    {
        goods.dailyFreeGemPacks.Add(Pack("", 0));
        goods.coinPackByAds.Add(Pack("", 0));
        goods.coinPacks.Add(Pack("4", 0));
        var shop = ShopController.Instance;
        shop.OpenShop();
        Play();
        var question = shop.shopConfirmPurchasePopup;
        var asked = new List<bool>();
        foreach (var view in World.FindAll<ShopItemUI>())
        {
            // Presses the button on the view's own object, not the buy handler that Buy calls.
            // This may raise the question but must not take anything.
            view.Get<Button>()?.Press();
            asked.Add(question.content.IsActive);
            // Closed again after each press, or the next view would find the question still open
            // from the one before.
            question.Hide();
        }
        Play();
        Assert.Equal([true, false, true], asked);
        Assert.Equal((100, 10), Purse);
    }

    /// <summary>
    /// With a single reward the draw is certain: 100 - 50 + 7 = 57 coins. They are in the purse
    /// before the animation has run, and its end must not pay them again.
    /// </summary>
    [Fact]
    public void AGachaPackGivesWhatItShowsOnce()
    {
        var reward = new GachaRewardMaster
        {
            weight = 1,
            reward = new RewardData("", RewardType.GET_COIN, 7),
        };
        var box = new GachaMaster { listRewards = [reward] };
        goods.gachaPacksByCoin.Add(new() { price = "50", gachaMaster = box });
        Buy();
        Assert.Equal((57, 10), Purse);
        Play(250);
        Assert.Equal((57, 10), Purse);
        Assert.True(GachaAnimationPopup.Instance!.closeButton.GameObject.IsActive);
    }

    /// <summary>
    /// Of the first three tries one succeeds, 10 + 100 = 110 gems, since a pack is given once a
    /// day. Destroying the controller does not help, so the claim is remembered outside it. The
    /// second claim, after midnight, reaches the limit of 2, and on a later day the pack is no
    /// longer shown.
    /// </summary>
    [Fact]
    public void FreeGemsComeAgainAtMidnightUntilTheyAreUsedUp()
    {
        goods.dailyFreeGemPacks.Add(Pack("", 2));
        Buy();
        Buy();
        // As in another game on the same day.
        ShopController.Instance.GameObject.Destroy();
        Play();
        Buy();
        Assert.Equal((100, 110), Purse);
        Play(150);
        Assert.True(ShopController.HasGift);
        Assert.StartsWith("Reset in 23:59", ShopController.Instance.dailyPackTimeText!.Text);
        Buy();
        Assert.Equal((100, 210), Purse);
        GameTimeManager.Instance.Initialize(new DateTime(2027, 1, 2));
        Play(100);
        Assert.False(ShopController.HasGift);
        Assert.Empty(World.FindAll<ShopItemUI>());
    }

    [Theory]
    [InlineData(CurrencyType.Coin)]
    [InlineData(CurrencyType.Gem)]
    public void WhoLacksSomethingIsLedToWhereItIs(CurrencyType currency)
    {
        goods.dailyFreeGemPacks.Add(Pack("", 0));
        // Enough goods between the two shelves that they cannot both be in view, so that the
        // scroll position decides the test.
        goods.characterPacks.AddRange(Enumerable.Range(0, 24).Select(_ => Pack("4", 0)));
        goods.coinPacks.Add(Pack("4", 0));
        var shop = ShopController.Instance;
        shop.OpenShopFor(currency);
        Play();
        var view = shop.content.InChildren<ScrollArea>()!.Rectangle.WorldBounds;
        Assert.Equal(currency == CurrencyType.Coin, IsSeen(shop.shopItemCoinParent));
        Assert.Equal(currency == CurrencyType.Gem, IsSeen(shop.shopItemDailyPackParent));

        // Compares heights only, and a shelf that merely touches the edge of the view does not
        // count as seen.
        bool IsSeen(GameObject shelf) =>
            shelf.Transform.Rectangle!.WorldBounds is var place
            && place.Min.Y < view.Max.Y
            && view.Min.Y < place.Max.Y;
    }

    /// <summary>
    /// The amount of 100 counts for packs without a reward; with one, the reward's own amount is
    /// given, such as the 5 boosts in HelpForASongIsPaidInItsCurrency.
    /// </summary>
    private static ShopItemData Pack(string price, int most, RewardData? reward = null) =>
        new()
        {
            price = price,
            maxClaimCount = most,
            amount = 100,
            reward = reward,
        };

    /// <summary>Presses the button of each thing in the shop, and says yes if asked.</summary>
    private void Buy()
    {
        var shop = ShopController.Instance;
        shop.OpenShop();
        Play();
        foreach (var view in World.FindAll<ShopItemUI>())
        {
            view.OnBuyButtonClick();
            if (shop.shopConfirmPurchasePopup.content.IsActive)
                shop.shopConfirmPurchasePopup.OnClickButtonPurchase();
        }
        Play();
    }
}
