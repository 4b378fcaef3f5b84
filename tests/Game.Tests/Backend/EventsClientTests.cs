/*
 * Checks the client for events against a server whose clock the test moves. Callbacks put the ids
 * they get into a string that starts as null, and PlayUntil waits until it is set, so an empty
 * list still ends the wait as "".
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend;

public sealed class EventsClientTests : OnlineTest
{
    private static EventsApiClient Client => new(ApplicationClient.Instance);

    /// <summary>
    /// The boat parade ends between the start and day 2, the night train by day 7. An event that
    /// leaves the first list must turn up in the second.
    /// </summary>
    [Theory]
    [InlineData(0, "boat-parade night-train", "paper-opera")]
    [InlineData(2, "night-train", "paper-opera boat-parade")]
    [InlineData(7, "", "paper-opera boat-parade night-train")]
    public void TheServerTellsWhatGoesOnAndWhatIsOver(int days, string open, string over)
    {
        GameConfig.IS_CALL_API_REQUEST = 0;
        // The server was started with this same Time, so advancing it moves the server's day.
        Time.Advance(TimeSpan.FromDays(days));
        Assert.Equal(open, Ask(done => Client.GetUpToDateEvents(new(), done, Fail)));
        Assert.Equal(
            over,
            Ask(done => Client.GetExpiredEvents(new(RequestFilter.Default), done, Fail))
        );
    }

    /// <summary>
    /// "Boat Parade" is in none of the song ids, yet it brings all three through their event.
    /// "kettle" matches one song alone.
    /// </summary>
    [Theory]
    [InlineData("", "paper-boats kettle-waltz rain-on-tin-roofs")]
    [InlineData("Boat Parade", "paper-boats kettle-waltz rain-on-tin-roofs")]
    [InlineData("kettle", "kettle-waltz")]
    public void SongsAreFoundByTheirNameOrThatOfTheirEvent(string keyword, string found)
    {
        string? songs = null;
        Client.GetSongEvents(
            new(new RequestFilter { pageSize = 10, keyword = keyword }),
            answer => songs = string.Join(' ', answer.songs.Select(song => song.identifier)),
            Fail
        );
        PlayUntil(() => songs != null);
        Assert.Equal(found, songs);
    }

    [Theory]
    [InlineData(Trouble.Failure)]
    [InlineData(Trouble.Silence)]
    [InlineData(Trouble.Nonsense)]
    public void AFailureIsToldOnce(Trouble trouble)
    {
        Server.Troubles.Begin(trouble);
        int failures = 0;
        Client.GetAllEvents(new(), _ => Assert.Fail(), () => failures++);
        PlayUntil(() => failures > 0);
        // A second report could come some frames after the first, so a few more are played before
        // counting.
        Play(5);
        Assert.Equal(1, failures);
    }

    private static void Fail() => Assert.Fail();

    private string Ask(Action<Action<GetEventResponse>> ask)
    {
        string? events = null;
        ask(answer => events = string.Join(' ', answer.ModeGameEvents.Select(one => one.EventId)));
        PlayUntil(() => events != null);
        return events!;
    }
}
