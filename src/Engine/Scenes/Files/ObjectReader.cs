using System.Collections.Concurrent;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>
/// Reads NAME.object.json. What makes no sense is left out, with a line in the log. Works on any thread, and loads what the
/// objects will show, so that making them is quick.
/// </summary>
internal sealed class ObjectReader
{
    private const int MostObjects = 20_000;
    private const int MostComponents = 100;
    private const int MostFilesInEachOther = 16;

    [ThreadStatic]
    private static int filesInEachOther;

    /// <summary>What the objects of the outermost file will show, with those that it leads to.</summary>
    [ThreadStatic]
    private static HashSet<(Type Type, string Path)>? shown;

    private readonly Complaints complaints;
    private readonly Resources resources;
    private int size;

    private ObjectReader(string path, Resources resources)
    {
        complaints = new(path);
        this.resources = resources;
    }

    public static void Register(Resources resources, World world) =>
        resources.Register(
            [".object.json"],
            file => new Template(world, new ObjectReader(file.Path, resources).ReadIntoRoom(file))
        );

    /// <summary>A bundle can have many trees, and name all of them in the settings of one.</summary>
    /// <exception cref="InvalidDataException">This one is too much.</exception>
    private ObjectPlan ReadIntoRoom(ResourceFile file)
    {
        var plan = Read(file);
        if (ResourceFolder.BeingRead?.ObjectRoom?.Take(file.Path, plan.Size) == false)
            throw new InvalidDataException("There are too many objects in its bundle");
        return plan;
    }

    private ObjectPlan Read(ResourceFile file)
    {
        shown ??= [];
        filesInEachOther++;
        try
        {
            return ReadWithStart(JsonTree.Parse(file.ReadBytes()))!;
        }
        finally
        {
            filesInEachOther--;
            if (filesInEachOther == 0)
                LoadShown();
        }
    }

    /// <summary>A stage has many large pictures and sounds, which take their time one after the other.</summary>
    private void LoadShown()
    {
        var assets = shown!;
        shown = null;
        var files = assets.GroupBy(asset => asset.Path.Split('#')[0]);
        // One by one, since each may be large.
        Parallel.ForEach(
            Partitioner.Create(files, EnumerablePartitionerOptions.NoBuffering),
            file =>
            {
                foreach (var (type, path) in file)
                    resources.Load(type, path);
            }
        );
    }

    private ObjectPlan ReadObject(JsonTree json, Template? start)
    {
        size += start?.Size ?? 1;
        return new ObjectPlan(
            json,
            start,
            [.. ReadComponents(json["components"])],
            [.. json["children"].Items.Select(ReadWithStart).OfType<ObjectPlan>()]
        );
    }

    private ObjectPlan? ReadWithStart(JsonTree json)
    {
        var start = json["template"].Exists ? ReadTemplate(json["template"].AsText()) : null;
        if (size + (start?.Size ?? 1) <= MostObjects)
            return ReadObject(json, start);
        Complain($"{json["name"].AsText()} is left out: there are over {MostObjects} objects");
        return null;
    }

    private Template? ReadTemplate(string template)
    {
        var found =
            filesInEachOther < MostFilesInEachOther ? resources.Load<Template>(template) : null;
        if (found == null)
            Complain($"there is no template {template}, or too many lead to each other");
        return found;
    }

    private IEnumerable<ComponentPlan> ReadComponents(JsonTree json)
    {
        if (json.Count > MostComponents)
            Complain($"an object has {json.Count} components; only {MostComponents} are made");
        return json.Items.Take(MostComponents).Select(ReadComponent).OfType<ComponentPlan>();
    }

    private ComponentPlan? ReadComponent(JsonTree json)
    {
        var name = json["type"].AsText();
        if (ComponentTypes.Find(name) is not { } type)
        {
            Complain($"there is no component {name}");
            return null;
        }
        if (size + type.Weight > MostObjects)
        {
            Complain($"a {name} is left out: there is too much already");
            return null;
        }
        size += type.Weight;
        FindAssets(json, type.Type);
        return new ComponentPlan(type, json);
    }

    private static void FindAssets(JsonTree settings, Type component)
    {
        var reader = new JsonRecordReader(NoteAsset);
        foreach (var (name, value) in settings.Members)
            if (SettingReader.Find(component, name) is { } setting)
                reader.Read(setting.Type, value);
    }

    /// <summary>Templates may refer to each other, so they wait until they are needed.</summary>
    private static object? NoteAsset(Type type, JsonTree json)
    {
        if (typeof(Asset).IsAssignableFrom(type) && type != typeof(Template))
            shown!.Add((type, json.AsText()));
        return null;
    }

    private void Complain(string what) => complaints.Add(what);
}
