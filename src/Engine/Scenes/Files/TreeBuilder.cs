/*
 * Builds a template's tree in three steps. Furnish goes down the plan, makes or finds each object
 * and component, and puts the component's JSON aside in unset. SettingReader then fills the
 * settings, and only after that does OnRead run, so each handler finds the settings of the whole
 * tree read.
 */
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>Makes a tree of objects from its plan.</summary>
internal sealed class TreeBuilder
{
    /// <summary>
    /// Keeps the order in which Furnish met the components, parents before children, and also shows
    /// which ones an entry has already taken.
    /// </summary>
    private readonly OrderedDictionary<Component, JsonTree> unset = [];

    public static GameObject Build(World world, ObjectPlan plan, string name)
    {
        var builder = new TreeBuilder();
        var root = world.Scenes.MakeTemplate(
            name,
            root => builder.Furnish(root, plan),
            plan.Base?.ObjectIfWhole
        );
        // Links can lead anywhere in the tree, so it has to be whole first.
        var reader = new SettingReader(root, name);
        foreach (var (component, settings) in builder.unset)
            reader.Fill(component, settings);
        foreach (var component in builder.unset.Keys)
            Guard.Run(component.OnRead);
        return root;
    }

    private void Furnish(GameObject one, ObjectPlan plan)
    {
        Place(one, plan.Json);
        // If the base brings one Label and the file lists two, the first entry changes the base's
        // and the second adds another.
        foreach (var (type, settings) in plan.Components)
            unset.Add(FindUnset(one, type) ?? one.Add(type.Make()), settings);
        foreach (var child in plan.Children)
            Furnish(Begin(child, one), child);
    }

    /// <summary>
    /// A base that is still being made gives no object, so files that lead back to themselves end
    /// in an empty one.
    /// </summary>
    private static GameObject Begin(ObjectPlan plan, GameObject parent)
    {
        if (plan.Base?.ObjectIfWhole is not { } start)
            return new GameObject("", parent);
        var copy = start.Copy(parent);
        // Copy adds "(Clone)" to the name; links find objects by name, so the plain one is put
        // back.
        copy.Name = start.Name;
        return copy;
    }

    /// <summary>One that came with the starting point or with another component, and that no entry took yet.</summary>
    private Component? FindUnset(GameObject one, ComponentType type) =>
        one.Components.FirstOrDefault(component =>
            component.GetType() == type.Type && !unset.ContainsKey(component)
        );

    /// <summary>
    /// What the file leaves out stays as the base or the new object has it.
    /// </summary>
    private static void Place(GameObject one, JsonTree json)
    {
        var place = one.Transform;
        one.Name = json["name"].Exists ? json["name"].AsText() : one.Name;
        one.Tag = json["tag"].Exists ? json["tag"].AsText() : one.Tag;
        one.Layer = Layers.Find(json["layer"].AsText()) ?? one.Layer;
        place.LocalPosition = Point(json["position"], place.LocalPosition);
        place.LocalScale = Point(json["scale"], place.LocalScale);
        place.LocalRotation = json["rotation"].AsFloat(place.LocalRotation);
        one.SetActive(json["active"].AsFlag(one.IsSwitchedOn));
    }

    private static Vector2 Point(JsonTree json, Vector2 missing) =>
        json.IsArray ? new Vector2(json[0].AsFloat(), json[1].AsFloat()) : missing;
}
