using System.Text;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>
/// A copy of the progress that has left this device. It lies here until another device has the progress, should the server
/// lose it meanwhile. Nothing can be played with it.
/// </summary>
internal static class SentBackup
{
    /// <summary>Names the backup, from the moment when the progress is gone from here.</summary>
    public const string Key = "SentBackup";

    private static Preferences Preferences => World.Current.Preferences;

    private static string File => Path.Combine(World.Current.Data.Path, "sent-backup.json");

    /// <summary>Empty while there is no copy that counts.</summary>
    public static string Id => Preferences.GetText(Key);

    /// <summary>Comes before the progress leaves: whoever lets go of it saves <see cref="Key"/> with that.</summary>
    public static void Write(BackupDataCollection backup) =>
        SafeFile.Write(File, JsonRecords.Write(backup, indented: false));

    /// <summary>Null for a copy that the disk has damaged.</summary>
    public static BackupDataCollection? Read() =>
        SafeFile.Load(
            File,
            bytes =>
                JsonRecords.Read<Copy>(Encoding.UTF8.GetString(bytes)) is { } kept
                    ? new BackupDataCollection(Id)
                    {
                        deviceId = kept.deviceId,
                        backupDatas = kept.backupDatas,
                    }
                    : null
        );

    public static void Forget()
    {
        Preferences.SaveTogether(() => Preferences.Delete(Key));
        System.IO.File.Delete(File);
    }

    /// <summary>What a <see cref="BackupDataCollection"/> has written.</summary>
    private sealed class Copy : IBackendRecord
    {
        /// <summary>Who played here then.</summary>
        public string deviceId = "";
        public List<BackupData> backupDatas = [];
    }
}
