using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Serving;

/// <summary>
/// Records in a folder, each a JSON file that a person can read. A server that is killed leaves each as it was or as it was to
/// be. One that a disk has damaged comes from its copy; where that is damaged too, it counts as missing, and is put aside before
/// another one takes its place.
/// </summary>
internal sealed class Shelf(string folder)
{
    /// <summary>Of what comes again and again.</summary>
    private const int MostInList = 50;

    /// <summary>In bytes.</summary>
    private const long LeastFree = 256 << 20;

    /// <summary>No disk takes more than 255, and endings follow.</summary>
    private const int LongestName = 200;

    private readonly Lock order = new();

    /// <summary>Whoever sends much, such as pictures, has to leave the host some of his disk.</summary>
    public bool HasRoom =>
        folder.StartsWith(@"\\", StringComparison.Ordinal)
        || new DriveInfo(folder).AvailableFreeSpace > LeastFree;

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
                ?
                [
                    .. Directory
                        .GetFiles(place, "*.json")
                        .Select(path => ReadFile(path))
                        .OfType<JsonNode>(),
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
            var path = PathOf(kind, key);
            var record = change(ReadFile(path, isReplaced: true));
            SafeFile.Save(path, Encoding.UTF8.GetBytes(record.ToJsonString()));
            return record;
        }
    }

    /// <summary>Adds to the list under the key, which keeps the newest: nobody can fill the disk.</summary>
    public void Add(string kind, string key, JsonNode record) =>
        Change(
            kind,
            key,
            old =>
            {
                var list = old as JsonArray ?? [];
                list.Add(record);
                if (list.Count > MostInList)
                    list.RemoveAt(0);
                return list;
            }
        );

    /// <summary>Pictures and other things that are no JSON. The name is one that <see cref="NameOf"/> made.</summary>
    public string FileOf(string kind, string name) =>
        Path.Combine(Directory.CreateDirectory(Path.Combine(folder, kind)).FullName, name);

    /// <summary>A file name for any text: no two are alike, and none leads to another place.</summary>
    public static string NameOf(string key)
    {
        var name = Uri.EscapeDataString(key).Replace(".", "%2E");
        // A letter of another script is nine here.
        return name.Length <= LongestName
            ? name
            : name[..(LongestName / 2)]
                + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)));
    }

    private static JsonNode? ReadFile(string path, bool isReplaced = false) =>
        File.Exists(path) ? SafeFile.Load(path, bytes => JsonNode.Parse(bytes), isReplaced) : null;

    private string PathOf(string kind, string key) =>
        Path.Combine(folder, kind, NameOf(key) + ".json");
}
