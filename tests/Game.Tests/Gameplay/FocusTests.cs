/*
 * Checks where the background is moved to so that a singer, a point or an object comes to the
 * middle. The constructor puts the stage below the background and the singers below the stage, at
 * x = 2 and x = -2, so moving the background carries them all. Focus moves the world and not a
 * camera, which is why expected positions have the opposite sign of what is looked at.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class FocusTests : StageTest
{
    private readonly GameController game;
    private readonly Transform background;
    private readonly MapData stage;

    public FocusTests()
    {
        background = new GameObject("background").Transform;
        stage = new GameObject("stage", background.GameObject).Add<MapData>();
        game = StartSong(stage);
        game.background = background.GameObject;
        stage.myPlayer = Stand("wick", 2);
        stage.opPlayer = Stand("baron", -2);
    }

    [Fact]
    public void TheSideThatFacesTheOtherComesToTheMiddle()
    {
        game.FocusCharacter(stage.myPlayer);
        Play(30);
        // The point looked at lies one unit from wick towards baron: 2 - 1 = 1, so the background
        // goes to -1. Baron mirrors this.
        Assert.Equal(new Vector2(-1, 0), background.Position);
        game.FocusCharacter(stage.opPlayer);
        Play(30);
        Assert.Equal(new Vector2(1, 0), background.Position);
        game.LockFocusCharacter();
        game.FocusCharacter(stage.myPlayer);
        Play(30);
        // Locking brings the background back to the origin, and the request for wick after it is
        // ignored.
        Assert.Equal(default, background.Position);
    }

    [Fact]
    public void APointOfItsOwnCountsForMore()
    {
        stage.myPlayer!.focusCameraTranform = new GameObject("look", stage.GameObject).Transform;
        stage.myPlayer.focusCameraTranform.Position = new Vector2(0.2f, 1);
        game.FocusCharacter(stage.myPlayer);
        Play(30);
        Assert.Equal(new Vector2(-0.2f, -1), background.Position);
    }

    [Fact]
    public void NotesMoveTheFocusToTheirSideButNotTooOften()
    {
        var box = new GameObject("box").Add(new BoxBase { isOpponent = true });
        // Lets time pass first, so that the shortest time between two changes does not hold back
        // the first one.
        Play(60);
        game.CheckFocusCharacterChange(box);
        Assert.Equal(stage.opPlayer, game.StageFocus.Singer);
        box.isOpponent = false;
        game.CheckFocusCharacterChange(box);
        Assert.Equal(stage.opPlayer, game.StageFocus.Singer);
        // One step more than the shortest time holds, as the cast rounds down.
        Play(1 + (int)(GameConfig.MIN_TIME_CHANGE_FOCUS / 0.02f));
        game.CheckFocusCharacterChange(box);
        Assert.Equal(stage.myPlayer, game.StageFocus.Singer);
    }

    [Fact]
    public void AnObjectInFocusStaysInTheMiddleWhereverItGoes()
    {
        var cat = new GameObject("cat", stage.GameObject).Transform;
        cat.Position = new Vector2(3, 1);
        game.FocusObject(cat.GameObject);
        game.SetTimeCameraFocusObject(0.1f);
        Play(30);
        game.FocusCharacter(stage.myPlayer);
        // Four steps of 0.02 s make 0.08 s, still within the 0.1 s of following. The cat moves
        // each time and must be back in the middle at once.
        for (int frame = 0; frame < 4; frame++)
        {
            cat.LocalPosition += Vector2.One;
            game.StageFocus.GoOnFollowing(0.02f);
            Assert.Equal(0, cat.Position.Length(), 0.001f);
        }
        for (int frame = 0; frame < 40; frame++)
        {
            game.StageFocus.GoOnFollowing(0.02f);
            Play();
        }
        // Once the time is up the background rests at the origin, not at the -1 that wick would
        // have given.
        Assert.Equal(default, background.Position);
    }

    private Character Stand(string name, float x)
    {
        var character = Cast(name);
        character.GameObject.SetParent(stage.GameObject);
        character.SetPosition(new Vector2(x, 0));
        return character;
    }
}
