/*
 * Asks the service on the first frame what it knows of the player, and hands the answer to the
 * feedback or mail form when one is opened. A form that is asked for earlier waits in ShowForm,
 * under the loading sign, until the request has ended. The links to other places open without
 * waiting.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>How players reach the makers of the game, and each other.</summary>
public sealed class CustomerSupportController : Component
{
    public required SubmitFeedbackUI submitFeedbackUI;
    public required SubmitEmailUI submitEmailUI;

    /// <summary>What the service knows of the player already. The forms wait for it, or for its failure.</summary>
    private GetUserInformationResponse? userInformation;
    /// <summary>
    /// Set on failure too, with userInformation still null; otherwise ShowForm would wait without
    /// end.
    /// </summary>
    private bool isUserInformationLoaded;

    public void GetUserInformation()
    {
        // Once a request has ended, well or badly, later calls send nothing.
        if (isUserInformationLoaded)
            return;
        ApplicationClient.Instance.SupporterClient.GetUserInformation(
            answer => (userInformation, isUserInformationLoaded) = (answer, true),
            () => isUserInformationLoaded = true
        );
    }

    public void ShowFeedbackScreen() => StartRoutine(ShowForm(submitFeedbackUI.Show));

    public void ShowSubmitEmailScreen() => StartRoutine(ShowForm(submitEmailUI.Show));

    public void OnClickDiscord() => World.Device.OpenLink(GameConfig.DISCORD_URL);

    public void OnClickFacebook() => World.Device.OpenLink(GameConfig.FACEBOOK_URL);

    public void OnClickYoutube() => World.Device.OpenLink(GameConfig.YOUTUBE_URL);

    public void OnClickTiktok() => World.Device.OpenLink(GameConfig.TIKTOK_URL);

    protected override void OnFirstFrame() => GetUserInformation();

    private IEnumerator ShowForm(Action<GetUserInformationResponse?> show)
    {
        AlphaLoading.Instance.StartLoading();
        yield return Wait.Until(() => isUserInformationLoaded);
        AlphaLoading.Instance.EndLoading();
        show(userInformation);
    }
}
