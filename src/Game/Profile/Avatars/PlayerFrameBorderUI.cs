using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Profile;

/// <summary>The frame that a player earned, behind his face.</summary>
public sealed class PlayerFrameBorderUI : Component
{
    /// <summary>For frames that are pictures.</summary>
    public Image? borderImage;

    /// <summary>For those that the game cuts itself.</summary>
    public Painting? drawnBorder;

    /// <summary>An id that nobody knows is the frame that everybody has.</summary>
    public void SetFrame(string frameId)
    {
        var frame = GameAssetsManager.Instance.listFrameDataMaster?.GetFrame(frameId);
        borderImage?.Sprite = frame?.sprite;
        borderImage?.GameObject.SetActive(frame?.sprite != null);
        drawnBorder?.Artwork = frame is { sprite: null, id: var id } ? AvatarFrame.Of(id) : null;
    }

    [Promised]
    public void SetActive(bool isShown) => GameObject.SetActive(isShown);
}
