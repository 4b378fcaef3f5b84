/*
 * Counts down when it is switched on, then shows a rewarded advert and raises onAutoRun or onSkip
 * by its outcome. If no advert is ready it skips at once, and a call of Skip during the countdown
 * ends it too.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Announces an advert that comes by itself and pays, unless the player says no.</summary>
public sealed class RewardFullAutoShow : Component, IClipTarget
{
    private static readonly ClipCalls<RewardFullAutoShow> Calls =
        new ClipCalls<RewardFullAutoShow>()
            .On(nameof(ShowAdsReward), static one => one.ShowAdsReward())
            .On(nameof(Skip), static one => one.Skip());

    private const int Seconds = 3;

    /// <summary>The advert was watched.</summary>
    public Signal onAutoRun = new();

    /// <summary>There will be no reward.</summary>
    public Signal onSkip = new();
    public TimeCountDown? txtCountDown;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void ShowAdsReward()
    {
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedInterstitialAd(() => End(onAutoRun.Raise), GiveUp, GiveUp);
        else
            Skip();

        void GiveUp() => End(Skip);
    }

    public void Skip()
    {
        GameObject.SetActive(false);
        txtCountDown?.Stop();
        onSkip.Raise();
    }

    protected override void OnEnabled()
    {
        // Started before the check below, so that Skip, which stops it, leaves no countdown
        // running.
        txtCountDown?.StartRun(Seconds, _ => Begin());
        // A missing AdsManager counts as not ready.
        if (AdsManager.ins?.IsRewardedInterstitialAdReady() != true)
            Skip();
    }

    private void Begin()
    {
        ShowAdsReward();
        // The outcome comes through callbacks, so the announcement can go before the advert has
        // ended.
        GameObject.SetActive(false);
    }

    /// <summary>
    /// The listeners hear the outcome first; then the loading ends, whether the advert was watched
    /// or not.
    /// </summary>
    private static void End(Action answer)
    {
        answer();
        AlphaLoading.Instance.EndLoading();
    }
}
