using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>A market stall: under its roof the goods go by, what is free first.</summary>
internal static class ShopLook
{
    /// <summary>Over every screen that leads to it.</summary>
    private const int Order = 40;
    private const float RoofTop = 188;
    private const float RoofHeight = 62;

    public static void Build(GameObject root)
    {
        var canvas = Screens.AddCanvas("screen", Order, root);
        canvas.AddEvening().holdsPresses = true;
        canvas.Add(new ScreenMusic { music = "Audio/shopTheme" });
        var screen = canvas.SafeArea();
        var shop = new ShopController { content = canvas };
        var page = screen.AddScrollingColumn(RoofTop + RoofHeight + 12, 40, 12);
        page.Parent!.Transform.Rectangle!.KeepInTheMiddle();
        AddSections(page, shop);
        AddTemplates(canvas, shop);
        AddRoof(screen, shop);
        shop.gachaRewardProbabilityPopup = ProbabilityLook.Add(canvas);
        shop.gachaAnimationPopup = GachaRevealLook.Add(root, Order + 1);
        canvas.SetActive(false);
        root.Add(shop);
    }

    private static void AddRoof(GameObject screen, ShopController shop)
    {
        // She minds the stall.
        var nell = screen.AddDancer("nell", 0.76f).At(Anchor.Top, 0, RoofTop + 40);
        shop.onSold.Bind(nell.GameObject.Add(new GladSeller { dancer = nell }).BeGlad);
        screen
            .AddPiece("roof", new(0, RoofHeight), new Awning(Skin.Berry))
            .Across(Anchor.Top, 0, 0, RoofTop);
        screen.AddHeading("Shop", 170).Clicked.Bind(shop.CloseShop);
        screen.AddPurse(hasMore: false);
        var purse = screen.Find("purse")!.Get<PlayerInfo>()!;
        shop.targetCoinAnimation = purse.coinText!.GameObject.Parent!.Transform;
        shop.targetGemAnimation = purse.gemText!.GameObject.Parent!.Transform;
    }

    private static void AddSections(GameObject page, ShopController shop)
    {
        var today = page.AddSection("Today", Goods.Small, out shop.shopItemDailyPackParent);
        shop.dailyPackTimeText = today.Children[0].AddBadge("", Skin.Night, Icon.Clock);
        shop.dailyPackTimeText.GameObject.Parent!.At(Anchor.Right);
        shop.itemCoinContainer = page.AddSection("Coins", Goods.Small, out shop.shopItemCoinParent);
        shop.itemCharacterContainer = page.AddSection(
            "Singers",
            Goods.Wide,
            out shop.shopItemCharacterParent
        );
        shop.itemGachaContainer = page.AddSection(
            "Gacha lanterns",
            Goods.Wide,
            out shop.shopItemGachaParent
        );
        shop.shopItemGachaByCoinParent = shop.shopItemGachaParent;
        page.AddSection("Help for a song", Goods.Wide, out shop.shopItemOtherParent);
    }

    /// <param name="goods">Where the section's goods lie.</param>
    private static GameObject AddSection(
        this GameObject page,
        string english,
        Vector2 size,
        out GameObject goods
    )
    {
        var section = new GameObject(english, page);
        section.Add(new Column { FillAcross = true, Spacing = new(0, 12) });
        section.Transform.Rectangle!.FitHeight = true;
        var sign = new GameObject("sign", section);
        sign.Add<Rectangle>().SizeOffset = new(Space.Width, 32);
        sign.AddText(english, new(23, Palette.Paper), 330).At(Anchor.Left, 6);
        goods = new GameObject("goods", section);
        goods.Add(new Grid { CellSize = size, Spacing = new(Space.Gap) });
        goods.Transform.Rectangle!.SizeOffset = new(Space.Width, 0);
        goods.Transform.Rectangle.FitHeight = true;
        return section;
    }

    private static void AddTemplates(GameObject canvas, ShopController shop)
    {
        shop.gemPackTemplate = Goods
            .AddHeap(canvas, isGem: true, Skin.Violet)
            .GiveAway()
            .AskAnywhere()
            .Card;
        shop.coinsForAdTemplate = Goods.AddHeap(canvas, isGem: false, Skin.Sky).AskForAd().Card;
        shop.coinPackTemplate = Goods
            .AddHeap(canvas, isGem: false, Skin.Sky)
            .Sell(true)
            .AskAnywhere()
            .Card;
        shop.characterPackTemplate = Goods
            .AddWide(canvas, Skin.Gold)
            .ShowLarge()
            .Sell(true)
            .AskAnywhere()
            .Card;
        shop.gemGachaTemplate = Goods
            .AddWide(canvas, Skin.Violet)
            .ShowLantern(Skin.Berry)
            .Sell(true)
            .Card;
        shop.coinGachaTemplate = Goods
            .AddWide(canvas, Skin.Sky)
            .ShowLantern(Skin.Leaf)
            .Sell(false)
            .Card;
        shop.boostTemplate = Goods
            .AddWide(canvas, Skin.Violet)
            .ShowAmount()
            .Sell(false)
            .AskAnywhere()
            .Card;
        shop.boostForAdTemplate = Goods
            .AddWide(canvas, Skin.Violet)
            .ShowAmount()
            .AskForAd()
            .AskAnywhere()
            .Card;
        shop.priceIconCoin = new Treasure(IsGem: false);
        shop.priceIconGem = new Treasure(IsGem: true);
    }
}
