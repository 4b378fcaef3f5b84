using System.Globalization;
using System.Text.RegularExpressions;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Conditions are written in pure red and green, and as formulas. Screens show them in their own colours, and as one says them.
/// </summary>
internal static partial class ConditionInk
{
    /// <summary>The same text in colours that can be read at night.</summary>
    public static string OnNight(string text) =>
        Count()
            .Replace(text, SayCount)
            .Replace(ConditionColors.MetColor, "#8BE08B")
            .Replace(ConditionColors.NotMetColor, "#FF9DB0");

    /// <summary>Each line without its colour, and whether its condition holds.</summary>
    public static IEnumerable<(string Text, bool IsMet)> Read(string text) =>
        from line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        select (
            Say(Markup().Replace(line, "").TrimStart('-', ' ')),
            !line.Contains(ConditionColors.NotMetColor, StringComparison.Ordinal)
        );

    private static string Say(string line) =>
        Count().IsMatch(line) ? Count().Replace(line, SayCount) : Goal().Replace(line, SayGoal);

    /// <summary>How many there are, of those that are allowed or needed.</summary>
    private static string SayCount(Match found)
    {
        var (sign, goal) = (found.Groups["sign"].Value, found.Groups["goal"].Value);
        if (sign == ">" && int.TryParse(goal, CultureInfo.InvariantCulture, out int most))
            goal = (most + 1).ToString(CultureInfo.InvariantCulture);
        return $"{found.Groups["what"].Value} {found.Groups["count"].Value}/{goal}";
    }

    private static string SayGoal(Match found)
    {
        var sentence = found.Groups["sign"].Value switch
        {
            "<" => "{0}: fewer than {1}",
            ">" => "{0}: more than {1}",
            _ => "{0}: exactly {1}",
        };
        return string.Format(
            sentence.Translated(),
            found.Groups["what"].Value,
            found.Groups["goal"].Value
        );
    }

    /// <summary>Such as "Miss &lt; 20: 6".</summary>
    [GeneratedRegex(@"(?<what>[^<>\n]+) (?<sign>[<>=]) (?<goal>[\d.]+%?): (?<count>[\d.]+%?)")]
    private static partial Regex Count();

    /// <summary>Such as "Miss &lt; 20".</summary>
    [GeneratedRegex(@"^(?<what>[^<>\n]+) (?<sign>[<>=]) (?<goal>[\d.]+%?)$")]
    private static partial Regex Goal();

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Markup();
}
