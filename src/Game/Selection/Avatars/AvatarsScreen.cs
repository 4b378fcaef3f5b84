/*
 * Builds the screen for choosing an avatar and connects it to a SelectPlayerAvatarPopup. Build
 * lays out the list, the player's face, the search field and the buttons, then hands the popup
 * what it works with. AddRow and AddCard make the row of cards that the popup gets as its
 * template. A press on a card goes through its PlayerAvatarItem, which passes its avatar on to the
 * popup.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The faces that a player can wear.</summary>
internal static class AvatarsScreen
{
    private const float SearchTop = 300;
    /// <summary>
    /// Derived from the search row, 14 below its buttons, so moving SearchTop takes the list along.
    /// </summary>
    private const float ListTop = SearchTop + Space.IconButton + 14;
    private const int Columns = 3;
    /// <summary>
    /// Three columns have two gaps between them, and the cards share what is left. Were the space
    /// 700 wide with gaps of 20, a card would get (700 - 40) / 3 = 220.
    /// </summary>
    private const float Width = (Space.Width - (Columns - 1) * Space.Gap) / Columns;
    private const float Height = 232;

    /// <summary>The width of the button for the player's own pictures.</summary>
    private const float Own = 192;

    /// <summary>
    /// The size of both buttons at the foot of a card, 28 narrower than the card so that centred
    /// ones leave 14 at either side.
    /// </summary>
    private static readonly Vector2 Answer = new(Width - 28, 46);

    public static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Avatars");
        // Switched off before anything is added, and returned that way, so the screen stays hidden
        // until it is activated.
        canvas.SetActive(false);
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var list = new GameObject("list", screen).Add(
            new ScrollList
            {
                spacing = Space.Gap,
                padding = new(Space.Edge, Space.Edge, Space.Edge, 12),
            }
        );
        list.Rectangle.Fill(new(0, 0, 0, ListTop));
        Eaves.Add(list);
        var face = screen.AddPlayerFace(124);
        face.At(Anchor.Top, 0, 140);
        // The inset on the right is the width of the "My own" button plus the edge and a gap,
        // which lets both stand in one row.
        var search = screen
            .AddSearch("Singer or song", 386)
            .Across(Anchor.Top, Space.Edge, Space.Edge + Own + Space.Gap, SearchTop);
        var popup = new SelectPlayerAvatarPopup
        {
            imgAvatar = face,
            playerAvatarRowItemTemplate = AddRow(templates),
            scroller = list,
            searchInputField = search,
        };
        // The new text is not passed on, as the popup holds the search field itself.
        search.Changed.Bind(_ => popup.OnSearchValueChanged());
        screen
            .AddButton("My own", new(Own, Space.IconButton), Skin.Paper, Icon.Picture)
            .At(Anchor.TopRight, Space.Edge, SearchTop)
            .Clicked.Bind(popup.OnSelectCustomAvatar);
        screen.AddHeading("Avatars", Purse.HeadingRoom).Clicked.Bind(controller.CloseSubScreen);
        screen.AddPurse();
        // Added only after its fields are set and the buttons are bound to it.
        screen.Add(popup);
        return canvas;
    }

    private static PlayerAvatarRowItem AddRow(GameObject templates)
    {
        var row = new GameObject("row", templates).Add<PlayerAvatarRowItem>();
        row.Rectangle.SizeOffset = new(Space.Width, Height);
        // Cards are added from column 0 upwards, so an index in playerAvatarItems is also the
        // column.
        for (int i = 0; i < Columns; i++)
            row.playerAvatarItems.Add(AddCard(row.GameObject).InColumn(i, Columns));
        return row;
    }

    private static PlayerAvatarItem AddCard(GameObject row)
    {
        var card = row.AddPressable("avatar", new(Width, Height), Skin.Paper, 44);
        var owner = card.GameObject;
        var picture = owner.AddPortrait(118).At(Anchor.Top, 0, -8).MovesWithButton(fades: true);
        // Shares its place with the price button below. UpdateState shows one of them at most, and
        // neither on the avatar in use.
        var use = owner.AddButton("Use", Answer, Skin.Paper).At(Anchor.Bottom, 0, 14);
        var pay = owner.AddPressable("pay", Answer, Skin.Amber).At(Anchor.Bottom, 0, 14);
        var content = pay.AddContent(Answer);
        // Groups the check mark and the words, so that UpdateState can show or hide both with one
        // call.
        var inUse = new GameObject("in use", owner);
        inUse.Add<Rectangle>().Fill();
        inUse.AddCornerSign(Icon.Check, Skin.Leaf);
        inUse.AddText("In use", new(22, Palette.Quiet), Answer.X, 0.5f).At(Anchor.Bottom, 0, 24);
        var item = new PlayerAvatarItem
        {
            card = card,
            avatarImg = picture,
            selectButton = use.GameObject,
            unlockAndSelectButton = pay.GameObject,
            inUse = inUse,
            iconAds = content.AddIcon(Icon.Ad, 28, Skin.Amber.Ink).MovesWithButton().GameObject,
            iconCoin = AddSign(isGem: false),
            iconGem = AddSign(isGem: true),
            priceText = content.AddLabel("", new(23, Skin.Amber.Ink)).MovesWithButton(),
        };
        // The handler passes on the avatar but not which button was pressed, so the popup has to
        // tell choosing from buying by the avatar itself.
        foreach (var button in new[] { card, use, pay })
            button.Clicked.Bind(item.OnClickSelectAvatar);
        return owner.Add(item);

        GameObject AddSign(bool isGem) =>
            content.AddTreasure(isGem, 28).MovesWithButton(fades: true).GameObject;
    }
}
