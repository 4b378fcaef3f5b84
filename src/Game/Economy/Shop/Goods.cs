using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>The cards that goods lie on: a picture, a name and the button that gets them.</summary>
/// <param name="Tile">What the picture lies on.</param>
internal readonly record struct Goods(GameObject Card, GameObject Tile, ShopItemUI View)
{
    /// <summary>For what one knows by its picture.</summary>
    public static readonly Vector2 Small = new((Space.Width - 2 * Space.Gap) / 3, 196);

    /// <summary>For what has to be explained.</summary>
    public static readonly Vector2 Wide = new((Space.Width - Space.Gap) / 2, 164);

    private const float Edge = 8;
    private const float ButtonHeight = 42;

    private static readonly TextStyle Number = TextStyle.Title with { Size = 26 };
    private static readonly TextStyle Price = new(ButtonHeight * 0.5f, Skin.Amber.Ink);

    private bool IsSmall => Card.Transform.Rectangle!.Size == Small;

    private Vector2 ButtonSize => new(IsSmall ? Small.X - 24 : 146, ButtonHeight);

    /// <summary>Coins or gems in a heap.</summary>
    public static Goods AddHeap(GameObject parent, bool isGem, Skin ground)
    {
        var goods = Add(parent, Small, new(Small.X - 2 * Edge, 102), ground);
        goods.Tile.At(Anchor.Top, 0, Edge);
        goods.Tile.AddPiece("light", new(96), new Halo(Palette.Glow, .5f)).At(Anchor.Middle, 0, 6);
        var view = goods.View;
        view.isGemHeap = isGem;
        view.foot = ButtonHeight + 6;
        view.heap = goods.Tile.AddPiece("heap", new(140, 80), null).At(Anchor.Middle, 0, 10);
        view.titleText = goods
            .Card.AddLabel("", new(19, Palette.Ink), Small.X - 20, .5f)
            .At(Anchor.Top, 0, 114);
        return goods.ShowAmount();
    }

    /// <summary>A picture with a description beside it.</summary>
    public static Goods AddWide(GameObject parent, Skin ground)
    {
        const float tileWidth = 112;
        const float left = tileWidth + 2 * Edge + 2;
        float room = Wide.X - left - 10;
        var goods = Add(parent, Wide, new(tileWidth, Wide.Y - 2 * Edge), ground);
        goods.Tile.At(Anchor.Left, Edge);
        var view = goods.View;
        view.iconImage = goods.Tile.AddPicture(new(tileWidth - 4, 124)).At(Anchor.Middle);
        view.titleText = goods.Card.AddLabel("", new(20, Palette.Ink), room);
        view.titleText.At(Anchor.TopLeft, left, 10);
        var text = goods.Card.AddParagraph("", TextStyle.Remark, room, 0);
        (text.Align, text.Overflow, text.SmallestSize) = (Anchor.TopLeft, TextOverflow.Shrink, 10);
        (text.Rectangle.FitHeight, text.Rectangle.SizeOffset) = (false, new(room, 70));
        view.descriptionText = text.At(Anchor.TopLeft, left, 37);
        return goods;
    }

    public Goods ShowAmount()
    {
        View.iconImage?.At(Anchor.Middle, 0, 10);
        View.amountText = Tile.AddLabel("", Number).At(Anchor.Bottom, 0, -3);
        return this;
    }

    /// <summary>For pictures of singers, who have room around them to dance.</summary>
    public Goods ShowLarge()
    {
        View.iconImage!.Rectangle.Size = new(158, 110);
        return this;
    }

    /// <summary>A lantern of this paper in place of a picture, and a sign that tells what may be in it.</summary>
    public Goods ShowLantern(Skin paper)
    {
        View.iconImage!.GameObject.SetActive(false);
        var lantern = Tile.AddPiece("lantern", new(96), new GachaLantern(paper));
        lantern.At(Anchor.Middle, 0, 2).GameObject.Add(new Swaying { height = 3, degrees = 5 });
        lantern.GameObject.Add(
            new StateLook
            {
                hovered = new() { shift = new(0, 5) },
                pressed = new() { shift = new(0, -3) },
            }
        );
        PressAnywhere(View.OnShowProbabilityButtonClick);
        var chances = Card.AddIconButton(Icon.Info, Skin.Paper, 36).At(Anchor.BottomLeft, 12, 12);
        chances.Clicked.Bind(View.OnShowProbabilityButtonClick);
        View.listObjectsActive.Add(chances.GameObject);
        return this;
    }

    /// <summary>For coins or gems. The view is told which if they differ.</summary>
    /// <param name="english">What the button says when there is nothing left.</param>
    public Goods Sell(bool isGems, string english = "Sold out")
    {
        var button = Card.AddPressable("buy", ButtonSize, Skin.Amber);
        var content = button.AddContent(ButtonSize);
        var currency = content.AddTreasure(isGems, ButtonHeight * 0.64f);
        View.iconPriceImage = currency.MovesWithButton(fades: true);
        View.priceText = content.AddLabel("", Price).MovesWithButton();
        return Offer(button, english);
    }

    public Goods GiveAway() => Offer(Card.AddButton("Free", ButtonSize, Skin.Amber), "Collected");

    public Goods AskForAd() =>
        Offer(Card.AddButton("Watch", ButtonSize, Skin.Amber, Icon.Ad), "Sold out");

    private static Goods Add(GameObject parent, Vector2 size, Vector2 tileSize, Skin ground)
    {
        var card = parent.AddCard(size);
        var hole = new Hole(new(ground.Top, ground.Bottom, Palette.Night0.Opacity(.3f)), 30);
        var tile = card.AddPiece("tile", tileSize, hole).GameObject;
        card.SetActive(false);
        return new(card, tile, card.Add<ShopItemUI>());
    }

    /// <param name="english">What the button says when there is nothing left.</param>
    private Goods Offer(Button button, string english)
    {
        Hang(button);
        button.Clicked.Bind(View.OnBuyButtonClick);
        var nothing = Card.AddButton(english, ButtonSize, Skin.Paper, Icon.Check);
        Hang(nothing);
        nothing.IsUsable = false;
        nothing.GameObject.SetActive(false);
        View.listObjectsActive.Add(button.GameObject);
        View.listObjectsInactive.Add(nothing.GameObject);
        return this;
    }

    /// <summary>For goods that are asked about before they are paid for: all of the card does what its button does.</summary>
    public Goods AskAnywhere() => PressAnywhere(View.OnBuyButtonClick);

    private Goods PressAnywhere(Action pressed)
    {
        Card.Add(new Button { IsForFingers = true }).Sounding().Clicked.Bind(pressed);
        return this;
    }

    private void Hang(Button button) =>
        button.At(IsSmall ? Anchor.Bottom : Anchor.BottomRight, IsSmall ? 0 : 10, 10);
}
