using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>The progress that another device sent away.</summary>
public sealed class RestoreDataResponse : IBackendRecord
{
    public List<BackupData> backupDatas = [];

    /// <summary>The server keeps it until it hears that this device has it.</summary>
    public bool isToConfirm;

    /// <summary>Names this move when it is confirmed.</summary>
    public string move = "";

    /// <inheritdoc cref="BackupState.server"/>
    public string server = "";

    /// <summary>
    /// Whose progress it is. The server believes from now on that this device is his, and no other one. Empty where players stay
    /// with their devices.
    /// </summary>
    public string playerId = "";
}
