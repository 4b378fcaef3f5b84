/*
 * Builds one popup for each kind of help, switched off until something activates it. The three
 * public methods differ only in kind, icon, skin and words; AddOffer makes the canvas, veil and
 * card, and AddUse the button that accepts. A BoostOffer on the root takes both answers and holds
 * the count label and the advert sign.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Hud;

/// <summary>The offers of help before a lost song is sung again.</summary>
internal static class BoostLook
{
    private const float Width = 420;
    /// <summary>
    /// Keeps the text within the card: its width less an inset on each side.
    /// </summary>
    private const float Room = Width - 2 * Space.Inset;

    public static GameObject AddHealth() =>
        AddOffer(
            BoostItemKind.Health,
            Icon.Heart,
            Skin.Berry,
            "Boost Health",
            "Twice the light: your lantern burns longer."
        );

    public static GameObject AddGhostTap() =>
        AddOffer(
            BoostItemKind.GhostTap,
            Icon.Touch,
            Skin.Sky,
            "Ghost Tap",
            "A press where no note is costs nothing."
        );

    public static GameObject AddLuckyStar() =>
        AddOffer(
            BoostItemKind.LuckyStar,
            Icon.Star,
            Skin.Gold,
            "Lucky Star",
            "A lucky item waits for you in the song."
        );

    private static GameObject AddOffer(
        BoostItemKind kind,
        Icon icon,
        Skin skin,
        string english,
        string englishEffect
    ) =>
        GameObject.Build(
            kind + "Offer",
            null,
            root =>
            {
                root.BecomeCanvas(order: 20);
                root.AddVeil();
                // Made before the buttons, as their clicks are bound to its methods, but joined to
                // the root only after AddUse has filled its count and adSign.
                var offer = new BoostOffer { kind = kind };
                var card = root.SafeArea().AddPopup(icon, skin, Width);
                card.AddText(english, TextStyle.Subject, Room, 0.5f);
                card.AddParagraph(englishEffect, TextStyle.Remark, Room);
                AddUse(card, offer);
                var decline = card.AddButton("No, thanks", Popups.Answer, Skin.Paper);
                decline.TakesBackKey().Clicked.Bind(offer.OnDecline);
                // Takes over the role that AddUse removes from the accepting button, so the
                // default answer is no.
                decline.GameObject.Add<MainButton>();
                root.Add(offer);
                root.SetActive(false);
            }
        );

    private static void AddUse(GameObject card, BoostOffer offer)
    {
        var use = card.AddButton("Use", Popups.Answer, Skin.Amber);
        // The offer comes by itself: Enter takes nothing from the store.
        use.Get<MainButton>()!.Destroy();
        use.Clicked.Bind(offer.OnUse);
        var style = new TextStyle(21, Skin.Amber.Ink);
        // The label and the advert sign share one place at the right edge; shown together they
        // would overlap.
        offer.count = use.GameObject.AddLabel("", style, 60, 1).At(Anchor.Right, 24);
        offer.adSign = use
            .GameObject.AddIcon(Icon.Ad, 30, Skin.Amber.Ink)
            .At(Anchor.Right, 24)
            .GameObject;
    }
}
