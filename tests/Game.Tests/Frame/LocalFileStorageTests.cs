/*
 * Checks that LocalFileStorage makes missing folders, reads back what it wrote and reports
 * failures without throwing. WriteText answers with the path, or with an empty text on failure;
 * the byte methods are routines, which Finish runs to their end.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class LocalFileStorageTests : GameTest
{
    private readonly LocalFileStorage storage = new();

    private string Folder => World.Data.Path;

    [Fact]
    public void WritesIntoFoldersThatAreMissing()
    {
        var path = Path.Combine(Folder, "a", "b", "text.json");
        Assert.Equal(path, storage.WriteText(path, "é"));
        Assert.Equal("é", storage.ReadText(path));
        // Here a file stands where a folder is needed, and on the next line a folder where the
        // file should go; both must give an empty text.
        Assert.Equal("", storage.WriteText(Path.Combine(path, "below-a-file"), "x"));
        Assert.Equal("", storage.WriteText(Path.GetDirectoryName(path)!, "in a folder's place"));
        Assert.Equal(["a"], Directory.GetFileSystemEntries(Folder).Select(Path.GetFileName));
    }

    [Fact]
    public void ReadsTheBytesThatItWrote()
    {
        var path = Path.Combine(Folder, "new", "picture");
        Finish(storage.WriteBytes(path, [1, 2, 3]));
        Assert.Equal([1, 2, 3], (byte[])Finish(storage.ReadBytes(path))!);
    }

    [Fact]
    public void LeavesNoFileWhenWritingFails()
    {
        var path = Path.Combine(Folder, "picture");
        storage.WriteText(path, "old");
        // The folder blocks the side file, so the write fails. The old file is then gone too, and
        // the error is logged with its path.
        Directory.CreateDirectory(path + ".new");
        Finish(storage.WriteBytes(path, [1, 2, 3]));
        Assert.False(storage.FileExists(path));
        Assert.Contains(Logged, line => line.StartsWith("Error") && line.Contains(path));
    }

    /// <summary>
    /// Steps through the routine without playing frames and gives the last value yielded that is
    /// not null, which for ReadBytes is the bytes.
    /// </summary>
    private static object? Finish(IEnumerator routine)
    {
        object? last = null;
        while (routine.MoveNext())
            last = routine.Current ?? last;
        return last;
    }
}
