/*
 * Runs the screen of a weekly event from its first frame to the next song. OnFirstFrame takes the
 * current event, or goes back to the mode selection if there is none, then loads the catalogue,
 * builds the rows and scrolls to the player's week. Play.Week holds the index of the next week, so
 * the week cleared last is one below it. OnNextButtonClicked pays what that week still owes before
 * StartWeek picks a song. The reward rows call back to claim, and the claim then updates the row
 * through rewardRows.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Leads through the weeks of an event: pays what a cleared one brings, and begins the next.</summary>
public sealed partial class EventController : SceneController
{
    private const float ScrollSeconds = 2;

    public required Label txtName;
    public required GameObject tListHolder;

    /// <summary>
    /// By weekId. Weeks without regular rewards have no entry.
    /// </summary>
    private readonly Dictionary<string, WeekEventRewardRegularItemUI> rewardRows = [];
    private EventDataMaster? eventDataMaster;

    private static LevelController Level => LevelController.ins!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SceneLoadingIcon.Instance.EndLoading();
        eventDataMaster = Level.eventService.currentRegularEvent;
        if (eventDataMaster == null)
        {
            Log.Error("Event data null error");
            LoadScene(SCENE_MODE_SELECT);
            return;
        }
        SceneLoading.Instance.EndLoading();
        Level.LiveEvent.Enter();
        txtName.Say(() => eventDataMaster.eventName.Translated());
        LoadCatalogue(eventDataMaster.eventId);
        BuildWeekList(eventDataMaster);
        StartRoutine(ScrollToCurrentWeek(eventDataMaster.eventWeeksData.Count));
    }

    /// <summary>Saves the reward and that it was given together: it is paid exactly once.</summary>
    public void HandleReceiveReward(string eventId, EventWeekData week)
    {
        if (LocalProgressStore.IsEventRewardReceived(eventId, week.weekId))
            return;
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetEventRewardReceived(eventId, week.weekId, 1);
            RewardSystem.ins.HandleReceivedRewards([.. week.rewards], showPopup: true);
        });
        // Needs the row to exist: AddReward makes one where a week has rewards, and
        // OnNextButtonClicked checks the same count before it comes here.
        rewardRows[week.weekId].UpdateReceivedRewardStatus(isReached: true, isReceived: true);
    }

    /// <summary>What the last week has brought comes first. After the last week, the event begins anew.</summary>
    public void OnNextButtonClicked()
    {
        if (eventDataMaster is not { eventWeeksData: { Count: > 0 } weeks } live || isChangingScene)
            return;
        // At Week 0 the index is -1, which gives null here instead of an exception, so nothing
        // counts as cleared. One press pays one thing: the regular reward first, the catalogue's
        // on the next press, and then the week starts.
        if (weeks.ElementAtOrDefault(Level.Play.Week - 1) is { rewards.Count: > 0 } cleared)
            if (!LocalProgressStore.IsEventRewardReceived(live.eventId, cleared.weekId))
            {
                HandleReceiveReward(live.eventId, cleared);
                return;
            }
        if (ReceiveReward(Level.Play.Week - 1))
            return;
        // Has to follow both payments, which look at Week - 1: reset earlier, the last week's
        // rewards would be passed over. Of 5 weeks, Week 5 becomes 0, which also keeps the index
        // below inside the list.
        if (Level.Play.Week >= weeks.Count)
            Level.Play.Week = 0;
        StartWeek(live, weeks[Level.Play.Week]);
    }

    public void OnQuitButtonClicked()
    {
        if (isChangingScene)
            return;
        Level.LiveEvent.Quit();
        ModeSelectController.preSubscene = nameof(Destination.Events);
        LoadScene(SCENE_MODE_SELECT);
    }

    protected override void OnStayed() => AudioManager2.Instance.PlayBGMusic("menuTheme");

    private void StartWeek(EventDataMaster live, EventWeekData week)
    {
        if (Level.Songs.OfWeek(week.weekId) is not [var first, ..] songs)
            return;
        var reached = LocalProgressStore.GetEventSong(live.eventId);
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        // Resumes at the song stored for the event. If that id is not among this week's songs,
        // Find gives null and the week starts with its first.
        var song = songs.Find(song => song.id == reached) ?? first;
        var start = new SongStart(GameMode.EventMode, song.id)
        {
            Difficulty = week.gameDifficultMode,
        };
        StartRoutine(PrepareAndStartSong(song, start));
        AnalyticsService.Instance.SendDesignEvent(
            $"Event:{live.eventId}:play_week_{Level.Play.Week}"
        );
    }

    private void BuildWeekList(EventDataMaster live)
    {
        foreach (var (i, week) in live.eventWeeksData.Index())
        {
            GameObject.Build(
                "week",
                tListHolder,
                row => row.Add(new WeekEventRegularItemUI()).SetData(i, week)
            );
            if (week.rewards.Count > 0)
                GameObject.Build("reward", tListHolder, row => AddReward(row, live.eventId, i));
            AddCatalogueRewards(i);
        }
    }

    private void AddReward(GameObject row, string eventId, int index)
    {
        var week = eventDataMaster!.eventWeeksData[index];
        rewardRows[week.weekId] = row.Add(new WeekEventRewardRegularItemUI { controller = this });
        rewardRows[week.weekId].SetData(eventId, index, week);
    }

    private IEnumerator ScrollToCurrentWeek(int count)
    {
        yield return null;
        var view = tListHolder.InParents<ScrollArea>()!;
        // Multiplies before it divides: with a Range of 800 and Week 2 of 8, it scrolls to 200.
        view.ScrollTo(view.Range * Level.Play.Week / count, ScrollSeconds);
    }
}
