/*
 * Checks that coins are booked at once while the counter on screen follows during a flight. Each
 * test starts with 300 coins, compares the stored balance with Shown, and plays WholeFlight frames
 * to let the counter catch up.
 */
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

public sealed class CurrencyAnimationTests : GameTest
{
    private const int WholeFlight = 120;

    private static CurrencyAnimationCanvasController Canvas =>
        CurrencyAnimationCanvasController.Instance;

    private static int Shown => PlayerInfoController.Instance.GetShown(CurrencyType.Coin);

    public CurrencyAnimationTests() => LocalProgressStore.SetPlayerCoin(300);

    [Fact]
    public void GainsAndSpendsCountAtOnceAndAreSeenLater()
    {
        Canvas.PlayCoinAnimation(default, new Vector2(300, 300), 150);
        Assert.Equal((450, 300), (LocalProgressStore.GetPlayerCoin(), Shown));
        Play(10);
        Canvas.SpendCoinAnimation(100);
        Canvas.PlayCoinAnimation(default, new Vector2(300, 300), 1);
        // 450 less 100 plus 1 is 351, though the counter has not moved yet.
        Assert.Equal((351, 300), (LocalProgressStore.GetPlayerCoin(), Shown));
        Play(WholeFlight);
        Assert.Equal((351, 351), (LocalProgressStore.GetPlayerCoin(), Shown));
    }

    [Fact]
    public void NobodySpendsMoreThanHeHas()
    {
        Canvas.SpendCoinAnimation(500);
        // A negative amount must not add coins.
        Canvas.SpendCoinAnimation(-5);
        Assert.Equal((0, 300), (LocalProgressStore.GetPlayerCoin(), Shown));
        Play(13);
        // After 13 frames the counter is on its way from 300 to 0.
        Assert.InRange(Shown, 100, 200);
        Play(WholeFlight);
        Assert.Equal(0, Shown);
    }

    [Fact]
    public void CountersTellTheTruthWhenAFlightIsCutShort()
    {
        Canvas.currencyAnimationController!.WithholdCoins(50);
        Canvas.PlayCoinAnimation(default, new Vector2(300, 300), 150);
        Play(20);
        Canvas.GameObject.DestroyNow();
        Play(WholeFlight);
        // Destroying the canvas also releases the 50 withheld coins, so the counter shows the full
        // 450.
        Assert.Equal((450, 450), (LocalProgressStore.GetPlayerCoin(), Shown));
    }
}
