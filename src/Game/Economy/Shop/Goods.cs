using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Something that stands on a board of the stall: below it hang its name and what it costs.</summary>
/// <param name="Room">How much it has above its board.</param>
internal readonly record struct Goods(GameObject Place, float Room, ShopItemUI View)
{
    public const float Board = 14;

    private const float NameHeight = 28;
    private const float TagHeight = 42;

    private float Width => Place.Transform.Rectangle!.SizeOffset.X;

    /// <summary>How high it is with all that hangs below it.</summary>
    /// <param name="room">Above its board.</param>
    /// <param name="tag">The height of its button.</param>
    public static float HeightOf(float room, float tag = TagHeight) =>
        room + Board + 6 + NameHeight + tag + 8;

    /// <param name="width">Of its part of the board.</param>
    public static Goods Add(GameObject parent, float width, float room, float tag = TagHeight)
    {
        var place = new GameObject("goods", parent);
        place.Add<Rectangle>().SizeOffset = new(width, HeightOf(room, tag));
        place.SetActive(false);
        var view = place.Add(new ShopItemUI { foot = HeightOf(room, tag) - room });
        view.titleText = place.AddLabel("", TextStyle.OnGlow with { Size = 20 }, width - 12, 0.5f);
        view.titleText.At(Anchor.Top, 0, room + Board + 6);
        view.fixtures.Add(view.titleText.GameObject);
        return new(place, room, view);
    }

    /// <summary>For a shelf; a counter has a board of its own.</summary>
    public Goods OnShelf()
    {
        var board = Place.AddPiece("board", new(Width + 2, Board), new Plank());
        board.At(Anchor.Top, 0, Room).GameObject.SiblingIndex = 0;
        View.fixtures.Add(board.GameObject);
        return this;
    }

    /// <summary>Coins or gems in a heap, as many as there are.</summary>
    /// <param name="size">1 for a small heap.</param>
    public Goods ShowHeap(bool isGem, float size = 1)
    {
        var light = Place.AddPiece("light", new(130 * size), new Halo(Palette.Glow, .7f));
        light.At(Anchor.Top, 0, Room - 90 * size).GameObject.Add(new Swaying { growth = 0.12f });
        (View.isGemHeap, View.heapSize, View.height) = (isGem, size, 70 * size);
        View.heap = Place.AddPiece("heap", new Vector2(130, 70) * size, null);
        View.heap.At(Anchor.Top, 0, Room - 70 * size).GameObject.Add(Lifted());
        return ShowAmount(16 + 8 * size);
    }

    /// <param name="size">Of its picture, which stands on the board.</param>
    /// <param name="sunk">What the picture has below the thing's feet.</param>
    public Goods ShowPicture(Vector2 size, float sunk = 0)
    {
        View.iconImage = Place.AddPicture(size).At(Anchor.Top, 0, Room - size.Y + sunk);
        View.iconImage.GameObject.Add(Lifted());
        View.height = size.Y;
        return this;
    }

    public Goods ShowAmount(float letters = 24)
    {
        var style = TextStyle.Title with { Size = letters };
        View.amountText = Place.AddLabel("", style, Width - 8, 0.5f);
        View.amountText.At(Anchor.Top, 0, Room - letters * 0.8f);
        return this;
    }

    /// <summary>A lantern of this paper in place of a picture, and a sign that tells what may be in it.</summary>
    public Goods ShowLantern(Skin paper)
    {
        const float across = 116;
        var lantern = Place.AddPiece("lantern", new(across), new GachaLantern(paper));
        lantern.At(Anchor.Top, 0, Room - across - 6);
        lantern.GameObject.Add(new Swaying { height = 3, degrees = 5 });
        lantern.GameObject.Add(Lifted());
        View.height = across;
        PressAnywhere(View.OnShowProbabilityButtonClick);
        var chances = Place.AddIconButton(Icon.Info, Skin.Paper, 36);
        chances.At(Anchor.Top, 78, Room - 48).Clicked.Bind(View.OnShowProbabilityButtonClick);
        View.fixtures.Add(chances.GameObject);
        return this;
    }

    /// <summary>For coins or gems. The view is told which if they differ.</summary>
    /// <param name="english">What is said when there is nothing left.</param>
    public Goods Sell(bool isGems, string english = "Sold out")
    {
        var size = new Vector2(116, TagHeight);
        var button = Place.AddPressable("buy", size, Skin.Paper);
        var content = button.AddContent(size);
        var currency = content.AddTreasure(isGems, TagHeight * 0.64f);
        View.iconPriceImage = currency.MovesWithButton(fades: true);
        var price = new TextStyle(TagHeight * 0.5f, Skin.Paper.Ink);
        View.priceText = content.AddLabel("", price).MovesWithButton();
        return Offer(button, english);
    }

    /// <summary>The one thing that the shop wants everybody to take.</summary>
    public Goods GiveAway(Vector2 size, Skin skin) =>
        Offer(Place.AddButton("Free", size, skin), "Collected");

    public Goods AskForAd() =>
        Offer(Place.AddButton("Watch", new(130, TagHeight), Skin.Paper, Icon.Ad), "Sold out");

    /// <summary>For goods that are asked about before they are paid for: all of them does what the button does.</summary>
    public Goods AskAnywhere() => PressAnywhere(View.OnBuyButtonClick);

    private static StateLook Lifted() =>
        new()
        {
            hovered = new() { shift = new(0, 6) },
            pressed = new() { shift = new(0, -3) },
        };

    private Goods Offer(Button button, string english)
    {
        var size = button.Rectangle.SizeOffset;
        Hang(button);
        button.Clicked.Bind(View.OnBuyButtonClick);
        var nothing = Place.AddButton(
            english,
            size with
            {
                X = MathF.Max(size.X, 140),
            },
            Skin.Paper,
            Icon.Check
        );
        Hang(nothing);
        nothing.IsUsable = false;
        nothing.GameObject.SetActive(false);
        View.listObjectsActive.Add(button.GameObject);
        View.listObjectsInactive.Add(nothing.GameObject);
        return this;
    }

    private Goods PressAnywhere(Action pressed)
    {
        Place.Add(new Button { IsForFingers = true }).Sounding().Clicked.Bind(pressed);
        return this;
    }

    private void Hang(Button button) => button.At(Anchor.Top, 0, Room + Board + 6 + NameHeight);
}
