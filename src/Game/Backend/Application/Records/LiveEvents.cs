/*
 * Asks for events and their songs, page by page where a RequestFilter is taken, and turns the raw
 * events of an answer into ones sorted by local publishing date.
 */
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Backend;

public sealed class GetAllEventRequest;

public sealed class GetUpToDateEventRequest;

public sealed class GetExpiredEventRequest(RequestFilter filter) : FilterableRequest(filter);

public sealed class GetEventSongsRequest(RequestFilter filter) : FilterableRequest(filter);

public sealed class GetEventSongsResponse
{
    public CloudSong[] songs = [];
}

public sealed class GetEventResponse
{
    public RawEvent[] events = [];

    /// <summary>Those that the game can show, the earliest first.</summary>
    public IEnumerable<GameEvent> GameEvents =>
        events
            .Where(one => one?.type == GameEvent.ModeEvent)
            .Select(one => new ModeGameEvent(one))
            .OrderBy(one => one.LocalPublishedDate);

    /// <summary>
    /// Runs the whole query again on each enumeration and makes new objects; null entries and
    /// events of other types are passed over.
    /// </summary>
    public IEnumerable<ModeGameEvent> ModeGameEvents => GameEvents.OfType<ModeGameEvent>();
}
