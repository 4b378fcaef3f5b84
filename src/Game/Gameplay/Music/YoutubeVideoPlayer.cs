using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Plays a film that is the music itself, sound and time. Where the stage wants only its pictures, the song's own tracks
/// lead and the film keeps silent.
/// </summary>
public partial class YoutubeVideoPlayer : MusicPlayer
{
    /// <summary>The part of the film that counts, in seconds; an end of 0 is that of the film.</summary>
    public int startTime;

    /// <inheritdoc cref="startTime"/>
    public int endTime;

    private VideoPlayer? videoPlayer;
    private bool useAudioTracks;

    /// <summary>It was started and not paused since.</summary>
    private bool isWanted;

    /// <summary>It was started at some time.</summary>
    public bool isPlayed { get; private set; }

    public override void Play()
    {
        GameObject.SetActive(true);
        isPlayed = isWanted = true;
        CoroutineFunction.Instance.StartRoutine(PlayWhenSeekComplete());
    }

    public override void Pause()
    {
        isWanted = false;
        if (useAudioTracks)
            base.Pause();
        videoPlayer?.Pause();
    }

    public override float GetTime() =>
        useAudioTracks ? base.GetTime()
        : videoPlayer != null ? (float)videoPlayer.Time - startTime
        : 0;

    public override float GetLength()
    {
        if (useAudioTracks)
            return base.GetLength();
        if (videoPlayer == null)
            return 0;
        float length = (float)videoPlayer.Length;
        return (endTime > 0 ? Math.Min(length, endTime) : length) - startTime;
    }

    public override void ChangeTime(float time)
    {
        if (useAudioTracks)
            base.ChangeTime(time);
        Seek(startTime + time);
    }

    public override void ChangePlaybackSpeed(float speed)
    {
        if (useAudioTracks)
            base.ChangePlaybackSpeed(speed);
        if (videoPlayer != null)
            videoPlayer.speed = speed;
    }

    public override void SetVolume(int track, float factor)
    {
        if (useAudioTracks)
            base.SetVolume(track, factor);
    }

    /// <summary>To a place in the film itself.</summary>
    public void Seek(float time)
    {
        if (videoPlayer?.clip == null)
            return;
        isVideoPlayerSeekComplete = false;
        videoPlayer.Time = time;
    }

    private IEnumerator PlayWhenSeekComplete()
    {
        while (!isVideoPlayerSeekComplete)
            yield return null;
        if (IsDestroyed || !isWanted)
            yield break;
        if (useAudioTracks)
            base.Play();
        videoPlayer?.Play();
    }
}
