/*
 * Follows things that appear over time: a sliding panel, a growing object, a typed line and a
 * turning wheel. Each test starts the animation, lets enough frames pass and reads the place,
 * size, text or angle.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class ShowingTests : StageTest
{
    [Fact]
    public void APanelRisesFromBelowEvenWhileTheGameIsPaused()
    {
        // With the time scale at zero, the panel can only arrive if it goes by real time.
        World.Clock.TimeScale = 0;
        var panel = new GameObject("panel", new GameObject("screen").Add<Canvas>().GameObject);
        var place = panel.Add<Rectangle>();
        // The place is set before the animation is added, which takes it as the goal and moves the
        // panel 3000 down at once: 100 - 3000 = -2900.
        place.AnchoredPosition = new Vector2(5, 100);
        var show = panel.Add(
            new ShowAnimation { showAnimType = ShowAnimType.MOVE_FROM_BOTTOM, delayTime = 0.1f }
        );
        Assert.Equal(new Vector2(5, -2900), place.AnchoredPosition);
        Play(40);
        Assert.Equal(new Vector2(5, 100), place.AnchoredPosition);
        show.HideAnimation();
        Play(40);
        Assert.Equal(new Vector2(5, -2900), place.AnchoredPosition);
    }

    [Fact]
    public void AnObjectOfTheStageGrowsWheneverItIsShown()
    {
        var moon = new GameObject("moon");
        moon.Transform.LocalScale = new Vector2(2);
        moon.Add<ShowAnimationTranform>();
        // The second round shows that the size 2 was remembered, not read again from the object
        // while it was at zero.
        for (int time = 0; time < 2; time++)
        {
            Assert.Equal(Vector2.Zero, moon.Transform.LocalScale);
            Play(40);
            Assert.Equal(new Vector2(2), moon.Transform.LocalScale);
            moon.SetActive(false);
            moon.SetActive(true);
        }
        Play(10);
        // Switched off in the middle of growing, it must go back to zero and not grow on while
        // hidden.
        moon.SetActive(false);
        Play(40);
        Assert.Equal(Vector2.Zero, moon.Transform.LocalScale);
    }

    [Fact]
    public void ALineIsTypedOutStaysAWhileAndMakesRoomForTheNext()
    {
        var label = new GameObject("line", new GameObject("screen").Add<Canvas>().GameObject).Add(
            new Label()
        );
        var lyrics = label.GameObject.Add(
            new TextAnimation { textUI = label, timeDisplayBeforeHide = 1 }
        );
        lyrics.Play("twenty letters long.");
        Play(25);
        Assert.InRange(label.visibleLetters, 8, 12);
        Play(45);
        // The first line is still standing at 1.4 s, as it needs about 1 s of typing and 1 s of
        // rest; the new one replaces it at once.
        lyrics.Play("next");
        Play(40);
        Assert.Equal("next", label.Text);
        Play(30);
        Assert.Equal("", label.Text);
    }

    [Fact]
    public void TurnsAsTheClipSaysOrNotAtAll()
    {
        var wheel = new GameObject("wheel").Add<StageObjectAnimation>();
        // A count that is no number and an angle of only two parts are both ignored without an
        // exception.
        wheel.RotateObject("0,0,90:0.1:x");
        wheel.RotateObject("0,0:0.1:1");
        Play(10);
        Assert.Equal(0, wheel.Transform.Rotation);
        wheel.RotateObject("0,0,90:0.1:1");
        Play(10);
        Assert.Equal(90, wheel.Transform.Rotation, 0.01f);
        // This turn is added to the 90 reached before: 90 - 30 = 60.
        wheel.RotateObjectByValue("0,0,-30:0.1:1");
        Play(10);
        Assert.Equal(60, wheel.Transform.Rotation, 0.01f);
    }
}
