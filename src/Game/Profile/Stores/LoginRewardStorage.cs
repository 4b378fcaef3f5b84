/*
 * Keeps how many login rewards were received and when the last was collected. The two entries are
 * independent, so whoever hands out a reward has to update both.
 */
using System.Globalization;

namespace Lanternfall.Game.Profile;

public sealed class LoginRewardStorage : PrefsValue, ILoginRewardStorage
{
    private const string CountKey = "ReceivedLoginRewardKey";
    private const string TimeKey = "LastCollectedLoginRewardKey";
    private const string TimeForm = "yyyy-MM-dd HH:mm:ss";

    public void IncrementReceivedCount() => Set(CountKey, GetReceivedCount() + 1);

    public int GetReceivedCount() => Get(CountKey, 0);

    public void SetLastCollectedTime(DateTime time) =>
        Set(TimeKey, time.ToString(TimeForm, CultureInfo.InvariantCulture));

    /// <summary>Older games wrote it as people of the device's language do.</summary>
    public DateTime? GetLastCollectedTime()
    {
        var text = Get(TimeKey, "");
        var (form, none) = (CultureInfo.InvariantCulture, DateTimeStyles.None);
        // The fixed form goes first, because a culture may read the same digits as another date.
        // Text that fails both attempts gives null.
        return
            DateTime.TryParseExact(text, TimeForm, form, none, out var time)
            || DateTime.TryParse(text, CultureInfo.CurrentCulture, out time)
            ? time
            : null;
    }
}
