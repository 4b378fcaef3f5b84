/*
 * Checks the daily count of coins earned by adverts: that it starts anew with the day when a
 * PlayerInfo appears, and that the plus button goes once the limit is reached or such adverts are
 * switched off.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Profile;

public sealed class AdCoinTests : GameTest
{
    /// <summary>
    /// ar-SA and th-TH have calendars of their own, so a day written in the player's language could
    /// read back as another date.
    /// </summary>
    [Theory]
    [InlineData("ar-SA")]
    [InlineData("th-TH")]
    [InlineData("en-US")]
    public void CoinsForAdvertsAreCountedAnewEachDayInEveryLanguage(string language) =>
        InCulture(
            language,
            () =>
            {
                Assert.Equal(0, CountAfter(new DateTime(2026, 11, 12, 9, 0, 0)));
                Assert.Equal(3, CountAfter(new DateTime(2026, 11, 12, 23, 0, 0)));
                Assert.Equal(0, CountAfter(new DateTime(2026, 11, 13, 1, 0, 0)));
                // The clock was wrong.
                Assert.Equal(0, CountAfter(new DateTime(2026, 11, 12, 1, 0, 0)));
            }
        );

    [Theory]
    [InlineData(2, 1, true)]
    [InlineData(3, 1, false)]
    [InlineData(2, 0, false)]
    public void ThePursesPlusGoesWithTheDaysLastAdvert(int taken, int isOn, bool isSeen)
    {
        GameConfig.NUM_TIME_GET_MORE_COIN_BY_ADS_PER_DAY = 3;
        GameConfig.GET_MORE_COIN_BY_ADS_ENABLE = isOn;
        var plus = new GameObject("plus");
        var purse = new GameObject("purse").Add(new PlayerInfo { getMoreCoinButton = plus });
        Play();
        // Set after the first frame, because a purse that appears on a new day puts the count back
        // to 0.
        LocalProgressStore.SetAdCoinCountToday(taken);
        purse.UpdateCoinInfo();
        Assert.Equal(isSeen, plus.IsSwitchedOn);
    }

    /// <summary>Of three, when a counter of coins appears.</summary>
    private int CountAfter(DateTime now)
    {
        // The clock and the 3 must be there before the purse is, for the days are compared as it
        // appears.
        GameTimeManager.Instance.Initialize(now);
        LocalProgressStore.SetAdCoinCountToday(3);
        new GameObject("purse").Add<PlayerInfo>();
        Play();
        return LocalProgressStore.GetAdCoinCountToday();
    }
}
