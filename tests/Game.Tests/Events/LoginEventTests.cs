/*
 * Pins down the daily login reward: what each day pays, when a day counts as collected and when
 * the next one begins. Today builds a new event on every read, so a test sees the effect of
 * Collect or of a moved clock at once. Nothing is carried over between reads except what lies in
 * the login reward storage.
 */
using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Events;

public sealed class LoginEventTests : GameTest
{
    private static LoginGameEvent Today => LoginGameEvent.CreateForToday();

    [Fact]
    public void SevenDaysPayMoreAndMoreAndThenItIsOver()
    {
        var coins = new List<string>();
        // Rewards follow the received count. The check after collecting is skipped once that turns
        // the event into the completed one.
        for (; Today is not CompletedLoginGameEvent; Time.Advance(TimeSpan.FromDays(1)))
        {
            Assert.False(Today.IsCollected);
            coins.Add(Today.Rewards.Single().Title);
            Collect();
            if (Today is not CompletedLoginGameEvent)
                Assert.True(Today.IsCollected);
        }
        Assert.Equal("50 100 150 200 250 300 350", string.Join(' ', coins));
    }

    [Fact]
    public void AnEveningWithAWrongClockClosesNoOtherDay()
    {
        LocalStoreHub
            .Instance.GetLoginRewardStorage()
            .SetLastCollectedTime(Today.LocalPublishedDate.AddYears(1));
        Assert.False(Today.IsCollected);
    }

    /// <summary>Collected at noon in London.</summary>
    [Theory]
    [InlineData(0, 11, true)]
    [InlineData(0, 12, false)]
    [InlineData(9, 2, true)]
    [InlineData(9, 3, false)]
    [InlineData(-10, 21, true)]
    [InlineData(-10, 22, false)]
    public void TheNextDayBeginsAtMidnightWhereThePlayerIs(int zone, int hoursLater, bool isDone)
    {
        Collect();
        // At +9 noon in London is 21:00, so the day turns after 3 hours; at -10 it is 02:00 and
        // takes 22.
        TravelTo(zone);
        Time.Advance(TimeSpan.FromHours(hoursLater));
        Assert.Equal(isDone, Today.IsCollected);
    }

    private static void Collect()
    {
        // Both writes are needed: the date closes the day, the count moves on to the next reward.
        var storage = LocalStoreHub.Instance.GetLoginRewardStorage();
        storage.SetLastCollectedTime(Today.LocalPublishedDate);
        storage.IncrementReceivedCount();
    }
}
