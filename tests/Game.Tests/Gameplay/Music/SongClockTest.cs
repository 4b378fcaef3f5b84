/*
 * Builds the clock, chart, stage and sleeping game that tests of song time share. Start sets up
 * the clock for the chart and then plays; a test that needs another setup calls the clock's Init
 * itself and then PlayMusic. Notes and tempos go into the chart before that.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>A song clock with music and a chart of its own, and a game that does nothing by itself.</summary>
public abstract class SongClockTest : GameTest
{
    protected SongClockTest()
    {
        // Without delays the clock's time equals the time in the music, so tests can compare plain
        // numbers.
        GameConfig.DELAY_TIME_PLAY_MUSIC = GameConfig.DELAY_TIME_CUSTOM_DEFAULT = 0;
        var asleep = new GameObject("game");
        // Switched off before the components are added, so they do not start working by
        // themselves.
        asleep.SetActive(false);
        Game = asleep.Add<GameController>();
        Game.mapData = Stage = asleep.Add<MapData>();
        Clock = new GameObject("clock").Add<MusicController>();
        Clock.musicPlayer = Clock.GameObject.Add<MusicPlayer>();
        Chart = Clock.GameObject.Add(new LevelData { bpm = 120 });
    }

    protected GameController Game { get; }
    protected MapData Stage { get; }
    protected MusicController Clock { get; }
    protected LevelData Chart { get; }
    protected Song Song { get; } = new() { id = "song", hasVocal = false };

    protected void Start(AudioClip music)
    {
        Clock.InitCloudSong(Chart, Game);
        PlayMusic(music);
    }

    protected void PlayMusic(AudioClip music)
    {
        Stage.musicInst = music;
        Clock.LoadMusic(Song);
        // Loading takes frames to finish, and the music may start only after it.
        while (!Clock.CanStartGame())
            Play();
        Clock.PlayMusic();
    }

    protected void AddNotes(IEnumerable<float> times) =>
        Chart.boxes.AddRange(times.Select(time => new BoxBaseData { start_time = time }));
}
