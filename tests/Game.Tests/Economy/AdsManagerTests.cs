/*
 * Checks what AdsManager answers to its callers, with adverts that the Adverts helper waits for,
 * watches or skips. AskForReward and ShowBetweenScreens write each callback as a word into heard,
 * so comparing that list covers the answers, their order and their number. The outcome of an
 * advert is set through the preference StandInAds. The last tests follow the popup of thanks that
 * comes before an advert, and its gift of coins.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

public sealed class AdsManagerTests : GameTest
{
    private readonly List<string> heard = [];

    [Theory]
    [InlineData(StandInOutcome.Free, "success")]
    [InlineData(StandInOutcome.NotReady, "fail")]
    [InlineData(StandInOutcome.Failed, "skip")]
    [InlineData(StandInOutcome.Skipped, "skip")]
    public void WhoAsksForARewardHearsOneAnswer(StandInOutcome outcome, string expected)
    {
        var ads = Adverts.Begin(World);
        // Set after Begin, which needs an advert to become ready before it returns.
        World.Preferences.SetText("StandInAds", outcome.ToString());
        AskForReward(ads);
        // Only this advert is watched to its end; the other outcomes must answer by themselves.
        if (outcome == StandInOutcome.Free)
            Adverts.Watch(World);
        // The extra frames give a second, unwanted answer time to arrive before the list is
        // compared.
        Play(60);
        Assert.Equal([expected], heard);
        Assert.Null(World.FindFirst<AlphaLoading>());
    }

    [Fact]
    public void ASkippedAdvertPaysNothing()
    {
        AskForReward(Adverts.Begin(World));
        Adverts.Skip(World);
        Assert.Equal(["skip"], heard);
    }

    [Fact]
    public void WithoutRewardedAdvertsAnyOtherOnePays()
    {
        World.Resources.Put("AndroidAdsData", new AdsData { full_video_id = "any" });
        // Adverts.Begin would wait for a rewarded interstitial, and these data name none, so the
        // manager is added by hand.
        new GameObject("ads").Add<AdsManager>();
        Play(5);
        AskForReward(AdsManager.ins!);
        Adverts.Skip(World);
        Assert.Equal(["success"], heard);
    }

    /// <summary>The first one may come at once, but never soon after another advert.</summary>
    [Theory]
    [InlineData(true, 10, 10, "shown closed")]
    [InlineData(false, 10, 10, "none")]
    [InlineData(false, 61, 10, "shown closed")]
    [InlineData(true, 10, 9, "none")]
    [InlineData(true, 2, 10, "none")]
    public void AdvertsBetweenScreensKeepTheirPauses(
        bool isMain,
        float secondsPlayed,
        int songsPlayed,
        string expected
    )
    {
        GameConfig.NUMBER_TIME_PLAY_GAME_CAN_SHOW_ADS = 10;
        // With no gifts allowed for the day, no popup of thanks stands between the request and the
        // advert.
        GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY = 0;
        World.Preferences.SetInt("number_time_play_song", songsPlayed);
        var ads = Adverts.Begin(World);
        // Turns seconds into frames of 0.02: 10 seconds are 500 frames.
        Play((int)(secondsPlayed / 0.02f));
        ShowBetweenScreens(ads, isMain);
        if (expected != "none")
            Adverts.Skip(World);
        Play(60);
        Assert.Equal(expected, string.Join(' ', heard));
        heard.Clear();
        // Even where the first request got its advert, the second comes too soon and must hear
        // "none" alone.
        ShowBetweenScreens(ads, isMain);
        Assert.Equal(["none"], heard);
    }

    [Theory]
    [InlineData(StandInOutcome.NotReady, "none")]
    [InlineData(StandInOutcome.Failed, "shown closed")]
    public void AnAdvertThatFailsStopsNobody(StandInOutcome outcome, string expected)
    {
        GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY = 0;
        var ads = Adverts.Begin(World);
        Play(300);
        World.Preferences.SetText("StandInAds", outcome.ToString());
        ShowBetweenScreens(ads, isMain: true);
        Play(60);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void EveryFifthAdvertBringsAGiftUntilTheDayIsOver()
    {
        // No pause is asked for, so that the loop can show adverts one after another.
        GameConfig.TIME_BETWEEN_TWO_ADS_VIDEO = 0;
        GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY = 1;
        var ads = Adverts.Begin(World);
        Play(300);
        for (int i = 0; i < 6; i++)
        {
            ShowBetweenScreens(ads, isMain: true);
            Play(150);
            // The balance is read while the popup is open, before its advert: after five adverts
            // the sixth popup pays 20, from 100 to 120.
            Assert.Equal(i < 5 ? 100 : 120, LocalProgressStore.GetPlayerCoin());
            World.FindFirst<AdAccumulateRewardPopup>()!.Hide();
            Adverts.Skip(World);
        }
        // Six adverts have been shown but the count is 1, so the gift started it again.
        Assert.Equal(1, AdAccumulateRewardController.NumberOfAds);
        ShowBetweenScreens(ads, isMain: true);
        Assert.False(AdAccumulateRewardController.Instance.isShowing);
    }

    /// <summary>The scene goes on loading only when the player has put them away.</summary>
    [Fact]
    public void ThanksLieOverTheLoadingScreen()
    {
        var ads = Adverts.Begin(World);
        Play(300);
        SceneLoading.Instance.StartLoading();
        ShowBetweenScreens(ads, isMain: true);
        Assert.True(Order<AdAccumulateRewardPopup>() > Order<SceneLoading>());
    }

    private int Order<T>()
        where T : Component => World.FindFirst<T>()!.Get<Canvas>()!.sortingOrder;

    private void AskForReward(AdsManager ads) =>
        ads.ShowRewardedAd(
            () => heard.Add("success"),
            () => heard.Add("fail"),
            () => heard.Add("skip"),
            isHideLoading: true
        );

    private void ShowBetweenScreens(AdsManager ads, bool isMain) =>
        ads.ShowAdsAndLoading(
            isMain,
            isShown => heard.Add(isShown ? "shown" : "none"),
            () => heard.Add("closed")
        );
}
