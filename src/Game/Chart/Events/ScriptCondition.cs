/*
 * Works out which steps or beats a condition stands for, from its text alone. Read takes what is
 * between "if" and "then" without spaces, as numbers joined by "or" or, through ReadRange, as two
 * bounds joined by "and". Both use NumberAfter, whose callers choose what an unreadable number
 * becomes.
 */
using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>The steps or beats that a condition in an event script names.</summary>
internal static class ScriptCondition
{
    /// <summary>Empty for conditions of other kinds, such as every fourth beat.</summary>
    /// <param name="line">Begins with "if".</param>
    /// <param name="last">The highest number that can be meant.</param>
    public static IEnumerable<int> Read(string line, int last)
    {
        var condition = line["if".Length..].Split("then")[0].Replace(" ", "");
        // An unreadable number becomes last + 1, which the filter drops. The set keeps a number
        // named twice from giving two events.
        if (line.Contains("==") && !line.Contains('%'))
            return condition
                .Split("or")
                .Select(part => NumberAfter(part, "==", missing: last + 1))
                .Where(number => number <= last)
                .ToHashSet();
        return line.Contains("and") && line.Contains('>') && line.Contains('<')
            ? ReadRange(condition, last)
            : [];
    }

    private static IEnumerable<int> ReadRange(string condition, int last)
    {
        var low = condition.Contains(">=") ? ">=" : ">";
        var high = condition.Contains("<=") ? "<=" : "<";
        // The end is exclusive: ">= 16 and < 32" gives 16 and 32, so 16 to 31; "> 16 and <= 32"
        // gives 17 and 33, so 17 to 32.
        int first = 0;
        int end = 0;
        foreach (var part in condition.Split("and"))
        {
            if (part.Contains(low))
                first = NumberAfter(part, low, missing: last) + (low == ">" ? 1 : 0);
            if (part.Contains(high))
                end = NumberAfter(part, high, missing: -1) + (high == "<=" ? 1 : 0);
        }
        first = Math.Max(first, 0);
        return Enumerable.Range(first, Math.Max(0, Math.Min(end, last + 1) - first));
    }

    private static int NumberAfter(string part, string sign, int missing)
    {
        var text = part.Split(sign) is [_, var after, ..] ? after : "";
        // Stays one below the largest int so that ReadRange can add 1 without overflow.
        if (int.TryParse(text, CultureInfo.InvariantCulture, out int number))
            return Math.Min(number, int.MaxValue - 1);
        DebugLog.LogWarning($"The event script has \"{text}\" in place of a number");
        return missing;
    }
}
