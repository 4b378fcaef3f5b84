using System.Globalization;

namespace Lanternfall.Game.Profile.Stores;

public sealed class LoginRewardStorage : PrefsValue, ILoginRewardStorage
{
    private const string CountKey = "ReceivedLoginRewardKey";
    private const string TimeKey = "LastCollectedLoginRewardKey";

    public void IncrementReceivedCount() => Set(CountKey, GetReceivedCount() + 1);

    public int GetReceivedCount() => Get(CountKey, 0);

    public void SetLastCollectedTime(DateTime time) =>
        Set(TimeKey, time.ToString("G", CultureInfo.CurrentCulture));

    public DateTime? GetLastCollectedTime() =>
        DateTime.TryParse(Get(TimeKey, ""), CultureInfo.CurrentCulture, out var time) ? time : null;
}
