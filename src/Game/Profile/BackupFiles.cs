using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Profile;

/// <summary>
/// What moves to another device from files: how often the player sang each song, the list of what he reached in them, the
/// singers that he built, with their pictures, and his own faces. Files cannot be saved in one piece with the preferences:
/// these only note what becomes of them, and of who plays here, and <see cref="Settle"/> does it, at the next start if the game
/// is killed.
/// </summary>
internal static class BackupFiles
{
    private const string Singers = "characters/gif/";
    private const string Downloads = "downloads/";
    private const string Faces = PlayerInfoController.CustomAvatars + "/";

    /// <summary>Begins the keys of files among those of the preferences.</summary>
    private const string Mark = "file:";

    /// <summary>In bytes. As text they need a third more, and servers take 30 MB.</summary>
    private const int RoomForPictures = 20 << 20;

    /// <summary>Where files that came lie until the rest of the progress is saved.</summary>
    private const string Arrived = "arrived/";

    /// <summary>Names the files that leave, from the moment when a move is decided until <see cref="Settle"/> is through.</summary>
    public const string OpenKey = "OpenMove";

    /// <summary>Who plays here once the move is through.</summary>
    private const string NextPlayerKey = OpenKey + "Player";

    private static Preferences Preferences => World.Current.Preferences;

    private static string Folder => World.Current.Data.Path;

    public static IEnumerable<BackupData> Enumerate()
    {
        BinaryDataStorage.Instance.Finish();
        return Directory
            .GetFiles(Folder, "*.dat")
            .Select(path => Path.GetFileName(path))
            .Concat(CharacterGifData.LoadBuilt().Select(one => Singers + one.id + ".json"))
            .Concat(FindPictures().Select(NameOf))
            .Where(name => File.Exists(PathOf(name)))
            .Select(Read);
    }

    /// <summary>The singers whose pictures are too large to move, though they are nowhere but here.</summary>
    public static IEnumerable<string> FindLeftBehind()
    {
        var moving = FindPictures();
        return CharacterGifData
            .LoadBuilt()
            .Where(one => one.FindPictures().Except(moving).Any(path => !IsDownload(path)))
            .Select(one => one.id);
    }

    public static bool IsFile(string? key) =>
        key?.StartsWith(Mark, StringComparison.Ordinal) == true;

    /// <summary>To be called, and followed by each <see cref="Write"/>, while the move is being saved.</summary>
    /// <param name="leaving">Of these, the files go.</param>
    /// <param name="player">Plays here from then on; empty for the same one as before.</param>
    public static void Begin(IEnumerable<BackupData> leaving, string player = "")
    {
        DeleteArrived();
        Preferences.SetText(NextPlayerKey, player);
        var names = leaving.Where(one => IsFile(one.key)).Select(one => one.key![Mark.Length..]);
        Preferences.SetText(OpenKey, JsonRecords.Write(names.ToList(), indented: false));
    }

    public static void Write(BackupData entry)
    {
        var name = entry.key![Mark.Length..];
        if (PathOf(name).Length > 0)
            SafeFile.Write(
                Path.Combine(Folder, Arrived, name),
                Convert.FromBase64String(entry.data!)
            );
    }

    /// <summary>Puts the files of a move where they belong, once all else of it is saved.</summary>
    /// <returns>False while the disk does not take them.</returns>
    public static bool Settle()
    {
        if (Preferences.Has(OpenKey) && !Preferences.IsRefused)
            Guard.Run(PlaceAll);
        return !Preferences.Has(OpenKey);
    }

    /// <summary>
    /// As many as there is room for. The player's own come first: all others can be fetched again from where they came from.
    /// </summary>
    private static List<string> FindPictures()
    {
        long room = RoomForPictures;
        return
        [
            .. PlayerInfoController
                .FindOwnAvatars()
                .Concat(CharacterGifData.LoadBuilt().SelectMany(one => one.FindPictures()))
                .Distinct()
                .Select(path => new FileInfo(path))
                .OrderBy(file => (IsDownload(file.FullName), file.Length))
                .TakeWhile(file => (room -= file.Length) >= 0)
                .Select(file => file.FullName),
        ];
    }

    private static bool IsDownload(string path) =>
        NameOf(path).StartsWith(Downloads, StringComparison.Ordinal);

    private static string NameOf(string path) =>
        Path.GetRelativePath(Folder, path).Replace('\\', '/');

    private static void PlaceAll()
    {
        World.Current.Data.Become(Preferences.GetText(NextPlayerKey));
        BinaryDataStorage.Instance.Finish();
        foreach (
            var name in JsonRecords.ReadOrNull<List<string>>(Preferences.GetText(OpenKey)) ?? []
        )
            SafeFile.Delete(PathOf(name));
        // Those that come may have the same names: from here on, none may be deleted again.
        Preferences.SaveTogether(() => Preferences.SetText(OpenKey, ""));
        if (Preferences.IsRefused)
            return;
        var arrived = Path.Combine(Folder, Arrived);
        if (Directory.Exists(arrived))
            foreach (var file in Directory.GetFiles(arrived, "*", SearchOption.AllDirectories))
                Place(file, PathOf(Path.GetRelativePath(arrived, file).Replace('\\', '/')));
        DeleteArrived();
        Preferences.SaveTogether(() =>
        {
            Preferences.Delete(OpenKey);
            Preferences.Delete(NextPlayerKey);
        });
    }

    private static void Place(string file, string path)
    {
        if (path.Length == 0)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Move(file, path, overwrite: true);
    }

    private static void DeleteArrived()
    {
        if (Directory.Exists(Path.Combine(Folder, Arrived)))
            Directory.Delete(Path.Combine(Folder, Arrived), recursive: true);
    }

    private static BackupData Read(string name) =>
        new()
        {
            key = Mark + name,
            data = Convert.ToBase64String(SafeFile.Load(PathOf(name), bytes => bytes) ?? []),
        };

    /// <summary>Empty for a name that no backup has.</summary>
    private static string PathOf(string name)
    {
        bool isMoved =
            (name.EndsWith(".dat", StringComparison.Ordinal) && PathGuard.IsPlainName(name))
            || name.StartsWith(Singers, StringComparison.Ordinal)
            || name.StartsWith(Downloads, StringComparison.Ordinal)
            || name.StartsWith(Faces, StringComparison.Ordinal);
        return isMoved ? PathGuard.Resolve(Folder, name) ?? "" : "";
    }
}
