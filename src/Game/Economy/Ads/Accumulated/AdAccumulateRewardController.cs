using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>Thanks for the adverts between screens: every few of them bring a gift, a few times a day.</summary>
public sealed class AdAccumulateRewardController : Singleton<AdAccumulateRewardController>
{
    private List<RewardData> rewards = [];
    private AdAccumulateRewardPopup? portraitPopup;
    private AdAccumulateRewardPopup? landscapePopup;

    public static int NumberOfAds => LocalProgressStore.GetNumberAdAccumulateReward();

    public static int RewardsToday => LocalProgressStore.GetNumberTimeReceiveAdAccumulateReward();

    /// <summary>The thanks are on the screen.</summary>
    public bool isShowing { get; private set; }

    /// <summary>None where there are no gifts at all.</summary>
    public RewardData? NextReward =>
        rewards.Count > 0 ? rewards[RewardsToday % rewards.Count] : null;

    private AdAccumulateRewardPopup Popup =>
        World.Screen.Orientation == ScreenOrientation.Landscape
            ? landscapePopup ??= Make(AdAccumulateRewardPopup.LandscapePath)
            : portraitPopup ??= Make(AdAccumulateRewardPopup.Path);

    /// <summary>An advert is due: first the player sees how far he has come.</summary>
    /// <param name="showAd">Called when he puts the thanks away, or at once when there are no more gifts today.</param>
    public void OnWatchAd(Action showAd)
    {
        if (RewardsToday >= GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY || NextReward == null)
        {
            showAd();
            return;
        }
        isShowing = true;
        Popup.Show(() =>
        {
            isShowing = false;
            showAd();
        });
    }

    public static void CountNumberTimeWatchAd() =>
        LocalProgressStore.SetNumberAdAccumulateReward(
            Math.Clamp(NumberOfAds + 1, 0, GameConfig.NUM_AD_ACCUMULATE_PER_REWARD)
        );

    /// <summary>Gives what so many adverts have earned, and starts to count anew, in one piece.</summary>
    public void Claim()
    {
        if (NextReward is not { } reward || NumberOfAds < GameConfig.NUM_AD_ACCUMULATE_PER_REWARD)
            return;
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetNumberAdAccumulateReward(0);
            LocalProgressStore.SetNumberTimeReceiveAdAccumulateReward(RewardsToday + 1);
            RewardSystem.ins.HandleReceivedReward(reward, showPopup: true);
        });
    }

    protected override void Init()
    {
        rewards =
            World
                .Resources.Load<ListRewardData>("rewards/collections/ad_accumulate_reward")
                ?.listRewardData
            ?? [];
        var today = GameTimeUtils.Now.Date;
        if (today == LocalProgressStore.GetLastTimeLoginAdAccumulate().Date)
            return;
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetNumberAdAccumulateReward(0);
            LocalProgressStore.SetNumberTimeReceiveAdAccumulateReward(0);
            LocalProgressStore.SetLastTimeLoginAdAccumulate(
                today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)
            );
        });
    }

    private static AdAccumulateRewardPopup Make(string path) =>
        Templates.MakeLasting<AdAccumulateRewardPopup>(path);
}
