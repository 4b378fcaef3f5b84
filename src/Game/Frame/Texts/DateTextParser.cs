using System.Globalization;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

public static class DateTextParser
{
    /// <summary>
    /// Reads a date as servers write it, or else as people of the device's language do: their calendar may count other years.
    /// The earliest of all when it can do neither. One that names its time zone becomes what the device's clock shows then.
    /// </summary>
    public static DateTime Parse(string text)
    {
        const DateTimeStyles asWritten = DateTimeStyles.RoundtripKind;
        if (
            !DateTime.TryParse(text, CultureInfo.InvariantCulture, asWritten, out var date)
            && !DateTime.TryParse(text, CultureInfo.CurrentCulture, asWritten, out date)
        )
            return DateTime.MinValue;
        return date.Kind == DateTimeKind.Unspecified
            ? date
            : TimeZoneInfo.ConvertTime(date, World.Current.Device.Time.LocalTimeZone);
    }
}
