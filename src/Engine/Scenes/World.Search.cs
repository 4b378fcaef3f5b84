namespace Lanternfall.Engine.Scenes;

/// <summary>Searches through everything that is loaded: the active scene first, then what outlives scenes.</summary>
public sealed partial class World
{
    private IEnumerable<GameObject> Roots => Scenes.Active.Roots.Concat(Scenes.Kept.Roots);

    /// <summary>The first active object with this name, or the one at the end of a path such as "canvas/title".</summary>
    public GameObject? Find(string path)
    {
        int slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        var found = AllActive().FirstOrDefault(one => one.Name == first);
        return slash < 0 ? found : found?.Find(path[(slash + 1)..]);
    }

    public GameObject? FindTagged(string tag) => AllActive().FirstOrDefault(one => one.Tag == tag);

    public T? FindFirst<T>(bool includeInactive = false)
        where T : class
    {
        foreach (var root in Roots)
            if (root.InChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public List<T> FindAll<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            root.CollectInChildren(found, includeInactive);
        return found;
    }

    private IEnumerable<GameObject> AllActive() =>
        Roots.SelectMany(root => root.Tree()).Where(one => one.IsActive);
}
