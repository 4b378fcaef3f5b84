/*
 * Stores dates as text and reads them back. Callers pass days as finished text, while full times
 * go through Write. ReadDay tries the exact day formats and then hands over to ReadTime, which
 * settles what an empty or broken text means. Callers have to expect DateTime.MinValue before they
 * compute an elapsed time.
 */
using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>When things happened last. The earliest date stands for never, and for a text that is no date.</summary>
public static partial class LocalProgressStore
{
    private static readonly string[] DayFormats = ["yyyy-MM-dd", "dd/MM/yyyy"];

    public static DateTime GetLastTimeLogin() =>
        ReadDay("last-time-login", nameof(GetLastTimeLogin));

    /// <summary>Write days as "yyyy-MM-dd" in the invariant culture, here and below.</summary>
    public static void SetLastTimeLogin(string day) => Preferences.SetText("last-time-login", day);

    public static DateTime GetLastTimeGetMoreCoin() =>
        ReadDay("lastTimeGetMoreCoin", nameof(GetLastTimeGetMoreCoin));

    public static void SetLastTimeGetMoreCoin(string day) =>
        Preferences.SetText("lastTimeGetMoreCoin", day);

    /// <summary>
    /// The second argument serves the log message alone, which therefore shows this longer name.
    /// </summary>
    public static DateTime GetLastTimeLoginAdAccumulate() =>
        ReadDay("LastTimeLoginAdAccumulate", "GetLastTimeLoginToCalculateAdAccumulate");

    public static void SetLastTimeLoginAdAccumulate(string day) =>
        Preferences.SetText("LastTimeLoginAdAccumulate", day);

    /// <summary>
    /// For an item never used this is DateTime.MinValue, which ItemRefill.ValidateLastTimeUseItem
    /// replaces with the current time. Without that step the elapsed time would span many centuries
    /// and refill as much as the limits allow.
    /// </summary>
    public static DateTime GetLastTimeUseItem(string itemId) =>
        ReadTime(Preferences.GetText("LastTimeUseItem-" + itemId), nameof(GetLastTimeUseItem));

    public static void SetLastTimeUseItem(string itemId, DateTime time)
    {
        Preferences.SetText("LastTimeUseItem-" + itemId, Write(time));
        Preferences.Save();
    }

    public static DateTime GetLastTimeShowRateGame() =>
        ReadTime(Preferences.GetText("last_time_show_rate_game"), nameof(GetLastTimeShowRateGame));

    public static void SetLastTimeShowRateGame(DateTime time) =>
        Preferences.SetText("last_time_show_rate_game", Write(time));

    /// <summary>
    /// Fractions of a second and the kind of time (local or UTC) are lost: 10:00:00.9 comes back as
    /// 10:00:00 of unspecified kind. Compare it with the same clock that it was written from.
    /// </summary>
    private static string Write(DateTime time) =>
        time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    private static DateTime ReadDay(string key, string reader)
    {
        var text = Preferences.GetText(key);
        // The exact formats have to come first. The invariant culture puts the month first, so
        // ReadTime alone would take 05/04 for 4 May, where "dd/MM/yyyy" means 5 April.
        foreach (var format in DayFormats)
            if (
                DateTime.TryParseExact(
                    text,
                    format,
                    CultureInfo.InvariantCulture,
                    DateTimeStyles.None,
                    out var day
                )
            )
                return day;
        return ReadTime(text, reader);
    }

    private static DateTime ReadTime(string text, string reader)
    {
        if (DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time))
            return time;
        // An empty text is the normal case of a date never stored, so it is not logged.
        if (text.Length > 0)
            DebugLog.LogError($"Failed to parse date string in {reader}: {text}");
        return DateTime.MinValue;
    }
}
