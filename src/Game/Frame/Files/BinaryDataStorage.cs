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

    private BinaryDataStorage() { }

    /// <summary>Replaces the file at once or not at all. Fails when the disk refuses or the record holds something else.</summary>
    /// <param name="name">The file's name without its ending; "gamedata" when there is none.</param>
    public void Save(object record, string? name = null)
    {
        var path = PathOf(name) ?? throw new ArgumentException($"No name for a file: {name}");
        SafeFile.Write(path, GraphWriter.Write(record));
    }

    /// <summary>Null when there is no such file, or when it does not hold a T.</summary>
    public T? Load<T>(string? name = null)
        where T : class
    {
        if (PathOf(name) is not { } path || !File.Exists(path))
            return null;
        try
        {
            return GraphReader.Read<T>(File.ReadAllBytes(path));
        }
        catch (Exception damage)
        {
            Log.Warning($"{path} holds no {typeof(T).Name}: {damage.Message}");
            return null;
        }
    }

    /// <summary>Names come from events and downloads too: none may lead out of the folder.</summary>
    private static string? PathOf(string? name) =>
        PathGuard.Resolve(World.Current.Data.Path, (name ?? "gamedata") + ".dat");
}
