using System.Globalization;

namespace Lanternfall.Game.Profile.Stores;

/// <summary>Times in the stores, to the minute.</summary>
internal static class StoredTime
{
    private const string Format = "MM/dd/yyyy HH:mm";

    public static string Write(DateTime time) =>
        time.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>Null when the text holds no time.</summary>
    public static double? HoursBetween(string text, DateTime now) =>
        DateTime.TryParseExact(
            text,
            Format,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var time
        )
            ? (now - time).TotalHours
            : null;
}
