/*
 * Builds each request from the address and headers of one shared CloudFunction and passes it to
 * Send of the base class, which gets the caller's actions. CloudSongServer checks HasServer before
 * it creates this client, and otherwise uses a MockEventServer.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

/// <summary>Asks a server for the events with shared songs. It does so also while other requests are switched off.</summary>
public sealed class EventsApiClient(Component host) : ApiClientBase(host), IEventServer
{
    private static readonly CloudFunction Events = new("EVENTS", "");

    /// <summary>Without an address there is nobody to ask.</summary>
    public static bool HasServer => Events.Address.Length > 0;

    protected override bool IsSwitchedOn => true;

    public void GetExpiredEvents(
        GetExpiredEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    ) => Get("/events/expired", request.filter.ToQueries(), onSuccess, onFailed);

    /// <summary>
    /// Takes nothing from the request: the path alone sets this question apart from GetAllEvents.
    /// </summary>
    public void GetUpToDateEvents(
        GetUpToDateEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    ) => Get("/events/upToDate", null, onSuccess, onFailed);

    public void GetAllEvents(
        GetAllEventRequest request,
        Action<GetEventResponse>? onSuccess,
        Action? onFailed
    ) => Get("/events", null, onSuccess, onFailed);

    public void GetSongEvents(
        GetEventSongsRequest request,
        Action<GetEventSongsResponse>? onSuccess,
        Action? onFailed
    ) =>
        Get<GetEventSongsResponse>(
            "/songs/eventSong",
            request.filter.ToQueries(),
            answer =>
            {
                // These songs come past GetSongs of CloudSongServer, so their number and names are
                // limited here, before the caller sees them.
                answer.songs = CloudSongServer.Clean(answer.songs);
                onSuccess?.Invoke(answer);
            },
            onFailed
        );

    protected override void Tell(string json) => Log.Info("EVENTS: " + json);

    /// <summary>
    /// Paths begin with a slash, so one at the end of the address is trimmed; otherwise two would
    /// meet. Null queries stand for a question without a filter.
    /// </summary>
    private void Get<T>(
        string path,
        Dictionary<string, string>? queries,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class =>
        Send(
            HttpClient.Get(Events.Address.TrimEnd('/') + path, Events.Headers, queries),
            onSuccess,
            onFailed
        );
}
