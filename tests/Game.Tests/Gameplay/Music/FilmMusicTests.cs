/*
 * Checks the time that a film gives to a song, using a written video.json clip of 100 and a song
 * that runs from 10 to 70 of it. The constructor puts the film and its player on one stage object
 * and loads the song, so both tests start from a loaded but silent player. Times given to and read
 * from the player count from the song's start, not the film's.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class FilmMusicTests : GameTest
{
    private readonly YoutubeVideoPlayer player;
    private readonly VideoPlayer film;

    public FilmMusicTests()
    {
        var folder = World.Data.Path;
        File.WriteAllText(
            Path.Combine(folder, "film.video.json"),
            """{"width":16,"height":16,"frameRate":10,"length":100}"""
        );
        World.Resources.Add(folder);
        var stage = new GameObject("stage").Add<MapData>();
        film = stage.GameObject.Add(
            new VideoPlayer { clip = World.Resources.Load<VideoClip>("film"), loop = true }
        );
        stage.videoPlayer = film;
        player = stage.GameObject.Add(new YoutubeVideoPlayer { startTime = 10, endTime = 70 });
        bool isLoaded = false;
        player.onLoadMusicCompleted += () => isLoaded = true;
        player.LoadSongAudio(new Song(), stage);
        Assert.True(isLoaded);
    }

    [Fact]
    public void TheFilmKeepsTheTimeOfTheSong()
    {
        Assert.Equal(60, player.GetLength());
        player.ChangeTime(5);
        player.Play();
        World.RunFrame(1);
        World.RunFrame(1);
        World.RunFrame(1);
        // Three frames of one second from 5 reach 8 at most; the lower bound leaves time for the
        // film to find its place.
        Assert.InRange(player.GetTime(), 6, 8);

        player.ChangeTime(89.5f);
        World.RunFrame(1);
        // 89.5 plus one second would be 90.5, but the film ends at 100, which is 90 for a song
        // that starts at 10, and it does not loop.
        Assert.Equal(90, player.GetTime());
    }

    [Fact]
    public void APauseCountsWhileTheFilmStillLooksForItsPlace()
    {
        player.ChangeTime(5);
        player.Play();
        player.Pause();
        World.RunFrame(1);
        World.RunFrame(1);
        Assert.Equal(5, player.GetTime());
    }
}
