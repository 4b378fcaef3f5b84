/*
 * Fills in the feedback form as a player would and checks sending, scrolling and translation. Open
 * builds the support screen anew and shows its form, so a language must be set before it is
 * called.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Tests.Backend;

namespace Lanternfall.Game.Tests.Settings;

public sealed class FeedbackTests : OnlineTest
{
    /// <summary>Some letters take six times as many bytes as others.</summary>
    [Fact]
    public void AllThatTheFieldTakesArrives()
    {
        var form = Open();
        form.emailInput.Value = "linh@example.com";
        form.feedbackInput.Value = new string('灯', 100_000);
        form.OnSubmitFeedback();
        // The form empties its text field once the message has gone through, so the empty field is
        // the sign of arrival.
        PlayUntil(() => form.feedbackInput.Value == "");
    }

    /// <summary>It would go on under the buttons below it.</summary>
    [Fact]
    public void ALongTextScrollsToWhereThePlayerWrites()
    {
        var form = Open();
        Play();
        World.Input.Text.Type(string.Concat(Enumerable.Repeat("More songs!\n", 40)));
        Play();
        var paper = form.feedbackInput.GameObject.InParents<ScrollArea>()!;
        Assert.True(paper.Position.Y > paper.Rectangle.Height);
        for (int i = 0; i < 40; i++)
        {
            World.Input.Keys.Report(Key.UpArrow, isDown: true);
            Play();
            World.Input.Keys.Report(Key.UpArrow, isDown: false);
            Play();
        }
        Assert.True(paper.Position.Y < form.feedbackInput.label!.FontSize);
    }

    [Fact]
    public void ThePlayerChoosesInHisLanguageWhatItIsAbout()
    {
        SettingController.CurrentLanguage = GameConfig.LANGUAGES_CODE.IndexOf("de");
        Assert.Equal("Anderes", Open().feedbackType.label!.Text);
    }

    private SubmitFeedbackUI Open()
    {
        SupportScreen.Build(new ModeSelectController()).SetActive(true);
        var form = World.FindFirst<SubmitFeedbackUI>(includeInactive: true)!;
        form.Show(null);
        return form;
    }
}
