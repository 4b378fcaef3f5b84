/*
 * Exercises the two screens that measure how late the player hears the music. In the song test,
 * Tap plays a pattern of taps against the notes of a silent song, and the screen proposes a delay
 * for its slider. The click test compares a key press with a regular click. Delays are in
 * milliseconds and are stored per audio output, with an empty name for the default one.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Settings;

public sealed class LatencyTests : GameTest
{
    public LatencyTests()
    {
        // Both defaults are zeroed before the settings open, so that a slider which moves does so
        // because of taps.
        GameConfig.DELAY_TIME_PLAY_MUSIC = GameConfig.DELAY_TIME_CUSTOM_DEFAULT = 0;
        SettingController.Open();
        Play();
    }

    /// <summary>What the player does at each note in turn, never quite in time: x hits it, X also taps after it, ? anywhere.</summary>
    [Theory]
    [InlineData("x", 0, 80, 80)]
    [InlineData("x.xx", 0, -30, -30)]
    [InlineData("xxxX", 0, 80, 80)]
    [InlineData("x", 0, 200, 200)]
    [InlineData("x.X", 400, 180, 180)]
    [InlineData("?", 50, 80, 50)]
    public void SloppyTapsTellTheDelayAndSenselessOnesNone(
        string taps,
        float known,
        float late,
        float expected
    )
    {
        var screen = OpenSongTest();
        screen.offsetTimeSlider.Value = known;
        Tap(screen, taps, late);
        // A delay is offered only if the taps agree on one. Random taps offer nothing, so the
        // slider keeps its known 50.
        Assert.Equal(expected != known, screen.btnTake.IsUsable);
        screen.ApplyOffsetTimeToSlider();
        // Single taps stray up to 60 ms to either side, yet the result must lie within 8 ms of the
        // true delay.
        Assert.Equal(expected, screen.offsetTimeSlider.Value, 8f);
    }

    [Fact]
    public void EachTestCountsItsOwnTapsAndItsDelayCanBeKept()
    {
        var screen = OpenSongTest();
        Tap(screen, "x", 80);
        // If the 80 ms taps were still counted, the second result would be pulled well above 30.
        screen.OnReplay();
        Assert.False(screen.btnTake.IsUsable);
        Tap(screen, "x", 30);
        screen.ApplyOffsetTimeToSlider();
        Assert.Equal(30, screen.offsetTimeSlider.Value, 8f);
        Assert.True(screen.btnSave.IsAnswering);
        screen.offsetTimeSlider.Value = -12.7f;
        screen.SaveOffsetTime();
        // Stored delays are whole milliseconds: -12.7 becomes -13.
        Assert.Equal(-13, SettingController.GetTimeNoteDelay(""));
        Assert.False(screen.btnSave.IsAnswering);
    }

    [Fact]
    public void AnArrowKeyThatBeatsTheDrumNeitherPullsTheSliderNorLeadsToTheWayBack()
    {
        var screen = OpenSongTest();
        Press(Key.UpArrow);
        Assert.Equal(screen.offsetTimeSlider, World.Presses.Cursor.Chosen);
        screen.StartChecking();
        // Once the check runs, arrows are taps. Left must not move the slider from 0, and Up must
        // not move the cursor off the touch button.
        foreach (var key in new[] { Key.LeftArrow, Key.UpArrow, Key.LeftArrow, Key.UpArrow })
            Press(key);
        Assert.Equal(0, screen.offsetTimeSlider.Value);
        Assert.Equal(screen.btnTouch, World.Presses.Cursor.Chosen);

        void Press(Key key)
        {
            World.Input.Keys.Report(key, isDown: true);
            Play();
            World.Input.Keys.Report(key, isDown: false);
            Play();
        }
    }

    /// <summary>
    /// Neither the reset nor the limit of 1000 ms touches the stored delay at first. It stays 30 or
    /// 1200 until Done is clicked, and then becomes what the screen shows.
    /// </summary>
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

    [Fact]
    public void TheClickComesWithTheFlame()
    {
        var screen = LatencyClickScreen.Build(SettingController.ins!);
        screen.GameObject.SetActive(true);
        for (int click = 0; click < 3; click++)
        {
            // Plays frame by frame until the mixed sound is loud enough to be the click; at that
            // moment the flame must be within 5 units below its mark.
            do Play();
            while (World.Sound.Mixed.ToArray().Max() < 0.1f);
            Assert.InRange(screen.noteTransform.AnchoredPosition.Y, -5, 0);
            // Goes well past this click, so that the loop above finds the next one.
            Play(20);
        }
    }

    [Theory]
    [InlineData(1.5, 0, 1, "120ms")]
    [InlineData(3.3, 0, 1, "-80ms")]
    [InlineData(1.5, 0.05, 1, "70ms")]
    [InlineData(1.5, 0.015, 0, "100ms")] // The sound has a gap.
    public void ATapTellsHowFarItWasFromTheClick(double time, double age, float pitch, string shown)
    {
        var screen = LatencyClickScreen.Build(SettingController.ins!);
        screen.GameObject.SetActive(true);
        // A frame lasts 0.02 s, and this stops one short of the tap. A tap at 1.5 s that is 120 ms
        // late puts a click at 1.38 s; one at 3.3 s that is 80 ms early belongs to the click at
        // 3.38 s.
        Play((int)Math.Round(time * 50) - 1);
        screen.audioSource.pitch = pitch;
        // The age tells how long before its frame the key went down: 50 ms turn 120 into 70. With
        // pitch 0 the sound stands still for the last 20 ms, which leaves 100.
        World.Input.Keys.Report(Key.Space, isDown: true, World.Clock.RealTime + 0.02 - age);
        Play();
        Assert.Equal(shown, screen.offsetTimeTouchText.Text);
        // A tap is only shown; it does not change the delay by itself.
        Assert.Equal("0ms", screen.offsetTimeText.Text);
    }

    private SettingMusicDelayController OpenSongTest()
    {
        var songs = new SongData { listSong = [new Song { id = Song.TutorialId }] };
        // The menu's mode may know other songs only.
        new GameObject("level")
            .Add(new LevelController { Catalogue = { Main = songs } })
            .Songs.Listed.Clear();
        var screen = LatencyScreen.Build(SettingController.ins!);
        // The silent player must be in place before the screen is activated, and the frames after
        // that let the song load, since Tap reads its notes.
        screen.musicPlayer = screen.GameObject.Add(new SilentMusic());
        screen.GameObject.SetActive(true);
        Play(2);
        return screen;
    }

    /// <summary>
    /// Goes through the notes with the pattern repeated, so "x.xx" skips the second of every four.
    /// The fixed seed makes each run tap alike.
    /// </summary>
    private static void Tap(SettingMusicDelayController screen, string taps, float late)
    {
        const float sloppiness = 0.06f;
        var random = new Random(1);
        // Notes that start together get one tap between them.
        var times = screen.levelData.boxesOriginal.Select(note => note.start_time).Distinct();
        screen.StartChecking();
        foreach (var (i, time) in times.Index())
        {
            // With 80 ms this gives taps 20 to 140 ms after the note.
            float off = late / 1000 + sloppiness * (2 * random.NextSingle() - 1);
            char tap = taps[i % taps.Length];
            if (tap == '?')
                TapAt(random.NextSingle() * 90);
            else if (tap != '.')
                TapAt(time + off);
            if (tap == 'X')
                TapAt(time + off + 0.2f);
        }

        void TapAt(float time)
        {
            // Moving the music replaces waiting: the touch is handled at exactly this time without
            // a frame being played.
            screen.musicPlayer.ChangeTime(time);
            screen.HandleTouchInput();
        }
    }

    private sealed class SilentMusic : MusicPlayer
    {
        public override void LoadSongAudio(Song song, MapData? stage) =>
            LoadSongAudio(song, TestClips.Silence(100));
    }
}
