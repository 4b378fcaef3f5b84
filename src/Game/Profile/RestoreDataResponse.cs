using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>The progress that another device sent away.</summary>
public sealed class RestoreDataResponse : IBackendRecord
{
    public List<BackupData> backupDatas = [];

    /// <summary>The server keeps it until it hears that this device has it.</summary>
    public bool isToConfirm;
}
