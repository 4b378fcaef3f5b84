/*
 * Fills a canvas with sample rows, counters, badges, bars and a navigation bar, all with made-up
 * content. Build sets the order from top to bottom and hands each helper the y at which its part
 * begins. The helpers do not measure one another, so a part that grows needs the numbers below it
 * changed by hand.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Driving.Boards;

/// <summary>Rows, signs and the bar that leads through the game.</summary>
internal static class CardsBoard
{
    public static void Build(GameObject canvas)
    {
        canvas.AddNight();
        var screen = canvas.SafeArea();
        screen.AddHeading("Free play", 200);
        var coins = screen.AddCounter(isGems: false);
        coins.Panel.At(Anchor.TopRight, Space.Edge, 37);
        coins.Amount.Text = "8,240";
        var gems = screen.AddCounter(isGems: true);
        gems.Panel.At(Anchor.TopRight, 180, 37);
        gems.Amount.Text = "36";
        // The song rows are 110 high and 124 apart, which leaves gaps of 14; the player's row
        // follows at 358 + 124 = 482.
        AddSong(screen, 110, "Paper Hearts", "paper-hearts", isOpen: true).Row.IsSelected = true;
        AddSong(screen, 234, "Low Tide Lullaby", "low-tide-lullaby", isOpen: true);
        AddSong(screen, 358, "Nine Bells Late", "nine-bells-late", isOpen: false);
        AddPlayer(screen, 482);
        AddSigns(screen, 566);
        var framed = screen.AddFramed(new(280, 190), "pictures/weeks/depot");
        // What has to be moved lies two levels above the object that AddFramed gives back. This
        // relies on how AddFramed nests its parts: with fewer levels it would fail on null, with
        // more it would move the wrong one.
        framed.GameObject.Parent!.Parent!.At(Anchor.TopLeft, Space.Edge, 760);
        var navigation = screen.AddNavigation();
        navigation.AddDestination(Icon.Bag, "Shop");
        navigation.AddDestination(Icon.Note, "Songs").IsSelected = true;
        navigation.AddDestination(Icon.Home, "Play");
        navigation.AddDestination(Icon.Lantern, "Lanterns");
        navigation.AddDestination(Icon.Gear, "Settings");
        screen.LetSettle();
    }

    /// <summary>
    /// The id is the part after the # in the resource's name and picks the cover, while the name is
    /// only shown. A song that is not open gets a price where an open one has its play button.
    /// </summary>
    private static ListRow AddSong(GameObject on, float y, string name, string id, bool isOpen)
    {
        var row = on.AddListRow(new(Space.Width, 110), 86);
        row.Row.At(Anchor.Top, 0, y);
        row.Picture.Sprite = on.World.Resources.Load<Engine.Drawing.Sprite>(
            "pictures/covers#" + id
        );
        (row.Name.Text, row.Remark.Text) = (name, "Baron Gloam");
        if (!isOpen)
        {
            row.End.AddPriceButton(new(133, Space.Button), CurrencyType.Coin, out var price);
            price.Text = "1,200";
            return row;
        }
        row.End.AddIconButton(Icon.Play, Skin.Amber);
        return row;
    }

    private static void AddPlayer(GameObject on, float y)
    {
        var row = on.AddListRow(new(Space.Width, 68), 74);
        row.Row.At(Anchor.Top, 0, y);
        row.Picture.Sprite = on.World.Resources.Load<Engine.Drawing.Sprite>(
            "characters/icons#nell"
        );
        (row.Name.Text, row.Remark.Text) = ("Marigold", "Moth Waltz, hard");
        row.End.AddLabel("412,800", TextStyle.Figure);
    }

    private static void AddSigns(GameObject on, float y)
    {
        var signs = new GameObject("signs", on).Add<Engine.Interface.Row>();
        signs.Spacing = new(12, 0);
        signs.Align = Anchor.Left;
        // The y goes in negated here, unlike in the calls of At, which take the distance from the
        // top as it is.
        signs.Transform.Rectangle!.Place(Anchor.Top, new(0, -y), new(Space.Width, 60));
        var line = signs.GameObject;
        line.AddBadge("New", Skin.Leaf);
        line.AddBadge("-30 %", Skin.Berry, Icon.Clock);
        line.AddCount(3);
        for (int level = 0; level < 4; level++)
            line.AddDifficulty(level);
        // From here on things are placed on the screen itself and not in the row, so each needs
        // its own offset from y: with y at 566, the bars come at 646 and the ring at 694.
        BusyRing.Add(on, 40).At(Anchor.TopLeft, 430, y + 128);
        on.AddBar(new(250, 20), Skin.Amber, 0.72f).At(Anchor.TopLeft, Space.Edge, y + 80);
        on.AddBar(new(250, 20), Skin.Berry, 0.1f).At(Anchor.TopRight, Space.Edge, y + 80);
        on.AddRosette(Icon.Gift, Skin.Leaf, 76).At(Anchor.TopLeft, 330, y + 110);
    }
}
