using System.Globalization;

namespace Lanternfall.Game.Profile;

/// <summary>Times in the stores, to the minute.</summary>
internal static class StoredTime
{
    private const string Format = "MM/dd/yyyy HH:mm";

    public static string Write(DateTime time) =>
        time.ToString(Format, CultureInfo.InvariantCulture);

    /// <summary>
    /// Null when the text holds no time. One that is yet to come was written by a clock that was wrong, and is as old as it
    /// is far: so it comes to an end too.
    /// </summary>
    public static double? HoursBetween(string text, DateTime now) =>
        DateTime.TryParseExact(
            text,
            Format,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var time
        )
            ? Math.Abs((now - time).TotalHours)
            : null;
}
