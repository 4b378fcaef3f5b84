/*
 * Checks how login days are counted, greeted and paid out. Each test moves through time with
 * Start, which sets the clock and adds a new controller for a bonus of three days worth 10, 20 and
 * 30 coins. The count, the claims and the mark that the player was greeted outlive a controller,
 * so the order of the starts decides the outcome.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

public sealed class LoginBonusTests : GameTest
{
    /// <summary>
    /// Late in the evening and close to the end of the year: two days later it is already 1
    /// January, so the counting has to hold across a new year.
    /// </summary>
    private static readonly DateTime FirstDay = new(2026, 12, 30, 22, 0, 0);

    private readonly LoginBonusMaster bonus = new()
    {
        id = "week",
        days =
        [
            .. Enumerable
                .Range(1, 3)
                .Select(day => new LoginBonusDayMaster
                {
                    day = day,
                    rewards = [new RewardData("", RewardType.GET_COIN, 10 * day)],
                }),
        ],
    };

    private static bool IsGreeted(LoginBonusController controller) =>
        controller.loginBonusPopup?.content.IsActive == true;

    /// <summary>
    /// Starts are days after FirstDay, and counted is the login day after each of them. Days that
    /// were missed are not made up for: 0, 5, 6 count as 1, 2, 3. A clock set back adds nothing: 0,
    /// -3, 1 give 1, 1, 2.
    /// </summary>
    [Theory]
    [InlineData("0 0", "1 1")]
    [InlineData("0 1 2 3", "1 2 3 4")]
    [InlineData("0 5 6", "1 2 3")]
    [InlineData("0 -3 1", "1 1 2")]
    public void EachNewDayCountsOnce(string starts, string counted)
    {
        // Select is lazy, so each start runs just before its count is read in the join below. A
        // ToList here would run all the starts first and read the last count every time.
        var days = starts.Split(' ').Select(start => Start(int.Parse(start)));
        Assert.Equal(
            counted,
            string.Join(' ', days.Select(_ => LocalProgressStore.GetLoginDay("week")))
        );
    }

    [Fact]
    public void GreetsOnceARunWhileSomethingWaits()
    {
        var first = Start(0);
        Assert.True(IsGreeted(first));
        Assert.False(IsGreeted(Start(0)));
        // Stands for a new run of the game. The start after the claim still greets nobody, since
        // nothing waits on that day; the next day brings a reward and with it a greeting.
        LocalProgressStore.isLoginBonusShown = false;
        first.loginBonusPopup!.Claim();
        Assert.False(IsGreeted(Start(0)));
        Assert.True(IsGreeted(Start(1)));
    }

    [Fact]
    public void EveryDayIsTakenOnceInItsOrder()
    {
        Start(0);
        var controller = Start(1);
        // The start on day 0 has already greeted in this run, so the popup has to be asked for.
        controller.ShowLoginBonusPopup();
        var popup = controller.loginBonusPopup!;
        int coins = LocalProgressStore.GetPlayerCoin();
        // Two days wait. The first claim gives 10, the second 20, and the third finds nothing,
        // which leaves 30 in all and no button.
        popup.Claim();
        Assert.Equal(coins + 10, LocalProgressStore.GetPlayerCoin());
        popup.Claim();
        popup.Claim();
        Assert.Equal(coins + 30, LocalProgressStore.GetPlayerCoin());
        Assert.False(popup.btnClaim!.IsActive);
    }

    [Fact]
    public void TheNextRoundBeginsWhenAllIsTaken()
    {
        int coins = LocalProgressStore.GetPlayerCoin();
        // Day 0 gives 10, day 1 is skipped, and day 2 gives 20 and 30, which ends the first 60.
        // Days 3 to 5 give the second 60, and days 6 and 7 give 10 and 20.
        for (int day = 0; day < 8; day++)
        {
            var controller = Start(day);
            controller.ShowLoginBonusPopup();
            Assert.True(controller.HasRewardToClaim);
            // One day is left for later.
            if (day == 1)
                continue;
            controller.loginBonusPopup!.Claim();
            // Takes the day that was left over, where there is one, and must give nothing
            // otherwise.
            controller.loginBonusPopup.Claim();
            Assert.False(controller.HasRewardToClaim);
        }
        Assert.Equal(coins + 60 + 60 + 10 + 20, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void WhileSwitchedOffDaysPassUncounted()
    {
        // Both starts fall on the same date. Switching the bonus on again does not count that date
        // afterwards, so the login day stays 0.
        GameConfig.IS_LOGIN_BONUS_ENABLED = 0;
        Start(0);
        GameConfig.IS_LOGIN_BONUS_ENABLED = 1;
        Start(0);
        Assert.Equal(0, LocalProgressStore.GetLoginDay("week"));
    }

    /// <summary>The menu opens so many days after the first one.</summary>
    private LoginBonusController Start(int day)
    {
        GameTimeManager.Instance.Initialize(FirstDay.AddDays(day));
        // An empty bonus goes along beside the week, and the counts above must hold all the same.
        var controller = new GameObject("bonus").Add(
            new LoginBonusController
            {
                loginBonusCollection = new() { listLoginBonusMasters = [bonus, new()] },
            }
        );
        Play(10);
        return controller;
    }
}
