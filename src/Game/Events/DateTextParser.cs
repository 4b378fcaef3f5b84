using System.Globalization;

namespace Lanternfall.Game.Events;

public static class DateTextParser
{
    /// <summary>Reads a date as people of the device's language write it; the earliest of all when it cannot.</summary>
    public static DateTime Parse(string text) =>
        DateTime.TryParse(text, CultureInfo.CurrentCulture, out var date)
            ? date
            : DateTime.MinValue;
}
