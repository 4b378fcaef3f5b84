using System.Text.RegularExpressions;

namespace Lanternfall.Game.Achievements;

/// <summary>Conditions are written in pure red and green. Screens show these in their own colours.</summary>
internal static partial class ConditionInk
{
    /// <summary>The same text in colours that can be read at night.</summary>
    public static string OnNight(string text) =>
        text.Replace(ConditionColors.MetColor, "#8BE08B")
            .Replace(ConditionColors.NotMetColor, "#FF9DB0");

    /// <summary>Each line without its colour, and whether its condition holds.</summary>
    public static IEnumerable<(string Text, bool IsMet)> Read(string text) =>
        from line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        select (
            Markup().Replace(line, "").TrimStart('-', ' '),
            !line.Contains(ConditionColors.NotMetColor, StringComparison.Ordinal)
        );

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Markup();
}
