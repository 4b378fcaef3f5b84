/*
 * Copies a tree in two passes. MakeObjects first builds the objects and components and notes each
 * pair, original to copy, in one links dictionary. CopyFields then takes over each component's
 * settings through CopyValue, which asks links where a reference should lead and goes down into
 * records, arrays, lists and dictionaries. Both passes run inside GameObject.Build, so the copy is
 * held until they are done.
 */
namespace Lanternfall.Engine.Scenes;

/// <summary>
/// Copies objects with all below them. Public fields and properties marked as settings are taken over as they stand: data
/// by value, assets shared, links inside the tree led to the copy. Private fields, other properties and listeners start
/// fresh.
/// </summary>
public static class Copier
{
    /// <summary>Copies a template or a living object. The copy's name ends in "(Clone)".</summary>
    public static GameObject Copy(this GameObject original, GameObject? parent = null)
    {
        var links = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = GameObject.Build(
            original.Name + "(Clone)",
            parent,
            root => root.World.Layout.RestWhile(() => CopyTree(original, root, links))
        );
        if (!original.IsSwitchedOn)
            copy.SetActive(false);
        return copy;
    }

    /// <summary>The same, at a place in the world.</summary>
    public static GameObject Copy(
        this GameObject original,
        Vector2 position,
        GameObject? parent = null
    )
    {
        var copy = original.Copy(parent);
        copy.Transform.Position = position;
        return copy;
    }

    /// <summary>Copies the public fields that two components have in common.</summary>
    public static void CopyFields(Component from, Component to) => CopyFields(from, to, []);

    private static void CopyTree(
        GameObject original,
        GameObject copy,
        Dictionary<object, object> links
    )
    {
        MakeObjects(original, copy, links);
        // Copying fields can add records to links, and a dictionary must not grow while it is
        // walked, so this walks a snapshot.
        foreach (var (from, to) in links.ToArray())
            if (from is Component component)
            {
                // OnCopied follows right after a component's own settings; others in the tree may
                // not have theirs yet.
                CopyFields(component, (Component)to, links);
                ((Component)to).OnCopied(component);
            }
    }

    private static void MakeObjects(
        GameObject original,
        GameObject copy,
        Dictionary<object, object> links
    )
    {
        links[original] = copy;
        links[original.Transform] = copy.Transform;
        copy.Tag = original.Tag;
        copy.Layer = original.Layer;
        copy.Transform.CopyLocalFrom(original.Transform);
        foreach (var component in original.Components)
            links[component] = copy.Add(MakeAlike(component));
        foreach (var child in original.Children)
        {
            var childCopy = new GameObject(child.Name, copy);
            childCopy.SetActive(child.IsSwitchedOn);
            MakeObjects(child, childCopy, links);
        }
    }

    private static Component MakeAlike(Component original)
    {
        var copy = (Component)Activator.CreateInstance(original.GetType(), nonPublic: true)!;
        copy.IsEnabled = original.IsEnabled;
        return copy;
    }

    private static void CopyFields(object from, object to, Dictionary<object, object> links)
    {
        // The two types may differ: a setting is written only where the target is also of the
        // setting's Owner type, such as a shared base class.
        foreach (var setting in Setting.Of(from.GetType()))
            if (setting.Owner.IsInstanceOfType(to))
                setting.Write(to, CopyValue(setting.Read(from), links));
    }

    private static object? CopyValue(object? value, Dictionary<object, object> links)
    {
        if (value == null || value is string || value.GetType().IsValueType)
            return value;
        // Asked before the cases below, so that a link into the tree leads to the copy, and a
        // record held twice is copied once.
        if (links.TryGetValue(value, out var copied))
            return copied;
        // An array is an IList too, so its case has to come before that one: CopyList could not
        // make an array without a length.
        return value switch
        {
            IDestroyable or Transform or Asset or Type => value,
            Delegate listener => ListenerCopier.Lead(listener, links),
            Array array => CopyArray(array, links),
            IDictionary dictionary => CopyDictionary(dictionary, links),
            IList list => CopyList(list, links),
            _ => CopyRecord(value, links),
        };
    }

    private static object CopyRecord(object record, Dictionary<object, object> links)
    {
        // A record without a public constructor that takes nothing is shared, not copied.
        if (record.GetType().GetConstructor(Type.EmptyTypes) is not { } constructor)
            return record;
        var copy = constructor.Invoke(null);
        // Noted before its fields are copied: if A holds B and B holds A, B's copy finds A's copy
        // here and the walk ends.
        links[record] = copy;
        CopyFields(record, copy, links);
        return copy;
    }

    private static Array CopyArray(Array array, Dictionary<object, object> links)
    {
        var copy = (Array)array.Clone();
        // Clone is enough for an int[], but copies only the references of other elements. Those
        // are copied one by one at rank 1; arrays of higher rank share them.
        if (copy.Rank == 1 && !array.GetType().GetElementType()!.IsValueType)
            for (int i = 0; i < copy.Length; i++)
                copy.SetValue(CopyValue(array.GetValue(i), links), i);
        return copy;
    }

    private static object CopyList(IList list, Dictionary<object, object> links)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(CopyValue(item, links));
        return copy;
    }

    private static object CopyDictionary(IDictionary dictionary, Dictionary<object, object> links)
    {
        var copy = (IDictionary)Activator.CreateInstance(dictionary.GetType())!;
        foreach (DictionaryEntry entry in dictionary)
            copy.Add(entry.Key, CopyValue(entry.Value, links));
        return copy;
    }
}
