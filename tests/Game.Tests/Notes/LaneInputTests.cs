/*
 * Drives whole frames of the game with simulated keys, pad buttons and fingers and checks which
 * notes are hit, held, let go or counted as wrong presses. Key and pad tests call Ready first,
 * place notes, report presses and then call Play, since a report has no effect until a frame runs.
 * Finger tests mostly skip Ready, because the game handles touches itself, and their helpers run
 * the frame on their own. Notes do not move by themselves, so a test that needs time to pass moves
 * them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Notes;

/// <summary>Notes are played by keys, pads and fingers.</summary>
public sealed class LaneInputTests : LaneTest
{
    /// <summary>
    /// Adds the component that passes keys and pads on to the game and lets it run for a while,
    /// before there are notes that could be affected.
    /// </summary>
    private void Ready()
    {
        Game.GameObject.Add<GameControllerHandler>();
        Play(60);
    }

    private void Press(Key key, bool isDown = true) => World.Input.Keys.Report(key, isDown);

    /// <summary>
    /// Takes a place in the world, as the lanes are measured in it, and turns it into screen
    /// coordinates. The frame is played here, so callers can check at once.
    /// </summary>
    private void Touch(long finger, float x, float y)
    {
        World.Input.Touches.Begin(finger, Game.mainCamera.WorldToScreen(new(x, y)));
        Play();
    }

    /// <summary>
    /// The finger leaves at lane 3 wherever it was last, which suits the tests that hold notes
    /// there.
    /// </summary>
    private void LetGo(long finger)
    {
        World.Input.Touches.End(finger, Game.mainCamera.WorldToScreen(new(2.4f, -4)));
        Play();
    }

    /// <summary>Lets it go on its way.</summary>
    private void Move(BoxBase note, float distance)
    {
        // A positive distance moves the note along its own direction, down for falling and up for
        // rising ones.
        note.Transform.Position -= new Vector2(0, note.isNoteDownToUp ? -distance : distance);
        Play();
    }

    private void PressPad(int button, bool isDown = true) =>
        World.Input.Pads.Report(GamePads.ButtonName(button), isDown);

    [Theory]
    [InlineData(Key.LeftArrow, 0)]
    [InlineData(Key.DownArrow, 1)]
    [InlineData(Key.W, 2)]
    [InlineData(Key.D, 3)]
    public void HitsInTheFrameOfThePress(Key key, int lane)
    {
        Ready();
        var note = Note(lane);

        Press(key);
        Play();

        Assert.True(note.isTouched);
    }

    [Fact]
    public void KeysDoNothingWhileTheGamePlaysByItself()
    {
        Ready();
        // One unit away is within reach, so the left arrow would hit this note if keys counted.
        // The right arrow would be a wrong press.
        var note = Note(0, distance: 1);
        var level = new GameObject("level").Add<LevelController>();
        level.Play.Begin(new(GameMode.FreePlay) { PlaysItself = true });

        Press(Key.LeftArrow);
        Press(Key.RightArrow);
        Play();

        Assert.False(note.isTouched);
        Assert.Equal(0, Game.Score.Tally.Miss);
    }

    /// <summary>There the arrows choose between the pause's buttons.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANoteOfALessonWaitsForKeysAsLongAsNothingLiesOverIt(bool isFree)
    {
        Ready();
        var note = Note(1);
        Game.Flow.PauseTutorial();
        // Set after the lesson's pause has begun, so that the value of the test is the one in
        // force.
        Game.canTouchedNote = isFree;

        Press(Key.DownArrow);
        Play();

        Assert.Equal(isFree, note.isTouched);
    }

    [Fact]
    public void HoldsALongNoteByKeyUntilItsRelease()
    {
        Ready();
        var note = Note(1, length: 8);
        Press(Key.DownArrow);
        Play();

        note.Transform.Position -= new Vector2(0, 3);
        Play();
        Assert.Equal(3, note.heldDistance, 0.001);
        // S plays the same lane as the down arrow. Pressing and releasing it must not end the note
        // while the arrow is still down.
        Press(Key.S);
        Play();
        Press(Key.S, isDown: false);
        Play();
        Assert.False(note.IsTouchEnd);
        Press(Key.DownArrow, isDown: false);
        Play();

        Assert.True(note.IsTouchEnd);
    }

    /// <summary>A key let go while the game stood still lets go of the note as soon as the game goes on.</summary>
    [Fact]
    public void ForgetsNoReleaseDuringAPause()
    {
        Ready();
        var note = Note(1, length: 8);
        Press(Key.DownArrow);
        Play();

        Game.Flow.Pause();
        Press(Key.DownArrow, isDown: false);
        Play();
        Assert.False(note.IsTouchEnd);
        // Resume and Begin are both called before the frame in which the forgotten release has to
        // be noticed.
        Game.Flow.Resume();
        Game.Flow.Begin();
        Play();

        Assert.True(note.IsTouchEnd);
    }

    /// <summary>A pad tells each press twice; that must not count as a wrong press of either lane.</summary>
    [Fact]
    public void PlaysChordsByPad()
    {
        World.Input.Pads.Connect("Xbox Wireless Controller");
        Ready();
        BoxBase[] chord = [Note(0), Note(1)];
        // Wrong presses count only while notes are to come, so without this one the check for no
        // misses would prove nothing.
        Note(2, distance: 4);

        PressPad(13);
        PressPad(14);
        Play();

        Assert.All(chord, note => Assert.True(note.isTouched));
        Assert.Equal((2, 0), (Game.Score.Combo, Game.Score.Tally.Miss));
    }

    [Fact]
    public void NoButtonPlaysTwoLanes()
    {
        World.Input.Pads.Connect("Microsoft X-Box 360 pad");
        var lanes = new HashSet<int>();
        GameInputManager.Instance.OnLanePressed += lane => lanes.Add(lane);
        for (int button = 0; button <= 14; button++)
        {
            // A set swallows the second report of a press, so a single entry means one lane,
            // however often it was told.
            lanes.Clear();
            PressPad(button);
            Play();
            Assert.Single(lanes);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void CountsAWrongPressOnce(bool isByPad)
    {
        World.Input.Pads.Connect("Xbox Wireless Controller");
        Ready();
        // Gives the wrong press something to be counted against; with no notes left it would be
        // free.
        Note(2, distance: 4);

        if (isByPad)
            PressPad(13);
        else
            Press(Key.LeftArrow);
        Play();

        Assert.Equal(1, Game.Score.Tally.Miss);
    }

    /// <summary>Both within a moment, which is how fast songs are played.</summary>
    [Fact]
    public void HitsTwiceWithAKeyThatWasLetGoInBetween()
    {
        Ready();
        var (first, second) = (Note(0), Note(0, distance: 0.6f));

        // All three reports arrive before a frame runs. A handler that looked just at the state of
        // the key would see one press and leave the second note, 0.6 away, untouched.
        Press(Key.LeftArrow);
        Press(Key.LeftArrow, isDown: false);
        Press(Key.LeftArrow);
        Play(3);

        Assert.Equal((true, true), (first.isTouched, second.isTouched));
    }

    [Fact]
    public void BlamesNobodyForPressesWhileNotesPlayThemselves()
    {
        Ready();
        Note(2, distance: 4);
        Game.AutoPlay();

        Press(Key.LeftArrow);
        Touch(1, 0.8f, -4);

        Assert.Equal((0, 15), (Game.Score.Tally.Miss, Game.healthBar!.currentHealth));
    }

    [Fact]
    public void PrefersTheNoteThatIsMeantFirst()
    {
        Ready();
        // In lane 0 the note already 0.2 past the line goes before the one 0.7 ahead. In lane 1 a
        // lower priority number wins even against a note exactly on the line.
        var (late, early) = (Note(0, distance: 0.7f), Note(0, distance: -0.2f));
        var special = Note(1, distance: 0.7f, priority: 0);
        Note(1);

        Press(Key.LeftArrow);
        Press(Key.DownArrow);
        Play();

        Assert.Equal((false, true, true), (late.isTouched, early.isTouched, special.isTouched));
    }

    [Fact]
    public void KeepsTheKeysThatThePlayerChose()
    {
        GameInputManager.Instance.SetEditorControllerMapping(0, Key.J);
        GameInputManager.Instance.SetControllerMapping(4, "joystick button 1");
        // Destroying the manager forces a new one to read the choices from the preferences,
        // instead of still having them in memory. The lanes that were not changed keep S, W and D.
        GameInputManager.Instance.GameObject.DestroyNow();
        Ready();
        var note = Note(0);

        Press(Key.J);
        Play();

        Assert.True(note.isTouched);
        Assert.Equal([Key.J, Key.S, Key.W, Key.D], GameInputManager.KeysToShow(World.Preferences));
    }

    /// <summary>Also one that was pressed a little early, and a finger that drifts a little.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(false, 1.4f)]
    [InlineData(true, 0)]
    [InlineData(true, 1.4f)]
    public void HoldsANoteUnderAFingerAndLetsGoWithIt(bool isRising, float early)
    {
        // Has to come before Note, which copies the direction and places the note accordingly.
        Game.isNoteDownToUp = isRising;
        var note = Note(3, early, length: 8);
        Touch(1, 2.2f, -4);
        // Holding counts from the hit line, not from the touch: a note met 1.4 early and moved by
        // 3.4 has been held for 2.
        Move(note, early + 2);
        Assert.Equal(2, note.heldDistance, 0.001);
        // Lanes lie 1.6 apart with borders halfway, so 1.4 is already across the border to the
        // lane at 0.8, and the note must stay held all the same.
        World.Input.Touches.Move(1, Game.mainCamera.WorldToScreen(new(1.4f, -4)));
        Move(note, 5.9f);
        Assert.Equal((7.9f, false), (note.heldDistance, note.IsTouchEnd));

        LetGo(1);

        Assert.Equal((true, 0), (note.IsTouchEnd, Game.Score.Tally.Miss));
    }

    /// <summary>The rest of the last frame counts, and nothing beyond the note.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PaysTheWholeLengthOfANoteThatIsHeldToItsEnd(bool isRising)
    {
        Game.isNoteDownToUp = isRising;
        var note = Note(3, length: 6.45f);
        Touch(1, 2.4f, -4);
        Move(note, 6.3f);
        Assert.False(note.IsTouchEnd);

        // Only 0.15 of these 2 units still belong to the note. They matter: 6.3 units make four
        // begun pieces, 6.45 make five.
        Move(note, 2);

        Assert.True(note.IsTouchEnd);
        // Five begun notes of 1.6 units, and the perfect hit.
        Assert.Equal((6.45f, 5 + 3), (note.heldDistance, Game.Score.Points));
    }

    [Fact]
    public void LetsGoOfANoteWhoseFingerLeftDuringAPause()
    {
        var note = Note(3, length: 8);
        Touch(1, 2.4f, -4);

        // Touches are not handled while this is false, so the release goes by unseen. The first
        // frame afterwards has to notice that the finger is gone.
        Game.canTouchedNote = false;
        LetGo(1);
        Play();
        Assert.False(note.IsTouchEnd);
        Game.canTouchedNote = true;
        Play();

        Assert.True(note.IsTouchEnd);
    }

    /// <summary>The rest of a note that was let go early still lies under the finger.</summary>
    [Fact]
    public void HitsTheNextNoteOverTheRestOfAnotherOne()
    {
        var note = Note(3, length: 4);
        Touch(1, 2.4f, -4);
        LetGo(1);
        // Leaves one unit of the released note before the line, in the same lane as the new one.
        Move(note, 3);
        var next = Note(3, distance: 0.5f);

        Touch(2, 2.4f, -4);

        Assert.True(next.isTouched);
    }

    [Fact]
    public void HitsTheNoteThatIsFirstToCome()
    {
        Game.isNoteDownToUp = true;
        // Rising notes come from below, so the later one lies at -3.6, closer to the finger at -4
        // than the first at -2.9. Picking the nearest to the finger would hit the wrong one.
        var (later, first) = (Note(3, distance: 0.7f), Note(3));

        Touch(1, 2.4f, -4);

        Assert.Equal((true, false), (first.isTouched, later.isTouched));
    }

    /// <summary>A press that comes just after a note has gone by was meant for it, and is no second miss.</summary>
    [Fact]
    public void CountsAPressOnAnEmptyLaneOnlyWhileThereAreNotes()
    {
        Touch(1, 2.4f, -4);
        Assert.Equal(0, Game.Score.Tally.Miss);

        var note = Note(0, distance: 4);
        Touch(2, 2.4f, -4);
        Assert.Equal(1, Game.Score.Tally.Miss);

        // Takes the note from 4 before the line to 3 behind it, which is the second miss. No note
        // is left then, so the third touch costs nothing.
        Move(note, 7);
        Assert.Equal(2, Game.Score.Tally.Miss);
        Touch(3, 2.4f, -4);
        Assert.Equal(2, Game.Score.Tally.Miss);
    }

    [Fact]
    public void BlamesNoFingerBesideANoteThatIsHeld()
    {
        // The note in lane 0 is being held and no other is waiting, so the second finger finds
        // nothing to be blamed for.
        Note(0, length: 8);
        Touch(1, -2.4f, -4);
        Touch(2, 2.4f, -4);
        Assert.Equal((0, 1), (Game.Score.Tally.Miss, Game.Score.Combo));
    }

    [Fact]
    public void KeepsAFingerOnAButtonFromTheLanes()
    {
        var note = Note(3);
        var button = Screens.AddCanvas("screen").Add<Button>().Rectangle;
        (button.AnchorMin, button.AnchorMax) = (default, new(1));

        Touch(1, 2.4f, -4);

        Assert.Equal((false, 0), (note.isTouched, Game.Score.Tally.Miss));
    }

    /// <summary>The upper half of the screen belongs to the stage.</summary>
    [Fact]
    public void IgnoresFingersOnTheStage()
    {
        var note = Note(3);

        Touch(1, 2.4f, 3);

        Assert.Equal((false, 0), (note.isTouched, Game.Score.Tally.Miss));
    }

    [Fact]
    public void KeepsTapsOnASpriteFromTheNoteBehindIt()
    {
        Game.mainCamera.GameObject.Tag = "MainCamera";
        var note = Note(3);
        var button = new GameObject("button").Add<BoxCollider>();
        button.Transform.Position = new(2.4f, -4);
        var sprite = button.GameObject.Add<OnTapSprite>();
        var told = new List<string>();
        sprite.onTap.Add(() => told.Add("down"));
        sprite.onTapUp.Add(() => told.Add("up"));
        Play();

        Touch(1, 2.4f, -4);
        Assert.Equal((false, 0), (note.isTouched, Game.Score.Tally.Miss));
        Assert.Equal(["down"], told);
        // Sliding one unit down leaves the sprite, which has to count as letting go although the
        // finger is still on the screen.
        World.Input.Touches.Move(1, Game.mainCamera.WorldToScreen(new(2.4f, -5)));
        Play();

        Assert.Equal(["down", "up"], told);
    }
}
