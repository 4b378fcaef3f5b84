using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Paper.Shared;

/// <summary>Face and name of the player, in the corner of a main screen.</summary>
internal static class PlayerTag
{
    private const float Height = 50;
    private const float Face = 66;

    /// <summary>Where the sheet begins, under the middle of the face.</summary>
    private const float Left = 28;

    /// <summary>The face leads to the avatars, the name to the choice of another one.</summary>
    /// <param name="canRename">Shows a pencil.</param>
    public static GameObject AddPlayerTag(
        this GameObject parent,
        Player player,
        float width,
        bool canRename = true
    )
    {
        var tag = new GameObject("player", parent);
        tag.Add<Rectangle>().SizeOffset = new(width, Height);
        var name = tag.AddPressable("name", new(width - Left, Height), Skin.Paper).At(Anchor.Right);
        float room = width - Left - (canRename ? 94 : 64);
        name.GameObject.AddLabel(player.Name, new(23, Palette.Ink), room)
            .At(Anchor.Left, 50)
            .MovesWithButton();
        if (canRename)
            name.GameObject.AddIcon(Icon.Edit, 24, Palette.Idle)
                .At(Anchor.Right, 14)
                .MovesWithButton();
        var face = new GameObject("avatar", tag).Add<Button>();
        face.Rectangle.SizeOffset = new(Face);
        face.At(Anchor.Left, -2);
        face.GameObject.AddAvatar(Face, player);
        return tag;
    }
}
