namespace Lanternfall.Game.Backend;

/// <summary>Moves the player's progress from one device to another. It is only ever in one place.</summary>
public interface IBackupClient
{
    /// <summary>Sends the progress away. Once it has arrived, this device has none any more.</summary>
    void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed);

    /// <summary>Brings the progress that was sent away under the id.</summary>
    void Restore(string backupDataId, Action? onSuccess, Action? onFailed);

    /// <summary>Tells whether progress waits there that nobody has fetched yet. No other can be sent meanwhile.</summary>
    void Look(string backupDataId, Action<bool> onSuccess, Action? onFailed);

    /// <summary>
    /// Tells the server what it has not heard yet of the last move, so that the other device can fetch it, or nobody can a
    /// second time.
    /// </summary>
    void Settle(Action? onSuccess, Action? onFailed);
}
