/*
 * Builds the two screens of a move: one shows the code and sends the progress away, the other
 * takes a code and brings it back. Both start with AddNotice, which sets up a canvas that is
 * switched off, then add their own controls, and end with Finish, which attaches the popup and
 * returns the canvas. What happens on a click, and what is shown when, lies in the popups.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Profile;

/// <summary>Posy carries the player's progress across the sky, to another device.</summary>
internal static class BackupScreen
{
    /// <summary>Opens the screen that shows the code.</summary>
    public const string Name = "Backup";

    private const float Room = MoonNotice.Room;

    private static readonly Vector2 Answer = new(0, Space.MainButton);

    public static GameObject Build(MenuController controller)
    {
        var notice = AddNotice(
            controller,
            "Move to the cloud",
            "Your progress leaves this device. Type this code on the other one to get it back."
        );
        var ticket = notice.AddPiece("id", new(Room, 96), new Hole(Ground.Paper, 36)).GameObject;
        // Empty for now: the popup writes the code when it is enabled. The 150 kept free are for
        // the Copy button, 116 wide and 16 from the edge.
        var id = ticket.AddParagraph("", new(19, Palette.Ink), Room - 150, align: 0);
        var popup = new BackupGameDataPopup { backupDataId = id.At(Anchor.Left, 20) };
        ticket
            .AddButton("Copy", new(116, Space.Button), Skin.Paper)
            .At(Anchor.Right, 16)
            .Clicked.Bind(popup.OnCopyIdButtonClicked);
        // Set after the popup is made, since the button's click is bound to that popup. The popup
        // then shows either this button or the waiting text, never both.
        popup.moveButton = notice.AddButton("Move", Answer, Skin.Paper, Icon.Upload);
        popup.moveButton.Clicked.Bind(popup.OnMoveButtonClicked);
        var waiting = notice.AddParagraph(
            "Your progress is in the cloud and waits for your other device.",
            new(21, Palette.Ink),
            Room
        );
        popup.gWaiting = waiting.GameObject;
        return Finish(notice, popup);
    }

    public static GameObject BuildRestore(MenuController controller)
    {
        var notice = AddNotice(controller, "Bring it back", "Type the code of your other device.");
        var field = notice.AddField("Code", Room);
        var popup = new RestoreGameDataPopup
        {
            backupDataId = field,
            restoreButton = notice.AddButton("Bring it back", Answer, Skin.Amber, Icon.Download),
        };
        popup.restoreButton.Clicked.Bind(popup.OnRestoreDataButtonClicked);
        field.SentBy(popup.restoreButton);
        return Finish(notice, popup);
    }

    private static GameObject AddNotice(MenuController controller, string title, string text)
    {
        var canvas = Screens.AddCanvas("Moving");
        // Nothing in this class switches it on again, so whoever asked for the screen has to.
        canvas.SetActive(false);
        var notice = canvas.AddMoonNotice("posy", Icon.Cloud, Skin.Sky, title, text);
        // Short news of how it went come below it.
        notice.At(Anchor.Top, 0, 530);
        canvas.SafeArea().AddBack().Clicked.Bind(controller.CloseSubScreen);
        return notice;
    }

    private static GameObject Finish(GameObject notice, Component popup)
    {
        notice.Add(popup);
        // Two levels above the notice is the canvas; another layer in between would make this
        // return the wrong object.
        return notice.Parent!.Parent!;
    }
}
