namespace Lanternfall.Game.Settings;

/// <summary>Songs, rewards and whatever has no topic of its own.</summary>
public interface ICustomGameEvent
{
    /// <param name="level">The game mode's name, "_song_index_" and the song's index.</param>
    void OnSongStarted(string level);

    /// <inheritdoc cref="OnSongStarted"/>
    void OnSongCompleted(string level, int score);

    /// <inheritdoc cref="OnSongStarted"/>
    void OnSongFailed(string level, int score);
    void OnCollectedAchievement(string achievementId);
    void OnCollectedLoginReward(int day);
    void OnViewEvent(string eventId, string title);

    void OnPlaySongEvent(string eventId, string title, string songId);
    void OnDownloadSongDataFromBackup(string fileName);
    void SendDesignEvent(string id, float value);
}
