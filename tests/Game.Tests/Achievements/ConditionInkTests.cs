/*
 * Checks that a miss condition is worded as a person would say it, both as a goal and as a running
 * count, by reading the filter's texts through ConditionInk.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class ConditionInkTests : GameTest
{
    /// <summary>
    /// MORE_THAN counts towards 21, since 20 misses do not yet exceed 20; the other two show the
    /// limit itself.
    /// </summary>
    [Theory]
    [InlineData(CompareOperator.LESS_THAN, "Miss: fewer than 20", "Miss 6/20")]
    [InlineData(CompareOperator.MORE_THAN, "Miss: more than 20", "Miss 6/21")]
    [InlineData(CompareOperator.EQUALS, "Miss: exactly 20", "Miss 6/20")]
    public void SaysConditionsAsOneSpeaks(CompareOperator how, string goal, string count)
    {
        var filter = new MissFilter { totalMiss = 20, compareModes = how };
        var live = filter.LiveText(new GamePlayRecord { missCount = 6 });
        Assert.Equal(goal, Assert.Single(ConditionInk.Read(filter.Description)).Text);
        Assert.Equal(count, Assert.Single(ConditionInk.Read(live)).Text);
        Assert.Contains($">{count}</color>", ConditionInk.OnNight(live), StringComparison.Ordinal);
    }
}
