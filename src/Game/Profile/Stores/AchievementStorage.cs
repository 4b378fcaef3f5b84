/*
 * Keeps achievement progress in the preferences: song lists by week, and a counter and a collected
 * mark by achievement. Everything passes through Get and Set of the base class, under a prefix
 * plus the week or the id. The song lists use the week alone, so achievements of the same week
 * share one list.
 */
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Profile;

public sealed class AchievementStorage : PrefsValue, IAchievementStorage
{
    private const string CounterKey = "AchievementCounterKey_";
    private const string CollectedKey = "AchievementStorage_Collected_";

    /// <summary>
    /// The list is one text with commas between ids, so an id must not contain a comma. Nothing
    /// stored gives an empty array.
    /// </summary>
    public string[] GetNoMissedSongs(string achievementId, int week) =>
        Get(NoMissKey(week), "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    public string[] AddNoMissedSong(string achievementId, int week, string songId)
    {
        var songs = GetNoMissedSongs(achievementId, week);
        if (songId.Length == 0)
            return songs;
        // A song already there is not added twice: "b" added to "a,b" leaves "a,b".
        songs = [.. songs.Append(songId).Distinct()];
        Set(NoMissKey(week), string.Join(',', songs));
        return songs;
    }

    public void RemoveNoMissedSong(string achievementId, int week, string songId)
    {
        if (songId.Length == 0)
            return;
        var others = GetNoMissedSongs(achievementId, week).Where(song => song != songId);
        Set(NoMissKey(week), string.Join(',', others));
    }

    public int GetCounter(string achievementId) => Get(CounterKey + achievementId, 0);

    public void IncrementCounter(string achievementId) =>
        Set(CounterKey + achievementId, GetCounter(achievementId) + 1);

    public void SetCollected(string achievementId)
    {
        Set(CollectedKey + achievementId, 1);
        AnalyticsEvents.CustomGame.OnCollectedAchievement(achievementId);
    }

    public bool IsCollected(string achievementId) => Get(CollectedKey + achievementId, 0) == 1;

    private static string NoMissKey(int week) => $"NoMissedSongsInWeekKey_{week}";
}
