using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>The faces of players and singers.</summary>
internal static class Avatars
{
    /// <summary>Of the face, how much higher its picture's middle lies: hats and flames stand out above.</summary>
    internal const float Headroom = 0.19f;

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
}
