/*
 * Picks the upper middle value (1, 2, 3, 4 gives 3); empty input throws.
 */
namespace Lanternfall.Music.Proof;

public static class Statistics
{
    public static double Median(this IEnumerable<double> values)
    {
        var ordered = values.Order().ToArray();
        return ordered[ordered.Length / 2];
    }
}
