using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;

namespace Lanternfall.Game.Stage;

/// <summary>Lets a film fill the view of the scene's main camera.</summary>
public sealed class AutoSetMainCamera : Component
{
    public VideoPlayer? videoPlayer;

    protected override void OnWake()
    {
        if (videoPlayer != null)
            videoPlayer.targetCamera = World.FindTagged("MainCamera")?.Get<Camera>();
    }
}
