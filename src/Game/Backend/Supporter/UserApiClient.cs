/*
 * Sends what players tell the makers to the supporter function and hands the typed answer to
 * callbacks. The four writing calls go through Post, which joins the function's address and the
 * path and adds its own headers. GetUserInformation only reads, so it builds a GET with queries
 * instead. Both ways end in the inherited Send, which takes the request together with the two
 * callbacks.
 */
using Lanternfall.Engine.Scenes;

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

    [Promised]
    void Subscribe(Action<GeneralResponse>? onSuccess, Action? onFailed);

    [Promised]
    void Unsubscribe(Action<GeneralResponse>? onSuccess, Action? onFailed);

    void GetUserInformation(Action<GetUserInformationResponse>? onSuccess, Action? onFailed);
}

public sealed class UserApiClient(Component host) : ApiClientBase(host), IUserApiClient
{
    private static readonly CloudFunction Supporter = new("SUPPORTER", "supporter");

    public void SendFeedback(
        SendFeedbackRequest request,
        Action<SendFeedbackResponse>? onSuccess,
        Action? onFailed
    ) => Post("/feedback", request, onSuccess, onFailed);

    public void FollowUs(
        FollowUsRequest request,
        Action<FollowUsResponse>? onSuccess,
        Action? onFailed
    ) => Post("/follow-us", request, onSuccess, onFailed);

    public void Subscribe(Action<GeneralResponse>? onSuccess, Action? onFailed) =>
        Post("/subscribe", new SubscribeRequest(), onSuccess, onFailed);

    public void Unsubscribe(Action<GeneralResponse>? onSuccess, Action? onFailed) =>
        Post("/unsubscribe", new UnsubscribeRequest(), onSuccess, onFailed);

    /// <summary>
    /// The request object itself is not sent: only its dictionary goes out, as queries to the
    /// address.
    /// </summary>
    public void GetUserInformation(
        Action<GetUserInformationResponse>? onSuccess,
        Action? onFailed
    ) =>
        Send(
            HttpClient.Get(
                Supporter.Address + "/user-information",
                Supporter.OwnHeaders,
                new GetUserInformationRequest().ToQueries()
            ),
            onSuccess,
            onFailed
        );

    /// <summary>
    /// The path is joined to the address as it stands, so it must bring its own leading slash.
    /// TAnswer is inferred from onSuccess, so the callback's type decides which answer is expected.
    /// </summary>
    private void Post<TRequest, TAnswer>(
        string path,
        TRequest request,
        Action<TAnswer>? onSuccess,
        Action? onFailed
    )
        where TAnswer : class =>
        Send(
            HttpClient.Post(Supporter.Address + path, request, Supporter.OwnHeaders),
            onSuccess,
            onFailed
        );
}
