/*
 * Builds the help screen: a card with the ways to write, a grid of other meeting places, and two
 * forms that lie over them. Build makes the forms first, since the CustomerSupportController needs
 * both, and then binds the buttons to it. Each form's component sits on the form object around its
 * card, so its Show and Hide switch backdrop, heading and card together. The canvas is returned
 * inactive, for the caller to show.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>Jack listens to the players. Each form opens in place of the ways that lead to it.</summary>
internal static class SupportScreen
{
    /// <summary>
    /// The card is 226 high and so ends at 786; the grid of places starts at CardTop + 240 = 800,
    /// which leaves 14 between them.
    /// </summary>
    private const float CardTop = 560;
    private const float FormTop = 390;
    private const float Room = Space.Width - 2 * Space.Inset;

    private static readonly Vector2 Answer = new(Room, Space.MainButton);

    public static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Support");
        canvas.SetActive(false);
        canvas.AddLightBox();
        var screen = canvas.SafeArea().AddMiddle();
        var ways = new GameObject("ways", screen);
        ways.Add<Rectangle>().Fill();
        var support = new CustomerSupportController
        {
            submitFeedbackUI = AddFeedback(AddForm(canvas, 560)),
            submitEmailUI = AddNews(AddForm(canvas, 200)),
        };
        AddWays(ways, support);
        canvas.SafeArea().AddHeading("Help").Clicked.Bind(controller.CloseSubScreen);
        screen.Add(support);
        return canvas;
    }

    private static void AddWays(GameObject ways, CustomerSupportController support)
    {
        ways.AddVisitor("jack", 1.65f).At(Anchor.Top, 0, 532);
        var card = ways.AddCard(new(Space.Width, 226)).At(Anchor.Top, 0, CardTop);
        card.AddButton("Write to us", Answer, Skin.Amber, Icon.Edit)
            .At(Anchor.Top, 0, 28)
            .Clicked.Bind(support.ShowFeedbackScreen);
        card.AddButton("News by e-mail", new(Room, 64), Skin.Paper, Icon.Bell)
            .At(Anchor.Bottom, 0, 28)
            .Clicked.Bind(support.ShowSubmitEmailScreen);
        (Icon Icon, Skin Skin, string Name, string Address, Action Go)[] places =
        [
            (Icon.Chat, Skin.Violet, "Discord", GameConfig.DISCORD_URL, support.OnClickDiscord),
            (Icon.Friends, Skin.Sky, "Facebook", GameConfig.FACEBOOK_URL, support.OnClickFacebook),
            (Icon.Play, Skin.Berry, "YouTube", GameConfig.YOUTUBE_URL, support.OnClickYoutube),
            (Icon.Note, Skin.Leaf, "TikTok", GameConfig.TIKTOK_URL, support.OnClickTiktok),
        ];
        // A place that has no address leads nowhere.
        var known = Array.FindAll(places, place => place.Address != "");
        // Counts only the places that were kept, so one without an address leaves no hole in the
        // grid.
        foreach (var (i, place) in known.Index())
            AddPlace(ways, i, place.Icon, place.Skin, place.Name).Clicked.Bind(place.Go);
        if (known.Length == 0)
            ways.Transform.Rectangle!.Fill(new(0, 0, 0, 90));
        if (GameConfig.PRIVACY_POLICY_URL != "")
            ways.AddButton("Privacy policy", new(280, 46), Skin.Night)
                .At(Anchor.Bottom, 0, MainButtons.Foot)
                .Clicked.Bind(OpenPolicy);
    }

    private static void OpenPolicy() =>
        World.Current.Device.OpenLink(GameConfig.PRIVACY_POLICY_URL);

    /// <summary>Its card covers the ways until it is sent, or left by the way back.</summary>
    private static GameObject AddForm(GameObject canvas, float height)
    {
        var form = new GameObject("form", canvas);
        form.Add<Rectangle>().Fill();
        // The ways underneath stay active while a form is open, so the backdrop has to keep
        // presses from them.
        form.AddLightBox().holdsPresses = true;
        form.SetActive(false);
        form.AddVisitor("jack", 1.65f).At(Anchor.Top, 0, 378);
        // This way back closes just the form and uncovers the ways, while the heading made in
        // Build closes the whole screen.
        form.AddHeading("Help").Clicked.Bind(() => form.SetActive(false));
        // Callers get the card to fill, and reach the form itself as its parent.
        return form.AddCard(new(Space.Width, height)).At(Anchor.Top, 0, FormTop);
    }

    private static SubmitFeedbackUI AddFeedback(GameObject card)
    {
        // Below the others, since its list falls over them.
        var text = AddPaper(card, 250).AddTextArea("Please input your feedback!", Room, 250);
        // A label shows no more, and the server takes so many in any script.
        text.mostLetters = 5000;
        var address = card.AddField("Your e-mail", Room).At(Anchor.Top, 0, 358);
        var made = new SubmitFeedbackUI
        {
            feedbackInput = text,
            emailInput = address,
            feedbackType = card.AddDropDown(Room, []).At(Anchor.Top, 0, 26),
        };
        card.AddButton("Send", Answer, Skin.Amber, Icon.Upload)
            .At(Anchor.Bottom, 0, 26)
            .Clicked.Bind(made.OnSubmitFeedback);
        // Added to the form and not to the card, because Show and Hide switch the object that the
        // component sits on.
        return card.Parent!.Add(made);
    }

    /// <summary>What is longer than it scrolls.</summary>
    private static GameObject AddPaper(GameObject card, float height)
    {
        // The view is larger than the text by this much on each side, and the column's padding
        // takes it up again. With a height of 250 the view is 266 high and starts at 82, so the
        // text still starts at 90 and is as wide as Room.
        const float edge = 8;
        var view = new GameObject("paper", card).Add<ScrollArea>();
        view.Rectangle.SizeOffset = new(Room + 2 * edge, height + 2 * edge);
        view.At(Anchor.Top, 0, 90 - edge).GameObject.Add<ClipArea>();
        var content = new GameObject("content", view.GameObject).Add(
            new Column { Padding = new(edge) }
        );
        view.content = content.Transform.Rectangle!;
        // The content grows with its text while the view keeps its size, and the difference is
        // what can be scrolled.
        view.content.FitHeight = true;
        return content.GameObject;
    }

    private static SubmitEmailUI AddNews(GameObject card)
    {
        var made = new SubmitEmailUI
        {
            emailInput = card.AddField("Your e-mail", Room).At(Anchor.Top, 0, 26),
        };
        var send = card.AddButton("Send", Answer, Skin.Amber, Icon.Upload);
        send.At(Anchor.Bottom, 0, 26).Clicked.Bind(made.OnSubmitEmail);
        made.emailInput.SentBy(send);
        return card.Parent!.Add(made);
    }

    /// <summary>Where else players meet.</summary>
    private static Button AddPlace(GameObject ways, int place, Icon icon, Skin skin, string name)
    {
        // Two buttons and the gap between them fill the width exactly.
        const float width = (Space.Width - Space.Gap) / 2;
        const float height = 94;
        var button = ways.AddPressable(name, new(width, height), Skin.Paper, 42);
        // Even places go left of the middle and odd ones right, each by half a button and half a
        // gap. Place 3 has 3 % 2 = 1, so it stands right, and 3 / 2 = 1 in whole numbers, so it is
        // in the second row.
        float x = (place % 2 - 0.5f) * (width + Space.Gap);
        button.At(Anchor.Top, x, CardTop + 240 + place / 2 * (height + Space.Gap));
        var tile = button.GameObject.AddPiece("tile", new(66), new Sheet(skin, 30, Lift: 5));
        tile.At(Anchor.Left, 14).MovesWithButton();
        tile.GameObject.AddIcon(icon, 46, skin.Ink).MovesWithButton();
        button
            .GameObject.AddLabel(name, TextStyle.Name, width - 110)
            .At(Anchor.Left, 96)
            .MovesWithButton();
        return button;
    }
}
