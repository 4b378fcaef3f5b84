using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Profile;

/// <summary>The player's progress on its way to another device.</summary>
/// <param name="backupDataId">Whoever knows it can fetch the progress.</param>
public sealed class BackupDataCollection(string backupDataId) : ExtendedRequest
{
    public List<BackupData> backupDatas = [];
    public string backupDataId = backupDataId;

    /// <summary>Takes in everything that is stored, and nothing that is not.</summary>
    public void CollectBackupDatas() =>
        backupDatas.AddRange(
            LocalStoreHub
                .Instance.EnumerateStorages()
                .SelectMany(storage => storage.EnumerateBackupData())
                .Concat(LocalProgressStore.EnumerateBackupData())
                .Concat(BackupLooks.Enumerate())
                .Concat(BackupRest.Enumerate())
                .Where(entry => entry is not EmptyBackupData)
                .DistinctBy(entry => entry.key)
        );

    /// <summary>Deletes from this device what was taken in.</summary>
    public void DeleteAllLocal() =>
        World.Current.Preferences.SaveTogether(() =>
            backupDatas.ForEach(entry => entry.DeleteLocal())
        );
}
