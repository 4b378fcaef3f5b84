/*
 * Drives buttons on a simulated canvas by reported key presses and checks which of them are
 * clicked. Add and AddMain create buttons whose handlers append their names to one shared list, so
 * an assertion sees the whole history of clicks in order. Type reports a key down, runs a frame,
 * reports it up and runs another. Presses carry a time, so tests that need two separate presses
 * let thirty frames, half a second, go by between them.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Engine.Tests.Interface;

public class ButtonKeyTests : IDisposable
{
    private readonly Desk desk = new();
    private readonly List<string> pressed = [];

    public void Dispose() => desk.Dispose();

    [Fact]
    public void TheBackKeyGoesBackOneStepAtATime()
    {
        Add("back", 10, 900, 90, 90);
        var veil = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        // Reaches from -500 to 1500 on both axes, so its middle at (500, 500) lies under the image
        // added next (300 to 700). The back key must still find it by the part that stays
        // uncovered.
        var beside = Add("beside the question", -500, -500, 2000, 2000);
        desk.Add(new Image { holdsPresses = true }, 300, 300, 400, 400);
        beside.Clicked.Add(() =>
        {
            veil.GameObject.SetActive(false);
            beside.GameObject.SetActive(false);
        });

        desk.World.Input.Keys.Report(Key.A, isDown: true, 0);
        desk.Run();
        Assert.Empty(pressed);
        Escape();
        Assert.Equal(["beside the question"], pressed);
        // Comes two frames after the first Escape and is still obeyed, because "back" does not set
        // needsOwnPress.
        Escape();
        Assert.Equal(["beside the question", "back"], pressed);
    }

    [Fact]
    public void TheBackKeyFirstEndsTyping()
    {
        Add("back", 10, 900, 90, 90);
        desk.Add(new TextField(), 100, 100, 300, 50).Focus();
        Escape();
        Assert.Empty(pressed);
        Escape();
        Assert.Equal(["back"], pressed);
    }

    [Fact]
    public void EnterPressesTheLargestMainButtonInReach()
    {
        AddMain("small", 10, 10, 100, 50);
        AddMain("large", 200, 10, 400, 80);
        // With 500 × 90 = 45000 this is larger than "large" (400 × 80 = 32000), so being unusable
        // is what rules it out.
        AddMain("out of use", 200, 500, 500, 90).IsUsable = false;
        Type(Key.Return);
        desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        Type(Key.Space);
        // Added after the veil and so lying over it, which puts it in reach while "large" stays
        // covered.
        AddMain("on top", 300, 300, 100, 50);
        desk.Run(30);
        Type(Key.Space);
        Assert.Equal(["large", "on top"], pressed);
    }

    /// <summary>He would pass by a screen that he has not seen, or pay once more for what it has given.</summary>
    [Fact]
    public void WhoPressesEnterTwiceByMistakePressesNoOtherButton()
    {
        AddMain("draw", 100, 100, 300, 80);
        var prize = AddMain("take the prize", 100, 100, 400, 80);
        prize.Clicked.Add(() => prize.GameObject.SetActive(false));
        Type(Key.Return);
        // Arrives two frames after the first Return. "draw" is uncovered by then, but must not
        // receive it.
        Type(Key.Return);
        Assert.Equal(["take the prize"], pressed);
        desk.Run(30);
        Type(Key.Return);
        // Follows just as quickly, yet counts: a quick second press is held back from another
        // button, not from the one pressed before.
        Type(Key.Return);
        Assert.Equal(["take the prize", "draw", "draw"], pressed);
    }

    /// <summary>The first press opens a screen, which may hold up the frame until long after the second one.</summary>
    [Fact]
    public void ADoubleEnterIsOneHoweverLongTheFirstTakes()
    {
        var open = AddMain("open the shop", 100, 100, 300, 80);
        open.Clicked.Add(() => AddMain("buy", 100, 100, 400, 80));
        double now = desk.World.Clock.RealTime;
        Type(Key.Return, now);
        // One frame of half a second moves the clock far past the second press, which is stamped
        // 0.1 after the first. The two must be compared by their own times, not by when the frames
        // run.
        desk.World.RunFrame(0.5);
        Type(Key.Return, now + 0.1);
        Assert.Equal(["open the shop"], pressed);
        Type(Key.Return, now + 0.6);
        Assert.Equal(["open the shop", "buy"], pressed);
    }

    [Fact]
    public void ADoubleBackKeyDoesNotLeaveWhatWasOnlyUncovered()
    {
        // With needsOwnPress an Escape right after the one that closed the dialog is ignored; half
        // a second later it works.
        Add("leave", 10, 900, 90, 90).Get<ButtonKey>()!.needsOwnPress = true;
        var dialog = Add("close", 0, 0, 1000, 1000);
        dialog.Clicked.Add(() => dialog.GameObject.SetActive(false));
        Escape();
        Escape();
        Assert.Equal(["close"], pressed);
        desk.Run(30);
        Escape();
        Assert.Equal(["close", "leave"], pressed);
    }

    private Button AddMain(string name, float x, float y, float width, float height)
    {
        var button = desk.Add(new Button(), x, y, width, height);
        button.GameObject.Add<MainButton>();
        button.Clicked.Add(() => pressed.Add(name));
        return button;
    }

    private Button Add(string name, float x, float y, float width, float height)
    {
        var button = desk.Add(new Button(), x, y, width, height);
        button.GameObject.Add(new ButtonKey { key = Key.Escape });
        button.Clicked.Add(() => pressed.Add(name));
        return button;
    }

    private void Escape() => Type(Key.Escape);

    private void Type(Key key) => Type(key, desk.World.Clock.RealTime);

    private void Type(Key key, double time)
    {
        desk.World.Input.Keys.Report(key, isDown: true, time);
        desk.Run();
        desk.World.Input.Keys.Report(key, isDown: false, 0);
        desk.Run();
    }
}
