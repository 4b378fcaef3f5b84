/*
 * Shows one day of a login campaign and hands out its rewards. Init must come first: it stores the
 * campaign's id, the day and the callback that the other methods work with. What is claimed or
 * reached is not kept here but asked of the day, which reads LocalProgressStore. ShowState
 * therefore has to run again after each change, as Init and ClaimReward do.
 */
using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>One day: a window that is lit while something waits behind it.</summary>
public sealed class LoginBonusItem : Component
{
    private static readonly SKColorF Claimed = new(0.5f, 0.5f, 0.5f);
    private static readonly SKColorF Reached = new(1, 235 / 255f, 4 / 255f);
    private static readonly SKColorF ToCome = new(1, 18 / 255f, 219 / 255f);
    private static readonly SKColorF Bright = new(1, 1, 1);
    private static readonly SKColorF Pale = new(0.62f, 0.58f, 0.78f, 0.7f);

    /// <summary>The mark on a day that was taken.</summary>
    public GameObject? iconRewardClaimed;
    public Label? txtDay;

    /// <summary>How much there is; nothing where something is there only once.</summary>
    public Label? numText;
    public Image? iconReward;

    /// <summary>The light behind the reward.</summary>
    public Graphic? iconDay;
    public Painting? window;
    public Button? button;

    private string loginBonusId = "";
    private LoginBonusDayMaster dayData = new();
    private Action? onClaimed;

    public void Init(string bonusId, LoginBonusDayMaster day, Action claimed)
    {
        (loginBonusId, dayData, onClaimed) = (bonusId, day, claimed);
        // The day's own text wins; without one, day 3 reads "DAY 3", or its translation.
        txtDay?.Say(() =>
            day.dayText.Length > 0 ? day.dayText : string.Format("DAY {0}".Translated(), day.day)
        );
        if (day.iconReward != null)
            iconReward?.Sprite = day.iconReward;
        // Amounts are added up only if all rewards are coins, gems or items: 50 coins and 20 gems
        // give "70", but one reward of another type leaves the text empty. TrueForAll is also true
        // for an empty list, hence the check of Count.
        bool isCounted = day.rewards.Count > 0 && day.rewards.TrueForAll(IsCounted);
        numText?.Text = isCounted
            ? day.rewards.Sum(reward => reward.num).ToString(CultureInfo.InvariantCulture)
            : "";
        ShowState();
    }

    public bool HasRewardToClaim() => dayData.CanBeClaimed(loginBonusId);

    /// <summary>The player has it before he sees it, and never twice.</summary>
    public void ClaimReward()
    {
        if (!HasRewardToClaim())
            return;
        World.Preferences.SaveTogether(() =>
        {
            // HasRewardToClaim reads this mark, so once it is set another press returns at once.
            LocalProgressStore.SetLoginBonusRewardClaimed(loginBonusId, dayData.day, 1);
            RewardSystem.ins.HandleReceivedRewards(dayData.rewards, showPopup: true);
        });
        ShowState();
        Transform.PunchScale(new(0.12f), 0.5f, vibrato: 4);
        // Comes after the mark is stored, since the popup's callback asks the campaign anew
        // whether anything still waits.
        onClaimed?.Invoke();
    }

    private static bool IsCounted(RewardData reward) =>
        reward.rewardType is RewardType.GET_COIN or RewardType.GET_GEM or RewardType.GET_ITEM;

    private void ShowState()
    {
        bool isClaimed = dayData.IsClaimed(loginBonusId);
        iconRewardClaimed?.SetActive(isClaimed);
        iconReward?.color = isClaimed ? Pale : Bright;
        // A day that was taken is still reached, so claimed is asked first. On login day 3, with
        // day 2 taken, day 2 is Claimed, day 3 Reached and day 4 ToCome.
        iconDay?.color =
            isClaimed ? Claimed
            : dayData.IsReached(loginBonusId) ? Reached
            : ToCome;
        window?.Artwork = new HouseWindow(HasRewardToClaim() ? WindowLight.On : WindowLight.Off);
        button?.IsUsable = HasRewardToClaim();
    }
}
