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
}
