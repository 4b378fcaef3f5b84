using System.Globalization;
using System.Text;
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Frame;

public static class DisplayUtils
{
    private const int Day = 24 * 60 * 60;

    public static bool ContainsIgnoreCase(string[] texts, string text) =>
        texts.Any(one =>
            one.ToLower(CultureInfo.CurrentCulture) == text.ToLower(CultureInfo.CurrentCulture)
        );

    [Promised]
    public static bool HasAnimatorParameter(string name, Animator? animator) =>
        animator?.HasParameter(name) ?? false;

    public static string FormatThousands(double number) => TextFormatUtil.FormatThousands(number);

    /// <summary>Such as "1d 1h 1m 1sec". What is 0 is left out, but for the seconds.</summary>
    public static string FormatDuration(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        var text = new StringBuilder();
        if (seconds >= Day)
            text.Append($"{time.Days}d ");
        if (time.Hours > 0)
            text.Append($"{time.Hours}h ");
        if (time.Minutes > 0)
            text.Append($"{time.Minutes}m ");
        return text.Append($"{time.Seconds}sec").ToString();
    }

    /// <summary>Such as "12:05". What is 0 is left out, but for the seconds: an hour and 5 seconds are "1:05".</summary>
    public static string FormatClock(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        var text = new StringBuilder();
        if (seconds >= Day)
            text.Append($"{time.Days}:");
        if (time.Hours > 0)
            text.Append($"{time.Hours}:");
        if (time.Minutes > 0)
            text.Append($"{time.Minutes:00}:");
        return text.Append($"{time.Seconds:00}").ToString();
    }
}
