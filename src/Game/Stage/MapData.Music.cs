using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Video;

namespace Lanternfall.Game.Stage;

/// <summary>The music and the film that a stage brings with it.</summary>
public partial class MapData
{
    public AudioClip? musicInst;
    public AudioClip? musicVoice;
    public VideoPlayer? videoPlayer;

    /// <summary>The film is only to look at; the music comes from the song's own tracks.</summary>
    public bool isYoutubeVideoOnly;

    private Vector2 videoPlayerDefaultPosition;

    /// <summary>The film may have been moved aside during the song.</summary>
    public void ResetVideoPlayerPositionToDefault()
    {
        if (videoPlayer.Exists())
            videoPlayer.Transform.Position = videoPlayerDefaultPosition;
    }

    private void RememberVideoPlayerPosition() =>
        videoPlayerDefaultPosition = videoPlayer?.Transform.Position ?? default;
}
