/*
 * Shows the regular rewards of one week as a line of the list, with a button to collect them.
 * SetData asks LocalProgressStore whether they were received; a claim goes through the controller,
 * which stores it and then calls UpdateReceivedRewardStatus here.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>What a week of an event pays, once, when it is cleared.</summary>
internal sealed class WeekEventRewardRegularItemUI : Component
{
    private const float PrizeAcross = 58;

    private Button claim = null!;
    private GameObject gFinished = null!;

    public required EventController controller;

    public void SetData(string eventId, int index, EventWeekData week)
    {
        // The player has moved past the week: at Week 2, indexes 0 and 1 are reached.
        bool isReached = index < PresentPlay.ins!.Week;
        GameObject.AddCord(84);
        GameObject.AddLamp(isLit: isReached);
        // Shares the lamp's centre and is wider, 36 against 22, so it hides the lamp while it is
        // shown.
        gFinished = GameObject.AddCheck();
        var row = new GameObject("prizes", GameObject);
        row.Add(new Row { Spacing = new(8, 0), Align = new(0, 0.5f) });
        row.Transform.Rectangle!.Fill(new(LampString.Room + 20, 0, 0, 0));
        row.AddPrizes(week.rewards, PrizeAcross);
        claim = GameObject.AddButton("Collect", new(150, Space.Button), Skin.Amber);
        claim.At(Anchor.Right, 8);
        claim.Clicked.Bind(() => controller.HandleReceiveReward(eventId, week));
        UpdateReceivedRewardStatus(
            isReached,
            LocalProgressStore.IsEventRewardReceived(eventId, week.weekId)
        );
    }

    public void UpdateReceivedRewardStatus(bool isReached, bool isReceived)
    {
        gFinished.SetActive(isReceived);
        claim.GameObject.SetActive(isReached && !isReceived);
    }
}
