/*
 * Plays songs in the running game and checks what surrounds the notes: pausing and the countdown,
 * talks, the score line, the signs, the place of the pause button and the lesson that halts the
 * music. Tests of a halt remember Music, wait, and compare: an equal value means that the song is
 * held, a greater one that it goes on. Changes of window and settings are made before the song
 * starts, while changes of mode or score are made in the running song.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Hud;

public sealed class PlayingHudTests : SongTest
{
    [Fact]
    public void TheBackKeyPausesAndGoesOnWithACountdown()
    {
        Start();
        Driver.Wait(3);
        Driver.Press(Key.Escape, 0.05);
        Driver.See("Paused", 1);
        float stopped = Music;
        Driver.Wait(2);
        Assert.Equal(stopped, Music);
        Assert.Equal(0, Driver.World.Clock.TimeScale);

        Driver.Press(Key.Escape, 0.05);
        // The second press closes the pause, but the music must still stand after a second because
        // the countdown comes first.
        Driver.Wait(1);
        Assert.Equal(stopped, Music);
        Driver.WaitFor(() => Music > stopped, "the music to go on", 3);
    }

    [Fact]
    public void AChosenSingerTalksUnderHisOwnName()
    {
        SkipLesson();
        Driver.Set("InUseCharacter", "gale");
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.StoryMode);
        Driver.See("Baron Gloam", 20);
        // Two presses lead from the baron's line to the answer, which must bear the name of the
        // chosen singer.
        Driver.Press(Key.Return, 0.05);
        Driver.Press(Key.Return, 0.05);
        Driver.See("Gale", 3);
        var skills = Game.skillContainer!.GameObject;
        Assert.False(skills.IsActive);
        // Escape leaves the whole talk, and only then may the skills that it hid come back.
        Driver.Press(Key.Escape, 0.05);
        Driver.WaitFor(() => skills.IsActive, "her skills", 5);
    }

    [Fact]
    public void WhoComesBackToTheWindowIsCountedIn()
    {
        Start();
        Driver.Wait(3);
        Driver.World.Pause();
        Driver.World.Resume();
        float stopped = Music;
        // The song may go on no sooner than 1.5 and no later than about 2.5 seconds after the
        // return.
        Driver.Wait(1.5);
        Assert.Equal(stopped, Music);
        Driver.WaitFor(() => Music > stopped, "the music to go on", 1);
    }

    [Fact]
    public void ASongWithoutATempoIsCountedInAllTheSame()
    {
        Start();
        // Without a tempo no length of a beat can be worked out, so the countdown needs a length
        // of its own: it still shows at 1.9 seconds and is gone at 2.1.
        Game.musicController!.bpm = 0;
        Game.gameUI!.StartGameCount();
        var countdown = Game.gameUI.gStartGameCountDown!;
        Driver.Wait(1.9);
        Assert.True(countdown.IsActive);
        Driver.Wait(0.2);
        Assert.False(countdown.IsActive);
    }

    /// <summary>
    /// Landscape has everything in one row, upright play breaks it after the speed, and practice
    /// leaves out score and misses there. Only the beginning is compared.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, "Baron Gloam | Marrowbeat | Speed:x0.8\nScore:0 | Misses:0")]
    [InlineData(
        GameMode.FreePlayLandscape,
        "Baron Gloam | Marrowbeat | Speed:x0.8 | Score:0 | Misses:0"
    )]
    [InlineData(GameMode.PracticeFreePlay, "PRACTICE MODE\nBaron Gloam | Marrowbeat | Speed:x0.8")]
    public void TheScoreLineTellsWhatCountsInTheMode(GameMode mode, string expected)
    {
        Start();
        // The mode is changed under a running song, so the line has to be written anew by hand.
        PresentPlay.ins!.PlayListAs(mode);
        Game.gameUI!.UpdateScoreInfo();
        Assert.StartsWith(expected, Game.gameUI.textInfo!.Text);
    }

    [Fact]
    public void TheScoreLineWritesAllItsNumbersAsThePlayersDeviceDoes()
    {
        Start();
        Game.updateScore(1234);
        var signs = Game.gameUI!;
        // German writes 0.8 as "0,8" and 1234 as "1.234", so a number formatted apart from the
        // others would stand out.
        GameTest.InCulture("de-DE", signs.UpdateScoreInfo);
        Assert.Contains("Speed:x0,8\nScore:1.234 |", signs.textInfo!.Text);
    }

    [Fact]
    public void TheSignsFollowTheSong()
    {
        Start();
        Game.updateScore(1234);
        for (int i = 0; i < 7; i++)
            Game.Score.CountHit(default);
        Driver.See("×7", 1);
        Driver.See("1,234", 1);
        var timeLeft = Game.timeBar!.txtTimeLeft!;
        Driver.WaitFor(() => timeLeft.Text.StartsWith("01:", StringComparison.Ordinal), "it", 3);
        SettingController.IsShowCombo = false;
        Game.gameUI!.ApplySetting();
        // See throws when the text does not appear in time, so the exception is the proof that the
        // combo is hidden.
        Assert.Throws<StepFailedException>(() => Driver.See("×7", 0.1));
    }

    [Fact]
    public void ASongOfTheStoryHasItsOwnScoreBesideThatOfAllSongs()
    {
        Start();
        var level = LevelController.ins!;
        // These points stand for the songs sung before. The sign shows 1,234 for this song alone,
        // the line below 5000 + 1234 = 6,234.
        level.Score.Add(5000, skipStoring: true);
        level.Play.PlayListAs(GameMode.StoryMode);
        Game.updateScore(1234);
        Driver.See("1,234", 1);
        Driver.See(
            "Baron Gloam | Speed:x0.8 | Total Score:6,234 Misses:0 | Accuracy:100% | Rating:?",
            1
        );
    }

    /// <summary>Judgements stand below the hit line, where the pause button usually is.</summary>
    [Theory]
    [InlineData(0, 540, 960, true)]
    [InlineData(0, 1280, 720, true)]
    [InlineData(1, 540, 960, false)]
    [InlineData(1, 1720, 720, false)]
    public void ALowHitLineLeavesTheFootToItsWords(int line, int width, int height, bool isLow)
    {
        Driver.Resize(width, height);
        SettingController.TapAreaPositionSetting = line;
        Start();
        Driver.Wait(0.1);
        var button = Game.gameUI!.buttonPause!.Transform.Rectangle!;
        float middle = Canvas.Of(button.GameObject).Rectangle.WorldBounds.Center.Y;
        Assert.Equal(isLow, button.WorldBounds.Center.Y > middle);
    }

    [Fact]
    public void ThePauseButtonStaysAtTheFootWhileTheSongIsLoaded()
    {
        Driver.Resize(1280, 720);
        Start();
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlay);
        var button = Game.gameUI!.buttonPause!.Transform.Rectangle!;
        var canvas = Canvas.Of(button.GameObject).Rectangle;
        // Looking after each single frame also catches a button that jumps up for a moment during
        // loading.
        for (; !Game.Loading.IsDone; Driver.Frame())
            Assert.True(button.WorldBounds.Center.Y < canvas.WorldBounds.Center.Y);
    }

    /// <summary>Who presses what is shown, as late as he likes, sings his first notes perfectly.</summary>
    [Theory]
    [InlineData(GameMode.FreePlay, 540, 960)]
    [InlineData(GameMode.FreePlayNoteUp, 540, 960)]
    [InlineData(GameMode.FreePlay, 1720, 720)]
    public void TheLessonHoldsTheMusicUntilTheNoteIsMet(GameMode mode, int width, int height)
    {
        Driver.Resize(width, height);
        // The order must match the lanes in defaulBoxPos, since the index of a lane picks its key.
        Key[] keys = [Key.LeftArrow, Key.DownArrow, Key.UpArrow, Key.RightArrow];
        LocalProgressStore.isTutorialGame = true;
        Driver.Play("tutorial", GameDifficulty.normal, mode);
        for (int note = 1; note <= 6; note++)
        {
            Driver.See("sign", 20);
            Assert.Equal(GameState.PAUSE_TUTORIAL, Game.gameState);
            float stopped = Music;
            Driver.Wait(0.5);
            Assert.Equal(stopped, Music);
            var sign = Driver.World.Find("sign")!.Transform.Position;
            Assert.True(Game.mainCamera.View.Contains(sign));
            // The sign stands at the note to be sung, so the lane nearest to it across the screen
            // is the one to press.
            var lane = Game.defaulBoxPos.MinBy(lane => Math.Abs(lane.Position.X - sign.X));
            Driver.Press(keys[Game.defaulBoxPos.IndexOf(lane)], 0.05);
            // A dialog may hold the song as well as the note. Tapping goes on until the game
            // leaves the halted state, or the music would never move.
            for (; Game.gameState == GameState.PAUSE_TUTORIAL; Driver.Wait(0.1))
                Driver.World.FindFirst<Dialog>()!.OnSkip();
            Driver.WaitFor(() => Music > stopped, "the music to go on", 1);
        }
        // The six halts need not all give a hit: four perfect ones are enough, but not one may be
        // worse than perfect.
        Assert.True(Game.Score.Tally.Perfect >= 4);
        Assert.Equal(
            (0, 0, 0),
            (Game.Score.Tally.Cool, Game.Score.Tally.Bad, Game.Score.Tally.Miss)
        );
        // Finishing the song clears the flag, so the lesson is not given again.
        Game.EndSong();
        Assert.False(LocalProgressStore.isTutorialGame);
    }

    /// <summary>It would wait for ever for a note that is out of reach.</summary>
    [Fact]
    public void TheLessonBringsBackANoteThatALateFrameCarriedAway()
    {
        LocalProgressStore.isTutorialGame = true;
        Driver.Play("tutorial", GameDifficulty.normal, GameMode.FreePlay);
        BoxBase? first = null;
        Driver.WaitFor(() => (first = Notes().Find(note => !note.isOpponent)) != null, "it", 20);
        Driver.WaitFor(() => Game.IsBoxOverLine(first!, -0.5f), "it to come near", 5);
        // One frame of 0.4 seconds, taken when the note is just short of the line, carries it
        // beyond. It must be set back to where a press is perfect.
        Driver.World.RunFrame(0.4);
        Driver.See("sign", 0.1);
        Assert.Equal(JudgementState.PERFECT, Game.GetTouchState(first!));
        Driver.Press(Key.UpArrow, 0.05);
        Assert.Equal(1, Game.Score.Tally.Perfect);
    }

    [Fact]
    public void WhoSingsTheLessonForHimselfIsNotHeld()
    {
        // The lesson flag is not set here, so nobody presses a key and the music still has to run
        // past 8.
        Driver.Play("tutorial", GameDifficulty.normal, GameMode.FreePlay);
        Driver.WaitFor(() => Game.isPlaying() && Music > 8, "the song to go on by itself", 30);
    }
}
