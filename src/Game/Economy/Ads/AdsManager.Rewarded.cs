using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Adverts that the player watches for a reward.</summary>
public partial class AdsManager
{
    private readonly AdSlot rewardedVideo = new();
    private readonly AdSlot rewardedInterstitial = new();

    /// <summary>Exactly one of the actions will be called. Where there is no rewarded advert, any other one pays too.</summary>
    /// <param name="successCb">The player watched it and gets his reward.</param>
    /// <param name="failCb">There was none to be had.</param>
    /// <param name="skipCb">The player did not watch it to the end, or it could not be shown.</param>
    /// <param name="isHideLoading">An overlay that the caller has over the screen goes with the advert.</param>
    public void ShowRewardedAd(
        Action? successCb,
        Action? failCb,
        Action? skipCb,
        bool isHideLoading
    )
    {
        var request = new RewardRequest(AndGoOn(successCb), AndGoOn(failCb), AndGoOn(skipCb));
        if (rewardedVideo.IsReady)
            ShowRewarded(rewardedVideo, request, request.Skip, "rewardBasedVideo");
        else if (IsRewardedInterstitialAdReady())
            ShowRewarded(rewardedInterstitial, request, request.Fail, "rewardedInterstitialAd");
        else if (interstitial.IsReady)
            ShowInterstitial(request.Succeed);
        else
        {
            request.Fail();
            Report("FailedShow:RewardedVideo");
            DebugLog.Log("No RewardedVideo available");
        }
        LoadRewardedVideo();

        Action AndGoOn(Action? answer) =>
            () =>
            {
                answer?.Invoke();
                showBannerView(checkInGame: false);
                if (isHideLoading)
                    AlphaLoading.Instance.EndLoading();
            };
    }

    /// <summary>If not, one is on its way.</summary>
    public virtual bool IsRewardedInterstitialAdReady()
    {
        if (!rewardedInterstitial.IsReady)
            RequestRewardedInterstitial();
        return rewardedInterstitial.IsReady;
    }

    /// <summary>Exactly one of the actions will be called.</summary>
    /// <inheritdoc cref="ShowRewardedAd"/>
    public void ShowRewardedInterstitialAd(Action? successCb, Action? failCb, Action? skipCb)
    {
        var request = new RewardRequest(successCb, failCb, skipCb);
        if (IsRewardedInterstitialAdReady())
        {
            ShowRewarded(rewardedInterstitial, request, request.Fail, "rewardedInterstitialAd");
            RequestRewardedInterstitial();
            return;
        }
        request.Fail();
        Report("FailedShow:rewardedInterstitialAd");
        DebugLog.Log("No reward full video available");
    }

    private void RequestRewardedInterstitial() =>
        Load(
            rewardedInterstitial,
            AdFormat.RewardedInterstitial,
            AdsData.Get().reward_full_id,
            "rewardedInterstitialAd"
        );

    private void LoadRewardedVideo() =>
        Load(rewardedVideo, AdFormat.Rewarded, AdsData.Get().reward_video_id, "rewardBasedVideo");

    private void ShowRewarded(AdSlot slot, RewardRequest request, Action onFailed, string name)
    {
        CoverGame();
        NoteRewardedAd();
        var units = AdsData.Get();
        ReportShown(
            "RewardedVideo",
            slot == rewardedVideo ? units.reward_video_id : units.reward_full_id
        );
        Show(slot, OnEarned, () => End(request.Skip), OnFailed);

        void OnEarned()
        {
            NoteFullScreenAd();
            NoteRewardedAd();
            request.Succeed();
        }

        void OnFailed()
        {
            Report("OnAdFailedToShow:" + name);
            End(onFailed);
        }

        // Who has earned his reward has his answer already.
        void End(Action answer)
        {
            NoteRewardedAd();
            answer();
            AlphaLoading.Instance.EndLoading();
        }
    }

    private void NoteRewardedAd() => lastTimeShowAdsReward = Clock.RealTime;
}

/// <summary>Somebody who waits for what becomes of an advert. He hears exactly one answer.</summary>
internal sealed class RewardRequest(Action? success, Action? fail, Action? skip)
{
    private bool isAnswered;

    public void Succeed() => Answer(success);

    /// <summary>There was no advert.</summary>
    public void Fail() => Answer(fail);

    /// <summary>It was not watched to the end.</summary>
    public void Skip() => Answer(skip);

    private void Answer(Action? answer)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        answer?.Invoke();
    }
}
