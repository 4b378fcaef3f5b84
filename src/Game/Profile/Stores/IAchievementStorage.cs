namespace Lanternfall.Game.Profile;

/// <summary>Progress towards achievements. The lists of songs without a miss are the week's, whatever the achievement.</summary>
public interface IAchievementStorage : IApplicationStorage
{
    string[] GetNoMissedSongs(string achievementId, int week);

    /// <summary>Gives the list as it is then.</summary>
    string[] AddNoMissedSong(string achievementId, int week, string songId);
    void RemoveNoMissedSong(string achievementId, int week, string songId);
    int GetCounter(string achievementId);
    void IncrementCounter(string achievementId);

    /// <summary>The reward was collected.</summary>
    void SetCollected(string achievementId);
    bool IsCollected(string achievementId);
}
