/*
 * Runs songs on their own stage and disturbs them on the way: with pauses, replays, an early exit,
 * seeking, or a change of speed, window or language. Most tests begin with the inherited Start,
 * which returns once isPlaying() is true, and some replace the chart through Write, whose first
 * note lies three seconds ahead. They then act through keys, touches and the window or directly on
 * Game, let time pass with Driver.Wait or WaitFor, and read the state. Game is looked up anew at
 * each use, so a test that expects a new controller has to keep the old one for comparison.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>What may happen to a song on its way.</summary>
public sealed class RunningSongTests : SongTest
{
    [Fact]
    public void ASongThatIsSungAgainCannotBePausedOnTheWay()
    {
        Start();
        // The first run's controller is kept, since the wait at the end could otherwise be met by
        // the old song.
        var left = Game;
        Driver.Press(Key.Escape, 0.02);
        Driver.Wait(0.5);
        Driver.Tap("Again");
        Driver.Press(Key.Escape, 0.01);
        Driver.Press(Key.Escape, 0.01);
        Driver.WaitFor(
            () => GameStatic.Game is { } game && game != left && game.isPlaying(),
            "the song to begin again",
            20
        );
    }

    /// <summary>
    /// The note lies three seconds ahead, so whoever leaves at once has Score.Passed at 0 and finds
    /// one boost in his store. Once the note has gone by, the boost is spent and the count is 0. In
    /// both cases it is switched off.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void WhoLeavesBeforeHisFirstNoteKeepsWhatWasToHelpHim(bool hasSung, int left)
    {
        ActiveBoosts.SwitchOn(BoostItemKind.GhostTap);
        Start();
        Write((0, 0));
        if (hasSung)
            Driver.WaitFor(() => Game.Score.Passed > 0, "the note to go by", 10);
        Game.gameUI!.OnPauseScreenExitButtonClick();
        Assert.False(ActiveBoosts.IsAnyOn);
        Assert.Equal(left, LocalProgressStore.GetBoostItemCount(BoostItemKind.GhostTap));
    }

    /// <summary>Baron and Bobbin sing before that place; there the notes are fast and the camera is back.</summary>
    [Fact]
    public void ASongStartedInTheMiddleIsAsItWouldBeThere()
    {
        Driver.Play(new(GameMode.FreePlay, "comet-for-two") { From = 71 });
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        Driver.WaitFor(() => Music > 71.5f, "its music", 5);

        Assert.Equal("lustre", Game.mapData!.opPlayer!.GameObject.Name, ignoreCase: true);
        Assert.Equal("wick", Game.mapData.myPlayer!.GameObject.Name, ignoreCase: true);
        // At this place the notes travel at 1.15 times the speed with which the song starts.
        Assert.Equal(Game.GetStartSpeed() * 1.15f, Game.Travel.Speed, 0.01f);
        Assert.Equal(Game.StageCamera.UsualSize, Game.StageCamera.Size, 0.01f);
    }

    /// <summary>The stage's own burst is none.</summary>
    [Fact]
    public void TheShineOfALongComboGoesWithIt()
    {
        Start();
        // With a threshold of 1, three notes that are 1.5 seconds apart are enough to bring the
        // shine.
        GameConfig.COMBO_EFFECT_THRESHOLD = 1;
        Game.mapData!.tapEffect = new GameObject("not a burst");
        Write((0, 0), (1, 0), (2, 0));
        Driver.WaitFor(() => Notes().Count > 0, "a note", 5);
        Game.AutoPlay();
        Driver.WaitFor(() => Shines, "the shine", 10);
        Game.StopAutoPlay();
        // No frame runs between the miss and the check, so the shine has to go within this call.
        Game.MissNote(0, 0, 1, 0, "");
        Assert.False(Shines);
    }

    /// <summary>
    /// The pattern does not match null either, so a singer without the effect counts as not
    /// shining.
    /// </summary>
    private static bool Shines =>
        Game.mapData!.CurrentMyPlayer!.Get<EchoFX>() is { IsEnabled: true };

    [Fact]
    public void ADeveloperTriesAStageThatNoSongHas()
    {
        var stage = Driver.World.Resources.Load<Template>("maps/salt-and-candles")!.Object;
        // This goes into the scene before Start, which returns with the stage already chosen. The
        // song remains Start's default, marrowbeat.
        new GameObject("test").Add(new TestMap { mapData = stage.Get<MapData>() });
        Start();
        Assert.StartsWith("salt-and-candles", Game.mapData!.GameObject.Name);
        Assert.Equal("marrowbeat", Game.songID);
    }

    /// <summary>
    /// The count takes between 1.8 and 2.2 seconds from the player's return. It had run for 1.5
    /// seconds when he left, so if it merely went on, the song would be playing at most 0.7 seconds
    /// after he is back, and the check at 1.8 would fail.
    /// </summary>
    [Fact]
    public void WhoLeavesWhileASongIsCountedInIsGivenAllTheTimeAgain()
    {
        Start();
        Driver.Wait(1);
        Game.PauseGame();
        Game.ResumeGame();
        Driver.Wait(1.5);
        Driver.GoAway(3);
        Driver.Wait(1.8);
        Assert.False(Game.isPlaying());
        Driver.Wait(0.4);
        Assert.True(Game.isPlaying());
        Driver.Wait(1);
        // One animator left at speed 0 is enough to fail, so the pause has to be undone for the
        // whole stage.
        Assert.DoesNotContain(
            Game.mapData!.GameObject.AllInChildren<Animator>(),
            dancer => dancer.speed == 0
        );
    }

    /// <summary>
    /// The line with text exists before the song plays, but stays disabled until then. Words()
    /// searches again at each call and gives null while no line has text, which the first wait
    /// relies on.
    /// </summary>
    [Fact]
    public void ASongThatBeginsInItsMiddleWritesNothingOnTheCurtain()
    {
        Driver.Play(new(GameMode.FreePlay, "comet-for-two") { From = 20 });
        Driver.WaitFor(() => Words() != null, "its words", 10);
        Assert.False(Words()!.IsEnabled);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        Assert.True(Words()!.IsEnabled);

        Label? Words() =>
            Driver
                .World.FindAll<TextAnimation>()
                .Select(line => line.textUI)
                .FirstOrDefault(line => line?.Text.Length > 0);
    }

    [Fact]
    public void WhoComesBackFromABannerPlaysOn()
    {
        Start();
        Game.PauseGame();
        Game.Interruptions.GoOnWithReward();
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
        // This is checked apart from isPlaying(), as a running song does not prove that the
        // player's touches count again.
        Assert.True(Game.canTouchedNote);
    }

    /// <summary>Minimising a window takes its focus too, a frame before or after.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WaitsForAPlayerWhoTypesInAnotherWindow(bool isMinimised)
    {
        Start();
        Driver.WaitFor(() => Music > 0.1f, "the music", 5);
        Driver.World.Screen.HasFocus = false;
        Driver.Wait(0.1);
        // Taken 0.1 seconds after the focus is lost, so the time the song needs to stop does not
        // use up the 0.05 seconds allowed below.
        float before = Music;
        if (isMinimised)
            Driver.GoAway(1);
        Driver.Wait(2);
        Assert.Equal(before, Music, 0.05f);
        Assert.False(Game.isPlaying());
        Driver.World.Screen.HasFocus = true;
        // The music has to get half a second beyond where it stood, so a song that reports playing
        // over silent, standing music does not pass.
        Driver.WaitFor(() => Game.isPlaying() && Music > before + 0.5f, "the song to go on", 8);
    }

    [Fact]
    public void TheScoreLineFollowsTheLanguageAtOnce()
    {
        Start();
        // No frame runs before the check, so this assignment itself has to bring the new text.
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, "de");
        Assert.Contains("Genauigkeit", Game.gameUI!.textInfo!.Text);
    }

    [Fact]
    public void TheMusicKeepsToTheSpeedOfTheGame()
    {
        Start();
        Driver.WaitFor(() => Music > 0.1f, "the music", 5);
        float before = Music;
        // 1.5 is accepted and 0 refused, and the refusal must leave 1.5 in force: two seconds of
        // waiting then move the music on by 2 × 1.5 = 3 seconds.
        Assert.True(Game.changeGameSpeed(1.5f));
        Assert.False(Game.changeGameSpeed(0));
        Driver.Wait(2);
        Assert.Equal(before + 3, Music, 0.05f);
    }

    [Fact]
    public void ANewWindowAndNewTargetsLeaveWhatTheStageHasMade()
    {
        Start();
        float height = HeightOfSinger();
        var targets = Game.TapAreas.Falling;
        var flame = new GameObject("flame", targets.Row!.GameObject);
        // A zoom of 2 halves the camera's size, hence UsualSize / 2 below. Both zooms are set
        // before the window changes, so the new shape has to carry them over.
        Game.SetCameraZoom(2, 0);
        Game.SetMainCamZoom46(Game.LaneCamera.Size * 0.8f, 0);
        Driver.World.Renderer.ScreenSize = new(720, 960);
        Driver.Wait(0.1);
        Assert.Equal(height, HeightOfSinger(), 0.3f);
        Assert.Equal(Game.StageCamera.UsualSize / 2, Game.StageCamera.Size, 0.001f);
        Assert.Equal(Game.LaneCamera.Size * 0.8f, Game.mainCamera.size, 0.001f);

        // The flame is already among the children counted here. An equal number after the change
        // means that new targets replaced the old ones instead of joining them, and that the flame
        // was kept.
        int parts = targets.Row.GameObject.Children.Count;
        Game.ChangeTapArea(Game.gDefaultTapArea);
        Driver.Wait(0.1);
        Assert.Equal(targets.Row.GameObject, flame.Parent);
        Assert.Equal(parts, targets.Row.GameObject.Children.Count);
    }

    /// <summary>Time would stand still on the way out, for ever.</summary>
    [Fact]
    public void ASongThatIsBeingLeftCannotBeHeld()
    {
        Start();
        var left = Game;
        // Both presses of Escape fall while the replay is under way. If a pause took hold there,
        // no new controller would be playing within 20 seconds.
        Game.ReplayLevel();
        Driver.Press(Key.Escape, 0.05);
        Driver.Press(Key.Escape, 0.05);
        Driver.WaitFor(() => Game != left && Game.isPlaying(), "the song to begin again", 20);
    }

    [Fact]
    public void AWiderWindowStillShowsTheKeysOverRisingNotes()
    {
        // Half the height of a key. Its upper edge, the centre plus 0.27, has to lie below the
        // upper edge of the view.
        const float half = 0.27f;
        Start(GameMode.FreePlayNoteUp);
        Driver.World.Renderer.ScreenSize = new(720, 960);
        Driver.Wait(0.1);
        var key = Game.TapAreas.Rising.Row!.GameObject.Tree().First(part => part.Name == "key up");
        Assert.True(key.Transform.Position.Y + half < Game.mainCamera.View.Max.Y);
    }

    /// <summary>Over the middle of what is seen of the stage, in parts of its usual height.</summary>
    private static float HeightOfSinger()
    {
        // Dividing by UsualSize instead of the current Size keeps a zoom out of the value: a
        // singer 1 above a camera whose usual size is 5 stands at 0.2, zoomed or not.
        float way = Game.mapData!.myPlayer!.Transform.Position.Y;
        return (way - Game.mapCamera!.Transform.Position.Y) / Game.StageCamera.UsualSize;
    }

    [Fact]
    public void ASongBegunAnewHasAllItsNotesAndItsLongerBarWhenItIsRevived()
    {
        Start();
        var clock = Game.musicController!;
        var first = clock.levelData!.boxes[0];
        Driver.WaitFor(() => first.isGenerate && Music > 3, "the first note", 20);
        // Both values are read before another frame runs, so replay() itself has to rewind the
        // music and mark the note as not generated.
        Game.replay();
        Assert.Equal((0, false), (Music, first.isGenerate));
        Driver.WaitFor(() => Game.isPlaying() && Music > 0.5f, "the song to begin anew", 10);

        Game.healthBar!.SetMaxHealth(60);
        // 99 is more than the 60 there are, so the song is lost; a full revival then has to fill
        // the bar to its new maximum.
        Game.healthBar.Decrease(99, 0);
        Game.Revival(halfHealth: false);
        Assert.Equal(60, Game.healthBar.currentHealth);
    }

    /// <summary>The song stands still until the player is counted in again, and its targets with it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoTargetStaysPressedThatNobodyHolds(bool isRevived)
    {
        Start();
        Write((0, 3));
        Driver.WaitFor(() => Notes().Exists(one => one.PastLine > -0.2f), "the note", 5);
        // The finger lands on lane 0 at the height of the hit line. The note lasts three seconds,
        // so half a second later it is still held.
        Touch(1, Game.defaulBoxPos[0].Position.X, Game.GetPerfectArea(false)!.Position.Y);
        Driver.Wait(0.5);
        var target = Game.TapAreas.Falling.Targets!.laneAnimators[0];
        Assert.Equal("hold", target.StateName);

        if (isRevived)
        {
            Game.healthBar!.Decrease(999, 0);
            Driver.Wait(0.1);
            // Here the finger goes up while the song is lost. In the other case it stays down
            // through the jump of ten seconds.
            Driver.World.Input.Touches.End(1, default);
            Driver.Wait(1);
            Game.Revival(halfHealth: false);
        }
        else
            Game.SeekToTime(Music + 10);
        Driver.Wait(0.1);
        AssertRests();
        // The second look catches a target that came to rest at first and was then pressed again.
        Driver.Wait(1);
        AssertRests();

        void AssertRests() =>
            Assert.True(
                target.StateName == "rest" || target is { StateName: "letGo", Progress: 1 }
            );
    }

    [Fact]
    public void ANoteThatIsTakenTwiceStaysOnItsSide()
    {
        Start();
        Driver.WaitFor(() => Music > 0, "the music", 5);
        Game.Spawner.IsChartSwapped = true;
        var mine = Game.musicController!.levelData!.boxes.First(note => note.mustHitSection);
        // Each round seeks to 1.5 seconds before the same note and waits one, so the note is
        // spawned but still ahead of its line. The swap gives the spawned box to the opponent
        // while its chart entry keeps mustHitSection; if the swap were written into the chart, the
        // second round would turn the note back.
        for (int time = 0; time < 2; time++)
        {
            Game.SeekToTime(mine.start_time - 1.5f);
            Driver.Wait(1);
            Assert.True(mine.isGenerate && mine.mustHitSection);
            Assert.True(Notes().Find(box => box.noteStartTime == mine.start_time)!.isOpponent);
        }
    }
}
