/*
 * Holds the counters and flags behind rewards, with the bonus's or event's id in the key so that
 * each keeps its own progress. The methods only read and write: deciding whether a reward is due,
 * granting it and marking it as claimed is up to the caller. Setters replace the stored value and
 * do not call Preferences.Save themselves.
 */
namespace Lanternfall.Game.Profile;

/// <summary>Rewards for ads, for coming back every day and for live events.</summary>
public static partial class LocalProgressStore
{
    /// <summary>
    /// The number is stored without its day, so the caller has to set it to 0 when a new day
    /// begins.
    /// </summary>
    public static int GetAdCoinCountToday() => Preferences.GetInt("NumTimeGetMoreCoinByAdsInDay");

    public static void SetAdCoinCountToday(int count) =>
        Preferences.SetInt("NumTimeGetMoreCoinByAdsInDay", count);

    public static int GetNumberAdAccumulateReward() =>
        Preferences.GetInt("NumberAdAccumulateReward");

    public static void SetNumberAdAccumulateReward(int count) =>
        Preferences.SetInt("NumberAdAccumulateReward", count);

    public static int GetNumberTimeReceiveAdAccumulateReward() =>
        Preferences.GetInt("NumberTimeReceiveAdAccumulateReward");

    public static void SetNumberTimeReceiveAdAccumulateReward(int count) =>
        Preferences.SetInt("NumberTimeReceiveAdAccumulateReward", count);

    /// <summary>
    /// Separate from the claims: moving the day on does not mark a reward as claimed, nor the other
    /// way round.
    /// </summary>
    public static int GetLoginDay(string bonusKey) => Preferences.GetInt("login-day-" + bonusKey);

    public static void SetLoginDay(string bonusKey, int day) =>
        Preferences.SetInt("login-day-" + bonusKey, day);

    /// <summary>
    /// One flag for each day of each bonus: day 3 of "spring" is
    /// "login-bonus-claimed-reward-spring-3".
    /// </summary>
    public static bool IsLoginBonusRewardClaimed(string bonusKey, int day) =>
        IsOn($"login-bonus-claimed-reward-{bonusKey}-{day}");

    public static void SetLoginBonusRewardClaimed(string bonusKey, int day, int value) =>
        Preferences.SetInt($"login-bonus-claimed-reward-{bonusKey}-{day}", value);

    /// <summary>Which song of an event's current week comes next; empty for its first one.</summary>
    public static string GetEventSong(string eventId) =>
        Preferences.GetText("EventSong-" + eventId);

    public static void SetEventSong(string eventId, string songId) =>
        Preferences.SetText("EventSong-" + eventId, songId);

    public static int GetEventPoint(string eventId) => Preferences.GetInt("EventPoint-" + eventId);

    /// <summary>
    /// Takes the new total: to add 30 to 120 points, pass 150.
    /// </summary>
    public static void SetEventPoint(string eventId, int points) =>
        Preferences.SetInt("EventPoint-" + eventId, points);

    /// <summary>
    /// Reads 0 as long as no rank was stored.
    /// </summary>
    public static int GetEventRank(string eventId) => Preferences.GetInt("EventRank-" + eventId);

    public static void SetEventRank(string eventId, int rank) =>
        Preferences.SetInt("EventRank-" + eventId, rank);

    /// <summary>The event's final reward.</summary>
    public static bool IsEventRewardClaimed(string eventId) =>
        IsOn("EventRewardClaimed-" + eventId);

    /// <summary>
    /// Independent of SetEventRewardReceived, whose key also holds a reward's id. Claiming the
    /// final reward leaves those flags alone, and EnumerateBackupData names this key but not
    /// theirs.
    /// </summary>
    public static void SetEventRewardClaimed(string eventId, int value) =>
        Preferences.SetInt("EventRewardClaimed-" + eventId, value);

    /// <summary>One of the event's rewards along the way.</summary>
    public static bool IsEventRewardReceived(string eventId, string rewardId) =>
        IsOn($"EventRewardReceived-{eventId}-{rewardId}");

    public static void SetEventRewardReceived(string eventId, string rewardId, int value) =>
        Preferences.SetInt($"EventRewardReceived-{eventId}-{rewardId}", value);
}
