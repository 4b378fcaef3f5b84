/*
 * Builds the hidden panel on which a bought reward is revealed, and returns the
 * GachaAnimationPopup that runs it. The popup is made first so that presses can be bound to it,
 * and joins the parent once its fields are filled. What is added later lies in front: the light,
 * the title, the strip of cards, and over them all the layer with the thing won.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>The cards that fly past, before a light that shines when the right one has come.</summary>
internal static class GachaRevealLook
{
    private const float Up = 96;
    private const float Tile = 198;

    /// <summary>How large the thing is in the end.</summary>
    private const float Won = 400;

    private static readonly Vector2 Card = new(216, 284);

    /// <param name="order">Over the screen on which it was bought.</param>
    public static GachaAnimationPopup Add(GameObject parent, int order)
    {
        var canvas = Screens.AddCanvas("reveal", order, parent);
        canvas.AddLightBox().holdsPresses = true;
        var popup = new GachaAnimationPopup { panel = canvas };
        var anywhere = new GameObject("anywhere", canvas).Add<Button>();
        anywhere.Rectangle.Fill();
        // Takes the safe area's place among the siblings and so slips behind it: a press that
        // nothing in front takes lands here and calls GoOn.
        anywhere.GameObject.SiblingIndex = canvas.SafeArea().SiblingIndex;
        anywhere.Clicked.Bind(popup.GoOn);
        var screen = canvas.SafeArea();
        popup.gachaRewardEffect = AddEffect(screen);
        popup.titleText = screen
            .AddText("GACHA!", TextStyle.Title with { Size = 84 }, 560, 0.5f)
            .At(Anchor.Top, 0, 118);
        // The strip and the content in it have no size, so cards can be placed from a single
        // point, 96 above the middle. The light of the effect gets the same height and shines from
        // behind them.
        var strip = new GameObject("strip", screen).Add<Rectangle>();
        strip.Place(Anchor.Middle, new(0, Up), default);
        popup.carouselContent = new GameObject("cards", strip.GameObject).Add<Rectangle>();
        popup.carouselContent.SizeOffset = default;
        // One card for each skin, in the order of Rarities.Skins. They hang on the canvas, outside
        // the strip, and stay inactive as patterns for the cards that fly.
        popup.itemTemplates = [.. Rarities.Skins.Select(skin => AddCard(canvas, skin))];
        var last = new GameObject("won", canvas);
        last.Add<Rectangle>().Fill();
        last.SetActive(false);
        popup.won = last.Add(RewardLook.Add(last, Won));
        // Despite the name this is the alpha group of the whole layer: a change to its alpha fades
        // the thing won and all that lies with it.
        popup.closeButton = last.Add<AlphaGroup>();
        popup.drawSound = Sound("gachaDraw");
        popup.itemPassSound = Sound("blip");
        popup.rewardRevealSound = Sound("gachaReveal");
        popup.rareRevealSound = Sound("gachaRare");
        canvas.SetActive(false);
        return parent.Add(popup);

        AudioClip? Sound(string name) => parent.World.Resources.Load<AudioClip>("Audio/" + name);
    }

    private static GachaRewardEffect AddEffect(GameObject screen)
    {
        var panel = new GameObject("effect", screen);
        panel.Add<Rectangle>().Fill();
        RewardLook.AddLight(panel, Won, Up);
        return panel.Add(new GachaRewardEffect { group = panel.Add<AlphaGroup>() });
    }

    private static GameObject AddCard(GameObject canvas, Skin rarity)
    {
        var card = canvas.AddCard(Card).At(Anchor.Middle);
        var ground = new Ground(rarity.Top, rarity.Bottom, Palette.Night0.Opacity(.3f));
        // Leaves 9 of the card at the top and, with 198 of 216, at each side. It ends at 9 + 214 =
        // 223, which leaves 61 of the 284 below it for the name.
        var tile = card.AddPiece("tile", new(Tile, 214), new Hole(ground, 32))
            .At(Anchor.Top, 0, 9)
            .GameObject;
        tile.AddPiece("light", new(Tile), new Halo(Palette.Glow, .6f)).At(Anchor.Middle);
        card.Add(
            new GachaRewardItem
            {
                iconImage = tile.AddPicture(new(Tile - 16, 190)).At(Anchor.Middle),
                nameText = card.AddLabel("", new(25, Palette.Ink), Tile, 0.5f)
                    .At(Anchor.Bottom, 0, 13),
            }
        );
        card.SetActive(false);
        return card;
    }
}
