/*
 * Declares the calls for feedback, mail subscription and user information. None returns a value,
 * so a result can reach the caller only through onSuccess or onFailed, and either may be null.
 */
namespace Lanternfall.Game.Backend;

/// <summary>What players tell those who make the game.</summary>
public interface IUserApiClient
{
    void SendFeedback(
        SendFeedbackRequest request,
        Action<SendFeedbackResponse>? onSuccess,
        Action? onFailed
    );

    void FollowUs(FollowUsRequest request, Action<FollowUsResponse>? onSuccess, Action? onFailed);

    void Subscribe(Action<GeneralResponse>? onSuccess, Action? onFailed);

    void Unsubscribe(Action<GeneralResponse>? onSuccess, Action? onFailed);

    void GetUserInformation(Action<GetUserInformationResponse>? onSuccess, Action? onFailed);
}
