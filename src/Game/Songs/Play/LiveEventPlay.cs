using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The way into a live event, on through its songs, and out again.</summary>
public sealed class LiveEventPlay(LevelController level)
{
    private PresentPlay Play => level.Play;

    /// <summary>Takes up the event that is played week by week.</summary>
    public void Enter() => Enter(level.eventService.currentRegularEvent?.eventId ?? "");

    public void Enter(string id)
    {
        Play.EventId = id;
        Play.PlayListAs(GameMode.EventMode);
        level.Songs.Update();
        Play.Week = level.Story.Reached;
    }

    public void Quit()
    {
        Play.EventId = "";
        level.Catalogue.Event = null;
        MenuController.preSubscene = "";
        Play.PlayListAs(GameMode.StoryMode);
        level.Songs.Update();
        Play.Week = 0;
    }

    /// <summary>The player goes home after a song that he won. If it was the last one of its week, the week is done.</summary>
    public void KeepWeek()
    {
        if (Play.IsWeeklyEvent && Play.NextSong?.week != Play.Week)
            Play.GoOn();
    }

    /// <summary>Whoever leaves in mid-week goes on with this song.</summary>
    /// <param name="next">None when the week is over: the next one begins.</param>
    internal void GoOnWith(Song? next)
    {
        LocalProgressStore.SetEventSong(Play.EventId, next?.id ?? "");
        if (next == null)
            level.Story.Reached = ++Play.Week;
    }

    /// <summary>Copies, so that the weeks of the event count for the event alone. Null when it is over.</summary>
    internal List<Song>? FindSongs()
    {
        EventDataMaster?[] events =
        [
            level.eventService.currentRegularEvent,
            level.eventService.currentFarmingEvent,
            level.eventService.currentPPRankingEvent,
        ];
        var weeks = Array.Find(events, live => live?.eventId == Play.EventId)?.eventWeeksData;
        return weeks
            ?.SelectMany(
                (week, i) =>
                    level
                        .Catalogue.Songs.Where(song => song.weekId == week.weekId)
                        .Select(song => new Song(song)
                        {
                            week = i,
                            maxPP = song.maxPP,
                            bpm = song.bpm,
                        })
            )
            .ToList();
    }

    /// <summary>Below 0 when there is no such song. An event that is over leaves the index as it is.</summary>
    internal int FindIndex(string songId)
    {
        bool isWeekly = Play.IsWeeklyEvent;
        var events = level.eventService;
        if (
            !isWeekly
            && !events.IsCurrentFarmingEvent(Play.EventId)
            && !events.IsCurrentPPRankingEvent(Play.EventId)
        )
            return Play.Index;
        int index = level.Songs.Listed.FindIndex(song =>
            song.id == songId && (!isWeekly || song.week == Play.Week)
        );
        var kind = isWeekly ? "Regular" : "Farming";
        PresentPlay.LogStart($"{kind} event mode, found song at index: {index}");
        return index;
    }
}
