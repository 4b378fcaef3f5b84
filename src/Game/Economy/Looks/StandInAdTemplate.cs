/*
 * Registers the template of a card that takes an advert's place: Build lays a veil and the card on
 * a canvas and hands the card's three buttons to the StandInAd on the root.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Economy.Looks;

public static class StandInAdTemplate
{
    /// <summary>Over everything, as adverts are.</summary>
    private const int Order = 1100;
    private const float Width = 420;

    public static void Define(World world) => Templates.Define(world, StandInAd.Path, Build);

    private static void Build(GameObject root)
    {
        root.BecomeCanvas(Order);
        root.AddVeil();
        var card = root.SafeArea().AddPopup(Icon.Ad, Skin.Sky, Width);
        // What the insets on both sides leave of the card's width, for both texts.
        var room = Width - 2 * Space.Inset;
        card.AddText("Advert", TextStyle.Name, room, 0.5f);
        card.AddParagraph(
            "This card stands in for an advert. Watch it to get your reward.",
            TextStyle.Remark,
            room
        );
        // Nothing is bound to the buttons here; Skip is the one that takes the back key.
        root.Add(
            new StandInAd
            {
                watch = card.AddButton("Watch", Popups.Answer, Skin.Amber),
                skip = card.AddButton("Skip", Popups.Answer, Skin.Paper).TakesBackKey(),
                fail = card.AddButton("No connection", Popups.Answer, Skin.Paper),
            }
        );
    }
}
