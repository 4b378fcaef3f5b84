using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Frame;

/// <summary>Texts for times, places and comparisons.</summary>
public static partial class GameUtils
{
    /// <summary>"01:02:03", from one day on "01d - 01:02:03".</summary>
    public static string FormatTimeSpan(TimeSpan time)
    {
        var clock = $"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}";
        return time.TotalDays < 1 ? clock : $"{time.Days:00}d - {clock}";
    }

    /// <summary>Day and time as the player's language writes them, such as "January 5, 6:00 PM".</summary>
    public static string FormatDate(DateTime date)
    {
        var language = CultureInfo.GetCultureInfo(Language.Code);
        return $"{date.ToString("M", language)}, {date.ToString("t", language)}";
    }

    /// <summary>Only 1, 2 and 3 have endings of their own.</summary>
    public static string ToOrdinal(int number) =>
        number switch
        {
            <= 0 => throw new ArgumentException($"number {number} is invalid order"),
            1 => "1st",
            2 => "2nd",
            3 => "3rd",
            _ => number + "th",
        };

    /// <param name="color">As text markup names it; empty for none.</param>
    public static string OperatorText(CompareOperator comparison, string color)
    {
        var sign = comparison switch
        {
            CompareOperator.LESS_THAN => "<",
            CompareOperator.MORE_THAN => ">",
            _ => "=",
        };
        return string.IsNullOrEmpty(color) ? sign : $"<color={color}>{sign}</color>";
    }

    /// <summary>What the names of a song's files end in. A chart's name differs for hell: see the level state.</summary>
    public static string DifficultySuffix(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => "-easy",
            GameDifficulty.hard => "-hard",
            GameDifficulty.hell => "-hell",
            _ => "",
        };

    /// <summary>What its <see cref="DescriptionAttribute"/> says; empty without one.</summary>
    public static string GetEnumDescription(Enum value) =>
        value
            .GetType()
            .GetField(value.ToString())
            ?.GetCustomAttribute<DescriptionAttribute>()
            ?.Description
        ?? "";

    /// <summary>Leaves only letters without accents, digits, "_" and ".".</summary>
    public static string SanitizeFileName(string text) => Unsafe().Replace(text, "");

    [GeneratedRegex("[^a-zA-Z0-9_.]+")]
    private static partial Regex Unsafe();
}
