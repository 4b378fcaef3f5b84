/*
 * Passes song, reward and event happenings to the shared AnalyticsService and keeps nothing
 * itself. Songs go as progression events, whose status tells start, completion and failure apart;
 * the rest go as design events with the details in the id.
 */
namespace Lanternfall.Game.Settings;

public sealed class CustomGameEvents : ICustomGameEvent
{
    private static AnalyticsService Service => AnalyticsService.Instance;

    public void OnSongStarted(string level) =>
        Service.SendProgressionEvent(ProgressionStatus.Start, [level]);

    public void OnSongCompleted(string level, int score) =>
        Service.SendProgressionEvent(ProgressionStatus.Complete, [level], score);

    public void OnSongFailed(string level, int score) =>
        Service.SendProgressionEvent(ProgressionStatus.Fail, [level], score);

    public void OnCollectedAchievement(string achievementId) =>
        Service.SendDesignEvent("ICustomGameEvent:OnCollectedAchievement:" + achievementId);

    public void OnCollectedLoginReward(int day) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnCollectedLoginReward:{day}");

    /// <summary>
    /// The title comes before the id, the other way round than in the parameters: ("e7", "Spring")
    /// ends in "Spring:e7".
    /// </summary>
    public void OnViewEvent(string eventId, string title) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnViewEvent:{title}:{eventId}");

    public void OnPlaySongEvent(string eventId, string title, string songId) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnPlaySongEvent:{title}:{eventId}:{songId}");

    public void OnDownloadSongDataFromBackup(string fileName) =>
        Service.SendDesignEvent("Download:SongData:FromBackup:" + fileName);

    /// <summary>
    /// Passes the id on without a prefix, so the caller chooses all of it.
    /// </summary>
    public void SendDesignEvent(string id, float value) => Service.SendDesignEvent(id, value);
}
