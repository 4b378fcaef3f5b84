using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Profile;

public sealed class AdCoinTests : GameTest
{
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
            }
        );

    /// <summary>Of three, when a counter of coins appears.</summary>
    private int CountAfter(DateTime now)
    {
        GameTimeManager.Instance.Initialize(now);
        LocalProgressStore.SetAdCoinCountToday(3);
        new GameObject("purse").Add<PlayerInfo>();
        Play();
        return LocalProgressStore.GetAdCoinCountToday();
    }
}
