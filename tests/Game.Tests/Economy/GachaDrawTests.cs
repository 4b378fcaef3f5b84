/*
 * Checks how a reward is drawn from a gacha box and when a box is open. Box makes one reward for
 * each weight in a string, named after it; BuildProbabilityRanges turns the weights into ranges up
 * to 100, and RewardAt finds the reward for a number.
 */
using System.Globalization;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Tests.Economy;

public sealed class GachaDrawTests : GameTest
{
    private readonly GachaDraw draw = new();

    /// <summary>
    /// Weights 1 1 2 end at 25, 50 and 100, and an end belongs to its own reward. A number past the
    /// last end, as rounding may produce, goes to the last reward with a weight.
    /// </summary>
    [Theory]
    [InlineData("1 1 2", 0, 0)]
    [InlineData("1 1 2", 25, 0)]
    [InlineData("1 1 2", 50, 1)]
    [InlineData("1 1 2", 50.1f, 2)]
    [InlineData("1 0 1", 50, 0)]
    [InlineData("1 1 1 0", 100.01f, 2)]
    [InlineData("0 0", 50, 1)]
    public void EveryNumberLeadsToAReward(string weights, float number, int expected)
    {
        var box = Box(weights);
        draw.BuildProbabilityRanges(box);
        Assert.Same(box.listRewards[expected], GachaDraw.RewardAt(box, number));
    }

    [Fact]
    public void ChancesFollowTheWeights()
    {
        var box = Box("1 3");
        int rare = Enumerable.Range(0, 4000).Count(_ => draw.PickReward(box)!.name == "1");
        Assert.Equal([25, 75], box.listRewards.Select(reward => reward.probPercent));
        // 1000 of 4000 are expected; the margin of 100 leaves room for chance.
        Assert.InRange(rare, 900, 1100);
    }

    [Theory]
    [InlineData("", "", true)]
    [InlineData("05/01/2026 12:00:00", "", true)]
    [InlineData("05/01/2026 12:00:01", "", false)]
    [InlineData("", "05/01/2026 12:00:00", false)]
    [InlineData("04/30/2026", "05/02/2026", true)]
    [InlineData("next spring", "", false)]
    public void ABoxIsOpenFromItsStartUntilBeforeItsEnd(string start, string end, bool isOpen)
    {
        GameTimeManager.Instance.Initialize(new DateTime(2026, 5, 1, 12, 0, 0));
        var collection = new GachaMasterCollection
        {
            listGachaMaster = [new GachaMaster { startTime = start, endTime = end }],
        };
        // German dates put the day first, so 04/30/2026 would fail if the current culture were
        // used to read it.
        InCulture("de-DE", () => Assert.Equal(isOpen, collection.GetActiveGachas().Count == 1));
    }

    private static GachaMaster Box(string weights) =>
        new()
        {
            listRewards =
            [
                .. weights
                    .Split(' ')
                    .Select(weight => new GachaRewardMaster
                    {
                        name = weight,
                        weight = float.Parse(weight, CultureInfo.InvariantCulture),
                        reward = new RewardData(),
                    }),
            ],
        };
}
