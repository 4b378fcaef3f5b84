using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Songs;

/// <summary>Into a live event and out again.</summary>
public partial class LevelController
{
    /// <summary>The songs of such an event bring points, and each leads back to it.</summary>
    public bool IsEventForPoints => IsEventMode() && !eventService.IsCurrentRegularEvent(eventId);

    /// <summary>Takes up the event that is played week by week.</summary>
    public void EnterEventMode() => EnterEventMode(eventService.currentRegularEvent?.eventId ?? "");

    public void EnterEventMode(string id)
    {
        eventId = id;
        gameMode = GameMode.EventMode;
        Songs.Update();
        currentWeek = Story.Reached;
    }

    /// <summary>The player goes home after a song that he won. If it was the last one of its week, the week is done.</summary>
    public void KeepEventWeek()
    {
        bool isWeekly = IsEventMode() && eventService.IsCurrentRegularEvent(eventId);
        if (isWeekly && GetNextSong()?.week != currentWeek)
            NextSong();
    }

    public void QuitEventMode()
    {
        eventId = "";
        Catalogue.Event = null;
        ModeSelectController.preSubscene = "";
        gameMode = GameMode.StoryMode;
        Songs.Update();
        currentWeek = 0;
    }
}
