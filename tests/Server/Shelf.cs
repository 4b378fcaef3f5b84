using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternfall.Serving;

/// <summary>Records in a folder, each a JSON file that a person can read.</summary>
internal sealed class Shelf(string folder)
{
    private static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };
    private readonly Lock order = new();

    public JsonNode? Read(string kind, string key)
    {
        lock (order)
        {
            var path = PathOf(kind, key);
            return File.Exists(path) ? JsonNode.Parse(File.ReadAllText(path)) : null;
        }
    }

    public IReadOnlyList<JsonNode> ReadAll(string kind)
    {
        lock (order)
        {
            var place = Path.Combine(folder, kind);
            return Directory.Exists(place)
                ?
                [
                    .. Directory
                        .GetFiles(place, "*.json")
                        .Select(file => JsonNode.Parse(File.ReadAllText(file))!),
                ]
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
            var path = PathOf(kind, key);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, record.ToJsonString(Readable));
            return record;
        }
    }

    /// <summary>Pictures and other things that are no JSON. The name is one that <see cref="NameOf"/> made.</summary>
    public string FileOf(string kind, string name) =>
        Path.Combine(Directory.CreateDirectory(Path.Combine(folder, kind)).FullName, name);

    /// <summary>A file name for any text: no two are alike, and none leads to another place.</summary>
    public static string NameOf(string key) => Uri.EscapeDataString(key).Replace(".", "%2E");

    private string PathOf(string kind, string key) =>
        Path.Combine(folder, kind, NameOf(key) + ".json");
}
