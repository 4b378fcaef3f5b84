/*
 * Takes a mail address and sends it to the service as a wish for news. Show keeps what is known of
 * the player, because OnSubmitEmail compares the typed address with it. The form closes only on
 * success, so after a refusal the address is still there to be corrected or sent again.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>Lets a player have news of the game by mail.</summary>
public sealed class SubmitEmailUI : Component
{
    public required TextField emailInput;

    private GetUserInformationResponse? userInformation;

    /// <param name="known">Whose address is filled in.</param>
    public void Show(GetUserInformationResponse? known)
    {
        userInformation = known;
        GameObject.SetActive(true);
        // Null information, or an address that is null or empty, leaves the field as it was.
        if (known is { email.Length: > 0 })
            emailInput.Value = known.email;
        emailInput.Focus();
    }

    public void Hide() => GameObject.SetActive(false);

    public void OnSubmitEmail()
    {
        // The form of the address is checked first, so a valid one is never equal to a missing
        // known address and goes on to be sent.
        if (!TextFormatUtil.IsValidEmail(emailInput.Value))
            ToastManager.Instance.AskFor(
                emailInput,
                "Please submit your correct email!".Translated()
            );
        else if (emailInput.Value == userInformation?.email)
            ToastManager.Instance.Refuse("Your email is already submitted".Translated());
        else
            ApplicationClient.Instance.SupporterClient.FollowUs(
                new FollowUsRequest(emailInput.Value),
                _ =>
                {
                    Tell("Success!".Translated());
                    Hide();
                },
                () => ToastManager.Instance.Refuse("Submit failed, please try again!".Translated())
            );
    }

    private static void Tell(string text) => ToastManager.Instance.showToast(text);
}
