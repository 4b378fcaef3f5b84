/*
 * Checks how an item's stock refills with time, is spent and is watched. The tests store a count
 * and, where it matters, a last-use time through LocalProgressStore, then act through
 * PlayerInfoController and compare what is stored or reported. The constructor fixes the clock at
 * start, so the times in the tests are distances from that moment until SetClock moves it on.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>An item of which 12 fit, and one comes back every 10 minutes.</summary>
public sealed class PlayerItemsTests : GameTest
{
    private readonly ItemMaster oil = new() { id = "oil", maxNum = 3 };
    private readonly DateTime start = new(2026, 5, 1, 12, 0, 0);

    public PlayerItemsTests() => SetClock(0);

    private static PlayerInfoController Info => PlayerInfoController.Instance;

    private int Count
    {
        get => LocalProgressStore.GetPlayerItem(oil.id);
        set => LocalProgressStore.SetPlayerItem(oil.id, value);
    }

    private int SecondsSinceUse =>
        (int)
            Math.Round(
                (GameTimeUtils.Now - LocalProgressStore.GetLastTimeUseItem(oil.id)).TotalSeconds
            );

    /// <summary>
    /// Whole steps of 600 seconds are credited and the rest stays on the clock: 1900 gives 3 items
    /// and leaves 100. From 7 only 5 steps fit below 12, so 36,000 leaves 33,000. A last use in the
    /// future or 366 days back gives nothing and restarts the clock.
    /// </summary>
    [Theory]
    [InlineData(7, 1900, 10, 100)]
    [InlineData(7, 599, 7, 599)]
    [InlineData(7, 36_000, 12, 33_000)]
    [InlineData(7, -60, 7, 0)]
    [InlineData(7, 366 * 86_400, 7, 0)]
    [InlineData(15, 1900, 15, 0)]
    [InlineData(-1, 0, -1, 0)]
    public void ComesBackWithTime(int count, int secondsAgo, int expected, int secondsLeft)
    {
        Count = count;
        LocalProgressStore.SetLastTimeUseItem(oil.id, start.AddSeconds(-secondsAgo));
        Info.CheckAndRefillItem(oil);
        Assert.Equal((expected, secondsLeft), (Count, SecondsSinceUse));
        Info.CheckAndRefillItem(oil);
        Assert.Equal(expected, Count);
    }

    [Fact]
    public void StartsItsClockWhenTheFirstOfAFullStockIsUsed()
    {
        Count = 12;
        LocalProgressStore.SetLastTimeUseItem(oil.id, start.AddHours(-5));
        Info.UseItem(oil, 2);
        Assert.Equal((10, 0), (Count, SecondsSinceUse));
        SetClock(60);
        // The stock is no longer full, so this use must leave the clock running: restarting it
        // would lose the 60 seconds already waited.
        Info.UseItem(oil, 1);
        Assert.Equal((9, 60), (Count, SecondsSinceUse));
    }

    [Fact]
    public void KeepsWhatIsSpentAndWonWhileItIsWatched()
    {
        var seen = new List<(int, int)>();
        Info.RegisterItemUpdateCallback(oil.id, (_, _) => throw new InvalidOperationException());
        Info.RegisterItemUpdateCallback(oil.id, (count, seconds) => seen.Add((count, seconds)));
        Count = 12;
        Info.UseItem(oil, 10);
        Count += 4;
        SetClock(600);
        Play(60);
        Assert.Equal(7, Count);
        Count = 12;
        Play(60);
        // Ten are missing at 600 seconds each, hence 6000. The callback that throws was registered
        // first and must not keep this one from being told.
        Assert.Equal((2, 6000), seen[0]);
        Assert.Equal((12, 0), seen[^1]);
        int told = seen.Count;
        Play(120);
        Assert.Equal(told, seen.Count);
    }

    /// <summary>
    /// After 700 seconds one item is due, which is enough for a need of 1 although the reported
    /// count stays at the stored 0. For a need of 2 the wait is one whole step of 600.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 0, true, 0)]
    [InlineData(0, 2, 700, false, 600)]
    [InlineData(0, 1, 700, true, 0)]
    public void TellsHowLongToWait(int have, int need, int secondsAgo, bool canPlay, int wait)
    {
        Count = have;
        LocalProgressStore.SetLastTimeUseItem(oil.id, start.AddSeconds(-secondsAgo));
        Assert.Equal(
            (canPlay, have, need, wait),
            PlayerInfoController.GetEventPlayStatus(oil, need)
        );
        Assert.Equal((true, 0, 0, 0), PlayerInfoController.GetEventPlayStatus(null, need));
    }

    private void SetClock(int seconds) =>
        GameTimeManager.Instance.Initialize(start.AddSeconds(seconds));
}
