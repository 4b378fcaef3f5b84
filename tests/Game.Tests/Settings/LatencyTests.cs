using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Settings;

public sealed class LatencyTests : GameTest
{
    public LatencyTests()
    {
        GameConfig.DELAY_TIME_PLAY_MUSIC = GameConfig.DELAY_TIME_CUSTOM_DEFAULT = 0;
        SettingController.Open();
        Play();
    }

    [Fact]
    public void EveryBeatGoesToTheNearestNoteAndTheirMeanCanBeKept()
    {
        var songs = new SongData { listSong = [new Song { id = Song.TutorialId }] };
        // The menu's mode may know other songs only.
        new GameObject("level")
            .Add(new LevelController { songData = songs })
            .listSong.Clear();
        var music = new StillMusic();
        var screen = LatencyScreen.Build(SettingController.ins!);
        screen.musicPlayer = screen.GameObject.Add(music);
        screen.GameObject.SetActive(true);
        Play(2);
        var times = screen
            .levelData.boxesOriginal.Select(note => note.start_time)
            .Distinct()
            .ToList();
        screen.HandleTouchInput();
        screen.StartChecking();
        Beat(times[0] - 1.1f);
        Beat(times[0] + 0.03f);
        Beat(times[1] + 0.1f);
        screen.ApplyOffsetTimeToSlider();
        Assert.Equal(65, screen.offsetTimeSlider.Value, 0.1f);
        screen.offsetTimeSlider.Value = -12.7f;
        screen.SaveOffsetTime();
        Assert.Equal(-13, SettingController.GetTimeNoteDelay(""));

        screen.OnReplay();
        screen.StartChecking();
        Beat(times[0] + 0.03f);
        screen.ApplyOffsetTimeToSlider();
        Assert.Equal(30, screen.offsetTimeSlider.Value, 0.1f);

        void Beat(float time)
        {
            music.Now = time;
            screen.HandleTouchInput();
        }
    }

    [Theory]
    [InlineData("", 30, "0ms")]
    [InlineData("bluetooth", 1200, "1000ms")]
    public void TheClickTestStartsWithTheStoredDelay(string output, float stored, string shown)
    {
        SettingController.CurrentAudioOutputDeviceSelected = output;
        SettingController.SetTimeNoteDelay(stored, output);
        var screen = LatencyClickScreen.Build(SettingController.ins!);
        screen.GameObject.SetActive(true);
        if (output == "")
            screen.OnClickButtonResetOffsetTime();
        Assert.Equal(shown, screen.offsetTimeText.Text);
        Assert.Equal(stored, SettingController.GetTimeNoteDelay(output));
        screen.OnClickButtonDone();
        Assert.Equal(shown, SettingController.GetTimeNoteDelay(output) + "ms");
    }

    [Theory]
    [InlineData(1.5, "120ms")]
    [InlineData(3.3, "-80ms")]
    public void ATapTellsHowFarItWasFromTheClick(double time, string shown)
    {
        var screen = LatencyClickScreen.Build(SettingController.ins!);
        screen.GameObject.SetActive(true);
        for (int i = 0; i < time * 50; i++)
            Play();
        screen.OnClickButtonTouchNote();
        Assert.Equal(shown, screen.offsetTimeTouchText.Text);
        Assert.Equal("0ms", screen.offsetTimeText.Text);
    }

    private sealed class StillMusic : MusicPlayer
    {
        public float Now { get; set; }

        public override float GetTime() => Now;

        public override void LoadSongAudio(Song song, MapData? stage) =>
            LoadSongAudio(song, TestClips.Silence(100));
    }
}
