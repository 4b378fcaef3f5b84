namespace Lanternfall.Game.Profile;

/// <summary>A part of the player's local state.</summary>
public interface IApplicationStorage
{
    void Set(string key, object value);

    T Get<T>(string key, T defaultValue);

    void Delete(string key);

    /// <summary>What of it moves to another device with a backup.</summary>
    [Promised]
    IEnumerable<BackupData> EnumerateBackupData();
}
