/*
 * Checks that SplitWeeks.Find names a week whose songs do not stand together in the list, and
 * names it once: in a b a b a, a comes back twice but is listed once.
 */
using Lanternfall.Charts.Checking;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Chart.Making;

public sealed class SplitWeeksTests
{
    [Theory]
    [InlineData("a a b b c", "")]
    [InlineData("a a b c a", "a")]
    [InlineData("a b a b a", "a b")]
    public void AWeekThatComesAgainIsSplit(string weeks, string split) =>
        Assert.Equal(
            split,
            string.Join(
                ' ',
                SplitWeeks.Find([.. weeks.Split(' ').Select(week => new Song { weekId = week })])
            )
        );
}
