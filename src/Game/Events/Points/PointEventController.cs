/*
 * Runs the screen of an event for points, for which a subclass names the event, the help address
 * and the ranking. OnEnabled takes the current event, writes the player's figures, shows what a
 * play costs and starts the countdown if the event is running. When the time is up, the countdown
 * renews the song list, has closed events pay their rewards and leaves the screen.
 * PointEventScreen fills the public fields before the component is added.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>An event for points: how long it runs, the player's place in it, and the songs that bring more.</summary>
public abstract class PointEventController : Component
{
    public Label eventNameTxt = null!;
    public Label eventTimeTxt = null!;
    public Label pointTxt = null!;
    public Label rankTxt = null!;
    public GameObject eventSongContainer = null!;

    /// <summary>Seen instead of the songs once the event is over.</summary>
    public GameObject eventFinishedUI = null!;
    public PlayerEnergyItemInfoUI playerEnergyItemInfoUI = null!;
    public EventRankingRewardController eventRankingRewardController = null!;
    public PlayerNamePopup playerNamePopup = null!;

    /// <summary>
    /// An event with this much time left, or more, shows no countdown.
    /// </summary>
    private static readonly TimeSpan LongestCountdown = TimeSpan.FromDays(365);

    /// <summary>
    /// Set by OnEnabled. The presses and UpdateEventPoint rely on it, so they must not come before
    /// an event was shown.
    /// </summary>
    private EventDataMaster? eventDataMaster;
    private EventLeaderboardController? board;

    /// <summary>The one that the player takes part in.</summary>
    protected abstract EventDataMaster? CurrentEvent { get; }

    public abstract string HelpAddress { get; }

    /// <summary>
    /// Called only when there are boards; without them OnClickLeaderboard goes to ShowBoard for
    /// each kind of event.
    /// </summary>
    protected abstract void ShowRanking(string eventId);

    private static LevelController Level => LevelController.ins!;

    /// <summary>Back to all events.</summary>
    public void Hide()
    {
        Level.LiveEvent.Quit();
        var menu = ModeSelectController.ins!;
        menu.CloseSubScreen();
        menu.OpenScreen(EventBoardScreen.Build);
    }

    public void OnClickHelpButton() => World.Device.OpenLink(HelpAddress);

    public void OnClickLeaderboard()
    {
        if (EventLeaderboardService.HasBoards)
            ShowRanking(eventDataMaster!.eventId);
        else
            ShowBoard(eventDataMaster!.eventId);
    }

    public void OnClickReward() => eventRankingRewardController.Show(eventDataMaster!);

    /// <summary>From another device, or from the board, the numbers may have changed.</summary>
    public void UpdateEventPoint()
    {
        int points = EventLeaderboardService.GetPoints(eventDataMaster!);
        // With boards the rank is the one last stored for this event; without them it is worked
        // out from the points.
        int rank = EventLeaderboardService.HasBoards
            ? LocalProgressStore.GetEventRank(eventDataMaster!.eventId)
            : NeighbourRanks.FindPlace(eventDataMaster!, points);
        // A rank of 0 or less means no place yet and is written as a dash.
        rankTxt.Text = rank > 0 ? TextFormatUtil.FormatThousands(rank) : "–";
        pointTxt.Text = TextFormatUtil.FormatThousands(points);
    }

    /// <summary>Everybody's points.</summary>
    protected void ShowBoard(string eventId)
    {
        // Built at the first use and kept. It is given UpdateEventPoint so that it can have the
        // figures behind it renewed.
        board ??= EventLeaderboardController.Build(UpdateEventPoint);
        board.ShowLeaderboard(eventId);
    }

    protected override void OnEnabled()
    {
        // Without an event the screen stays as it was, and no countdown starts.
        if (CurrentEvent is not { } live)
            return;
        // Coming back to the same event keeps its name and songs; the figures below are renewed
        // each time.
        if (live != eventDataMaster)
        {
            eventDataMaster = live;
            eventNameTxt.Say(() => live.eventName.Translated());
            RefreshSongList();
        }
        UpdateEventPoint();
        UpdateItemRequired();
        // A running event must have an end, since reading the value of a missing one throws.
        if (live.IsRunning)
            StartRoutine(CountdownRoutine(live.EndsAt!.Value));
        else
            eventTimeTxt.Text = "Event has ended".Translated();
        // Nobody is ranked, or gets points, without a name.
        if (live.IsRunning && !LocalStoreHub.Instance.GetPlayerDataStorage().HasPlayerName())
            playerNamePopup.GameObject.SetActive(true);
    }

    private void UpdateItemRequired()
    {
        var item = eventDataMaster!.itemRequired;
        // An event that asks for no item has no stock to show, so the panel goes.
        playerEnergyItemInfoUI.GameObject.SetActive(item != null);
        if (item == null)
            return;
        playerEnergyItemInfoUI.SetItemInfo(item);
        PlayerInfoController.Instance.CheckAndRefillItem(item);
    }

    private void RefreshSongList()
    {
        // Emptied before the event is checked, so that no songs remain beside the note that it is
        // over.
        eventSongContainer.DestroyChildren();
        bool isRunning = eventDataMaster!.IsRunning;
        eventFinishedUI.SetActive(!isRunning);
        if (!isRunning)
            return;
        foreach (var song in Level.Songs.Listed)
            PointEventSongUI.Add(
                eventSongContainer,
                song,
                eventDataMaster.itemRequired,
                playerNamePopup
            );
    }

    private IEnumerator CountdownRoutine(DateTime end)
    {
        // Nobody counts the days of an event that goes on for years.
        eventTimeTxt.GameObject.Parent!.SetActive(Left() < LongestCountdown);
        // The rest is taken from the clock on each turn instead of being counted down, so late
        // turns do not add up to a wrong time.
        for (var left = Left(); left.TotalSeconds > 0; left = Left())
        {
            eventTimeTxt.Text = Write(left);
            yield return Wait.RealSeconds(1);
        }
        eventTimeTxt.Text = "Event has ended".Translated();
        ToastManager.Instance.showToast(eventTimeTxt.Text);
        // Asks the event again whether it is running, and puts up the note in place of the songs
        // if it is not.
        RefreshSongList();
        World
            .FindFirst<EventDistrubuteRewardController>()
            ?.CheckAndDistributeAllClosedEventRewards();
        // Comes last, because it closes this screen and opens the one with all events.
        Hide();

        TimeSpan Left() => end - GameTimeUtils.Now;
    }

    /// <summary>
    /// Days are written from the first full one on: 5 hours, 3 minutes and 9 seconds give "05h 03m
    /// 09s", and two days more give "2d 05h 03m 09s".
    /// </summary>
    private static string Write(TimeSpan left) =>
        left.Days < 1
            ? $"{left.Hours:D2}h {left.Minutes:D2}m {left.Seconds:D2}s"
            : $"{left.Days}d {left.Hours:D2}h {left.Minutes:D2}m {left.Seconds:D2}s";
}
