/*
 * Checks the counter of an item that refills with time. The view is built with just its two labels
 * and fed from LocalProgressStore, and Shown joins both texts into one string.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Economy;

public sealed class EnergyItemTests : GameTest
{
    private readonly ItemMaster oil = new() { id = "oil", maxNum = 3 };
    private readonly PlayerEnergyItemInfoUI view;

    public EnergyItemTests() =>
        view = new GameObject("view").Add(
            new PlayerEnergyItemInfoUI
            {
                itemCountText = new GameObject("count").Add<Label>(),
                refillTimeText = new GameObject("time").Add<Label>(),
            }
        );

    private string Shown => $"{view.itemCountText!.Text} {view.refillTimeText!.Text}";

    [Fact]
    public void ANewPlayerHasAFullStock()
    {
        view.SetItemInfo(oil);
        // The blank at the end remains because a full stock shows no time.
        Assert.Equal("12/12 ", Shown);
        Assert.Equal(12, LocalProgressStore.GetPlayerItem(oil.id));
    }

    /// <summary>
    /// One item comes back every 600 seconds: 7 missing make 4200, less 475 gone is 3725, or
    /// 01:02:05. Hours are left out when there are none.
    /// </summary>
    [Theory]
    [InlineData(5, 475, "5/12 01:02:05")]
    [InlineData(11, 475, "11/12 02:05")]
    [InlineData(11, 600, "12/12 ")]
    public void TellsWhenItIsFullAgain(int count, int secondsAgo, string expected)
    {
        var now = new DateTime(2026, 5, 1, 12, 0, 0);
        GameTimeManager.Instance.Initialize(now);
        LocalProgressStore.SetPlayerItem(oil.id, count);
        LocalProgressStore.SetLastTimeUseItem(oil.id, now.AddSeconds(-secondsAgo));
        view.SetItemInfo(oil);
        Play();
        Assert.Equal(expected, Shown);
    }
}
