/*
 * Keeps a stage's film in step with the song's own tracks: loading takes the film from the stage,
 * and each start or pause goes to the base player first, then to the film.
 */
using Lanternfall.Engine.Video;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Runs the stage's film while the music plays.</summary>
public sealed class MusicVideoPlayer : MusicPlayer
{
    private VideoPlayer? videoPlayer;

    public override void LoadSongAudio(Song song, MapData? stage)
    {
        base.LoadSongAudio(song, stage);
        if (stage?.videoPlayer is not { } film)
            return;
        videoPlayer = film;
        // Play starts it with the music, so it must not start by itself.
        film.playOnWake = false;
    }

    public override void Play()
    {
        base.Play();
        videoPlayer?.Play();
    }

    public override void Pause()
    {
        base.Pause();
        videoPlayer?.Pause();
    }
}
