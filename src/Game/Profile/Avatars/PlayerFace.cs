using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Profile;

/// <summary>Any player's face in his frame. Whoever was asked for last is seen, however long the earlier ones take.</summary>
public sealed class PlayerFace : Component
{
    public required Image image;
    public required PlayerFrameBorderUI frame;

    private string wanted = "";

    /// <summary>Until the picture is there, and if it cannot be had, the one before stays.</summary>
    public void Show(string avatarId, string frameId)
    {
        wanted = avatarId;
        frame.SetFrame(frameId);
        PlayerInfoController.Instance.GetAvatarIcon(
            avatarId,
            picture =>
            {
                if (!IsDestroyed && wanted == avatarId)
                    image.Sprite = picture;
            },
            onFailure: null
        );
    }

    /// <summary>The player of this device.</summary>
    public void ShowOwn() =>
        Show(
            LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId(),
            LocalProgressStore.GetCurrentLocalFrameId()
        );
}
