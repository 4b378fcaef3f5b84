/*
 * Reads, writes and deletes local files for the storage interface. Each operation runs its file
 * work inside Try, which turns an exception into a log line and null, and passes the result to
 * Answer, which picks the callback: null means failure. Callbacks run outside Try, so their own
 * exceptions reach the caller.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Keeps files on this device, under exactly the paths that it is given.</summary>
public sealed class MockStorage : IStorageService
{
    public void Read(string path, Action<byte[]>? onSuccess, Action? onFailed)
    {
        OfflineCall.Log(this);
        // A missing file gives null and so onFailed, without an error in the log; an empty file
        // gives an empty array and succeeds.
        var bytes = Try("reading", () => File.Exists(path) ? File.ReadAllBytes(path) : null);
        Answer(bytes, onSuccess, onFailed);
    }

    public void Write(
        string name,
        string path,
        byte[] bytes,
        Action<string>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        var written = Try("writing", () => WriteTo(path, bytes));
        Answer(written, onSuccess, onFailed);
    }

    public void Delete(string path, Action? onSuccess, Action? onFailed)
    {
        OfflineCall.Log(this);
        var deleted = Try("deleting", () => File.Exists(path) ? DeleteAt(path) : null);
        // The path only served as a sign of success and is dropped here.
        Answer(deleted, _ => onSuccess?.Invoke(), onFailed);
    }

    private static string WriteTo(string path, byte[] bytes)
    {
        // A bare file name has an empty folder part and needs no folder.
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, bytes);
        return path;
    }

    private static string DeleteAt(string path)
    {
        File.Delete(path);
        return path;
    }

    private static T? Try<T>(string doing, Func<T?> work)
        where T : class
    {
        try
        {
            return work();
        }
        catch (Exception error)
        {
            DebugLog.LogError($"MockStorage: Error {doing} file: {error.Message}");
            return null;
        }
    }

    private static void Answer<T>(T? result, Action<T>? onSuccess, Action? onFailed)
        where T : class
    {
        if (result != null)
            onSuccess?.Invoke(result);
        else
            onFailed?.Invoke();
    }
}
