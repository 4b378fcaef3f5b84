/*
 * Claims a list of event rewards from the server and shows each in a popup as it comes. Add builds
 * the popup, and Show empties it and starts CollectNextReward, which claims the first reward and
 * calls itself with the others on success. On failure it stops and leaves the rest to the retry
 * button. Once none is left, it raises OnCollectedAllRewardEvent, and Celebrate hands over to the
 * reward system or leaves the popup open.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>Collects rewards from the server, one after the other, and shows what has come. What fails can be tried again.</summary>
internal sealed class EventRewardNotificationController : Component
{
    private const float Width = 400;
    private const float PrizeAcross = 110;

    public required GameObject circleLoading;
    public required GameObject rewardContainer;

    /// <summary>Says that something failed, and lets the player try it again.</summary>
    public required Button somethingWentWrong;

    /// <summary>
    /// One entry for each reward collected since Show, in order; null stands for one that has no
    /// picture yet.
    /// </summary>
    private readonly List<RewardPopupEntry?> won = [];
    /// <summary>
    /// Continues from the reward that failed; set anew at each failure.
    /// </summary>
    private Action? retry;

    /// <summary>Tells the event whose rewards are all collected.</summary>
    public event Action<string>? OnCollectedAllRewardEvent;

    /// <param name="canvas">Over which it opens.</param>
    public static EventRewardNotificationController Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Gift, Skin.Leaf, Width);
        var prizes = new GameObject("prizes", popup);
        prizes.Add(new Row { Spacing = new(10, 0), Align = new(0.5f) });
        prizes.Transform.Rectangle!.SizeOffset = new(0, PrizeAcross + 12);
        var busy = new GameObject("busy", popup);
        busy.Add<Rectangle>().SizeOffset = new(0, Space.Button);
        BusyRing.Add(busy, 40);
        var again = popup.AddButton("Try again", Popups.Answer, Skin.Violet);
        popup.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(() => layer.SetActive(false));
        var made = new EventRewardNotificationController
        {
            circleLoading = busy,
            rewardContainer = prizes,
            somethingWentWrong = again,
        };
        // The field is read at the press, not now, so one binding serves whichever failure came
        // last.
        again.Clicked.Bind(() => made.retry?.Invoke());
        return layer.Add(made);
    }

    public void Show(IEnumerable<IEventRewardItem> rewards, string eventId)
    {
        rewardContainer.DestroyChildren();
        won.Clear();
        GameObject.SetActive(true);
        CollectNextReward([.. rewards], eventId);
    }

    private void CollectNextReward(List<IEventRewardItem> rewards, string eventId)
    {
        // Set at each step, since the step may come from the retry button, with the ring hidden
        // and the button still showing.
        circleLoading.SetActive(rewards.Count > 0);
        somethingWentWrong.GameObject.SetActive(false);
        // An empty list doesn't match and ends the chain, so Show with no rewards raises the event
        // at once.
        if (rewards is not [var first, .. var others])
        {
            OnCollectedAllRewardEvent?.Invoke(eventId);
            Celebrate();
            return;
        }
        first.Claim(
            () =>
            {
                ShowCollectedReward(first);
                CollectNextReward(others, eventId);
            },
            () =>
            {
                // Keeps the whole remaining list, with the failed reward in front. If B fails
                // among A, B and C, the retry claims B and then C, but not A again.
                retry = () => CollectNextReward(rewards, eventId);
                somethingWentWrong.GameObject.SetActive(true);
                circleLoading.SetActive(false);
            }
        );
    }

    /// <summary>What has its picture is shown as all that is won. Whoever waits for one sees the others here too.</summary>
    private void Celebrate()
    {
        // A single null keeps this popup open, where every collected reward is already on view;
        // the player closes it with OK.
        if (won.Contains(null))
            return;
        GameObject.SetActive(false);
        RewardSystem.ins.Tell(won.OfType<RewardPopupEntry>());
    }

    private void ShowCollectedReward(IEventRewardItem reward)
    {
        won.Add(reward.News);
        // Other rewards get a label for their name. Coins need none, but the coin display must be
        // refreshed, which works here because the claim stores the new total before it reports
        // success.
        if (reward is not EventCoinReward)
        {
            rewardContainer.AddReward(
                reward,
                PrizeAcross,
                rewardContainer.AddLabel("", TextStyle.Name)
            );
            return;
        }
        rewardContainer.AddReward(reward, PrizeAcross);
        PlayerInfoController.Instance.UpdatePlayerCoin();
    }
}
