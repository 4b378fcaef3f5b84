using System.Collections.Concurrent;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>
/// One record object a file in the player's data folder, in the [MS-NRBF] format. A record is a class with public fields:
/// flags, numbers, texts, further records, and lists of any of these.
/// </summary>
public sealed class BinaryDataStorage
{
    public static readonly BinaryDataStorage Instance = new();

    /// <summary>What is on its way to the disk, by the file that gets it.</summary>
    private readonly ConcurrentDictionary<string, byte[]> leaving = [];
    private Task lastToLeave = Task.CompletedTask;

    /// <summary>What is there but could not be read. Until it is, nothing takes its place.</summary>
    private readonly ConcurrentDictionary<string, IOException> unread = [];

    private BinaryDataStorage() { }

    /// <summary>Replaces the file at once or not at all. Fails when the disk refuses or the record holds something else.</summary>
    /// <param name="name">The file's name without its ending; "gamedata" when there is none.</param>
    public void Save(object record, string? name = null)
    {
        var path = NamedPath(name);
        Finish();
        Replace(path, GraphWriter.Write(record));
    }

    /// <summary>
    /// The same for a moment that must not wait for the disk. <see cref="Load"/> gives it back at once; a refusal is only
    /// logged.
    /// </summary>
    public void SaveSoon(object record, string? name = null)
    {
        var path = NamedPath(name);
        var bytes = leaving[path] = GraphWriter.Write(record);
        var before = lastToLeave;
        lastToLeave = World.Current.Resources.Run(() =>
        {
            before.Wait();
            Write(path, bytes);
        });
    }

    /// <summary>Waits until all that was saved lies on the disk, for whoever reads or deletes the files themselves.</summary>
    public void Finish() => lastToLeave.Wait();

    /// <summary>Null when there is no such file, or when it does not hold a T.</summary>
    public T? Load<T>(string? name = null)
        where T : class
    {
        if (PathOf(name) is not { } path)
            return null;
        if (leaving.TryGetValue(path, out var bytes))
            return GraphReader.Read<T>(bytes);
        if (!File.Exists(path))
            return null;
        try
        {
            var record = SafeFile.Load(path, GraphReader.Read<T>);
            unread.TryRemove(path, out _);
            return record;
        }
        catch (IOException refusal)
        {
            Log.Error($"{path} cannot be read: {refusal.Message}");
            unread[path] = refusal;
            return null;
        }
    }

    private void Replace(string path, byte[] bytes)
    {
        if (unread.TryGetValue(path, out var refusal))
            throw refusal;
        SafeFile.Save(path, bytes);
    }

    private void Write(string path, byte[] bytes)
    {
        try
        {
            Replace(path, bytes);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} cannot be written", refusal);
        }
        // Unless a newer one follows.
        leaving.TryRemove(new(path, bytes));
    }

    private static string NamedPath(string? name) =>
        PathOf(name) ?? throw new ArgumentException($"No name for a file: {name}");

    /// <summary>Names come from events and downloads too: none may lead out of the folder.</summary>
    private static string? PathOf(string? name) =>
        PathGuard.Resolve(World.Current.Data.Path, (name ?? "gamedata") + ".dat");
}
