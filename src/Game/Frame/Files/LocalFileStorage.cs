/*
 * Keeps whole files on the local disk. Texts are read and written within the call, while bytes are
 * handed to the world's resources and the routine looks again at each step until that work is
 * done. Both ways of writing make the folder first and log an error of the write itself; errors of
 * reading reach the caller.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

public sealed class LocalFileStorage : IFileStorage
{
    public string ReadText(string path) => File.ReadAllText(path);

    public string WriteText(string path, string text)
    {
        try
        {
            DebugLog.Log(path);
            MakeFolderOf(path);
            SafeFile.Write(path, text);
            return path;
        }
        catch (Exception error)
        {
            Log.Error($"{path} cannot be written", error);
            return "";
        }
    }

    /// <summary>
    /// As an iterator it does nothing, not even the deletion, until its first step is run.
    /// </summary>
    public IEnumerator WriteBytes(string path, byte[] bytes)
    {
        DebugLog.Log(path);
        DeleteFile(path);
        MakeFolderOf(path);
        var writing = World.Current.Resources.Run(() => SafeFile.Write(path, bytes));
        while (!writing.IsCompleted)
            yield return Wait.FixedStep;
        if (writing.Exception is { } error)
            Log.Error($"{path} cannot be written", error.GetBaseException());
    }

    public IEnumerator ReadBytes(string path)
    {
        var reading = World.Current.Resources.Read(() => File.ReadAllBytes(path));
        while (!reading.IsCompleted)
            yield return null;
        // GetResult throws the read's own error here, inside the routine, not a wrapper around it.
        yield return reading.GetAwaiter().GetResult();
    }

    public bool FileExists(string path) => File.Exists(path);

    public void DeleteFile(string path)
    {
        if (File.Exists(path))
            File.Delete(path);
    }

    public void DeleteDirectory(string path)
    {
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    private static void MakeFolderOf(string path)
    {
        var folder = Path.GetDirectoryName(path);
        // A bare file name has an empty folder part and a root has null: neither needs a folder
        // made.
        if (string.IsNullOrEmpty(folder) || Directory.Exists(folder))
            return;
        DebugLog.Log("Create directory: " + folder);
        Directory.CreateDirectory(folder);
    }
}
