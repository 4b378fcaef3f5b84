/*
 * Plays Tiles Hop songs through the Driver and checks that ball, platforms and music stay together
 * through landings, falls, pauses and jumps in time, and that fingers and keys steer the ball. Run
 * and Left read the TilesHopGameManager of the moment, so they can be used only after Start. Left
 * gives another platform after each landing, which is how the tests notice one. Tests that need a
 * faultless run switch on Driver.Auto before Start; the others leave the ball alone or steer it
 * themselves.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Tests.TilesHop;

public sealed class HopRunTests : SongTest
{
    /// <summary>
    /// The longest that a landing may come after its note, since the game sees the music only once
    /// in a frame.
    /// </summary>
    private const float Frame = 1 / 60f;

    private static TilesHopGameManager Run => TilesHopGameManager.ins!;
    /// <summary>
    /// The first platform of the list, which is the one the ball landed on last. A fall or a pause
    /// takes the ball back to it.
    /// </summary>
    private static Platform Left => Run.levelGenerator.Platforms[0];

    [Fact]
    public void EveryLandingIsOnTheMusicAndInTheMiddle()
    {
        Driver.Auto(true);
        Start(GameMode.TilesHopFreePlay);
        var last = Left;
        int landings = 0;
        while (landings < 30)
        {
            Driver.Frame();
            if (Left == last)
                continue;
            last = Left;
            landings++;
            // A landing may be up to a frame late but never early; the 0.001 is for rounding.
            Assert.InRange(Music - last.timePlay, 0, Frame + 0.001f);
            // The tally has to grow by one with each landing, so a single one off the middle fails
            // here at once.
            Assert.Equal(Game.Score.Tally.Perfect, landings);
        }
        Assert.Equal(0, Game.Score.Tally.Miss);
    }

    [Fact]
    public void RunsByItselfToItsResultAndKeepsItsStars()
    {
        Driver.Auto(true);
        Start(GameMode.TilesHopFreePlay);
        // The song runs to its own end, so the wait for the result is long.
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 200);
        var last = DataTransaction.Instance;
        Assert.True(last.IsWin());
        Assert.Equal((50, 0), (last.coinBonus, last.missCount));
        var song = new SongTilesHop { name = "Marrowbeat" };
        Assert.Equal(3, song.Stars);
        // A worse result must not take stars away: 1 is set, and 3 are still there.
        song.Stars = 1;
        Assert.Equal(3, song.Stars);
    }

    [Fact]
    public void TheCanalHasAllOfAWideWindow()
    {
        Driver.Resize(1366, 768);
        Start(GameMode.TilesHopFreePlay);
        Assert.Equal(new Vector2(1366, 768), Game.mainCamera.Area.Size);
        // The map camera's area is a square around the middle of the window, 1366 / 2 = 683, while
        // the main camera has the whole window.
        var gate = Game.mapCamera!.Area;
        Assert.Equal(683, gate.Center.X, 0.5f);
        Assert.Equal(gate.Size.X, gate.Size.Y, 0.5f);
    }

    [Fact]
    public void PlatformsShowTheNotesThatThePlayerHasChosen()
    {
        // Chosen before Start, so that the song is set up with these notes.
        Driver.World.Preferences.SetText("NOTE-InUseCharacter", "sea-glass");
        Start(GameMode.TilesHopFreePlay);
        var usual = Driver.World.Resources.Load<Engine.Drawing.Sprite>("pictures/notes#note-0");
        Assert.NotEqual(usual, Game.boxSquareTemplate.Get<BoxBase>()!.iconSpriteList[0]);
    }

    [Fact]
    public void WhoNeverSteersFallsAndGoesOnFromHisLastPlatform()
    {
        Start(GameMode.TilesHopFreePlay);
        Driver.WaitFor(() => Game.gameState == GameState.GAME_OVER, "the loss", 60);
        Assert.True(Game.Score.Tally.Miss > 0);
        // The ball needs a moment to sink below the water, which lies at height 0.
        Driver.Wait(1);
        Assert.True(Run.player.jumpingPart.GetPlace().Y < 0);

        // Read before the revival, to show that the music goes back to this platform and not to
        // another.
        float platform = Left.timePlay;
        Game.Revival(halfHealth: false);
        Assert.Equal(platform, Music, 0.01f);
        Assert.Equal(Left.GameObject.GetPlace(), Run.player.jumpingPart.GetPlace());
        // The music has to wait for the ball: when both go on, at most 0.2 seconds of the song may
        // have passed.
        Driver.WaitFor(() => Game.isPlaying() && Run.player.IsMoving, "the ball to go on", 5);
        Assert.InRange(Music, platform, platform + 0.2f);
    }

    [Fact]
    public void APauseTakesBallAndMusicBackToThePlatform()
    {
        Driver.Auto(true);
        Start(GameMode.TilesHopFreePlay);
        // Waits for the second half of a hop, where the ball is clearly away from its platform and
        // a pause has something to take back.
        Driver.WaitFor(() => Music > 8 && Run.player.Progress > 0.5f, "a hop", 20);
        float platform = Left.timePlay;
        Game.PauseGame();
        Assert.Equal(platform, Music, 0.01f);
        Assert.Equal(Left.Along, Run.player.Along);
        Game.ResumeGame();
        Driver.WaitFor(() => Run.player.IsMoving, "the ball to go on", 5);
        // Counted after the pause, so that only misses caused by going on would show in the next 5
        // seconds.
        int misses = Game.Score.Tally.Miss;
        Driver.Wait(5);
        Assert.Equal(misses, Game.Score.Tally.Miss);
    }

    [Fact]
    public void AJumpInTheSongLaysTheRunAnew()
    {
        Driver.Auto(true);
        Start(GameMode.TilesHopFreePlay);
        Game.SkipTime(40);
        // The new run begins with a platform at the new time of the music, not with one left over
        // from before the jump.
        float start = Left.timePlay;
        Assert.Equal(Music, start, 0.05f);
        Driver.WaitFor(() => Left.timePlay > start + 5, "more landings", 8);
        Assert.Equal(0, Game.Score.Tally.Miss);
    }

    /// <summary>In every shape of the window, and when it changes in the middle of a song.</summary>
    [Theory]
    [InlineData(540, 960, 540)]
    [InlineData(1366, 768, 1366)]
    [InlineData(540, 960, 1366)]
    public void TheBallFollowsAFingerFromWhereItIs(int width, int height, int firstWidth)
    {
        // The song starts in the first width and gets its final shape while the ball is moving. In
        // the last case it goes from wide to upright.
        Driver.Resize(firstWidth, 768);
        SettingController.PlayerSensitivity = 4;
        Start(GameMode.TilesHopFreePlay);
        Driver.WaitFor(() => Run.player.IsMoving, "the ball to set out", 5);
        Driver.Resize(width, height);
        Driver.Frame();
        var touches = Driver.World.Input.Touches;
        var start = Driver.World.Screen.Size * new Vector2(0.6f, 0.3f);
        // Measured after the last change of size, because the same way on the water has other
        // pixels in another window.
        float unit = PixelsOfAUnit(start);
        Move(start, new(unit, 0));
        // With a sensitivity of 4, a finger that moves one unit takes the ball 4 units across.
        Assert.Equal(4, Across, 0.05f);
        // Put down anew, it does not pull the ball back.
        Move(start, default);
        Assert.Equal(4, Across, 0.05f);
        Move(start, new(3 * unit, 0));
        // Three more units would lead to 4 + 3 * 4 = 16, but the ball stops at 5, the edge of its
        // way.
        Assert.Equal(5, Across, 0.01f);

        void Move(Vector2 from, Vector2 way)
        {
            // The touch gets a frame before it moves, so that the game knows the place it starts
            // from. The last frame lets the game see its end before the next touch uses the same
            // number 7.
            touches.Begin(7, from);
            Driver.Frame();
            touches.Move(7, from + way);
            Driver.Wait(0.3);
            touches.End(7, from + way);
            Driver.Frame();
        }
    }

    [Fact]
    public void AKeyPushesTheBallFromTheMomentOfItsPress()
    {
        Start(GameMode.TilesHopFreePlay);
        Driver.WaitFor(() => Run.player.IsMoving, "the ball to set out", 5);
        float before = Across;
        double now = Driver.World.Clock.RealTime;
        // The press comes 0.01 seconds into a frame of 0.05, so the key counts for 0.04 seconds:
        // at 14 units a second the ball goes 0.56 units, not the 0.7 of a whole frame.
        Driver.World.Input.Keys.Report(Key.RightArrow, isDown: true, now + 0.01);
        Driver.World.RunFrame(0.05);
        Assert.Equal(before + 14 * 0.04f, Across, 0.001f);
    }

    /// <summary>Where misses are free, the stage says what a fall costs.</summary>
    [Theory]
    [InlineData(2.9f, 2)]
    [InlineData(0, 3)]
    public void AFallCostsHealth(float miss, int cost)
    {
        Start(GameMode.TilesHopFreePlay);
        // A cost of 2.9 takes 2, as the fraction is dropped. Only when the cost is 0 does the 3 of
        // the map data take its place.
        Game.Health.LostByMiss = miss;
        Game.mapData!.hpReduceWhenPressWrong = 3;
        float health = Game.healthBar!.currentHealth;
        Game.MissPressButton(0, isSecondLaneSet: false);
        Assert.Equal(health - cost, Game.healthBar.currentHealth);
    }

    /// <summary>
    /// The limits belong to the better judgement: 0.6 is still PERFECT and 1.2 is still COOL.
    /// </summary>
    [Theory]
    [InlineData(0.6f, JudgementState.PERFECT)]
    [InlineData(0.61f, JudgementState.GOOD)]
    [InlineData(0.81f, JudgementState.COOL)]
    [InlineData(1.2f, JudgementState.COOL)]
    [InlineData(1.21f, JudgementState.BAD)]
    public void LandingsAreJudgedByTheirDistance(float distance, JudgementState judgement) =>
        Assert.Equal(judgement, TilesHopGameManager.Judge(distance));

    private static float Across => Run.player.jumpingPart.Transform.LocalPosition.X;

    /// <summary>On the water under a point of the screen.</summary>
    private float PixelsOfAUnit(Vector2 point)
    {
        var view = HopView.Of(Driver.World.Renderer.ScreenSize, 0);
        // Y counts from the bottom, so the height minus Y is the way down from the top. What lies
        // below the horizon, divided by the height of the eye, gives the pixels of one unit at
        // that depth; nearer to the horizon a unit has fewer.
        return (view.Screen.Height - point.Y - view.Horizon) / view.Height;
    }
}
