using System.Collections.Concurrent;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>Fills the settings of components from JSON. Links lead to the objects of one tree.</summary>
internal sealed class SettingReader(GameObject root, string path)
{
    private static readonly ConcurrentDictionary<Type, Dictionary<string, Setting>> Known = new();
    private readonly Complaints complaints = new(path);

    /// <summary>Files write the names of fields and properties alike, so the case does not count.</summary>
    public static Setting? Find(Type type, string name) =>
        Known.GetOrAdd(type, ByName).GetValueOrDefault(name);

    /// <summary>Sets what the JSON has; everything else stays as it is.</summary>
    public void Fill(Component component, JsonTree json)
    {
        foreach (var (name, value) in json.Members)
            if (Find(component.GetType(), name) is { } setting)
                Set(component, setting, value);
            else if (name != "type")
                Complain($"{component.GetType().Name} has no {name}");
    }

    private static Dictionary<string, Setting> ByName(Type type)
    {
        var settings = new Dictionary<string, Setting>(StringComparer.OrdinalIgnoreCase);
        foreach (var setting in Setting.Of(type))
            settings.TryAdd(setting.Name, setting);
        return settings;
    }

    private void Set(Component component, Setting setting, JsonTree json)
    {
        var present = json.IsObject ? setting.Read(component) : null;
        if (new JsonRecordReader(Refer).Read(setting.Type, json, present) is { } value)
            Guard.Run(() => setting.Write(component, value));
        else if (json.Exists)
            Complain($"{component.GetType().Name}.{setting.Name} cannot be {json}");
    }

    private object? Refer(Type type, JsonTree json)
    {
        if (type == typeof(Signal))
            return ReadSignal(json);
        var found = typeof(Asset).IsAssignableFrom(type)
            ? root.World.Resources.Load(type, json.AsText())
            : Follow(json.AsText(), type);
        if (found == null)
            Complain($"{json} leads to no {type.Name}");
        return found;
    }

    /// <summary>A list of calls: what clips can call of an object, or whether it is active.</summary>
    private Signal ReadSignal(JsonTree json)
    {
        var signal = new Signal();
        foreach (var call in json.Items)
            if (Follow(call["on"].AsText(), typeof(GameObject)) is not GameObject one)
                Complain($"{call} leads to no object");
            else if (call["active"].Exists)
                Bind(signal, one, call["active"].AsFlag());
            else
                Bind(signal, one, ClipEvent.Read(call));
        return signal;
    }

    private static void Bind(Signal signal, GameObject one, bool isActive) =>
        signal.Bind(() => one.SetActive(isActive));

    private static void Bind(Signal signal, GameObject one, ClipEvent call) =>
        signal.Bind(() => call.CallOn(one));

    /// <summary>To an object of the tree, or else to another file's template.</summary>
    private object? Follow(string link, Type type)
    {
        var found =
            link == ""
                ? root
                : root.Find(link) ?? root.World.Resources.Load<Template>(link)?.ObjectIfWhole;
        if (type == typeof(GameObject))
            return found;
        return type == typeof(Transform)
            ? found?.Transform
            : found?.Components.FirstOrDefault(type.IsInstanceOfType);
    }

    private void Complain(string what) => complaints.Add(what);
}
