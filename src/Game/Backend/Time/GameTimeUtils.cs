using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Where all date logic reads the time. All in UTC, with or without a server.</summary>
public static class GameTimeUtils
{
    private static DateTime? toldByServer;

    static GameTimeUtils() => ProcessState.OnReset(() => toldByServer = null);

    /// <summary>The last time that the server told; until then, when this was first asked for.</summary>
    public static DateTime lastServerTime
    {
        get => toldByServer ??= World.Current.Device.UtcNow;
        set => toldByServer = value;
    }

    /// <summary>Shifted by as much as the tester wants, in debug mode.</summary>
    public static DateTime Now
    {
        get
        {
            var now = GameTimeManager.Instance.GetCurrentTime();
            return DebugLog.IsOn ? now + DebugOffset : now;
        }
    }

    /// <summary>How far debug mode shifts the clock.</summary>
    internal static TimeSpan DebugOffset =>
        long.TryParse(DebugOffsetTicks, CultureInfo.InvariantCulture, out long ticks)
            ? new TimeSpan(ticks)
            : TimeSpan.Zero;

    /// <summary>The same as it is stored: a signed number of 100 ns, or empty for none.</summary>
    internal static string DebugOffsetTicks
    {
        get => World.Current.Preferences.GetText("debug-offset-time");
        set => World.Current.Preferences.SetText("debug-offset-time", value);
    }

    /// <summary>Starts the game's clock. A text that is no time changes nothing.</summary>
    public static void SetServerTimeFromText(string utcTime)
    {
        if (ReadServerTime(utcTime) is { } time)
            GameTimeManager.Instance.Initialize(time);
    }

    /// <summary>Makes debug mode believe that it is this time.</summary>
    public static void SetDebugTimeOffset(DateTime target) =>
        DebugOffsetTicks = (target - lastServerTime).Ticks.ToString(CultureInfo.InvariantCulture);

    public static void ResetDebugTimeOffset() => DebugOffsetTicks = "";

    /// <summary>In UTC; null for a text of another form, and for a time that nobody plays in.</summary>
    internal static DateTime? ReadServerTime(string utcTime) =>
        DateTime.TryParseExact(
            utcTime,
            "yyyy-MM-ddTHH:mm:ss.fffZ",
            CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal,
            out var time
        ) && time.Year is >= 2020 and < 2100
            ? time
            : null;
}
