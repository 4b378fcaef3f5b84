/*
 * Plays the shooting mode through a Driver with fingers, a mouse and keys, and checks where the
 * light points and which notes it hits. Most tests call StartShooting, wait for a note at a given
 * height with WaitForNote, place the light with Gun.AimAt and then use Touch, Move or LetGo. Each
 * of these three reports one input and plays one frame, so its effect can be asserted right after.
 * The test of whole songs leaves the finger to FingerPlayer instead.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Shooting;

public sealed class ShootingSongTests : SongTest
{
    private const long Finger = 1;

    /// <summary>
    /// The cast holds only while a song runs in the shooting mode, and Gun needs a gun already
    /// taken; that is why the tests wait for currentGun first.
    /// </summary>
    private static ShottingGameController Shooting => (ShottingGameController)Game;
    private static GunController Gun => Shooting.currentGun!;

    /// <summary>Chords are thinned out: one light could never hit them.</summary>
    [Theory]
    [InlineData("candle-thief", GameDifficulty.normal)]
    [InlineData("sparrow-hop", GameDifficulty.easy)]
    [InlineData("salt-and-candles", GameDifficulty.hard)]
    [InlineData("comet-for-two", GameDifficulty.hard)]
    public void ASongCanBePlayedWithOneFingerThatIsNeverLifted(string song, GameDifficulty level)
    {
        Driver.Play(song, level, GameMode.FreePlayShottingGame);
        Driver.WaitFor(() => Game.isPlaying() && Shooting.currentGun != null, "the song", 10);
        var player = new FingerPlayer(Driver, Shooting);
        player.PutDown();
        // Ends a second before the music does, so that the score is read while the song is still
        // running.
        float end = Game.musicController!.GetTotalTimePlay() - 1;

        while (Music < end)
            player.Step();

        Assert.Equal(0, Game.Score.Tally.Miss);
        Assert.InRange(Game.GetAccuracy(), 95, 100);
    }

    /// <summary>The finger's way counts by the lanes, whatever else is in the window.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    public void TheSightFollowsTheFingerFromWhereverThatIsPutDownUntilItCanGoNoFurther(
        int width,
        int height
    )
    {
        Driver.Resize(width, height);
        StartShooting();
        // Putting the finger down must leave the light at -1, although the touch lands far to the
        // right; just the way it moves afterwards counts.
        Gun.AimAt(-1);
        var start = Driver.World.Screen.Size * new Vector2(0.9f, 0.6f);
        Touch(start);
        Assert.Equal(-1, Gun.Aim.X, 0.01f);

        float range = Game.mainCamera.size;
        // An eighth of the area's width moves the sight by a quarter of range, so a full width
        // would be worth twice the range. Going to the left edge of the window then asks for more
        // than there is, and the sight stops at -range / 2.
        Move(start with { X = start.X + Game.mainCamera.Area.Width / 8 });
        Assert.Equal(-1 + range / 4, Gun.Aim.X, 0.01f);
        Move(default);
        Assert.Equal(-range / 2, Gun.Aim.X, 0.01f);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    public void TheSightWaitsWhereAMousePoints(int width, int height)
    {
        Driver.Resize(width, height);
        StartShooting();
        var lane = Game.defaulBoxPos[3].Position;
        Driver.World.Input.Mouse.Hover(Game.mainCamera.WorldToScreen(lane with { Y = -2 }));
        Driver.Frame();
        Assert.Equal(lane.X, Gun.Aim.X, 0.01f);
        // The mouse has not moved since, so the next frame must not pull the light back to it.
        Gun.AimAt(0);
        Driver.Frame();
        Assert.Equal(0, Gun.Aim.X, 0.01f);
    }

    [Fact]
    public void LightThatPassesOverAnEarlyNoteLeavesItAndOneThatGoesOutOverItHitsIt()
    {
        StartShooting();
        var note = WaitForNote(isLong: false, distance: 0.6f);
        Gun.AimAt(note.boxPosition.X);
        Touch(Driver.World.Screen.Size / 2);
        Assert.False(note.isTouched);
        // Moves towards the other side of the middle, so that the light leaves the note without
        // running into the end of its range.
        Gun.AimAt(note.boxPosition.X + (note.boxPosition.X < 0 ? 2.4f : -2.4f));
        Driver.Frame();
        Assert.False(note.isTouched);

        // Now the finger is lifted while the light is on the note, which hits it. The tally of one
        // shows that the further tap is not judged as well.
        Gun.AimAt(note.boxPosition.X);
        LetGo();
        Touch(Driver.World.Screen.Size / 2);
        LetGo();
        Assert.True(note.isTouched);
        Assert.Equal(1, Game.Score.Tally.Judged);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALongNoteIsHeldAsLongAsTheSightStaysOnIt(bool isFingerLifted)
    {
        StartShooting();
        var note = WaitForNote(isLong: true, distance: 0);
        Gun.AimAt(note.boxPosition.X);
        Touch(Driver.World.Screen.Size / 2);
        Driver.Wait(0.05);
        Assert.True(note is { isTouched: true, isTouchEnded: false } && Gun.IsRepeating);

        // Either way of leaving the note has to end both the hold and the repeated fire.
        if (isFingerLifted)
            LetGo();
        else
            Gun.AimAt(note.boxPosition.X + (note.boxPosition.X < 0 ? 2.4f : -2.4f));
        Driver.Wait(0.05);
        Assert.True(note.isTouchEnded);
        Assert.False(Gun.IsRepeating);
    }

    [Fact]
    public void AKeySwingsTheLightToItsLaneAsLongAsNoNewerOneIsHeld()
    {
        StartShooting();
        var note = WaitForNote(isLong: false, distance: 0);
        var lanes = Game.defaulBoxPos;
        // The mirrored lane, 0 with 3 and 1 with 2, so it is never the lane of the note.
        int other = 3 - note.lane;
        // Pressed first, so it is the older key: the light leaves it for the newer one and comes
        // back once that is released.
        Press(other, isDown: true);
        Press(note.lane, isDown: true);
        Assert.True(note.isTouched);
        Assert.Equal(lanes[note.lane].Position.X, Gun.Aim.X, 0.01f);
        Press(note.lane, isDown: false);
        Assert.Equal(lanes[other].Position.X, Gun.Aim.X, 0.01f);

        void Press(int lane, bool isDown)
        {
            // Ordered by lane, so that the index of a key is the number of its lane.
            var keys = new[] { Key.LeftArrow, Key.DownArrow, Key.UpArrow, Key.RightArrow };
            Driver.World.Input.Keys.Report(keys[lane], isDown);
            Driver.Frame();
        }
    }

    [Fact]
    public void AnotherGunTakesThePlaceOfTheLastOneAndStays()
    {
        StartShooting();
        Gun.AimAt(1);
        WeaponSelect.PutInUse("gun-5");
        Shooting.TakeGun();
        Assert.StartsWith("gun-5", Gun.GameObject.Name);
        Assert.Equal(1, Gun.Aim.X);
        Assert.Equal("gun-5", Driver.World.Preferences.GetText("current_gun_id", ""));

        // One that a newer version had brought.
        LocalProgressStore.currentGunId = "gun-99";
        // An id that no gun has must lead to the default gun rather than to none.
        Shooting.TakeGun();
        Assert.StartsWith(GameConfig.DEFAULT_GUN_ID, Gun.GameObject.Name);
    }

    private void StartShooting()
    {
        Start(GameMode.FreePlayShottingGame);
        Driver.WaitFor(() => Shooting.currentGun != null, "the gun", 5);
        GameController.notDie = true;
    }

    /// <param name="distance">From the line, above it.</param>
    private BoxBase WaitForNote(bool isLong, float distance)
    {
        BoxBase? found = null;
        // The note is kept from within the condition, since a second search could find another
        // one. Its height may be off by less than 0.1, so a distance of 0.6 accepts notes from 0.5
        // to 0.7 above the line.
        Driver.WaitFor(() => (found = Shooting.notes.Find(IsWanted)) != null, "a note", 60);
        Game.Score.Take(default);
        return found!;

        bool IsWanted(BoxBase note) =>
            note.IsLongNote() == isLong
            && !note.isTouched
            && MathF.Abs(note.boxPosition.Y - distance - Game.TapAreas.Falling.Position.Y) < 0.1f;
    }

    private void Touch(Vector2 place)
    {
        Driver.World.Input.Touches.Begin(Finger, place);
        Driver.Frame();
    }

    private void Move(Vector2 place)
    {
        Driver.World.Input.Touches.Move(Finger, place);
        Driver.Frame();
    }

    private void LetGo()
    {
        // The place of the release is left at default, so no test can rely on where a finger was
        // lifted.
        Driver.World.Input.Touches.End(Finger, default);
        Driver.Frame();
    }
}
