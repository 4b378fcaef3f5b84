using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>How many items come back in which time. A clock that was changed, or a broken date, gives none.</summary>
internal static class ItemRefill
{
    private const int MostAtOnce = 1000;
    private static readonly TimeSpan Oldest = TimeSpan.FromDays(365);

    /// <param name="room">How many more the player can hold.</param>
    public static int GetRefillCount(double elapsedSeconds, int room)
    {
        int period = PlayerInfoController.GetTimeRefillEnergyItem();
        if (elapsedSeconds < 0 || period < 1)
            return 0;
        return (int)Math.Min(elapsedSeconds / period, Math.Min(room, MostAtOnce));
    }

    public static DateTime ValidateLastTimeUseItem(DateTime last, DateTime now)
    {
        if (last == DateTime.MinValue || last > now)
            DebugLog.LogWarning(
                Write("Invalid lastTimeUseItem detected: {0}, using current time: {1}", last, now)
            );
        else if (now - last > Oldest)
            DebugLog.LogWarning(
                Write("lastTimeUseItem too old: {0}, resetting to current time: {1}", last, now)
            );
        else
            return last;
        return now;
    }

    /// <summary>Stays a day away from the first and the last date that there is.</summary>
    public static DateTime AddSecondsSafe(DateTime time, double seconds)
    {
        if (seconds > (DateTime.MaxValue - time).TotalSeconds)
        {
            DebugLog.LogWarning(
                Write("AddSeconds would cause overflow. DateTime: {0}, Seconds: {1}", time, seconds)
            );
            return DateTime.MaxValue.AddDays(-1);
        }
        if (seconds < (DateTime.MinValue - time).TotalSeconds)
        {
            DebugLog.LogWarning(
                Write(
                    "AddSeconds would cause underflow. DateTime: {0}, Seconds: {1}",
                    time,
                    seconds
                )
            );
            return DateTime.MinValue.AddDays(1);
        }
        return time.AddSeconds(seconds);
    }

    private static string Write(string format, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);
}
