using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

internal static class PlayerFaces
{
    /// <summary>Of a face, how large the pictures of frames are.</summary>
    private const float FrameShare = 1.5f;

    /// <summary>A face with its frame, which may both be on their way yet.</summary>
    /// <inheritdoc cref="Avatars.AddAvatar(GameObject, float, string, AvatarFrame)"/>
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
        var face = avatar.AddPortrait(across).At(Anchor.Middle, 0, across * Avatars.Headroom);
        return avatar.Add(new PlayerFace { image = face, frame = frame });
    }
}
