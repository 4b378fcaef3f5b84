/*
 * Builds what invitations are shown with: a card for a match, a card for a friend and a banner for
 * news. AddMatch and AddFriend put a card into a list cell of fixed height and return its
 * controller, already bound to the two answer buttons that AddAnswers makes. The names and details
 * stay empty until the controller's Show is called.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>How invitations look on their board, and when they arrive.</summary>
internal static class InvitationCards
{
    /// <summary>
    /// The answers are 56 high and 18 from the foot, so on this card they begin at 232 - 74 = 158,
    /// below the last line at 108.
    /// </summary>
    private const float MatchHeight = 232;
    /// <summary>
    /// Here the answers begin at 176 - 74 = 102, below the remark at 58.
    /// </summary>
    private const float FriendHeight = 176;
    private const float Room = Space.Width - 2 * Space.Inset;

    public static MatchInvitationNotificationController AddMatch(GameObject list) =>
        list.AddCell(MatchHeight, cell => BuildMatch(cell.AddCardAllOver()));

    public static FriendInvitationNotificationController AddFriend(GameObject list) =>
        list.AddCell(FriendHeight, cell => BuildFriend(cell.AddCardAllOver()));

    public static NewNotificationItemController AddBanner(GameObject place)
    {
        var sheet = new Sheet(Skin.Violet, 1000);
        var banner = place.AddPiece("banner", new(Space.Width, 66), sheet).GameObject;
        banner
            .AddPiece("lantern", new(84), new EmojiLantern(Emoji.Surprise))
            .At(Anchor.Left, 4, 6)
            .GameObject.Add(new Swaying { degrees = 8 });
        // The lantern ends at 4 + 84 = 88 and the text starts at 94; its width leaves 28 free at
        // the right end.
        var text = banner.AddLabel("", new(22, Palette.Paper), Space.Width - 122);
        text.IsPlain = true;
        text.At(Anchor.Left, 94);
        banner.SettlesIn();
        // The controller fades the banner through this group, and GetOrAdd takes one that is
        // already there before it adds another.
        return banner.Add(
            new NewNotificationItemController
            {
                txtContent = text,
                group = banner.GetOrAdd<AlphaGroup>(),
            }
        );
    }

    private static MatchInvitationNotificationController BuildMatch(GameObject card)
    {
        var cover = card.AddPicture(new(116)).At(Anchor.TopLeft, Space.Inset, Space.Inset);
        var face = card.AddPortrait(62).At(Anchor.TopLeft, 64, 50);
        var (decline, accept) = AddAnswers(card);
        var warning = card.AddBadge("Another version", Skin.Berry, Icon.Warning);
        // The warning is the badge's parent, so that the whole badge is moved, shown and hidden
        // together.
        var item = new MatchInvitationNotificationController
        {
            txtPlayerName = AddLine(card, 0),
            txtSong = AddLine(card, 1),
            txtDifficulty = AddLine(card, 2),
            txtCharacter = AddLine(card, 3),
            btnAcceptInvitation = accept,
            gGameVersionWarning = warning.GameObject.Parent!.At(
                Anchor.BottomRight,
                Space.Inset - 6,
                60
            ),
            cover = cover,
            avatar = card.Add(new PlayerUI { playerAvatar = face }),
        };
        // Bound after the item is made, since the item itself needs the accept button.
        accept.Clicked.Bind(item.OnAcceptButtonClicked);
        decline.Clicked.Bind(item.OnDeclineButtonClicked);
        return card.Add(item);
    }

    private static FriendInvitationNotificationController BuildFriend(GameObject card)
    {
        const float left = Space.Inset + 8;
        var name = card.AddLabel("", TextStyle.Name with { Size = 29 }, Room - 20);
        name.IsPlain = true;
        name.At(Anchor.TopLeft, left, 20);
        card.AddText("Wants to be your friend", TextStyle.Remark with { Size = 20 }, Room - 20)
            .At(Anchor.TopLeft, left, 58);
        var (decline, accept) = AddAnswers(card);
        var item = new FriendInvitationNotificationController { txtPlayerName = name };
        accept.Clicked.Bind(item.OnAcceptButtonClicked);
        decline.Clicked.Bind(item.OnDeclineButtonClicked);
        return card.Add(item);
    }

    /// <summary>
    /// Lines are 30 apart and start 18 from the top: place 0 is at 18, place 3 at 108. The width is
    /// what remains between 190 and the right inset.
    /// </summary>
    private static Label AddLine(GameObject card, int place)
    {
        const float left = 190;
        var line = card.AddLabel("", new(21, Palette.Ink), Space.Width - left - Space.Inset);
        line.IsPlain = true;
        return line.At(Anchor.TopLeft, left, 18 + place * 30);
    }

    private static (Button Decline, Button Accept) AddAnswers(GameObject card)
    {
        // Two answers and the gap between them fill Room exactly.
        var size = new Vector2((Room - Space.Gap) / 2, 56);
        var answers = new GameObject("answers", card);
        answers.Add<Rectangle>().SizeOffset = size;
        answers.Across(Anchor.Bottom, Space.Inset, Space.Inset, 18);
        // Decline takes column 0 of 2 and Accept column 1; callers take the pair apart in this
        // order.
        return (
            answers.AddButton("Decline", size, Skin.Paper).InColumn(0, 2),
            answers.AddButton("Accept", size, Skin.Amber, Icon.Check).InColumn(1, 2)
        );
    }
}
