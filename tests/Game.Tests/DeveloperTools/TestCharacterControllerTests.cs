/*
 * Checks that number keys choose a mode in the character test tool and that arrows then play the
 * poses of that mode. The pose is read from the singer's animator, once with the arrow down and
 * once after it is let go.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Tests.Stage;

namespace Lanternfall.Game.Tests.DeveloperTools;

public sealed class TestCharacterControllerTests : StageTest
{
    [Theory]
    [InlineData(Key.Alpha0, Key.UpArrow, "hold", "sing")]
    [InlineData(Key.Alpha1, Key.LeftArrow, "sing", "sing")]
    [InlineData(Key.Alpha2, Key.LeftArrow, "miss", "miss")]
    public void ArrowsPlayThePosesOfTheMode(Key mode, Key arrow, string pressed, string released)
    {
        // The singer is on the stage before the tool is added and played.
        var singer = Cast("singer");
        new GameObject("test").Add<TestCharacterController>();
        Play();
        Press(mode, isDown: true);
        Press(arrow, isDown: true);
        Assert.Equal(pressed, singer.animator!.StateName);
        Press(arrow, isDown: false);
        // Only the first mode changes on release, from "hold" to "sing"; the other two keep their
        // pose.
        Assert.Equal(released, singer.animator.StateName);
    }

    /// <summary>
    /// Plays after each report, so the tool sees the mode key before the arrow, and the press
    /// before the release.
    /// </summary>
    private void Press(Key key, bool isDown)
    {
        World.Input.Keys.Report(key, isDown);
        Play();
    }
}
