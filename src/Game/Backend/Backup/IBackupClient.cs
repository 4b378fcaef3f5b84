namespace Lanternfall.Game.Backend;

/// <summary>Moves the player's progress from one device to another.</summary>
public interface IBackupClient
{
    /// <summary>Sends the progress away. Once it has arrived, this device has none any more.</summary>
    void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed);

    /// <summary>Brings the progress that was sent away under the id.</summary>
    void Restore(string backupDataId, Action? onSuccess, Action? onFailed);
}
