using System.IO.Compression;
using System.Text.Json.Nodes;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;
using Lanternfall.Packing;

namespace Lanternfall.Serving;

/// <summary>
/// The folder "Files" beside this source. A folder in it that is asked for as a file comes as a bundle. In texts, {server}
/// stands for the address of the server. Links are followed as in bundles.
/// </summary>
/// <param name="packed">Where bundles are made.</param>
/// <param name="hasExamples">Without them, all lists are empty.</param>
internal sealed class ServedFiles(string packed, bool hasExamples)
{
    private readonly string content = ContentFolder.Find();
    private readonly Lock packing = new();

    private string Root => Path.Combine(Path.GetDirectoryName(content)!, "src/Server/Files");

    /// <summary>Null when there is nothing like it.</summary>
    public string? Find(string name)
    {
        if (PathGuard.Resolve(Root, name) is not { } path)
            return null;
        if (File.Exists(path))
            return path;
        if (File.Exists(path + Packer.Link))
            return Packer.Follow(path + Packer.Link, content);
        if (!Directory.Exists(path))
            return null;
        lock (packing)
        {
            var bundle = Path.Combine(packed, Shelf.NameOf(name));
            return File.Exists(bundle)
                ? bundle
                : Replace(bundle, draft => Packer.Pack(path, content, draft));
        }
    }

    public JsonNode ReadJson(string name, HttpRequest request) =>
        ReadJson(name, AddressOf(request));

    /// <param name="address">Of the server.</param>
    public JsonNode ReadJson(string name, string address)
    {
        var json = ReadExample(name, address);
        if (!hasExamples)
            foreach (
                var list in json is JsonObject record ? record.Select(one => one.Value) : [json]
            )
                (list as JsonArray)?.Clear();
        return json;
    }

    private JsonNode ReadExample(string name, string address) =>
        JsonNode.Parse(File.ReadAllText(Path.Combine(Root, name)).Replace("{server}", address))!;

    public static string AddressOf(HttpRequest request) => $"{request.Scheme}://{request.Host}";

    /// <summary>The songs of the game with those of "songs.json" behind them, as the game takes a new catalogue.</summary>
    public string PackCatalogue(HttpRequest request)
    {
        var catalogue = ReadCatalogue();
        foreach (var song in ReadJson("songs.json", request).AsArray())
            catalogue["listSong"]!.AsArray().Add(song!.DeepClone());
        return PackRecords("catalogue", new() { ["SongData.asset.json"] = catalogue });
    }

    /// <summary>
    /// What the game has to wear, with what "looks.json" adds to it and the pictures of that. The things themselves are
    /// bundles of their own.
    /// </summary>
    /// <returns>Null for a list that there is not.</returns>
    public string? PackLooks(string name, HttpRequest request)
    {
        if (ReadExample("looks.json", AddressOf(request))[name] is not JsonArray lists)
            return null;
        var records = lists.ToDictionary(
            list => list!["file"] + ".json",
            list => AddTo($"{list!["of"] ?? list["file"]}.json", NewsOf(list))
        );
        return PackRecords(name, records, hasExamples ? Path.Combine(Root, "bundles/news") : null);

        JsonArray? NewsOf(JsonNode list) => hasExamples ? list["new"]?.AsArray() : null;
    }

    private JsonNode AddTo(string file, JsonArray? news)
    {
        var list = JsonNode.Parse(File.ReadAllText(Path.Combine(content, file)))!;
        foreach (var one in news ?? [])
            list.AsObject()
                .Select(part => part.Value)
                .OfType<JsonArray>()
                .First()
                .Add(one!.DeepClone());
        return list;
    }

    /// <param name="folder">Whose files come along.</param>
    private string PackRecords(
        string name,
        Dictionary<string, JsonNode> records,
        string? folder = null
    )
    {
        lock (packing)
            return Replace(
                Path.Combine(packed, name),
                draft =>
                {
                    if (folder != null)
                        Packer.Pack(folder, content, draft);
                    using var archive = ZipFile.Open(draft, ZipArchiveMode.Update);
                    foreach (var (file, record) in records)
                    {
                        using var entry = new StreamWriter(archive.CreateEntry(file).Open());
                        entry.Write(record.ToJsonString());
                    }
                }
            );
    }

    /// <summary>Those of the game's own songs.</summary>
    public int CountWeeks() =>
        ReadCatalogue()["listSong"]!
            .AsArray()
            .Select(song => song!["weekId"]!.ToString())
            .Distinct()
            .Count();

    /// <summary>Another game may be reading the file, and gets all of the old one or all of the new.</summary>
    private static string Replace(string path, Action<string> write)
    {
        var draft = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(draft);
        write(draft);
        File.Move(draft, path, overwrite: true);
        return path;
    }

    private JsonNode ReadCatalogue() =>
        JsonNode.Parse(File.ReadAllText(Path.Combine(content, "SongData.json")))!;
}
