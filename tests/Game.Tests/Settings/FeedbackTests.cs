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
        SupportScreen.Build(new ModeSelectController());
        var form = World.FindFirst<SubmitFeedbackUI>(includeInactive: true)!;
        form.emailInput.Value = "linh@example.com";
        form.feedbackInput.Value = new string('灯', 100_000);
        form.OnSubmitFeedback();
        PlayUntil(() => form.feedbackInput.Value == "");
    }
}
