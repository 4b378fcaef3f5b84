/*
 * Shows a week's catalogue rewards as one line of the list, with a button to collect them. SetData
 * builds the line; the button calls ReceiveReward on the controller, which pays and then calls
 * UpdateReceivedRewardStatus here to swap the button for the check.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The singers and looks that a week brings, once, when it is cleared.</summary>
internal sealed class WeekEventItem : Component
{
    private const float Height = 108;
    private const float RewardAcross = 62;

    /// <summary>What it is stands below it, and may be wider.</summary>
    private const float KindAcross = 94;

    private Button claim = null!;
    private GameObject gFinished = null!;

    public required EventController controller;

    /// <param name="rewards">All of one week.</param>
    public void SetData(string eventId, List<EventReward> rewards)
    {
        // The list must not be empty; AddCatalogueRewards builds no row for an empty one.
        int week = rewards[0].weekIndex;
        bool isReached = week < PresentPlay.ins!.Week;
        GameObject.AddCord(Height);
        GameObject.AddLamp(isLit: isReached);
        gFinished = GameObject.AddCheck();
        var row = new GameObject("rewards", GameObject);
        // Cells are 62 wide but their captions 94. A gap of 32 sets the cells 94 apart, so
        // neighbouring captions meet without overlapping.
        row.Add(new Row { Spacing = new(KindAcross - RewardAcross, 0), Align = new(0, 0.5f) });
        row.Transform.Rectangle!.Fill(new(LampString.Room + 20, 0, 0, 0));
        foreach (var reward in rewards)
            AddReward(row, reward);
        claim = GameObject.AddButton("Collect", new(150, Space.Button), Skin.Amber);
        claim.At(Anchor.Right, 8);
        claim.Clicked.Bind(() => controller.ReceiveReward(week));
        // Comes last, since it switches gFinished and claim, which are null until SetData has made
        // them.
        UpdateReceivedRewardStatus(isReached, rewards[0].IsReceived(eventId));
    }

    /// <summary>
    /// Before the week is reached neither shows, then the button, and once received the check.
    /// </summary>
    public void UpdateReceivedRewardStatus(bool isReached, bool isReceived)
    {
        gFinished.SetActive(isReceived);
        claim.GameObject.SetActive(isReached && !isReceived);
    }

    private static void AddReward(GameObject row, EventReward reward)
    {
        var cell = new GameObject(reward.rewardId, row);
        cell.Add<Rectangle>().SizeOffset = new(RewardAcross, RewardAcross + 20);
        cell.AddPrize(new("", null, Sprite: reward.rewardIcon), RewardAcross).At(Anchor.Top);
        cell.AddText(reward.Kind, TextStyle.Caption, KindAcross, 0.5f).At(Anchor.Bottom);
    }
}
