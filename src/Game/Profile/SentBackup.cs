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

    private const string ArrivedKey = Key + "Arrived";

    /// <summary>So many copies stay that count no more. With pictures, each may take 30 MB.</summary>
    private const int Most = 3;

    private static Preferences Preferences => World.Current.Preferences;

    private static string File => Path.Combine(World.Current.Data.Path, "sent-backup.json");

    /// <summary>Empty while there is no copy that counts.</summary>
    public static string Id => Preferences.GetText(Key);

    /// <summary>So the player has said. Where a server can't tell, he is not asked again before each further move.</summary>
    public static bool HasArrivedBefore
    {
        get => Preferences.GetInt(ArrivedKey) > 0;
        set => Preferences.SetInt(ArrivedKey, value ? 1 : 0);
    }

    /// <summary>Comes before the progress leaves: whoever lets go of it saves <see cref="Key"/> with that.</summary>
    /// <param name="server">The name of the one that has it, or its address.</param>
    /// <param name="address">Of the one that has a name.</param>
    /// <param name="move">As that one has named it.</param>
    public static void Write(
        BackupDataCollection backup,
        string server,
        string address = "",
        string move = ""
    )
    {
        var copy = new Copy
        {
            deviceId = backup.deviceId,
            server = server,
            address = address,
            move = move,
            backupDatas = backup.backupDatas,
        };
        // Nobody but the player has said that the one before has arrived.
        if (System.IO.File.Exists(File))
        {
            Guard.Run(DeleteOldest);
            System.IO.File.Move(File, Path.ChangeExtension(File, DataFolder.MakeId() + ".json"));
        }
        SafeFile.Write(File, JsonRecords.Write(copy, indented: false));
    }

    /// <summary>Null for a copy that the disk has damaged or does not give.</summary>
    public static Copy? Read()
    {
        try
        {
            return SafeFile.Load(
                File,
                bytes => JsonRecords.Read<Copy>(Encoding.UTF8.GetString(bytes))
            );
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>It counts no more, but stays on the disk: the player may be wrong.</summary>
    public static void LetBe() =>
        Preferences.SaveTogether(() =>
        {
            HasArrivedBefore = true;
            Preferences.Delete(Key);
        });

    public static void Forget()
    {
        Preferences.SaveTogether(() => Preferences.Delete(Key));
        // Until the disk has what came of it, a killed game needs it again.
        if (!Preferences.IsRefused)
            System.IO.File.Delete(File);
    }

    /// <summary>Leaves room for one more of those that count no more.</summary>
    private static void DeleteOldest()
    {
        var earlier = new DirectoryInfo(World.Current.Data.Path).GetFiles("sent-backup.*.json");
        foreach (var copy in earlier.OrderByDescending(one => one.LastWriteTimeUtc).Skip(Most - 1))
            copy.Delete();
    }

    public sealed class Copy : IBackendRecord
    {
        /// <summary>Who played here then.</summary>
        public string deviceId = "";

        /// <summary>Any other one has not lost it, and would let it be fetched a second time. Empty in older copies.</summary>
        public string server = "";

        /// <summary>Where the server with that name was. Empty in older copies.</summary>
        public string address = "";

        /// <summary>Under this name, that server can forget it. Empty in older copies.</summary>
        public string move = "";
        public List<BackupData> backupDatas = [];
    }
}
