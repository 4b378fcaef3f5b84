/*
 * Checks the pure arithmetic of Tally, without starting a song: accuracy, letter and full-combo
 * grade from the counts of judgements, and the estimate of how many players do better.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public class TallyTests
{
    /// <summary>Accuracy is cut, never rounded up into the next letter.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 100, "S+", "?")]
    [InlineData(7, 0, 0, 0, 0, 100, "S+", "SFC")]
    [InlineData(1, 1, 0, 0, 0, 87.5, "B", "GFC")]
    [InlineData(1, 0, 1, 0, 0, 75, "C", "FC")]
    [InlineData(99, 0, 0, 0, 1, 99, "S+", "SDCB")]
    [InlineData(9899, 0, 0, 0, 101, 98.99, "S", "Clear")]
    [InlineData(0, 0, 0, 1, 29, 0.83, "X", "Clear")]
    [InlineData(90, 0, 0, 0, 9, 90.9, "A", "SDCB")]
    public void GradesAPlay(
        int perfect,
        int good,
        int cool,
        int bad,
        int miss,
        double accuracy,
        string rating,
        string fullCombo
    )
    {
        // The rows give a good 75, a cool 50 and a bad 25 percent of a perfect. One bad and 29
        // misses make 25 / 30 = 0.833, cut to 0.83.
        var tally = new Tally(perfect, good, cool, bad, miss);

        Assert.Equal((float)accuracy, tally.Accuracy);
        Assert.Equal((rating, fullCombo), (tally.Rating, tally.FullComboRating));
    }

    /// <summary>
    /// Nothing passed yet gives 1, as does 8 of 10.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 1)]
    [InlineData(20, 0, 20, 1)]
    [InlineData(0, 10, 10, 99)]
    [InlineData(8, 2, 10, 1)]
    [InlineData(5, 5, 10, 75)]
    public void EstimatesHowManyDoBetter(int perfect, int miss, int passed, int expected) =>
        Assert.Equal(expected, new Tally(perfect, 0, 0, 0, miss).TopPercent(passed));
}
