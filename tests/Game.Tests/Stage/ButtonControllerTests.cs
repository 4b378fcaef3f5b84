/*
 * Checks buttons that blink before they act, and hints that disappear once they were tapped. Add
 * builds a button with a child named sign, which is what blinks, and a controller that notes the
 * button's name when it acts.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class ButtonControllerTests : GameTest
{
    private readonly List<string> acted = [];

    [Fact]
    public void OnlyOneButtonBlinksAtATimeAndThenActs()
    {
        var first = Add("first", isBlinking: true);
        var second = Add("second", isBlinking: true);
        Add("plain", isBlinking: false).Press();
        Play();
        first.Press();
        // This press comes while the first button blinks and is dropped, not queued: after the
        // blinking, "first" alone has been added. A later press of the same button works.
        second.Press();
        var sign = first.GameObject.Children[0];
        Play(2);
        Assert.False(sign.IsActive);
        Play(5);
        Assert.True(sign.IsActive);
        Assert.Equal(["plain"], acted);
        Play(40);
        Assert.Equal(["plain", "first"], acted);
        second.Press();
        Play(45);
        Assert.Equal("second", acted[^1]);
    }

    [Fact]
    public void AHintIsGoneForGoodOnceItWasTapped()
    {
        var hint = new GameObject("hint").Add<OneTimeClick>();
        Play();
        Assert.True(hint.GameObject.IsActive);
        hint.Click();
        // A new object stands for the next visit, so the tap must be remembered outside the hint
        // itself. ResetClick works even on a hint that is already hidden.
        var next = new GameObject("hint").Add<OneTimeClick>();
        Play();
        Assert.False(next.GameObject.IsActive);
        next.ResetClick();
        var last = new GameObject("hint").Add<OneTimeClick>();
        Play();
        Assert.True(last.GameObject.IsActive);
    }

    private Button Add(string name, bool isBlinking)
    {
        var button = new GameObject(name).Add<Button>();
        _ = new GameObject("sign", button.GameObject);
        var controller = new ButtonController { isBlinking = isBlinking };
        controller.onClickEvent.Add(() => acted.Add(name));
        button.GameObject.Add(controller);
        Play();
        return button;
    }
}
