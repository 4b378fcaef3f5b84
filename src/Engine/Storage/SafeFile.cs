using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>Whole files that are replaced at once or not at all, whatever happens to the program meanwhile.</summary>
public static class SafeFile
{
    /// <summary>Writes aside, flushes to the disk and renames. Makes the folder when it is missing.</summary>
    /// <param name="isFlushed">Whoever has no time for the disk must flush later. Until then a power cut can harm the file.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool isFlushed = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var aside = path + ".new";
        try
        {
            using (var file = File.Create(aside))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: isFlushed);
            }
            File.Move(aside, path, overwrite: true);
        }
        catch
        {
            // Half a file would only take up the room that was missing.
            if (File.Exists(aside))
                File.Delete(aside);
            throw;
        }
    }

    /// <summary>As UTF-8 without a byte-order mark.</summary>
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    /// <summary>Writes the file and a second copy, which <see cref="Load"/> falls back on.</summary>
    public static void Save(string path, ReadOnlySpan<byte> bytes)
    {
        Write(path, bytes);
        Write(CopyOf(path), bytes);
    }

    /// <summary>
    /// What <paramref name="read"/> makes of the file or, where that gives null or fails, of the copy that
    /// <see cref="Save"/> kept. Null when neither can be read.
    /// </summary>
    public static T? Load<T>(string path, Func<byte[], T?> read)
        where T : class => TryLoad(path, read) ?? TryLoad(CopyOf(path), read);

    /// <summary>Where the second copy of a saved file lies.</summary>
    public static string CopyOf(string path) => path + ".copy";

    private static T? TryLoad<T>(string path, Func<byte[], T?> read)
        where T : class
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return read(File.ReadAllBytes(path));
        }
        catch (Exception damage)
        {
            Log.Warning($"{path} cannot be read: {damage.Message}");
            return null;
        }
    }
}
