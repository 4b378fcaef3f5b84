/*
 * Answers each question about events through onSuccess, before returning, with a response that has
 * nothing filled in.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Knows of no live event.</summary>
public sealed class MockEventServer : IEventServer
{
    public void GetExpiredEvents(
        GetExpiredEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // Success rather than onFailed: having no events is a normal answer, not an error.
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetUpToDateEvents(
        GetUpToDateEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetAllEvents(
        GetAllEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetEventResponse());
    }

    public void GetSongEvents(
        GetEventSongsRequest request,
        Action<GetEventSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The request is not read, so the answer is the same for whichever event is asked about.
        onSuccess?.Invoke(new GetEventSongsResponse());
    }
}
