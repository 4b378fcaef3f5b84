/*
 * Extends the menu's objects with cards for the ways to play. AddWay and AddSmallWay each return
 * the card's button, and the other methods hang a line of text, a dancer or a lock on such a
 * button. The great card takes its action as an argument, while the caller of AddSmallWay binds
 * the press himself. Dancers also join the beat they are given.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;

namespace Lanternfall.Game.Selection.Menu;

/// <summary>What stands behind the singers on a great card.</summary>
internal enum MenuArt
{
    Story,
    Songs,
}

/// <summary>Cards that lead into the ways to play. All of a card can be pressed.</summary>
internal static class Ways
{
    public const float SmallHeight = 107;

    private const float Tile = 83;
    private const float TextWidth = 270;

    private static readonly TextStyle Heading = TextStyle.Title with { Size = 58 };

    public static Button AddWay(
        this GameObject cards,
        MenuArt art,
        string english,
        string englishInvitation,
        Action go
    )
    {
        var way = new GameObject(art.ToString(), cards).Add<Button>();
        way.Clicked.Bind(go);
        var card = way.GameObject;
        // The picture is found by the name of the enum member, so Story leads to
        // pictures/menu/story. Renaming a member means renaming its picture too.
        var path = "pictures/menu/" + art.ToString().ToLowerInvariant();
        var picture = card.AddFramed(default, path);
        // AddFramed returns the picture itself. The piece that must fill the card lies two levels
        // above it, so this breaks if the nesting there changes.
        picture.GameObject.Parent!.Parent!.Transform.Rectangle!.Fill();
        // Without a sprite there is no area to take a ratio from, and the picture gets no fitter.
        // A sprite of 800 by 400 gives a ratio of 2.
        if (picture.Sprite is { Area: var area })
            picture.GameObject.Add(
                new AspectFit { Rule = AspectRule.Cover, Ratio = area.Width / area.Height }
            );
        card.AddText(english, Heading, TextWidth).At(Anchor.TopLeft, 32, 20);
        // This button lies on the card and is a button of its own, so it is bound to the same
        // action as the card around it.
        card.AddButton(englishInvitation, new(160, 48), Skin.Amber)
            .At(Anchor.BottomLeft, 30, 26)
            .Clicked.Bind(go);
        return way;
    }

    /// <summary>A line below the name, for code to fill.</summary>
    public static Label AddDetail(this Button way) =>
        way.GameObject.AddLabel("", new(21, Palette.Paper), TextWidth).At(Anchor.TopLeft, 35, 92);

    /// <param name="x">From the right edge.</param>
    /// <param name="y">From the lower edge.</param>
    public static void AddDancer(
        this Button way,
        BPMTick beat,
        string who,
        float size,
        float x,
        float y
    )
    {
        // When no dancer can be made the card stays without one, and nothing joins the beat.
        if (way.GameObject.AddDancer(who, size) is not { } dancer)
            return;
        dancer.Parent!.At(Anchor.BottomRight, x, y);
        beat.ListTick.Add(dancer);
    }

    public static Button AddSmallWay(
        this GameObject row,
        Icon icon,
        Skin skin,
        string english,
        string englishDetail
    )
    {
        const float edge = (SmallHeight - Tile) / 2;
        // The tile ends at 12 + 83 = 95 and the text begins at 107 + 4 = 111, which leaves 16
        // between them.
        const float left = SmallHeight + 4;
        const float room = 168;
        var way = row.AddPressable(english, new(0, SmallHeight), Skin.Paper, 42);
        // The width is given as 0, so the card has to grow to get its share of the row.
        way.Rectangle.Grow = 1;
        var card = way.GameObject;
        var tile = card.AddPiece("tile", new(Tile), new Sheet(skin, 30, Lift: 5));
        tile.At(Anchor.Left, edge).MovesWithButton();
        tile.GameObject.AddIcon(icon, 64, Palette.Night1.Opacity(0.3f)).At(Anchor.Middle, 0, -3);
        tile.GameObject.AddIcon(icon, 64, Palette.Paper).At(Anchor.Middle);
        card.AddText(english, new(28, Palette.Ink), room)
            .At(Anchor.Left, left, 13)
            .MovesWithButton();
        card.AddText(englishDetail, TextStyle.Remark, room)
            .At(Anchor.Left, left, -18)
            .MovesWithButton();
        return way;
    }

    /// <summary>Shows a lock on the card as long as the way is closed.</summary>
    public static void AddLocker(this Button way, ModeLocker locker)
    {
        var sign = way.GameObject.AddPiece("lock", new(40), new RoundSign(Icon.Lock, Skin.Night));
        sign.At(Anchor.TopRight, -6, -8);
        // The locker gets its sign before it is added to the card, so it has it from its first
        // moment there.
        locker.lockIcon = sign.GameObject;
        way.GameObject.Add(locker);
    }
}
