using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>
/// What moves to another device from files: how often the player sang each song, the list of what he reached in them, and the
/// singers that he built, with their pictures.
/// </summary>
internal static class BackupFiles
{
    private const string Singers = "characters/gif/";
    private const string Downloads = "downloads/";

    /// <summary>Begins the keys of files among those of the preferences.</summary>
    private const string Mark = "file:";

    /// <summary>Pictures beyond this are fetched from where they came from.</summary>
    private const int RoomForPictures = 8 << 20;

    private static string Folder => World.Current.Data.Path;

    public static IEnumerable<BackupData> Enumerate()
    {
        var singers = CustomCharacterListController
            .LoadCharacterList()
            .Select(one => one.gifCharacterData!)
            .ToArray();
        int room = RoomForPictures;
        var pictures = singers
            .SelectMany(one => one.FindPictures())
            .Distinct()
            .Where(path => (room -= (int)new FileInfo(path).Length) >= 0)
            .Select(path => Path.GetRelativePath(Folder, path).Replace('\\', '/'));
        return Directory
            .GetFiles(Folder, "*.dat")
            .Select(path => Path.GetFileName(path))
            .Concat(singers.Select(one => Singers + one.id + ".json"))
            .Concat(pictures)
            .Where(name => File.Exists(PathOf(name)))
            .Select(Read);
    }

    public static bool IsFile(string? key) =>
        key?.StartsWith(Mark, StringComparison.Ordinal) == true;

    public static void Write(BackupData entry)
    {
        if (PathOf(entry.key![Mark.Length..]) is { Length: > 0 } path)
            SafeFile.Write(path, Convert.FromBase64String(entry.data!));
    }

    public static void Delete(BackupData entry) =>
        LocalStoreHub.Instance.GetFileStorage().DeleteFile(PathOf(entry.key![Mark.Length..]));

    private static BackupData Read(string name) =>
        new() { key = Mark + name, data = Convert.ToBase64String(File.ReadAllBytes(PathOf(name))) };

    /// <summary>Empty for a name that no backup has.</summary>
    private static string PathOf(string name)
    {
        bool isMoved =
            (name.EndsWith(".dat", StringComparison.Ordinal) && PathGuard.IsPlainName(name))
            || name.StartsWith(Singers, StringComparison.Ordinal)
            || name.StartsWith(Downloads, StringComparison.Ordinal);
        return isMoved ? PathGuard.Resolve(Folder, name) ?? "" : "";
    }
}
