using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

/// <summary>Face and name of the player, in the corner of a main screen.</summary>
internal static class PlayerTag
{
    private const float Height = 50;
    private const float Face = 66;

    /// <summary>Where the sheet begins, under the middle of the face.</summary>
    private const float Left = 28;

    /// <summary>On the menu the face leads to the avatars, the name to the choice of another one.</summary>
    /// <param name="popup">Asks for the name; none where it cannot be changed.</param>
    public static GameObject AddPlayerTag(
        this GameObject parent,
        float width,
        PlayerNamePopup? popup = null
    )
    {
        var tag = new GameObject("player", parent);
        tag.Add<Rectangle>().SizeOffset = new(width, Height);
        var sheet = tag.AddPressable("name", new(width - Left, Height), Skin.Paper)
            .At(Anchor.Right);
        float room = width - Left - (popup != null ? 94 : 64);
        var name = sheet
            .GameObject.AddLabel("", new(23, Palette.Ink), room)
            .At(Anchor.Left, 50)
            .MovesWithButton();
        var pencil = sheet.GameObject.AddIcon(Icon.Edit, 24, Palette.Idle).At(Anchor.Right, 14);
        var face = new GameObject("Avatars", tag).Add<Button>().Sounding();
        face.Rectangle.SizeOffset = new(Face);
        face.At(Anchor.Left, -2);
        sheet.AddRingedPart(Anchor.Right, new(width - Face, Height));
        var controller = new PlayerNameButtonController
        {
            playerName = name,
            playerNamePopup = popup,
            editPlayerNameButton = pencil.MovesWithButton().GameObject,
            playerFace = face.GameObject.AddPlayerFace(Face),
        };
        sheet.Clicked.Bind(controller.OnPlayerNameEdittingButtonClicked);
        face.Clicked.Bind(controller.OpenSelectPlayerAvatarPopup);
        tag.Add(controller);
        return tag;
    }
}
