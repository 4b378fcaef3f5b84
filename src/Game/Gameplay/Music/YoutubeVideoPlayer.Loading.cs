/*
 * Chooses which film to use and whether it or the song's own tracks lead. The loading methods all
 * go through TakeFilm, which sets videoPlayer and useAudioTracks for the playing half of the
 * class, readies the film and raises the ready event. TakeFilm has to run before the base class
 * loads, since IsReady and SetVolume go by what it sets. A later Seek clears
 * isVideoPlayerSeekComplete, and playing waits until OnSeekComplete sets it again.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Gets the film ready. Films come with their stage, so that takes no time.</summary>
public partial class YoutubeVideoPlayer
{
    /// <summary>Shown while the film cannot be had.</summary>
    public GameObject? gLoadingError;
    public Signal onVideoReadyToStartEvent = new();
    public Signal onVideoLoadErrorEvent = new();

    public bool isYoutubeReadyToStart { get; private set; }
    public bool isVideoPlayerSeekComplete { get; private set; }
    public bool isYoutubeLoadError { get; private set; }

    /// <summary>It can play at once, or never will.</summary>
    internal bool IsSettled =>
        isYoutubeLoadError || isYoutubeReadyToStart && isVideoPlayerSeekComplete;

    /// <summary>The player's own music leads; the film on this object is only to look at.</summary>
    public override void LoadSongAudio(Song song, AudioClip clip)
    {
        TakeFilm(Get<VideoPlayer>(), isSilent: true);
        base.LoadSongAudio(song, clip);
    }

    /// <inheritdoc cref="LoadSongAudio(Song, AudioClip)"/>
    public override void LoadCloudSongAudio(Song song)
    {
        TakeFilm(Get<VideoPlayer>(), isSilent: true);
        base.LoadCloudSongAudio(song);
    }

    public override void LoadSongAudio(Song song, MapData? stage)
    {
        // Without a film, or with one that is not for pictures only, useAudioTracks becomes false
        // and the base class loads no tracks.
        TakeFilm(stage?.videoPlayer, isSilent: stage is { isYoutubeVideoOnly: true });
        if (useAudioTracks)
        {
            base.LoadSongAudio(song, stage);
            return;
        }
        Begin(song);
        CheckLoadComplete();
    }

    /// <summary>For a film that is no song, on this object.</summary>
    public void Preload()
    {
        TakeFilm(Get<VideoPlayer>(), isSilent: false);
        if (videoPlayer != null)
            return;
        // TakeFilm reports ready even when it got no film, so its absence is told here.
        isYoutubeLoadError = true;
        onVideoLoadErrorEvent.Raise();
    }

    protected override bool IsReady() =>
        isYoutubeReadyToStart && (!useAudioTracks || base.IsReady());

    protected override void OnDestroyed()
    {
        // A routine may still wait in PlayWhenSeekComplete. Setting the flag lets its loop end,
        // and it then stops at IsDestroyed.
        isYoutubeReadyToStart = isVideoPlayerSeekComplete = true;
        StopListening();
        DebugLog.Log("YoutubeVideoPlayer destroyed");
    }

    private void TakeFilm(VideoPlayer? film, bool isSilent)
    {
        DebugLog.Log(
            "YouTube functionality has been removed. Please use direct video files instead."
        );
        videoPlayer = film;
        useAudioTracks = isSilent;
        // Comes after useAudioTracks is set, because SetVolume passes nothing on while the film
        // leads.
        SetVolume(0, 1);
        SetVolume(1, 1);
        if (film != null)
            Prepare(film, isSilent);
        isYoutubeReadyToStart = isVideoPlayerSeekComplete = true;
        onVideoReadyToStartEvent.Raise();
    }

    private void Prepare(VideoPlayer film, bool isSilent)
    {
        film.Prepare();
        if (film.Get<AudioSource>() is { } sound)
            sound.volume = isSilent ? 0 : SettingController.CurrentVolume;
        // A song that starts over would never end.
        film.loop &= isSilent;
        // videoPlayer is already the new film here. Taking the handlers off first keeps a film
        // that is loaded twice from calling them twice.
        StopListening();
        film.SeekCompleted += OnSeekComplete;
        film.Failed += OnFailed;
    }

    private void StopListening()
    {
        if (videoPlayer == null)
            return;
        videoPlayer.SeekCompleted -= OnSeekComplete;
        videoPlayer.Failed -= OnFailed;
    }

    private void OnFailed() => gLoadingError?.SetActive(true);

    private void OnSeekComplete()
    {
        DebugLog.Log("OnSeekComplete");
        isVideoPlayerSeekComplete = true;
        gLoadingError?.SetActive(false);
    }
}
