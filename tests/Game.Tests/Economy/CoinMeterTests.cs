/*
 * Checks a coin reward that can be multiplied by watching an advert. Each test gives
 * CoinRewardInfo only the parts it needs, sets the basic sum through SetInfo or Pay, calls
 * OnBoostCoin and lets Adverts.Watch see the advert through. After that the balance has grown by
 * the surplus alone, as the basic sum is not booked by the meter.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

public sealed class CoinMeterTests : GameTest
{
    [Theory]
    [InlineData(3)]
    [InlineData(30)]
    [InlineData(70)]
    public void PaysAsManyTimesAsItShows(int frames)
    {
        Adverts.Begin(World);
        var meter = new CoinRewardInfo
        {
            coinText = new GameObject("coins").Add<Label>(),
            boostCoinText = new GameObject("rate").Add<Label>(),
            boostCoinSlider = new GameObject("slider").Add<Slider>(),
        };
        new GameObject("meter").Add(meter);
        int before = LocalProgressStore.GetPlayerCoin();
        meter.SetInfo(100);
        // The different numbers of frames read the rate at different moments of the slider's run.
        Play(frames);
        // Leaves out the sign in front of the number.
        float rate = float.Parse(meter.boostCoinText.Text[1..], CultureInfo.InvariantCulture);

        meter.OnBoostCoin();
        Adverts.Watch(World);

        Assert.InRange(rate, 1.5f, 10);
        Assert.Equal((100 * rate).ToString(CultureInfo.InvariantCulture), meter.coinText.Text);
        // At a rate of 1.5, 100 coins show as 150 and add 50.
        Assert.Equal(before + (int)(100 * (rate - 1)), LocalProgressStore.GetPlayerCoin());
    }

    /// <summary>
    /// As a float 1.4 is a little less, so 50 * (1.4 - 1) cut to a whole number would give 19 and a
    /// total of 69. A real half is still dropped: 62.5 becomes 62.
    /// </summary>
    [Theory]
    [InlineData(50, 1.4f, 70)]
    [InlineData(50, 1.25f, 62)]
    [InlineData(30, 2.1f, 63)]
    public void NoCoinIsLostByRounding(int coins, float rate, int total)
    {
        Adverts.Begin(World);
        GameConfig.LIST_COIN_BOOST_RATE_BY_ADS = [rate];
        var meter = new CoinRewardInfo { coinText = new GameObject("coins").Add<Label>() };
        new GameObject("meter").Add(meter);
        meter.SetInfo(coins);
        meter.OnBoostCoin();
        Adverts.Watch(World);
        Assert.Equal(total, coins + meter.numCoinBoosted);
    }

    [Fact]
    public void CoinsForAnAdvertLeaveThoseOfTheWeekWaiting()
    {
        Adverts.Begin(World);
        var purse = CurrencyAnimationCanvasController.Instance.currencyAnimationController!;
        purse.fromPosition = purse.toPosition = purse.Transform;
        var meter = new CoinRewardInfo { coinText = new GameObject("coins").Add<Label>() };
        new GameObject("meter").Add(meter);
        LocalProgressStore.SetPlayerCoin(130);
        purse.WithholdCoins(30);
        meter.Pay(50, purse);
        meter.OnBoostCoin();
        Adverts.Watch(World);
        Play(120);

        int coins = LocalProgressStore.GetPlayerCoin();
        Assert.Equal(130 + meter.numCoinBoosted, coins);
        // The 30 withheld coins stay out of the shown figure even after the flight is over.
        Assert.Equal(coins - 30, PlayerInfoController.Instance.GetShown(CurrencyType.Coin));
    }
}
