using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;

namespace Lanternfall.Game.Gameplay;

/// <summary>Lets a scene act when a film starts and when it comes to its end.</summary>
public sealed class VideoPlayerListener : Component
{
    /// <summary>The one on the same object, unless set.</summary>
    public VideoPlayer? videoPlayer;
    public Signal OnVideoStart = new();
    public Signal OnVideoStop = new();

    protected override void OnFirstFrame()
    {
        videoPlayer ??= Get<VideoPlayer>();
        if (videoPlayer == null)
            return;
        videoPlayer.Started += OnVideoStart.Raise;
        videoPlayer.Ended += OnVideoStop.Raise;
    }
}
