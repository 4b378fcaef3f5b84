/*
 * Checks how arrow keys, Return and Escape move a cursor among buttons, lists and text fields, and
 * when that cursor shows nothing. Tests lay out rectangles by number, with y growing upwards, send
 * a line of key names through Type and compare the name of the chosen object. Objects added later
 * lie over earlier ones, so tests that open a dialog over a later button first move that button
 * back with SiblingIndex. Chosen is read without running a frame, so a change to a screen must
 * show in it at once.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

public class KeyCursorTests : IDisposable
{
    private readonly Desk desk = new();
    private readonly List<string> pressed = [];

    public void Dispose() => desk.Dispose();

    private string Chosen => desk.World.Presses.Cursor.Chosen?.GameObject.Name ?? "nothing";

    /// <summary>A heading, and below it two rows with a small button at the end of each.</summary>
    [Theory]
    [InlineData("Left", "main")]
    [InlineData("Up", "back")]
    [InlineData("Down", "row")]
    [InlineData("Down Up", "main")]
    [InlineData("Right", "more")]
    [InlineData("Right Down", "more of row")]
    [InlineData("Right Down Left", "row")]
    public void ArrowsLeadToWhatLiesThatWay(string keys, string expected)
    {
        Add("back", 10, 900, 80, 80);
        // The way starts from the main button: the first Down already leads on to "row", while
        // Left, where nothing lies, just shows "main" itself.
        Add("main", 100, 600, 800, 100).GameObject.Add<MainButton>();
        Add("more", 800, 620, 60, 60);
        Add("row", 100, 480, 800, 100);
        Add("more of row", 800, 500, 60, 60);
        Type(keys);
        Assert.Equal(expected, Chosen);
        // Return presses what is shown and nothing besides, so the list holds one name.
        Type("Return");
        Assert.Equal([expected], pressed);
    }

    [Theory]
    [InlineData(80)]
    [InlineData(110)]
    public void TheWayDownLeavesARowThatHangsUnevenly(float width)
    {
        // At a width of 80 the lanterns stand 20 apart; at 110 they overlap from 200 to 210. The
        // second hangs 10 lower in both cases. They must count as one row, so that the second Down
        // leaves both behind.
        Add("lantern", 100, 600, width, 100);
        Add("lower lantern", 200, 590, width, 100);
        Add("below", 400, 100, 200, 100);
        Type("Down Down");
        Assert.Equal("below", Chosen);
        Type("Up Left");
        Assert.Equal("lantern", Chosen);
    }

    /// <summary>As on a card that is turned by an arrow at each side, with buttons at its foot.</summary>
    [Fact]
    public void TheWaySidewaysStaysInItsRowThoughOthersAreNearer()
    {
        Add("turn back", 0, 500, 50, 50).GameObject.Add<MainButton>();
        Add("turn on", 900, 500, 50, 50);
        // Begins 50 to the right of "turn back", while "turn on" is 850 away. It lies a row lower,
        // though, so Right passes it by.
        Add("foot", 100, 400, 50, 50);
        Type("Right");
        Assert.Equal("turn on", Chosen);
    }

    /// <summary>As on a card with buttons at its foot and one in its upper corner, under a row of others.</summary>
    [Fact]
    public void TheWayUpLeavesOutNothingInBetween()
    {
        Add("over the card", 400, 900, 100, 50);
        // Begins 100 to the right of where "foot" ends, whereas "over the card" stands in the same
        // column as "foot" (400 to 500). Up must still stop here first, because this one is lower.
        Add("corner", 600, 700, 100, 50);
        Add("far aside", 900, 300, 50, 50);
        Add("foot", 400, 100, 100, 50);
        Add("back", 0, 0, 50, 50).GameObject.Add<MainButton>();
        Type("Down Right Up");
        Assert.Equal("corner", Chosen);
        Type("Up");
        Assert.Equal("over the card", Chosen);
    }

    /// <summary>The row that was chosen may be another one by then.</summary>
    [Fact]
    public void TheWheelLeavesNothingChosen()
    {
        var page = desk.Add(new ScrollArea(), 0, 0, 1000, 500);
        page.content!.Height = 2000;
        // Lies 200 to 300 below the top of the content and is therefore in view, as the area shows
        // the upper 500 of 2000.
        desk.Add(new Button(), 0, 1700, 1000, 100, page.content.GameObject).GameObject.Name = "row";
        Type("Down");
        Assert.Equal("row", Chosen);
        // The mouse has to be over the area before the wheel turns, so that the turn has something
        // to scroll.
        desk.World.Input.Mouse.Hover(new(500, 250));
        desk.World.Input.Mouse.Turn(new(0, -1));
        desk.Run(2);
        Assert.Equal("nothing", Chosen);
    }

    /// <summary>As from the first of two fields below a column of switches.</summary>
    [Fact]
    public void TheWayIntoAColumnBeginsAtItsNearerEnd()
    {
        Add("field", 305, 100, 70, 38).GameObject.Add<MainButton>();
        Add("last switch", 415, 155, 60, 27);
        Add("switch", 415, 204, 60, 27);
        // Shares the field's column (339 to 375) but begins 109 above it. "last switch" stands 40
        // to the side with a gap of 17, and that one is chosen.
        Add("button", 339, 247, 136, 38);
        Type("Down Up");
        Assert.Equal("last switch", Chosen);
    }

    [Fact]
    public void TheWayBeginsAtWhatHasNoKeyOfItsOwn()
    {
        // Having a key of its own, "close" is not where the way begins, though it lies higher. The
        // first Return shows "answer" and the second presses it.
        Add("close", 800, 800, 80, 80).GameObject.Add(new ButtonKey { key = Key.Escape });
        Add("answer", 100, 100, 200, 100);
        Type("Return Return");
        Assert.Equal(["answer"], pressed);
    }

    [Fact]
    public void APictureAroundItsOwnButtonIsPassedBy()
    {
        Add("above", 100, 600, 800, 100);
        var picture = Add("picture", 100, 200, 800, 300);
        // Leaves the picture to fingers, so that neither the way down nor the steps right and left
        // stop at it instead of at the button it carries.
        picture.IsForFingers = true;
        Add("button on it", 120, 220, 200, 80, picture.GameObject);
        Type("Down Down Right Left");
        Assert.Equal("button on it", Chosen);
    }

    [Fact]
    public void AListGoesOnUnderItsEdge()
    {
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.SizeOffset = new(0, 1000);
        // The content is 1000 high and the area 300, so rows 0 to 2 are in view at first. Five
        // presses down must bring rows 3 and 4 up from under the edge.
        for (int i = 0; i < 10; i++)
            Add($"row {i}", 0, 900 - 100 * i, 1000, 100, list.content.GameObject);
        Add("above", 0, 400, 1000, 50);
        Type("Down Down Down Down Down");
        Assert.Equal("row 4", Chosen);
        // Four of these lead back through the rows to "row 0", and the fifth leaves the list.
        Type("Up Up Up Up Up");
        Assert.Equal("above", Chosen);
    }

    /// <summary>As from the tabs over a list of songs, each with a heart on it.</summary>
    [Fact]
    public void AListBeginsWithARowThoughASmallButtonOnItIsNearer()
    {
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.SizeOffset = new(0, 300);
        var row = Add("row", 0, 200, 1000, 100, list.content.GameObject);
        // Stands right under the tab, from 800 to 860, while the middle of its row is at 500. Down
        // takes the row all the same, and Right then leads to the heart on it.
        Add("heart", 800, 20, 60, 60, row.GameObject);
        Add("tab", 800, 400, 60, 50).GameObject.Add<MainButton>();
        Type("Down");
        Assert.Equal("row", Chosen);
        Type("Right");
        Assert.Equal("heart", Chosen);
    }

    [Fact]
    public void TheWaySidewaysPassesByARowThatGoesOnUnderTheButtons()
    {
        var list = desk.Add(new ScrollArea(), 0, 50, 1000, 300);
        list.content!.SizeOffset = new(0, 300);
        // Shows from 50 to 150 on the canvas and so shares the heights 50 to 80 with the buttons.
        // Right must go past it to "again".
        Add("row", 0, 0, 1000, 100, list.content.GameObject);
        Add("home", 300, 0, 80, 80).GameObject.Add<MainButton>();
        Add("again", 620, 0, 80, 80);
        Type("Down Right");
        Assert.Equal("again", Chosen);
        Type("Left");
        Assert.Equal("home", Chosen);
    }

    /// <summary>As a way back over a list that begins with a button at the far side.</summary>
    [Fact]
    public void AListIsOnlyLeftWhereItEnds()
    {
        Add("above", 0, 400, 100, 50);
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.SizeOffset = new(0, 1000);
        Add("aside", 900, 920, 100, 50, list.content.GameObject);
        // Lies straight below "above", but "aside" is higher up in the list. Up has to visit
        // "aside" first, however far to the side it is.
        Add("first", 0, 800, 100, 50, list.content.GameObject);
        Type("Down Down Up");
        Assert.Equal("aside", Chosen);
        Type("Up");
        Assert.Equal("above", Chosen);
    }

    [Fact]
    public void AListShowsAllOfTheCardWhoseButtonIsChosen()
    {
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.SizeOffset = new(0, 1000);
        for (int i = 0; i < 5; i++)
        {
            var card = desk.Add(new Image(), 0, 800 - 200 * i, 1000, 200, list.content.GameObject);
            Add($"button {i}", 0, 60, 300, 50, card.GameObject);
        }
        Type("Down Down");
        // At first the content shows from 700 to 1000. "button 1" begins at 660 and would need a
        // scroll of 40, but its card begins at 600, which makes it 100.
        Assert.Equal(100, list.Position.Y);
        Type("Down Up Up");
        Assert.Equal(("button 0", 0), (Chosen, list.Position.Y));
    }

    /// <summary>As where a button lies over the foot of a list, which keeps that free.</summary>
    [Fact]
    public void AListShowsWhatIsChosenClearOfItsPadding()
    {
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.FitHeight = true;
        // The column lays out the rows itself, so their zero positions do not matter. Three rows
        // of 100 would fit the 300 without scrolling; the 100 kept free at the foot makes the list
        // move by 100 for "row 2".
        list.content.GameObject.Add(new Column { Padding = new(0, 100, 0, 0) });
        for (int i = 0; i < 5; i++)
            Add($"row {i}", 0, 0, 1000, 100, list.content.GameObject);
        Type("Down Down Down");
        Assert.Equal(("row 2", 100), (Chosen, list.Position.Y));
    }

    /// <summary>As between two cards, of which the next one begins far below the edge.</summary>
    [Fact]
    public void AListGoesOnUntilItComesToSomething()
    {
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 300);
        list.content!.SizeOffset = new(0, 1000);
        Add("first", 0, 900, 1000, 50, list.content.GameObject);
        // Begins 500 below the edge of what is in view (700 to 1000). One Down must cross the
        // empty stretch, and one Up must cross it again instead of leaving for "above".
        Add("second", 0, 200, 1000, 50, list.content.GameObject);
        Add("above", 0, 400, 1000, 50);
        Type("Down Down");
        Assert.Equal("second", Chosen);
        Type("Up");
        Assert.Equal("first", Chosen);
        Type("Up");
        Assert.Equal("above", Chosen);
    }

    [Fact]
    public void AListThatIsOnlyReadIsTurnedWhereNoWayLeadsOn()
    {
        Add("back", 0, 900, 100, 100);
        var list = desk.Add(new ScrollArea(), 0, 200, 1000, 600);
        list.content!.SizeOffset = new(0, 1000);
        Add("go on", 0, 0, 1000, 100).GameObject.Add<MainButton>();
        // Shows "go on" and leaves the list alone. The next Down finds nothing below and turns the
        // list by 120 instead, while "go on" stays chosen.
        Type("Down");
        Assert.Equal(0, list.Position.Y);
        Type("Down");
        desk.Run(30);
        Assert.Equal(("go on", 120), (Chosen, MathF.Round(list.Position.Y)));
        Type("Up Up");
        desk.Run(30);
        Assert.Equal(("back", 0), (Chosen, MathF.Round(list.Position.Y)));
    }

    /// <summary>As a road of which only the first step is open.</summary>
    [Fact]
    public void TheRestOfAListIsReadAndTheWayLeadsBackToItsBeginning()
    {
        Add("back", 0, 900, 100, 100);
        var list = desk.Add(new ScrollArea(), 0, 0, 1000, 600);
        list.content!.SizeOffset = new(0, 1000);
        Add("open", 0, 940, 1000, 60, list.content.GameObject);
        Type("Down");
        for (int notch = 1; notch <= 4; notch++)
        {
            Type("Down");
            desk.Run(30);
            // Each notch turns the list by 120, up to the 400 by which the content exceeds the
            // area: 120, 240, 360, then 400 instead of 480.
            Assert.Equal(MathF.Min(120 * notch, 400), MathF.Round(list.Position.Y));
        }
        Assert.Equal("nothing", Chosen);
        // Three steps up are enough after four down, since the last notch down was cut short.
        for (int notch = 0; notch < 3; notch++)
        {
            Type("Up");
            desk.Run(30);
        }
        Assert.Equal("open", Chosen);
    }

    [Fact]
    public void WhatIsCoveredIsNotPressedAndAFingerEndsIt()
    {
        Add("below", 100, 100, 200, 100);
        Type("Down");
        var veil = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        // The veil takes the choice away without a frame being run, and Return then presses
        // nothing. Once the veil is gone the same button is chosen again.
        Assert.Equal("nothing", Chosen);
        Type("Return");
        veil.GameObject.SetActive(false);
        Assert.Equal("below", Chosen);
        // A tap on an empty spot ends the choice for good, so the Return after it finds nothing
        // chosen to press.
        desk.Tap(900, 900);
        Type("Return");
        Assert.Empty(pressed);
    }

    [Fact]
    public void WhoComesBackFromADialogIsWhereHeWas()
    {
        Add("first", 100, 600, 200, 100);
        Add("second", 100, 400, 200, 100);
        Type("Down Down");
        var dialog = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        // As the main button it is where the dialog's way begins, so one Down leads past it to
        // "no".
        Add("yes", 100, 400, 200, 100, dialog.GameObject).GameObject.Add<MainButton>();
        Add("no", 100, 200, 200, 100, dialog.GameObject);
        Type("Down");
        Assert.Equal("no", Chosen);
        dialog.GameObject.SetActive(false);
        // The screen below remembers its own place, and no key is needed to bring it back.
        Assert.Equal("second", Chosen);

        Type("Return");
        dialog.GameObject.SetActive(true);
        Assert.Equal("nothing", Chosen);
        // Keeps the next Return from passing for a double of the one that pressed "second". It
        // then presses the main button of the dialog directly, without showing it first.
        desk.Run(30);
        Type("Return");
        Assert.Equal(["second", "yes"], pressed);
    }

    /// <summary>As a price does: the next Enter would seem lost if it only showed where he is.</summary>
    [Fact]
    public void AQuestionShowsWhatTheNextEnterPresses()
    {
        var dialog = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        dialog.GameObject.SetActive(false);
        Add("pay", 100, 400, 200, 100, dialog.GameObject);
        Add("not now", 100, 200, 200, 100, dialog.GameObject);
        var price = Add("price", 100, 600, 200, 100);
        price.GameObject.SiblingIndex = 0;
        price.Clicked.Bind(() => dialog.GameObject.SetActive(true));
        Type("Down Return");
        Assert.Equal("nothing", Chosen);
        desk.Run(30);
        // Chooses "pay" although it is no main button. Without this call the next Return would
        // show where he is instead of pressing.
        desk.World.Presses.Cursor.ShowAnswer();
        Assert.Equal("pay", Chosen);
        Type("Return");
        Assert.Equal(["price", "pay"], pressed);
    }

    /// <summary>A press that was meant for the screen below would cancel what is loaded.</summary>
    [Fact]
    public void WhatOpensAgainIsNotChosenYet()
    {
        var overlay = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        Add("cancel", 100, 100, 200, 100, overlay.GameObject);
        Type("Down");
        Assert.Equal("cancel", Chosen);
        overlay.GameObject.SetActive(false);
        var play = Add("play", 100, 600, 200, 100);
        // Puts "play" behind the overlay, so that it is covered when the overlay opens again.
        play.GameObject.SiblingIndex = 0;
        Type("Down");
        Assert.Equal("play", Chosen);
        overlay.GameObject.SetActive(true);
        // Unlike a screen that comes to light again when a dialog closes, an overlay that is
        // opened anew does not bring back its old choice.
        Assert.Equal("nothing", Chosen);
    }

    [Fact]
    public void ATextFieldIsEnteredAndLeftByReturn()
    {
        var field = desk.Add(new TextField(), 100, 600, 200, 100);
        Type("Down Return");
        Assert.True(field.IsFocused);
        // Two frames after the Return that entered the field, and still obeyed.
        Type("Return");
        Assert.False(field.IsFocused);
    }

    /// <summary>Whoever has typed what he searches for goes straight on to what was found.</summary>
    [Theory]
    [InlineData("Down", "found")]
    [InlineData("Up", "nothing")]
    [InlineData("Up Up", "above")]
    public void AnArrowThatMovesNoCaretLeavesATextField(string keys, string expected)
    {
        Add("above", 100, 800, 200, 100);
        var field = desk.Add(new TextField(), 100, 600, 200, 100);
        Add("found", 100, 400, 200, 100);
        field.Value = "wick";
        field.Focus();
        desk.Run();
        // The caret stands at the end of "wick", so Down has nowhere to take it and leaves at
        // once. The first Up moves it to the beginning and the second one leaves.
        Type(keys);
        Assert.Equal(expected, Chosen);
        // While the field is being typed in the cursor shows nothing, so "nothing" is the one case
        // where the focus remains.
        Assert.Equal(expected == "nothing", field.IsFocused);
    }

    /// <summary>Between the field and the list lies a row of filters.</summary>
    [Theory]
    [InlineData("", true, "filter")]
    [InlineData("wick", true, "song")]
    [InlineData("nobody", false, "field")]
    public void ASearchLeadsToWhatItFound(string text, bool finds, string expected)
    {
        var field = desk.Add(new TextField { Value = text }, 100, 800, 200, 50);
        field.GameObject.Name = "field";
        Add("filter", 100, 700, 200, 50);
        field.findings = desk.Add(new ScrollArea(), 0, 0, 900, 600);
        field.findings.content = new GameObject(
            "songs",
            field.findings.GameObject
        ).Add<Rectangle>();
        // Down skips the filter when there is both a text and a song. With an empty text it goes
        // to the filter, and with a text that finds nothing it stops at the field.
        if (finds)
            Add("song", 100, 400, 700, 100).GameObject.SetParent(field.findings.content.GameObject);
        field.Focus();
        desk.Run();
        Type("Down");
        Assert.Equal(expected, Chosen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheWayGoesOnFromWhatIsUsedUp(bool isGone)
    {
        Add("first", 100, 800, 200, 100);
        var bought = Add("second", 100, 600, 200, 100);
        Add("third", 100, 400, 200, 100);
        Type("Down Down");
        if (isGone)
            bought.GameObject.SetActive(false);
        else
            bought.IsUsable = false;
        // Nothing is shown, but the place is kept: the next Down goes on to "third" and does not
        // begin again at "first".
        Assert.Equal("nothing", Chosen);
        Type("Down");
        Assert.Equal("third", Chosen);
    }

    /// <summary>As one that asks the server whenever it opens.</summary>
    [Fact]
    public void AListThatIsBuiltAnewKeepsTheChosenRow()
    {
        var list = desk.Add(new Image(), 0, 0, 1000, 1000);
        Build(3);
        Type("Down Down");
        Assert.Equal("open 1", Chosen);
        list.GameObject.DestroyChildren();
        Assert.Equal("nothing", Chosen);
        Build(3);
        // The old button is destroyed and this is a new object, so the choice cannot hang on the
        // reference to the old one.
        Assert.Equal("open 1", Chosen);
        list.GameObject.DestroyChildren();
        // Builds no "open 1" any more. The way then has to find the remaining row instead of
        // staying lost.
        Build(1);
        Type("Down");
        Assert.Equal("open 0", Chosen);

        void Build(int rows)
        {
            for (int i = 0; i < rows; i++)
            {
                var row = desk.Add(new Image(), 0, 800 - 200 * i, 1000, 200, list.GameObject);
                Add($"open {i}", 700, 50, 200, 100, row.GameObject);
            }
        }
    }

    [Fact]
    public void EnterPressesNothingElseWhereAButtonIsUsedUp()
    {
        Add("main", 100, 600, 200, 100).GameObject.Add<MainButton>();
        var liked = Add("like", 100, 400, 200, 100);
        Type("Down");
        liked.IsUsable = false;
        Type("Return");
        Assert.Empty(pressed);
        // Chosen would give nothing here, while Place still holds the button. That is why Return
        // does not fall back to "main", which would otherwise be pressed.
        Assert.Equal(liked, desk.World.Presses.Cursor.Place);
    }

    /// <summary>As in a shop, that asks before each purchase and then hangs a sign where the button was.</summary>
    [Fact]
    public void AQuestionThatIsAskedAgainLeadsBackToWhereItWasAsked()
    {
        Add("free", 100, 920, 200, 60);
        var first = Add("first", 100, 800, 200, 100);
        Add("second", 100, 600, 200, 100);
        var question = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        Add("yes", 100, 400, 200, 100, question.GameObject);
        question.GameObject.SetActive(false);
        Type("Down Down");
        question.GameObject.SetActive(true);
        Type("Down");
        question.GameObject.SetActive(false);
        first.GameObject.SetActive(false);
        // Takes the spot of the button that was bought but cannot be used, so Down has to pass it
        // and go to "second", not back to "free".
        Add("sold out", 100, 800, 200, 100).IsUsable = false;

        Type("Down");
        Assert.Equal("second", Chosen);
        question.GameObject.SetActive(true);
        // "sold out" was added later and would lie over the question. An index past the last child
        // brings the question to the front again.
        question.GameObject.SiblingIndex = 9;
        Type("Down");
        Assert.Equal("yes", Chosen);
        question.GameObject.SetActive(false);
        Assert.Equal("second", Chosen);
    }

    /// <summary>Its rows may show something else by then.</summary>
    [Fact]
    public void AScreenThatItsKeyHasClosedBeginsAnew()
    {
        var list = Add("list", 0, 500, 1000, 500);
        Add("first", 100, 300, 200, 100, list.GameObject);
        Add("second", 100, 100, 200, 100, list.GameObject);
        // Keys pass by the list itself and go to the buttons on it.
        list.IsForFingers = true;
        var close = Add("close", 900, 400, 80, 80, list.GameObject);
        close.GameObject.Add(new ButtonKey { key = Key.Escape });
        close.Clicked.Add(() => list.GameObject.SetActive(false));
        var menu = Add("menu", 100, 100, 200, 100);
        Type("Down Down");
        Assert.Equal("second", Chosen);
        Type("Escape Down");
        Assert.Equal("menu", Chosen);
        menu.GameObject.SetActive(false);
        list.GameObject.SetActive(true);
        // Closing by Escape has made the list forget its place, in contrast to a screen that was
        // merely covered by a dialog.
        Assert.Equal("nothing", Chosen);
    }

    [Fact]
    public void EnterClosesWhatIsOnlyThereToBeRead()
    {
        Add("around", 0, 0, 1000, 1000).GameObject.Add(new ButtonKey { key = Key.Escape });
        var answer = Add("answer", 100, 100, 200, 100);
        Type("Return");
        Assert.Empty(pressed);
        // The first Return shows the answer and must not close what is around it. With no such
        // button left, the next Return presses the surrounding one, though its own key is Escape.
        Assert.Equal("answer", Chosen);
        answer.GameObject.SetActive(false);
        Type("Return");
        Assert.Equal(["around"], pressed);
    }

    [Fact]
    public void WhatIsPressedCanLeadTheKeysOnButNotAFinger()
    {
        var row = Add("row", 100, 300, 800, 100);
        var price = Add("price", 700, 320, 150, 60, row.GameObject);
        row.Clicked.Bind(() => desk.World.Presses.Cursor.LeadTo(price));
        // Pressed by code with no key before it, so LeadTo has no effect. After Down and Return
        // the same handler leads to "price".
        row.Press();
        Assert.Equal("nothing", Chosen);
        Type("Down Return");
        Assert.Equal("price", Chosen);
    }

    /// <summary>As to a song that was sung, in a scene of its own.</summary>
    [Fact]
    public void WhoComesBackFromAnotherSceneIsLedToWhereHeWasUnlessByAFinger()
    {
        Add("play", 100, 600, 200, 100);
        var song = Add("song", 100, 400, 200, 100);
        Type("Down Return");
        // Drops the choice, as a change of scene would. LeadTo can still restore it, because a key
        // was used last.
        desk.World.Presses.Cursor.BeginAnew();
        Assert.Equal("nothing", Chosen);
        desk.World.Presses.Cursor.LeadTo(song);
        Assert.Equal("song", Chosen);
        desk.Tap(900, 900);
        // The same call after a tap changes nothing.
        desk.World.Presses.Cursor.LeadTo(song);
        Assert.Equal("nothing", Chosen);
    }

    [Fact]
    public void ItCanLeadToWhatItHasJustOpened()
    {
        var shop = desk.Add(new Image { holdsPresses = true }, 0, 0, 1000, 1000);
        shop.GameObject.SetActive(false);
        Add("first", 100, 600, 200, 100, shop.GameObject);
        var wanted = Add("wanted", 100, 200, 200, 100, shop.GameObject);
        var plus = Add("plus", 100, 400, 200, 100);
        plus.GameObject.SiblingIndex = 0;
        plus.Clicked.Bind(() =>
        {
            // The shop is opened before the cursor is led into it, as "wanted" cannot be reached
            // while the shop is off. The cursor then skips "first", which lies higher.
            shop.GameObject.SetActive(true);
            desk.World.Presses.Cursor.LeadTo(wanted);
        });
        Type("Down Return");
        Assert.Equal("wanted", Chosen);
    }

    [Fact]
    public void AShelfBeginsAtWhatIsChosenOnIt()
    {
        Add("coins", 800, 900, 100, 50);
        var shelf = desk.Add(
            new ScrollArea { isHorizontal = true, isVertical = false },
            0,
            300,
            1000,
            200
        );
        Add("first", 0, 50, 200, 100, shelf.content!.GameObject);
        Add("worn", 300, 50, 200, 100, shelf.content!.GameObject).IsSelected = true;
        Type("Right");
        Assert.Equal("worn", Chosen);
        // Lies right under "first" (0 to 200), yet Up returns to "worn", because the selected one
        // is where the shelf is entered.
        Add("song", 0, 100, 200, 100);
        Type("Down Up");
        Assert.Equal("worn", Chosen);
    }

    [Fact]
    public void AnOpenListOfTextsBeginsAtTheChosenOneAndLeadsBack()
    {
        var choice = desk.Add(new DropDown(), 0, 500, 200, 50);
        choice.GameObject.Name = "week";
        var list = desk.Add(new Column(), 0, -150, 200, 150, choice.GameObject);
        var item = desk.Add(new Button(), 0, 0, 200, 50, list.GameObject);
        item.GameObject.SetActive(false);
        list.GameObject.SetActive(false);
        (choice.list, choice.item) = (list.Transform.Rectangle, item);
        choice.SetOptions(["1", "2", "3"]);
        choice.Value = 1;
        // Down chooses the drop-down and Return opens it at index 1. Down moves to index 2, and
        // Return takes that and hands the choice back to "week".
        Type("Down Return Down Return");
        Assert.Equal((2, "week"), (choice.Value, Chosen));
    }

    /// <summary>As a poster with "Play" in its corner.</summary>
    [Fact]
    public void TheOnlyButtonOnACardIsReachedFromAllOfIt()
    {
        Add("above", 800, 800, 100, 50);
        var card = Add("card", 100, 500, 800, 200);
        card.IsForFingers = true;
        Add("play", 20, 20, 150, 50, card.GameObject);
        Add("below", 120, 300, 100, 50);
        // Nearer to the card's middle at 500 than "below" is. Down leads to "below" nevertheless,
        // since the way goes on from "play" at the left.
        Add("below the middle", 700, 300, 100, 50);
        Type("Down Down");
        Assert.Equal("play", Chosen);
        Type("Down");
        Assert.Equal("below", Chosen);
    }

    [Fact]
    public void KeysThatMeanSomethingElseLeadNowhere()
    {
        Add("pause", 100, 100, 200, 100);
        Add("skip", 100, 300, 200, 100);
        Type("Down");
        Assert.Equal("skip", Chosen);
        // From here on the cursor ignores arrows and Return, and even the choice made before is no
        // longer shown.
        desk.World.Presses.Cursor.IsTaken = () => true;
        Type("Down Return");
        Assert.Equal("nothing", Chosen);
        Assert.Empty(pressed);
    }

    /// <summary>As one for a lane when the song is lost.</summary>
    [Fact]
    public void AKeyThatIsStillHeldLeadsNowhereOnTheNextScreen()
    {
        var keys = desk.World.Input.Keys;
        keys.Report(Key.RightArrow, isDown: true);
        desk.Run();
        Add("again", 100, 100, 200, 100).GameObject.Add<MainButton>();
        Add("leave", 400, 100, 200, 100);
        // A repeat of a key that went down before these buttons existed must not move the cursor.
        // A fresh press after the release does.
        keys.Repeat(Key.RightArrow);
        desk.Run();
        Assert.Equal("nothing", Chosen);
        keys.Report(Key.RightArrow, isDown: false);
        Type("Right");
        Assert.Equal("leave", Chosen);
    }

    /// <summary>As when he loses once more: that screen knows where he was.</summary>
    [Fact]
    public void AKeyForALaneLeadsNowhereOnAScreenThatComesBackEither()
    {
        var keys = desk.World.Input.Keys;
        bool isSung = false;
        // Reads the variable at each call, so the test switches the keys' meaning by setting
        // isSung.
        desk.World.Presses.Cursor.IsTaken = () => isSung;
        Add("again", 100, 100, 200, 100);
        Add("leave", 400, 100, 200, 100);
        Type("Right Return");
        isSung = true;
        keys.Report(Key.RightArrow, isDown: true);
        desk.Run();
        isSung = false;
        // The key went down while it was taken, so its repeat must not lead on to "leave", even
        // though "again" is remembered as the place.
        keys.Repeat(Key.RightArrow);
        desk.Run();
        Assert.Equal("again", Chosen);
    }

    private Button Add(
        string name,
        float x,
        float y,
        float width,
        float height,
        Engine.Scenes.GameObject? on = null
    )
    {
        var button = desk.Add(new Button(), x, y, width, height, on);
        button.GameObject.Name = name;
        // Records the click before handlers that a test attaches later. A later Bind leaves this
        // one in place, as the question about the price shows with "price" in its list.
        button.Clicked.Add(() => pressed.Add(name));
        return button;
    }

    /// <summary>
    /// Takes key names parted by single spaces. "Return" is a key as it stands, while "Down" is not
    /// and becomes "DownArrow"; a name that fits neither way throws. Two frames pass for each key,
    /// so keys in one line follow each other within a thirtieth of a second.
    /// </summary>
    private void Type(string keys)
    {
        foreach (var name in keys.Split(' '))
        {
            var key = Enum.TryParse<Key>(name, out var other)
                ? other
                : Enum.Parse<Key>(name + "Arrow");
            desk.World.Input.Keys.Report(key, isDown: true);
            desk.Run();
            desk.World.Input.Keys.Report(key, isDown: false);
            desk.Run();
        }
    }
}
