/*
 * Builds the shop's screen in code and fills in the fields of a new ShopController. Build makes a
 * canvas with a scrolling page, puts the counter and then the shelves on it, adds the card
 * templates and the roof, and at last hangs the controller on the root. The shelves supply the
 * parents, and the templates the cards that the controller copies into them when it builds its
 * lists. The canvas becomes the controller's content, which it switches on and off.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Economy;

/// <summary>
/// A market stall. Nell keeps the counter, with today's presents on it; behind her are the shelves, and the coins lie last.
/// </summary>
internal static class ShopLook
{
    /// <summary>Over every screen that leads to it.</summary>
    private const int Order = 40;
    private const float RoofTop = 100;
    private const float RoofHeight = 62;

    /// <summary>Above the counter's board.</summary>
    private const float CounterRoom = 250;
    private const float GiftButton = 58;
    private const float SingerRoom = 150;
    private const float LanternRoom = 128;
    private const float HelpRoom = 92;
    private const float CoinRoom = 74;

    /// <summary>Where three things share a board.</summary>
    private const float Third = Space.Width / 3;
    private const float Gift = 292;

    public static void Build(GameObject root)
    {
        var canvas = Screens.AddCanvas("screen", Order, root);
        canvas.AddEvening().holdsPresses = true;
        canvas.Add(new ScreenMusic { music = "Audio/shopTheme" });
        canvas.Add(new SeenBeside { place = NellsStall.Place });
        var screen = canvas.SafeArea();
        var shop = new ShopController { content = canvas };
        // The roof is placed at 100 and is 62 high, so it ends at 162. The page gets 152, so that
        // its top is tucked under the roof by 10 and no gap shows.
        var page = screen.AddScrollingColumn(RoofTop + RoofHeight - 10, 40, 16);
        // The boards stay in the middle; the light on them ends at no edge.
        var column = page.Get<Column>()!;
        (column.FillAcross, column.Align) = (false, Anchor.Top);
        // The page is a column, so the order of these two calls is the order on the screen: the
        // counter on top, the shelves below.
        AddCounter(page, shop);
        AddShelves(page, shop);
        AddTemplates(canvas, shop);
        AddRoof(screen, shop);
        shop.gachaRewardProbabilityPopup = ProbabilityLook.Add(canvas);
        // Hangs on the root with order 41, one above the shop's own 40, while the probability
        // popup belongs to the shop's canvas.
        shop.gachaAnimationPopup = GachaRevealLook.Add(root, Order + 1);
        // The shop starts closed, until OpenShop switches this canvas on. The controller goes on
        // the root instead, so that it isn't switched off with its content.
        canvas.SetActive(false);
        root.Add(shop);
    }

    private static void AddRoof(GameObject screen, ShopController shop)
    {
        screen
            .AddPiece("roof", new(0, RoofHeight), new Awning(Skin.Berry))
            .Across(Anchor.Top, 0, 0, RoofTop);
        screen.AddHeading("Shop", 170).Clicked.Bind(shop.CloseShop);
        screen.AddPurse(hasMore: false);
        // The purse is looked up by name, so AddPurse has to come before. Coins and gems fly to
        // the parent of each number, thus to the counter as a whole and not to its digits.
        var purse = screen.Find("purse")!.Get<PlayerInfo>()!;
        shop.targetCoinAnimation = purse.coinText!.GameObject.Parent!.Transform;
        shop.targetGemAnimation = purse.gemText!.GameObject.Parent!.Transform;
    }

    private static void AddCounter(GameObject page, ShopController shop)
    {
        float height = Goods.HeightOf(CounterRoom, GiftButton);
        var counter = new GameObject("counter", page);
        counter.Add<Rectangle>().SizeOffset = new(Space.Width, height);
        counter.AddPiece("light", new(520), new Halo(Palette.Amber, .7f)).At(Anchor.Top, 0, -60);
        var nell = SmallCast
            .Add(counter)
            .AddDancer("nell", 1.5f)
            .At(Anchor.Top, 148, CounterRoom + 88);
        // Pay raises this signal after a sale, gacha draws included, and the seller answers it.
        shop.onSold.Bind(nell.GameObject.Add(new GladSeller { dancer = nell }).BeGlad);
        // The plank is given what remains of the counter's height after the 250 above the board
        // and the board itself.
        counter
            .AddPiece(
                "board",
                new(Space.Width, Goods.Board),
                new Plank(height - CounterRoom - Goods.Board)
            )
            .At(Anchor.Top, 0, CounterRoom);
        counter.AddText("Today", TextStyle.Title with { Size = 38 }, 280).At(Anchor.TopLeft, 6, 12);
        shop.dailyPackTimeText = counter.AddBadge("", Skin.Night, Icon.Clock);
        shop.dailyPackTimeText.GameObject.Parent!.At(Anchor.TopLeft, 6, 64);
        shop.shopItemDailyPackParent = new GameObject("presents", counter);
        shop.shopItemDailyPackParent.Add(new Row());
        shop.shopItemDailyPackParent.Transform.Rectangle!.Fill();
    }

    private static void AddShelves(GameObject page, ShopController shop)
    {
        shop.itemCharacterContainer = page.AddSection(
            "Singers",
            new(Third, Goods.HeightOf(SingerRoom)),
            out shop.shopItemCharacterParent
        );
        // Half the width each, so two lanterns fill a row where the other shelves hold three
        // things.
        shop.itemGachaContainer = page.AddSection(
            "Gacha lanterns",
            new(Space.Width / 2, Goods.HeightOf(LanternRoom)),
            out shop.shopItemGachaParent
        );
        // Gem and coin boxes share one shelf. Those for gems come first only because the
        // controller builds their list first.
        shop.shopItemGachaByCoinParent = shop.shopItemGachaParent;
        // The returned section isn't kept, so this shelf gets no container field, unlike the other
        // three.
        page.AddSection(
            "Help for a song",
            new(Third, Goods.HeightOf(HelpRoom)),
            out shop.shopItemOtherParent
        );
        shop.itemCoinContainer = page.AddSection(
            "Coins",
            new(Third, Goods.HeightOf(CoinRoom)),
            out shop.shopItemCoinParent
        );
    }

    /// <param name="goods">Where the section's goods stand.</param>
    private static GameObject AddSection(
        this GameObject page,
        string english,
        Vector2 size,
        out GameObject goods
    )
    {
        var section = new GameObject(english, page);
        section.Add(new Column { FillAcross = true });
        section.Transform.Rectangle!.SizeOffset = new(Space.Width, 0);
        section.Transform.Rectangle.FitHeight = true;
        var sign = new GameObject("sign", section);
        sign.Add<Rectangle>().SizeOffset = new(Space.Width, 34);
        sign.AddText(english, new(23, Palette.Paper), 330).At(Anchor.Left, 6);
        // Has to be a direct child of the section: OpenShopAt scrolls to goods.Parent, which
        // brings the sign into view together with the goods.
        goods = new GameObject("goods", section);
        // No gap sideways: three thirds or two halves already fill Space.Width, and a gap would
        // make them too wide. Only the rows stand 10 apart.
        goods.Add(new Grid { CellSize = size, Spacing = new(0, 10) });
        // The height starts at 0 and is fitted to the content, so a shelf grows with the rows that
        // its list needs.
        goods.Transform.Rectangle!.SizeOffset = new(Space.Width, 0);
        goods.Transform.Rectangle.FitHeight = true;
        return section;
    }

    private static void AddTemplates(GameObject canvas, ShopController shop)
    {
        // One large present and two small cards fill the width exactly: 292 + 2 * (Space.Width -
        // 292) / 2 = Space.Width. Whoever widens Gift narrows both small ones.
        const float small = (Space.Width - Gift) / 2;
        shop.gemPackTemplate = Goods
            .Add(canvas, Gift, CounterRoom, GiftButton)
            .ShowHeap(isGem: true, size: 2.9f)
            .GiveAway(new(240, GiftButton), Skin.Amber)
            .AskAnywhere()
            .Place;
        shop.smallGemPackTemplate = Goods
            .Add(canvas, small, CounterRoom, GiftButton)
            .ShowHeap(isGem: true)
            .GiveAway(new(130, 42), Skin.Paper)
            .AskAnywhere()
            .Place;
        shop.coinsForAdTemplate = Goods
            .Add(canvas, small, CounterRoom, GiftButton)
            .ShowHeap(isGem: false)
            .AskForAd()
            .Place;
        shop.coinPackTemplate = Goods
            .Add(canvas, Third, CoinRoom)
            .OnShelf()
            .ShowHeap(isGem: false, size: 0.9f)
            .Sell(true)
            .AskAnywhere()
            .Place;
        shop.characterPackTemplate = Goods
            .Add(canvas, Third, SingerRoom)
            .OnShelf()
            .ShowPicture(new(226, 158), sunk: 8)
            .Sell(true, "Yours")
            .AskAnywhere()
            .Place;
        shop.gemGachaTemplate = AddLantern(canvas, Skin.Berry, isGems: true);
        shop.coinGachaTemplate = AddLantern(canvas, Skin.Leaf, isGems: false);
        shop.boostTemplate = AddHelp(canvas).Sell(false).AskAnywhere().Place;
        shop.boostForAdTemplate = AddHelp(canvas).AskForAd().AskAnywhere().Place;
        shop.priceIconCoin = new Treasure(IsGem: false);
        shop.priceIconGem = new Treasure(IsGem: true);
    }

    private static GameObject AddLantern(GameObject canvas, Skin paper, bool isGems) =>
        Goods
            .Add(canvas, Space.Width / 2, LanternRoom)
            .OnShelf()
            .ShowLantern(paper)
            .Sell(isGems)
            .Place;

    /// <summary>
    /// Stops short of Place, so that the caller can still choose between a price and an ad for the
    /// same look.
    /// </summary>
    private static Goods AddHelp(GameObject canvas) =>
        Goods.Add(canvas, Third, HelpRoom).OnShelf().ShowPicture(new(94), sunk: 4).ShowAmount();
}
