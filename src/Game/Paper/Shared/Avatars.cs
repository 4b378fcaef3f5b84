using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Paper;

/// <summary>The faces of players and singers.</summary>
internal static class Avatars
{
    /// <summary>Of the face, how much higher its picture's middle lies: hats and flames stand out above.</summary>
    private const float Headroom = 0.19f;

    /// <summary>Of a face, how large the pictures of frames are.</summary>
    private const float FrameShare = 1.5f;

    /// <summary>A face alone.</summary>
    /// <param name="who">One of the cast.</param>
    public static Image AddFace(this GameObject parent, float across, string who) =>
        parent.AddPortrait(across, "characters/icons#" + who);

    /// <summary>A face with the frame that its player wears.</summary>
    /// <param name="across">Of the face without its hat and its frame, and of what this answers.</param>
    public static GameObject AddAvatar(
        this GameObject parent,
        float across,
        string who,
        AvatarFrame? frame = null
    )
    {
        var avatar = parent.AddPiece("avatar", new(across), frame).GameObject;
        avatar.AddFace(across, who).At(Anchor.Middle, 0, across * Headroom);
        return avatar;
    }

    /// <summary>The same for any player, whose face may be on its way yet.</summary>
    /// <inheritdoc cref="AddAvatar(GameObject, float, string, AvatarFrame)"/>
    public static PlayerFace AddPlayerFace(this GameObject parent, float across)
    {
        var avatar = new GameObject("avatar", parent);
        avatar.Add<Rectangle>().SizeOffset = new(across);
        var border = new GameObject("frame", avatar);
        border.Add<Rectangle>().SizeOffset = new(across);
        var frame = border.Add(
            new PlayerFrameBorderUI
            {
                drawnBorder = border.AddPiece("drawn", new(across), null),
                borderImage = border.AddPicture(new(across * FrameShare)),
            }
        );
        var face = avatar.AddPortrait(across).At(Anchor.Middle, 0, across * Headroom);
        return avatar.Add(new PlayerFace { image = face, frame = frame });
    }

    /// <inheritdoc cref="AddAvatar(GameObject, float, string, AvatarFrame)"/>
    public static GameObject AddAvatar(this GameObject parent, float across, Player player) =>
        parent.AddAvatar(across, player.Who, player.Frame);
}
