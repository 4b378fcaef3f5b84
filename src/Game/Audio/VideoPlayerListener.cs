using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;

namespace Lanternfall.Game.Audio;

/// <summary>Lets a scene act when a film starts and when it comes to its end.</summary>
public sealed class VideoPlayerListener : Component
{
    /// <summary>The one on the same object, unless set.</summary>
    public VideoPlayer? videoPlayer;
    public Action? OnVideoStart;
    public Action? OnVideoStop;

    protected override void OnFirstFrame()
    {
        videoPlayer ??= Get<VideoPlayer>();
        if (videoPlayer == null)
            return;
        videoPlayer.Started += () => OnVideoStart?.Invoke();
        videoPlayer.Ended += () => OnVideoStop?.Invoke();
    }
}
