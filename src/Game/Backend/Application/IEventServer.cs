/*
 * Declares the queries for live events, which a caller reaches through
 * IApplicationServer.EventServer. The three that fetch events by age share GetEventResponse, so
 * one handler can serve them; the songs have their own answer.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Knows the live events.</summary>
public interface IEventServer
{
    void GetExpiredEvents(
        GetExpiredEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    void GetUpToDateEvents(
        GetUpToDateEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    void GetAllEvents(
        GetAllEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    );

    void GetSongEvents(
        GetEventSongsRequest request,
        Action<GetEventSongsResponse>? onSuccess,
        Action? onFailed
    );
}
