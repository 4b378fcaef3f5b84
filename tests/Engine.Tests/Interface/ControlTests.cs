/*
 * Checks single controls (slider, toggle, button look, joystick, drop-down and text field) by
 * acting on them as a player would and reading their state afterwards. Touches go through the
 * shared desk, while Type sends text and Press sends chords of keys, each followed by a frame.
 * Most tests are one sequence in which later steps build on the value, caret or focus left by
 * earlier ones, so steps cannot be reordered freely.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

public class ControlTests : IDisposable
{
    private readonly Desk desk = new();

    public void Dispose() => desk.Dispose();

    [Fact]
    public void TellsOfChangesByCodeUnlessAskedForSilence()
    {
        var heard = new List<float>();
        var slider = desk.Add(new Slider { most = 10, step = 1 }, 0, 0, 100, 20);
        slider.Changed.Add(heard.Add);

        // With a step of 1, 3.2 becomes 3 and is told. 2.9 also becomes 3, which is no change and
        // stays unheard, as does the silent 5. 99 is held to the most, 10, and told.
        slider.Value = 3.2f;
        slider.Value = 2.9f;
        slider.SetSilently(5);
        slider.Value = 99;

        Assert.Equal([3, 10], heard);
    }

    [Fact]
    public void CopiesTheValueAndTheLookWithoutTelling()
    {
        var mark = new GameObject("mark", desk.Canvas);
        var toggle = desk.Add(new Toggle { mark = mark }, 0, 0, 100, 20);
        // The mark has to be a child of the toggle so that copying the toggle copies it too. The
        // last assertion relies on the copy having a mark of its own.
        mark.SetParent(toggle.GameObject);
        int changes = 0;
        toggle.Changed.Bind(_ => changes++);
        toggle.SetSilently(true);

        var copy = toggle.GameObject.Copy(desk.Canvas).Get<Toggle>()!;
        Assert.True(copy.Value);
        Assert.Equal(0, changes);

        // Changes only the copy, yet the counter reaches 1: the copy has kept the handler bound to
        // the toggle.
        copy.Value = false;
        Assert.Equal((1, true, false), (changes, mark.IsActive, copy.mark!.IsActive));
    }

    [Fact]
    public void ShowsItsStateInPicturesAndTextsAndGoesBack()
    {
        var button = desk.Add(new Button(), 0, 0, 100, 100);
        var face = desk.Add(new Image(), 0, 0, 100, 100, button.GameObject);
        face.GameObject.Add(new StateLook { pressed = new() { color = new(1, 0, 0) } });

        desk.Put(50, 50);
        Assert.Equal(new(1, 0, 0), face.color);
        desk.Lift();
        // Changed between two presses, so the look must return to the colour the image had before
        // the latest press, not to the one it had at first.
        face.color = new(0, 1, 0);
        desk.Tap(50, 50);

        Assert.Equal(new(0, 1, 0), face.color);
    }

    [Fact]
    public void PushesAStickNoFurtherThanItsEdge()
    {
        var stick = desk.Add(new Joystick(), 100, 100, 200, 200);

        desk.Put(200, 200);
        desk.Drag(50, 0);
        Assert.Equal(new Vector2(0.5f, 0), stick.Value);
        // Takes the finger from (250, 200) to (1200, 1200), which is 1000 off the centre on both
        // axes where the edge is 100 away. The value keeps a length of 1.
        desk.Drag(950, 1000);
        Assert.Equal(1, stick.Value.Length(), 4);
        desk.Lift();

        Assert.Equal(Vector2.Zero, stick.Value);
    }

    [Fact]
    public void OpensAListOverEverythingAndTakesTheChosenText()
    {
        var page = desk.Add(new ScrollArea(), 0, 0, 400, 100);
        var choice = desk.Add(new DropDown(), 0, 0, 200, 50, page.content!.GameObject);
        // Hangs below the drop-down and so outside the page, which is 100 high. List and item are
        // switched off, as they serve as patterns until the list opens.
        var list = desk.Add(new Column(), 0, -150, 200, 150, choice.GameObject);
        var item = desk.Add(new Button(), 0, 0, 200, 50, list.GameObject);
        item.GameObject.SetActive(false);
        list.GameObject.SetActive(false);
        (choice.list, choice.item) = (list.Transform.Rectangle, item);
        choice.SetOptions(["Easy", "Normal", "Hard"]);
        var covered = desk.Add(new Button(), 0, 0, 1000, 1000);
        // Puts the large button behind everything else, where a press reaches it if the open list
        // lets one through.
        covered.GameObject.SiblingIndex = 0;
        covered.Clicked.Add(() => Assert.Fail("The open list lets presses through"));

        choice.Open();
        // Three texts of 50 fill the height of 150, so the middle of the list lies on the second
        // one, index 1.
        var second = list.Transform.Rectangle!.WorldBounds.Center;
        desk.Tap(second.X, second.Y);
        Assert.Equal((1, false), (choice.Value, choice.IsOpen));

        choice.Open();
        desk.Tap(900, 900);
        Assert.Equal((1, false), (choice.Value, choice.IsOpen));
        // Closing must leave the list a child of the drop-down again, or it could not be opened or
        // copied along with it.
        Assert.Same(choice.GameObject, list.GameObject.Parent);

        choice.Open();
        Press(Key.Escape);
        Assert.Equal((1, false), (choice.Value, choice.IsOpen));
    }

    [Fact]
    public void TypesSelectsAndErases()
    {
        var label = desk.Add(new Label(), 0, 0, 300, 50);
        var field = desk.Add(new TextField { label = label, mostLetters = 8 }, 0, 0, 300, 50);
        var ended = new List<string>();
        field.Ended.Add(ended.Add);
        // Without focus typed text is dropped.
        Type("lost");
        Assert.Equal("", field.Value);

        desk.Tap(100, 25);
        Type("Wick");
        Press(Key.LeftArrow);
        Type("é");
        Assert.Equal("Wicék", field.Value);
        Assert.Equal("Wicék", label.Text);

        Press(Key.LeftControl, Key.A);
        Press(Key.LeftControl, Key.X);
        Assert.Equal("", field.Value);
        // Pastes "Wicék" back. Shift with the left arrow then selects the "k" and Backspace erases
        // it, which leaves four letters and room for four of the eight digits.
        Press(Key.LeftControl, Key.V);
        Press(Key.LeftShift, Key.LeftArrow);
        Press(Key.Backspace);
        Type("12345678");
        Assert.Equal("Wicé1234", field.Value);

        desk.Tap(900, 900);
        Assert.Equal(["Wicé1234"], ended);
        Assert.False(field.IsFocused);
    }

    [Fact]
    public void WritesSeveralLines()
    {
        var label = desk.Add(new Label { FontSize = 20, Align = new(0, 1) }, 0, 0, 300, 100);
        var field = desk.Add(new TextField { label = label, hasLines = true }, 0, 0, 300, 100);
        desk.Tap(5, 95);
        Type("one");
        Press(Key.Return);
        Type("two");

        // Up goes from the end of "two" to the end of "one", where "!" is added. Down returns to
        // the end of "two", and one step left puts "?" before the "o".
        Press(Key.UpArrow);
        Type("!");
        Press(Key.DownArrow);
        Press(Key.LeftArrow);
        Type("?");
        Assert.Equal("one!\ntw?o", field.Value);

        // Below the last line, far to the right.
        desk.Tap(290, 5);
        Type(".");
        Assert.Equal("one!\ntw?o.", field.Value);
        Assert.True(field.IsFocused);
    }

    private void Type(string text)
    {
        desk.World.Input.Text.Type(text);
        desk.Run();
    }

    /// <summary>
    /// Holds all keys down in the same frame and releases them in the next, so a modifier given
    /// first works on the key after it.
    /// </summary>
    private void Press(params Key[] keys)
    {
        var keyboard = desk.World.Input.Keys;
        foreach (var key in keys)
            keyboard.Report(key, true, 0);
        desk.Run();
        foreach (var key in keys)
            keyboard.Report(key, false, 0);
        desk.Run();
    }
}
