/*
 * Builds the screen that offers to go on after the lantern went out. Add makes a ReplayGame, and
 * Furnish, called by Blackout, draws the lantern, the rescuer and the card and fills the fields of
 * that ReplayGame. With isAuto the card holds a countdown, otherwise the buttons for a free, an
 * advert or a gem revival. Both kinds have "Give up", which calls Skip.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

/// <summary>The offer to light the lantern again. On one of the two screens an advert sets in by itself.</summary>
internal static class RevivalLook
{
    /// <summary>
    /// The 42 on each side is also the side padding of the card's column, so the answers fill it
    /// exactly. Change both together.
    /// </summary>
    private const float Room = Space.Width - 2 * 42;
    private static readonly Vector2 Answer = new(Room, Space.MainButton);

    public static GameObject Add(GameUI hud, bool isAuto)
    {
        // Made before the screen, since Furnish needs it for its handlers, but added to the screen
        // after its fields are filled.
        var replay = new ReplayGame();
        var name = isAuto ? "ReplayAuto" : "Replay";
        var screen = Blackout.Add(name, order: 12, place => Furnish(place, replay, hud, isAuto));
        screen.Add(replay);
        return screen;
    }

    private static void Furnish(GameObject screen, ReplayGame replay, GameUI hud, bool isAuto)
    {
        DarkLantern.Add(screen).At(Anchor.Middle, 132, 130);
        Rescuer.Add(screen).At(Anchor.Middle, -140, 130);
        var card = screen.AddCard(new(Space.Width, 0)).At(Anchor.Bottom, 0, 140);
        // The card is made with no height and takes that of its contents, which differ between the
        // two kinds of screen.
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(
            new Column
            {
                Padding = new(42, 32),
                Spacing = new(0, 14),
                Align = new(0.5f),
            }
        );
        card.AddText("Sing on?", TextStyle.Headline, Room, 0.5f);
        card.AddParagraph("Your score stays.", new(23, Palette.Quiet), Room);
        if (isAuto)
            AddCountdown(card, replay);
        else
            AddAnswers(card, replay, hud);
        card.SettlesIn().Add<KeyAnswer>();
        var skip = screen.AddButton("Give up", new(220, Space.Button), Skin.Paper);
        skip.At(Anchor.Bottom, 0, 56).TakesBackKey().Clicked.Bind(replay.Skip);
    }

    /// <summary>
    /// The two amber buttons differ just in their icon and handler. Both are built, and ReplayGame
    /// gets their objects to choose which is seen.
    /// </summary>
    private static void AddAnswers(GameObject card, ReplayGame replay, GameUI hud)
    {
        var free = card.AddButton("Relight", Answer, Skin.Amber, Icon.Flame);
        free.Clicked.Bind(replay.FreeRevival);
        replay.btnFreeRevival = free.GameObject;
        var advert = card.AddButton("Relight", Answer, Skin.Amber, Icon.Ad);
        // Asks TakeAdvert at the press, so that it goes by the play of that moment and not by the
        // one present when the screen was built.
        advert.Clicked.Bind(() => TakeAdvert(replay, hud));
        replay.btnRevival = advert.GameObject;
        replay.gemButtonUI = AddGemButton(card);
    }

    /// <summary>Practice has adverts of its own.</summary>
    private static void TakeAdvert(ReplayGame replay, GameUI hud)
    {
        // Without a present play the comparison is false, and the hud shows the advert.
        if (Songs.PresentPlay.ins?.IsPractice == true)
            replay.ShowAdsRewardToRevival();
        else
            hud.ShowAdsRewardToRevival();
    }

    private static GemButtonUI AddGemButton(GameObject card)
    {
        var size = new Vector2(Room, 60);
        var button = card.AddPressable("gems", size, Skin.Paper);
        var content = button.AddContent(size);
        var price = new GemButtonUI
        {
            titleText = content.AddLabel("", new(23, Palette.Ink)).MovesWithButton(),
        };
        content.AddTreasure(isGem: true, 36).MovesWithButton(fades: true);
        button.Clicked.Bind(price.OnClick);
        // The component sits on the button's own object, and it is the same instance whose OnClick
        // was bound above.
        return button.GameObject.Add(price);
    }

    /// <summary>
    /// On this screen txtCountDown is set, while btnFreeRevival, btnRevival and gemButtonUI are
    /// left unset by this class.
    /// </summary>
    private static void AddCountdown(GameObject card, ReplayGame replay)
    {
        var ring = card.AddPiece("ring", new(92), new Badge(BadgeShape.Rosette, Skin.Gold, true));
        var seconds = ring.GameObject.AddLabel(
            "",
            TextStyle.Headline with
            {
                Color = Skin.Gold.Ink,
            },
            80,
            0.5f
        );
        replay.txtCountDown = seconds.GameObject.Add(new TimeCountDown { text = seconds });
        card.AddParagraph("An advert lights your lantern.", new(23, Palette.Ink), Room);
    }
}
