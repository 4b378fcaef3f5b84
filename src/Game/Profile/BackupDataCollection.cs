using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>The player's progress on its way to another device.</summary>
/// <param name="backupDataId">Whoever knows it can fetch the progress.</param>
public sealed class BackupDataCollection(string backupDataId) : ExtendedRequest
{
    public List<BackupData> backupDatas = [];
    public string backupDataId = backupDataId;

    /// <summary>Takes in everything that is stored, and nothing that is not.</summary>
    public void CollectBackupDatas()
    {
        backupDatas.AddRange(BackupPreferences.Enumerate().Concat(BackupFiles.Enumerate()));
        // This stay is over with the move.
        backupDatas.RemoveAll(entry => entry.key == Stays.Key);
        backupDatas.Add(new BackupData { key = Stays.Key, data = Stays.All });
    }

    /// <summary>Deletes from this device what was taken in, but for the settings.</summary>
    /// <param name="nextPlayer">Plays here from then on; empty for the same one as before.</param>
    public void DeleteAllLocal(string nextPlayer = "") =>
        World.Current.Preferences.SaveTogether(() =>
        {
            BackupFiles.Begin(leaving: backupDatas, nextPlayer);
            backupDatas
                .FindAll(entry => !BackupPreferences.IsSetting(entry.key))
                .ForEach(entry => entry.DeleteLocal());
        });
}
