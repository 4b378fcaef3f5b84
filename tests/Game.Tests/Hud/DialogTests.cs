/*
 * Checks how the text of a talk is read into lines and how the dialog box types them, moves on and
 * closes. Open stores a text, builds a box and loads it with a callback that adds to the shared
 * counter ends, by which the tests see that the caller is told exactly once.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Hud;

namespace Lanternfall.Game.Tests.Hud;

public sealed class DialogTests : GameTest
{
    private int ends;

    /// <summary>
    /// A name between colons is an expression only if it is known: "happy" is taken out, but
    /// ":a:b:c" gives the text "b:c" and an empty expression. A row without text, like ":x", gives
    /// no line.
    /// </summary>
    [Theory]
    [InlineData(":bf:happy:Hi: there\n\n:rival:sad:Hello", "bf/happy/Hi: there rival/sad/Hello")]
    [InlineData(":rival:Hello\r\n:bf:Hi", "rival//Hello bf//Hi")]
    [InlineData(":a:b:c\n:x", "a//b:c")]
    [InlineData(
        """{"dialogue": [{"portrait": "bf", "expression": "happy", "text": "a:b"}]}""",
        "bf/happy/a:b"
    )]
    public void BothWritingsSayTheSame(string text, string expected) =>
        Assert.Equal(
            expected,
            string.Join(
                ' ',
                DialogScript
                    .Read(text)
                    .Select(line => $"{line.Portrait}/{line.Expression}/{line.Text}")
            )
        );

    [Fact]
    public void ATapFinishesTheLineThenLeadsOnAndEndsTheLastAtOnce()
    {
        var dialog = Open(":a:A long first line\n:bf:Last");
        dialog.OnSkip();
        Assert.Equal(("A long first line", false), (dialog.Line!.Text, dialog.IsTyping));
        dialog.OnSkip();
        Assert.True(dialog.IsPlayerSpeaking && dialog.IsTyping);
        // The last line is still being typed here, yet one tap closes the box instead of
        // completing the line first.
        dialog.OnSkip();
        Assert.Equal((1, false), (ends, dialog.GameObject.IsActive));
    }

    [Theory]
    [InlineData("end")]
    [InlineData("hide")]
    [InlineData("destroy")]
    public void HoweverItGoesAwayItTellsOnce(string way)
    {
        var dialog = Open(":a:One\n:a:Two");
        if (way == "end")
            dialog.End();
        else if (way == "hide")
            dialog.GameObject.SetActive(false);
        else
            dialog.GameObject.Destroy();
        // Time goes on after the box has gone, so that a second call would be counted too.
        Play(2);
        Assert.Equal(1, ends);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ damaged")]
    public void AMissingOrDamagedTextHoldsNobodyUp(string text)
    {
        if (text != "")
            World.Resources.Put("maps/talk", new TextAsset(text));
        var dialog = Open(null);
        // The fallback is a single line, colon included, so one tap ends it and the caller goes
        // on.
        Assert.Equal(":Sorry, dialogue not found.", dialog.Line!.Text);
        dialog.OnSkip();
        Assert.Equal(1, ends);
    }

    /// <summary>
    /// A null text stores nothing, which leaves the resource as the test has prepared it or
    /// missing.
    /// </summary>
    private Dialog Open(string? text)
    {
        if (text != null)
            World.Resources.Put("maps/talk", new TextAsset(text));
        var box = new GameObject("box");
        box.SetActive(false);
        var dialog = box.Add(new Dialog { dialogText = new GameObject("text").Add<Label>() });
        dialog.Load("maps/talk", () => ends++);
        return dialog;
    }
}
