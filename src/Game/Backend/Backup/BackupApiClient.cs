using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>Moves the player's progress from one device to another.</summary>
public interface IBackupClient
{
    /// <summary>Sends the progress away. Once it has arrived, this device has none any more.</summary>
    void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed);

    /// <summary>Brings the progress that was sent away under the id.</summary>
    void Restore(string backupDataId, Action? onSuccess, Action? onFailed);
}

public sealed class BackupApiClient(Component host) : ApiClientBase(host), IBackupClient
{
    private const string GemKey = "PlayerGem";

    private static readonly CloudFunction ClientData = new("CLIENT_DATA", "clientData");

    public void Backup(string backupDataId, Action<GeneralResponse>? onSuccess, Action? onFailed)
    {
        var backup = new BackupDataCollection(backupDataId);
        backup.CollectBackupDatas();
        LogGems(backup);
        Send<GeneralResponse>(
            HttpClient.Post(ClientData.Address + "/backup", backup, ClientData.Headers),
            answer =>
            {
                if (answer.success)
                {
                    backup.DeleteAllLocal();
                    onSuccess?.Invoke(answer);
                }
                else
                    onFailed?.Invoke();
            },
            onFailed
        );
    }

    public void Restore(string backupDataId, Action? onSuccess, Action? onFailed)
    {
        var queries = new Dictionary<string, string>
        {
            ["backupDataId"] = backupDataId,
            ["deviceId"] = World.Current.Data.DeviceId,
            ["os"] = "android",
        };
        Send<RestoreDataResponse>(
            HttpClient.Get(ClientData.Address + "/restore", ClientData.Headers, queries),
            answer =>
            {
                if (answer.backupDatas.Count > 0)
                {
                    World.Current.Preferences.SaveTogether(() => Take(answer.backupDatas));
                    onSuccess?.Invoke();
                }
                else
                    onFailed?.Invoke();
            },
            onFailed
        );
    }

    private static void Take(List<BackupData> entries)
    {
        int before = LocalProgressStore.GetPlayerGem();
        foreach (var entry in entries)
        {
            if (string.IsNullOrEmpty(entry.data) || string.IsNullOrEmpty(entry.key))
                continue;
            if (entry.key == GemKey)
                DebugLog.Log("Restoring PlayerGem: " + entry.data);
            PrefsValue.SetFromText(entry.key, entry.data, entry.typeCode);
        }
        DebugLog.Log(
            $"PlayerGem before restore: {before}, after restore: {LocalProgressStore.GetPlayerGem()}"
        );
    }

    private static void LogGems(BackupDataCollection backup)
    {
        DebugLog.Log("Backing up PlayerGem: " + LocalProgressStore.GetPlayerGem());
        if (backup.backupDatas.Find(entry => entry.key == GemKey) is { } gems)
            DebugLog.Log("PlayerGem found in backup data: " + gems.data);
        else
            DebugLog.LogWarning("PlayerGem not found in backup data!");
    }
}
