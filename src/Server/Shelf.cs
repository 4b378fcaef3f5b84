using System.Text.Json;
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Serving;

/// <summary>
/// Records in a folder, each a JSON file that a person can read. A server that is killed leaves each as it was or as it was to
/// be. One that a disk has damaged is put aside and counts as missing.
/// </summary>
internal sealed class Shelf(string folder)
{
    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };
    private readonly Lock order = new();

    public JsonNode? Read(string kind, string key)
    {
        lock (order)
            return ReadFile(PathOf(kind, key));
    }

    public IReadOnlyList<JsonNode> ReadAll(string kind)
    {
        lock (order)
        {
            var place = Path.Combine(folder, kind);
            return Directory.Exists(place)
                ? [.. Directory.GetFiles(place, "*.json").Select(ReadFile).OfType<JsonNode>()]
                : [];
        }
    }

    public void Write(string kind, string key, JsonNode? record) =>
        Change(kind, key, _ => record ?? new JsonObject());

    /// <param name="change">Gets what is there, if anything, and gives what is to be there.</param>
    public JsonNode Change(string kind, string key, Func<JsonNode?, JsonNode> change)
    {
        lock (order)
        {
            var record = change(Read(kind, key));
            SafeFile.Write(PathOf(kind, key), record.ToJsonString(Readable));
            return record;
        }
    }

    /// <summary>Pictures and other things that are no JSON. The name is one that <see cref="NameOf"/> made.</summary>
    public string FileOf(string kind, string name) =>
        Path.Combine(Directory.CreateDirectory(Path.Combine(folder, kind)).FullName, name);

    /// <summary>A file name for any text: no two are alike, and none leads to another place.</summary>
    public static string NameOf(string key) => Uri.EscapeDataString(key).Replace(".", "%2E");

    private static JsonNode? ReadFile(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return JsonNode.Parse(File.ReadAllText(path));
        }
        catch (JsonException damage)
        {
            Log.Warning($"{path} is damaged and left out: {damage.Message}");
            File.Move(path, path + ".damaged", overwrite: true);
            return null;
        }
    }

    private string PathOf(string kind, string key) =>
        Path.Combine(folder, kind, NameOf(key) + ".json");
}
