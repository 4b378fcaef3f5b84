/*
 * Expands a written line into one string for each bar, so that its readers can count and index
 * bars.
 */
namespace Lanternfall.Music.Notation;

public static class Bars
{
    /// <summary>Splits "hop*3 | walk" into its four bars.</summary>
    public static IReadOnlyList<string> Split(string text, string place) =>
        [.. text.Trim('|', ' ').Split('|').SelectMany(bar => Repeat(bar.Trim(), place))];

    private static IEnumerable<string> Repeat(string bar, string place)
    {
        // The last star counts: "hop*3" gives "hop" three times, "hop*0" no bar, and a bar without
        // a star stands once.
        var star = bar.LastIndexOf('*');
        if (star < 0)
            return [bar];
        if (!int.TryParse(bar[(star + 1)..], out var times))
            throw new NotationException(
                place,
                $"\"{bar}\": a star is followed by the number of bars."
            );
        return Enumerable.Repeat(bar[..star].Trim(), times);
    }
}
