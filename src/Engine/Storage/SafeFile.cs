using System.Text;

namespace Lanternfall.Engine.Storage;

/// <summary>Whole files that are replaced at once or not at all, whatever happens to the program meanwhile.</summary>
public static class SafeFile
{
    private const int MostTries = 20;
    private static readonly TimeSpan PauseBetweenTries = TimeSpan.FromMilliseconds(50);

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

    /// <summary>Writes the file and a second copy, both with a <see cref="Seal"/>, for <see cref="Load"/>.</summary>
    public static void Save(string path, ReadOnlySpan<byte> bytes)
    {
        var whole = Seal.Add(bytes);
        Write(path, whole);
        Write(CopyOf(path), whole, isFlushed: false);
    }

    /// <summary>
    /// What <paramref name="read"/> makes of the file or, where a disk has damaged it, of the copy that <see cref="Save"/> kept.
    /// Where both are damaged they are put aside, and what can still be read of them is taken. Null when there is nothing.
    /// </summary>
    /// <param name="isReplaced">Another file may take its place. Whoever only looks needs no room to put anything aside.</param>
    /// <exception cref="IOException">There may be something, but nobody can read it now.</exception>
    public static T? Load<T>(string path, Func<byte[], T?> read, bool isReplaced = true)
        where T : class
    {
        var damaged = new Dictionary<string, byte[]>();
        IOException? refusal = null;
        foreach (var place in (string[])[path, CopyOf(path)])
            try
            {
                if (Read(place) is not { } file)
                    continue;
                var (bytes, isSound) = Seal.Open(file);
                if (isSound && TryRead(place, bytes, read) is { } whole)
                    return whole;
                damaged[place] = bytes;
            }
            catch (IOException closed)
            {
                refusal = closed;
            }
        if (refusal != null)
            throw refusal;
        if (isReplaced)
            foreach (var place in damaged.Keys)
                PutAside(place);
        return damaged
            .Select(one => TryRead(one.Key, one.Value, read))
            .FirstOrDefault(one => one != null);
    }

    /// <summary>Waits a moment for whoever else has it open, such as a virus scanner. Null when there is none.</summary>
    /// <exception cref="IOException">It is there, and can't be read.</exception>
    internal static byte[]? Read(string path)
    {
        for (int tries = 1; File.Exists(path); tries++)
            try
            {
                return File.ReadAllBytes(path);
            }
            catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
            {
                if (tries == MostTries)
                    throw new IOException(refusal.Message, refusal);
                Thread.Sleep(PauseBetweenTries);
            }
        return null;
    }

    /// <summary>Keeps a damaged file as it is, before another one takes its place.</summary>
    /// <exception cref="IOException">The disk does not take it.</exception>
    internal static void PutAside(string path)
    {
        if (!File.Exists(path))
            return;
        var aside = $"{path}.{File.GetLastWriteTimeUtc(path):yyyyMMdd-HHmmss}.damaged";
        Log.Warning($"{path} is damaged. It is kept as {aside}");
        try
        {
            File.Copy(path, aside, overwrite: true);
        }
        catch (UnauthorizedAccessException refusal)
        {
            throw new IOException(refusal.Message, refusal);
        }
    }

    /// <summary>With its copy.</summary>
    public static void Delete(string path)
    {
        foreach (var place in (string[])[CopyOf(path), path])
            if (File.Exists(place))
                File.Delete(place);
    }

    /// <summary>Where the second copy of a saved file lies.</summary>
    public static string CopyOf(string path) => path + ".copy";

    private static T? TryRead<T>(string path, byte[] bytes, Func<byte[], T?> read)
        where T : class
    {
        try
        {
            return read(bytes);
        }
        catch (Exception damage)
        {
            Log.Warning($"{path} cannot be read: {damage.Message}");
            return null;
        }
    }
}
