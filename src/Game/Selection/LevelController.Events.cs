namespace Lanternfall.Game.Selection;

/// <summary>Into a live event and out again.</summary>
public partial class LevelController
{
    /// <summary>Takes up the event that is played week by week.</summary>
    public void EnterEventMode() => EnterEventMode(eventService.currentRegularEvent?.eventId ?? "");

    public void EnterEventMode(string id)
    {
        eventId = id;
        gameMode = GameMode.EventMode;
        UpdateListSong();
        currentWeek = GetCurrentWeekUnlock();
    }

    public void QuitEventMode()
    {
        eventId = "";
        ModeSelectController.preSubscene = "";
        gameMode = GameMode.StoryMode;
        UpdateListSong();
        currentWeek = 0;
    }
}
