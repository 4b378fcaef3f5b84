/*
 * Collects a kind, a text and an address, and sends them to the service as one Feedback.
 * OnSubmitFeedback checks the address before the text and asks for the first that is wrong, so
 * Send gets only filled forms. The text is cleared only when the answer reports success.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>What feedback is about. Sent as its number.</summary>
public enum FeedbackType
{
    /// <summary>
    /// GetNames lists the names by value, so the numbers must run from 0 without gaps to match the
    /// places in the list: Bug is 1 and stands second.
    /// </summary>
    Others = 0,
    Bug = 1,
    NewFeature = 2,
}

/// <summary>Sends what a player has to say. What he wrote stays until it has arrived.</summary>
public sealed class SubmitFeedbackUI : Component
{
    public required TextField emailInput;
    public required TextField feedbackInput;
    public required DropDown feedbackType;

    /// <param name="known">Whose address is filled in.</param>
    public void Show(GetUserInformationResponse? known)
    {
        GameObject.SetActive(true);
        // Filled at each showing, so the names follow a change of language.
        feedbackType.SetOptions(
            Enum.GetNames<FeedbackType>().Select(static name => name.Translated())
        );
        if (known is { email.Length: > 0 })
            emailInput.Value = known.email;
        feedbackInput.Focus();
    }

    public void Hide() => GameObject.SetActive(false);

    public void OnSubmitFeedback()
    {
        if (!TextFormatUtil.IsValidEmail(emailInput.Value))
            ToastManager.Instance.AskFor(
                emailInput,
                "Please submit your correct email!".Translated()
            );
        else if (feedbackInput.Value == "")
            ToastManager.Instance.AskFor(feedbackInput, "Please input your feedback!".Translated());
        else
            Send(
                new Feedback
                {
                    type = feedbackType.Value,
                    content = feedbackInput.Value,
                    email = emailInput.Value,
                }
            );
    }

    private void Send(Feedback feedback) =>
        ApplicationClient.Instance.SupporterClient.SendFeedback(
            new SendFeedbackRequest(feedback),
            answer =>
            {
                Tell(answer.success ? "Success!".Translated() : answer.message);
                // An answer can arrive and still be a refusal. Its message has been shown, and the
                // form stays open with the text in it.
                if (!answer.success)
                    return;
                feedbackInput.Value = "";
                Hide();
            },
            () =>
                ToastManager.Instance.Refuse(
                    "Submit feedback failed, please try again!".Translated()
                )
        );

    private static void Tell(string text) => ToastManager.Instance.showToast(text);
}
