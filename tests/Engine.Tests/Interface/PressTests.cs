/*
 * Checks which control a finger or the mouse reaches, and when a press becomes a click. The
 * constructor puts one button from (100, 100) to (300, 200) on a desk and counts its clicks; most
 * tests then lay something over it, or change it, and press at (150, 150). Presses of the world
 * tells what is hovered and whether a touch is held, and the button tells its visual state. Scroll
 * areas and sliders are added where a drag or the wheel has to choose between them.
 */
using Lanternfall.Engine.Interface;

namespace Lanternfall.Engine.Tests.Interface;

public class PressTests : IDisposable
{
    private readonly Desk desk = new();
    private readonly Button button;
    private int clicks;

    public PressTests()
    {
        button = desk.Add(new Button(), 100, 100, 200, 100);
        button.Clicked.Add(() => clicks++);
    }

    public void Dispose() => desk.Dispose();

    [Fact]
    public void AnswersInTheFrameOfThePressAndClicksOnRelease()
    {
        desk.Put(150, 150);
        // The state is read straight after Put, without another frame, because the button has to
        // answer at once.
        Assert.Equal(ControlState.Pressed, button.VisualState);
        Assert.Equal(0, clicks);

        desk.Lift();
        Assert.Equal(ControlState.Normal, button.VisualState);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void ShowsTheMouseWhatAClickWouldReach()
    {
        desk.World.Input.Mouse.Hover(new(150, 150));
        desk.Run();
        Assert.Equal(
            (button, ControlState.Hovered),
            (desk.World.Presses.Hovered, button.VisualState)
        );

        desk.World.Input.Mouse.Rest();
        desk.Run();
        Assert.Null(desk.World.Presses.Hovered);
        desk.World.Input.Mouse.Hover(new(150, 150));
        desk.Run();
        Assert.Equal(button, desk.World.Presses.Hovered);

        button.GameObject.SetActive(false);
        // No frame is run in between: a button that is switched off stops being the hovered one
        // immediately.
        Assert.Null(desk.World.Presses.Hovered);
        button.GameObject.SetActive(true);
        button.IsUsable = false;
        desk.World.Input.Mouse.Hover(new(160, 150));
        desk.Run();
        Assert.Null(desk.World.Presses.Hovered);

        button.IsUsable = true;
        desk.Add(new Button(), 0, 0, 1000, 1000);
        // The pointer is right of the small button, which ends at 300, but within the large one
        // that was just added, and still nothing may count as hovered.
        desk.World.Input.Mouse.Hover(new(950, 150));
        desk.Run();
        Assert.Null(desk.World.Presses.Hovered);
    }

    [Fact]
    public void LeavesAloneWhatTheFirstOfTwoQuickClicksHasOpened()
    {
        int bought = 0;
        var question = desk.Add(new Button(), 0, 0, 1000, 1000);
        question.GameObject.SetActive(false);
        question.Clicked.Add(() => bought++);
        button.Clicked.Add(() => question.GameObject.SetActive(true));

        desk.Tap(150, 150);
        // The second tap lands where the question has just appeared. It must reach neither the
        // question nor the button below, so both counts stay as they were until 30 frames have
        // passed.
        desk.Tap(150, 150);
        Assert.Equal((1, 0), (clicks, bought));
        desk.Run(30);
        desk.Tap(150, 150);
        Assert.Equal((1, 1), (clicks, bought));
    }

    [Fact]
    public void LeavesAloneWhatTheFirstOfTwoQuickClicksHasUncovered()
    {
        var dialog = desk.Add(new Button(), 0, 0, 1000, 1000);
        dialog.Clicked.Add(() => dialog.GameObject.SetActive(false));

        desk.Tap(150, 150);
        // The dialog is gone by now and the button lies open under the finger, but this tap still
        // belongs to the double click that closed the dialog.
        desk.Tap(150, 150);
        Assert.Equal(0, clicks);
        desk.Run(30);
        desk.Tap(150, 150);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void TakesAClickBesideTheSceneForOneBesideTheDialog()
    {
        int closed = 0;
        desk.World.Input.Mouse.ClickBeside();
        desk.Run();
        Assert.Equal(0, clicks);

        // Now a button covers the whole desk behind a smaller one, as around a dialog, and a click
        // beside the scene counts as a click on it. Before, with just the small button there, the
        // same click did nothing.
        var outside = desk.Add(new Button(), 0, 0, 1000, 1000);
        outside.Clicked.Add(() => closed++);
        desk.Add(new Button(), 400, 400, 200, 200);
        desk.World.Input.Mouse.ClickBeside();
        desk.Run();
        desk.Run();
        Assert.Equal((0, 1), (clicks, closed));
    }

    /// <summary>
    /// Each row names a situation for Arrange, the clicks the button should get, and whether
    /// anything holds the finger. The two differ for a disabled button: it gives no click but still
    /// holds the finger, whereas one that is switched off or clipped away lets it go through.
    /// </summary>
    [Theory]
    [InlineData("marked picture above", 0, true)]
    [InlineData("plain picture above", 1, true)]
    [InlineData("marked picture that has shrunk to nothing", 1, true)]
    [InlineData("marked picture on a lower canvas", 1, true)]
    [InlineData("marked picture that lets presses through", 1, true)]
    [InlineData("disabled", 0, true)]
    [InlineData("in a group out of use", 0, true)]
    [InlineData("switched off", 0, false)]
    [InlineData("clipped away", 0, false)]
    public void ReachesWhatLiesUppermost(string situation, int expectedClicks, bool isHeld)
    {
        Arrange(situation);

        desk.Put(150, 150);
        // Asked before Lift, while the finger is still among the touches.
        bool wasHeld = desk.World.Presses.Holds(desk.World.Input.Touches[0]);
        desk.Lift();

        Assert.Equal(expectedClicks, clicks);
        Assert.Equal(isHeld, wasHeld);
    }

    [Fact]
    public void LetsGoOfAFingerThatSlidOffAndNeverTakesOneThatSlidOn()
    {
        desk.Put(150, 150);
        // This ends at y 450, well above the button's edge at 200. The finger remains held
        // although the button looks normal again, and lifting it there is no click.
        desk.Drag(0, 300);
        Assert.Equal(ControlState.Normal, button.VisualState);
        Assert.True(desk.World.Presses.Holds(desk.World.Input.Touches[0]));
        desk.Lift();

        desk.Put(150, 500);
        // From 500 down to 150 the finger arrives on the button, but a press belongs to what lay
        // under it when it began.
        desk.Drag(0, -350);
        Assert.False(desk.World.Presses.Holds(desk.World.Input.Touches[0]));
        desk.Lift();

        Assert.Equal(0, clicks);
    }

    [Fact]
    public void GivesADragToTheScrollAreaThatScrollsThatWay()
    {
        var page = desk.Add(new ScrollArea(), 0, 0, 1000, 500);
        page.content!.Height = 2000;
        // The page shows the upper 500 of 2000 units, so what lies at 1700 in the content appears
        // at 200 on the desk, and (500, 250) is the middle of the slider.
        var slider = desk.Add(new Slider(), 100, 1700, 800, 100, page.content!.GameObject);

        desk.Put(500, 250);
        desk.Drag(100, 0);
        // The finger is at 600 now, and 500 of the slider's 800 units are 0.625.
        Assert.Equal(0.625f, slider.Value, 2);
        Assert.Equal(0, page.Position.Y);
        desk.Lift();

        desk.Put(500, 250);
        desk.Drag(0, 100);
        Assert.False(slider.IsPressed);
        Assert.InRange(page.Position.Y, 50, 110);
        // The value is the one from the first drag: touching the slider at 500, which would stand
        // for 0.5, has not moved it.
        Assert.Equal(0.625f, slider.Value, 2);
    }

    /// <summary>
    /// A tap on a list that moves fast stops it and must not press the row; once the list is nearly
    /// at rest the tap counts. In the last row the wheel turns upwards while the list is already at
    /// its top, so nothing moves and the tap counts after two frames.
    /// </summary>
    [Theory]
    [InlineData("in full flight", -3, 2, 0)]
    [InlineData("all but at rest", -3, 11, 1)]
    [InlineData("turned further than it goes", 3, 2, 1)]
    public void StopsWhatTheWheelTurnsOnlyWhileItIsFast(
        string list,
        int notches,
        int frames,
        int expectedPresses
    )
    {
        int pressed = 0;
        var page = desk.Add(new ScrollArea(), 0, 0, 1000, 500);
        page.content!.Height = 2000;
        var row = desk.Add(new Button(), 0, 0, 1000, 2000, page.content.GameObject);
        row.Clicked.Add(() => pressed++);

        desk.World.Input.Mouse.Hover(new(500, 250));
        desk.World.Input.Mouse.Turn(new(0, notches));
        desk.Run(frames);
        desk.Tap(500, 250);

        // The name of the case is passed on as the message, since the numbers alone would not tell
        // which one failed.
        Assert.True(expectedPresses == pressed, list);
    }

    /// <summary>A list need not be as wide as what lies around it.</summary>
    [Fact]
    public void TheWheelTurnsTheListInTheMiddleFromBesideIt()
    {
        desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        var page = desk.Add(new ScrollArea(), 300, 0, 400, 1000);
        page.content!.Height = 2000;
        desk.World.Input.Mouse.Hover(new(100, 500));
        desk.World.Input.Mouse.Turn(new(0, -3));
        desk.Run(20);
        Assert.NotEqual(0, page.Position.Y);
    }

    /// <summary>
    /// Each picture covers (150, 150), where the test presses. A name without a case here would
    /// change nothing, and the press would simply reach the button.
    /// </summary>
    private void Arrange(string situation)
    {
        switch (situation)
        {
            case "marked picture above":
                desk.Add(new Image { holdsPresses = true }, 0, 0, 500, 500);
                break;
            case "plain picture above":
                desk.Add(new Image(), 0, 0, 500, 500);
                break;
            case "marked picture that has shrunk to nothing":
                desk.Add(new Image { holdsPresses = true }, 0, 0, 500, 500).Transform.LocalScale =
                    default;
                break;
            case "marked picture on a lower canvas":
                var lower = desk.Add(new Image { holdsPresses = true }, 0, 0, 500, 500);
                lower.GameObject.Add(new Canvas { sortingOrder = -1 });
                break;
            case "marked picture that lets presses through":
                var ghost = desk.Add(new Image { holdsPresses = true }, 0, 0, 500, 500);
                ghost.GameObject.Add(new AlphaGroup { holdsPresses = false });
                break;
            case "disabled":
                button.IsUsable = false;
                break;
            case "in a group out of use":
                desk.Canvas.Add(new AlphaGroup { IsUsable = false });
                break;
            case "switched off":
                button.GameObject.SetActive(false);
                break;
            case "clipped away":
                // The button keeps its place on the screen when its parent changes, so it stays
                // between 100 and 200 while the clip area begins at 500.
                button.GameObject.SetParent(desk.Add(new ClipArea(), 0, 500, 500, 500).GameObject);
                break;
        }
    }
}
