using System.Collections.Concurrent;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>Fills settings from JSON. Links lead to the objects of one tree, or else to assets by their paths.</summary>
internal sealed class SettingReader(GameObject root, string path)
{
    private static readonly ConcurrentDictionary<Type, Dictionary<string, Setting>> Known = new();

    /// <summary>Files write the names of fields and properties alike, so the case does not count.</summary>
    public static Setting? Find(Type type, string name) =>
        Known.GetOrAdd(type, ByName).GetValueOrDefault(name);

    /// <summary>What a list or array consists of; null for any other type.</summary>
    public static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)
            ? type.GenericTypeArguments[0]
        : null;

    /// <summary>Sets what the JSON has; everything else stays as it is.</summary>
    public void Fill(object target, JsonTree json)
    {
        foreach (var (name, value) in json.Members)
            if (Find(target.GetType(), name) is { } setting)
                Set(target, setting, value);
            else if (target is not Component || name != "type")
                Complain($"{target.GetType().Name} has no {name}");
    }

    private static Dictionary<string, Setting> ByName(Type type)
    {
        var settings = new Dictionary<string, Setting>(StringComparer.OrdinalIgnoreCase);
        foreach (var setting in Setting.Of(type))
            settings.TryAdd(setting.Name, setting);
        return settings;
    }

    private void Set(object target, Setting setting, JsonTree json)
    {
        try
        {
            setting.Write(target, Read(json, setting.Type));
        }
        catch (Exception error)
        {
            var reason = (error.InnerException ?? error).Message;
            Complain($"{target.GetType().Name}.{setting.Name} stays as it is: {reason}");
        }
    }

    private object? Read(JsonTree json, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (!json.Exists)
            return type.IsValueType ? throw new FormatException("it cannot be nothing") : null;
        if (PlainValues.Read(json, type) is { } plain)
            return plain;
        if (typeof(Asset).IsAssignableFrom(type))
            return root.World.Resources.Load(type, json.AsText()) ?? Missing(json);
        if (IsLink(type))
            return Follow(json.AsText(), type) ?? Missing(json);
        return ItemOf(type) is { } item ? ReadList(json, type, item) : ReadRecord(json, type);
    }

    private static bool IsLink(Type type) =>
        type == typeof(GameObject)
        || type == typeof(Transform)
        || type.IsInterface
        || typeof(Component).IsAssignableFrom(type);

    /// <summary>To an object of the tree, or else to another file's template.</summary>
    private object? Follow(string link, Type type)
    {
        var found =
            link == ""
                ? root
                : root.Find(link) ?? root.World.Resources.Load<Template>(link)?.Object;
        if (type == typeof(GameObject))
            return found;
        return type == typeof(Transform)
            ? found?.Transform
            : found?.Components.FirstOrDefault(type.IsInstanceOfType);
    }

    private IList ReadList(JsonTree json, Type type, Type item)
    {
        var items = json.IsArray
            ? json.Items.ToArray()
            : throw new FormatException("it is no list");
        var array = Array.CreateInstance(item, items.Length);
        for (int i = 0; i < items.Length; i++)
            array.SetValue(Read(items[i], item), i);
        return type.IsArray ? array : (IList)Activator.CreateInstance(type, array)!;
    }

    private object ReadRecord(JsonTree json, Type type)
    {
        if (!json.IsObject)
            throw new FormatException($"{json} is no {type.Name}");
        var record = Activator.CreateInstance(type)!;
        Fill(record, json);
        return record;
    }

    private object? Missing(JsonTree json)
    {
        Complain($"\"{json.AsText()}\" leads nowhere");
        return null;
    }

    private void Complain(string what) => Log.Warning($"{path}: {what}");
}
