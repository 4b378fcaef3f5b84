using Lanternfall.Game.Events.Login;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Events;

public sealed class LoginEventTests : GameTest
{
    [Fact]
    public void SevenDaysPayMoreAndMoreAndThenItIsOver()
    {
        var storage = LocalStoreHub.Instance.GetLoginRewardStorage();
        var day = new DateTime(2026, 12, 28);
        var coins = new List<string>();
        for (; LoginGameEvent.CreateFor(day) is not CompletedLoginGameEvent; day = day.AddDays(1))
        {
            var today = LoginGameEvent.CreateFor(day);
            Assert.False(today.IsCollected);
            coins.Add(today.Rewards.Single().Title);
            storage.IncrementReceivedCount();
            storage.SetLastCollectedTime(today.LocalPublishedDate);
            Assert.True(today.IsCollected);
        }
        Assert.Equal("50 100 150 200 250 300 350", string.Join(' ', coins));
    }
}
