/*
 * Builds the common popup: a veil, a close button over the whole screen and a dialog with icon,
 * title, message and four answers. Build creates the CommonPopup first, and the helpers hand it
 * the parts they make. Texts are left empty and icon and answers switched off, so whoever shows
 * the popup must fill in and switch on what it needs.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

internal static class PopupTemplate
{
    private const float Width = 420;
    /// <summary>
    /// What is left for text between the insets on both sides: the width less twice the inset.
    /// </summary>
    private const float Room = Width - 2 * Space.Inset;

    private static readonly TextStyle Message = new(21, Palette.Ink);

    public static void Build(GameObject root)
    {
        var popup = new CommonPopup { canvas = root.BecomeCanvas(OverlayTemplates.PopupOrder) };
        root.Add<KeepsItsSize>();
        var container = new GameObject("container", root.SafeArea());
        container.Add<Rectangle>().Fill();
        popup.container = container;
        popup.bg = AddVeil(container);
        // Made after the veil and before the dialog, so it lies between them: a press beside the
        // dialog closes, one on the dialog does not reach it.
        popup.buttonClose = new GameObject("CloseButton", container).Add<Button>();
        popup.buttonClose.Rectangle.Fill(BeyondTheScreen);
        popup.buttonClose.TakesBackKey();
        AddDialog(container.AddPopup(Icon.Bell, Skin.Sky, Width), popup);
        popup.iconGame = root.World.Resources.Load<Sprite>("icon");
        popup.iconNoWifi = root.World.Resources.Load<Sprite>("pictures/signs#no-connection");
        // Only the container is hidden. The component goes on the root, so it stays active and can
        // show the container again.
        container.SetActive(false);
        root.Add(popup);
    }

    /// <summary>The container ends above a banner; what darkens the screen does not.</summary>
    private static Margins BeyondTheScreen => new(-2000);

    private static GameObject AddVeil(GameObject container)
    {
        var veil = Veil.Add(container, "bg");
        veil.Rectangle.Fill(BeyondTheScreen);
        return veil.GameObject;
    }

    private static void AddDialog(GameObject sheet, CommonPopup popup)
    {
        popup.icon = sheet.AddPicture(new(92)).At(Anchor.Top, 0, -42);
        popup.icon.Rectangle.IsFree = true;
        popup.icon.GameObject.SetActive(false);
        popup.titleText = sheet.AddLabel("", TextStyle.Subject, Room, 0.5f);
        popup.messageText = sheet.AddParagraph("", Message, Room);
        (popup.button1, popup.button1Text) = AddAnswer(sheet, 1, Skin.Amber);
        (popup.button2, popup.button2Text) = AddAnswer(sheet, 2, Skin.Paper);
        (popup.button3, popup.button3Text) = AddAnswer(sheet, 3, Skin.Paper);
        (popup.button4, popup.button4Text) = AddAnswer(sheet, 4, Skin.Paper);
    }

    /// <summary>
    /// The label is looked up with includeInactive because the button has just been switched off.
    /// The number only names the object.
    /// </summary>
    private static (Button, Label) AddAnswer(GameObject sheet, int number, Skin skin)
    {
        var button = sheet.AddButton("", Popups.Answer, skin);
        button.GameObject.Name = "button" + number;
        button.GameObject.SetActive(false);
        return (button, button.GameObject.InChildren<Label>(includeInactive: true)!);
    }
}
