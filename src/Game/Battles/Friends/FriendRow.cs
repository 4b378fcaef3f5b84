using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Battles;

/// <summary>How friends and other players look in a list. Amber is what one does next.</summary>
internal static class FriendRow
{
    public static FriendItemController Add(GameObject list) =>
        list.AddCell(PlayerRows.Height, BuildFriend);

    /// <summary>Who is known already has no button.</summary>
    public static SearchedPlayerItemController AddFound(GameObject list) =>
        list.AddCell(PlayerRows.Height, BuildFound);

    /// <summary>How far somebody has come.</summary>
    public static void SayStanding(this Label remark, int level, int trophies) =>
        remark.Say(() =>
            string.Format("Lv.{0}".Translated(), level)
            + "   "
            + string.Format("Trophy: {0}".Translated(), trophies)
        );

    private static FriendItemController BuildFriend(GameObject cell)
    {
        var row = AddPlayer(cell, out var avatar);
        var rim = row.Row.GameObject.AddPiece("online", new(26), new Disc());
        rim.At(Anchor.BottomLeft, 62, 6);
        var (end, size) = (row.End, Space.Button);
        var accept = end.AddButton("Accept", new(150, size), Skin.Amber, Icon.Check);
        var waiting = AddWaiting(end);
        var cancel = end.AddIconButton(Icon.Close, Skin.Paper, size);
        var block = end.AddIconButton(Icon.Minus, Skin.Paper, size);
        var invite = end.AddIconButton(Icon.Mallets, Skin.Amber);
        invite.GameObject.AddCornerSign(Icon.Ad, Skin.Night, 28);
        var item = new FriendItemController
        {
            txtPlayerName = row.Name,
            txtRemark = row.Remark,
            avatar = avatar,
            imgOnline = rim.GameObject.AddPiece("light", new(17), new Disc()),
            btnAcceptFriend = accept.GameObject,
            txtWaitForAccept = waiting.GameObject,
            btnCancelFriendRequest = cancel.GameObject,
            btnBlockFriend = block.GameObject,
            btnInviteMatch = invite.GameObject,
        };
        accept.Clicked.Bind(item.OnAcceptFriendButtonClicked);
        cancel.Clicked.Bind(item.OnCancelFriendRequestButtonClicked);
        block.Clicked.Bind(() => AskFirst(item));
        invite.Clicked.Bind(item.OnInviteButtonClicked);
        return row.Row.GameObject.Add(item);
    }

    /// <summary>Nobody loses a friend by mistake.</summary>
    private static void AskFirst(FriendItemController item) =>
        CommonPopup.ins.Show(
            item.txtPlayerName.Text,
            "Remove from your friends?".Translated(),
            "No".Translated(),
            CommonPopup.ins.Hide,
            "Yes".Translated(),
            () =>
            {
                CommonPopup.ins.Hide();
                item.OnBlockButtonClicked();
            },
            close: true
        );

    private static SearchedPlayerItemController BuildFound(GameObject cell)
    {
        var row = AddPlayer(cell, out var avatar);
        var add = row.End.AddIconButton(Icon.Invite, Skin.Amber);
        var item = new SearchedPlayerItemController
        {
            txtPlayerName = row.Name,
            txtRemark = row.Remark,
            avatar = avatar,
            btnAddFriend = add.GameObject,
            txtWaitForAccept = AddWaiting(row.End).GameObject,
        };
        add.Clicked.Bind(item.OnAddFriendButtonClicked);
        return row.Row.GameObject.Add(item);
    }

    private static Label AddWaiting(GameObject end) =>
        end.AddText("Waiting...", TextStyle.Remark with { Size = 20 });

    private static ListRow AddPlayer(GameObject cell, out PlayerUI avatar)
    {
        var row = cell.AddPlayerRow(out var face);
        row.Row.Rectangle.Fill();
        // It does nothing itself: keys lead to its buttons at once.
        row.Row.IsForFingers = true;
        face.frame.SetFrame("");
        avatar = row.Row.GameObject.Add(new PlayerUI { playerAvatar = face.image });
        return row;
    }
}
