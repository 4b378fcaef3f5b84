/*
 * Shows songs of running events, with a dropdown above them to choose one event. The first load
 * after Show asks for the events and then for the songs; later loads reuse the names and ask for
 * songs only. A choice in the dropdown begins the list anew with that event's title as the
 * filter's keyword.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Selection;

/// <summary>The songs of the events that go on now: of all, or of the one that the player chooses.</summary>
public sealed class EventCloudSongsController : PagedCloudSongsController
{
    /// <summary>
    /// Gathers the songs of all pages loaded since the last first page, so that a search needs no
    /// server.
    /// </summary>
    private readonly List<CloudSong> shown = [];

    /// <summary>Their names; the first stands for all of them.</summary>
    private string[] events = [""];

    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.Events;

    public override void Show(string keyword)
    {
        // Forgets the names before loading starts, which makes LoadSongs ask for them again.
        events = [""];
        base.Show(keyword);
    }

    public override void OnSearchSong(string keyword) => ShowFound(keyword, shown.ToArray());

    protected override void LoadSongs()
    {
        // Only the entry for all events is there: the names were not loaded yet, or no event was
        // running.
        if (events.Length == 1)
            Ask<GetEventResponse>(
                (server, onSuccess, onFailed) =>
                    server.EventServer.GetUpToDateEvents(new(), onSuccess, onFailed),
                answer =>
                {
                    var running = answer.ModeGameEvents.Where(live => live.Published);
                    events = ["", .. running.Select(live => live.Title)];
                    AskForSongs();
                }
            );
        else
            AskForSongs();
    }

    protected override void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        if (filter.pageIndex == 0)
        {
            shown.Clear();
            // Must come before the base adds its rows, to put the dropdown on top. Begin has
            // emptied the container, so it is built anew for each first page.
            AddChoice();
        }
        shown.AddRange(songs);
        base.OnSongsLoaded(songs);
    }

    private void AskForSongs() =>
        Ask<GetEventSongsResponse>(
            (server, onSuccess, onFailed) =>
                server.EventServer.GetSongEvents(new(filter), onSuccess, onFailed),
            answer => OnSongsLoaded(answer.songs)
        );

    private void AddChoice()
    {
        if (gSongsContainer == null || events.Length == 1)
            return;
        var choice = EventDropdown.Add(gSongsContainer, events);
        // The dropdown counts from 1. With events "", "A" and "B" and the keyword "B", the index 2
        // gives number 3, and choosing 3 leads back to events[2]. An unknown keyword gives -1,
        // which becomes number 1, all events.
        choice.SetEvent(Math.Max(0, Array.IndexOf(events, filter.keyword)) + 1);
        choice.OnValueChangedEvent += number => Begin(events[number - 1]);
    }
}
