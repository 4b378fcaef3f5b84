namespace Lanternfall.Engine.Scenes;

/// <summary>The object's place in the tree, and searches through it.</summary>
public sealed partial class GameObject
{
    internal readonly ObjectList ChildList = new();

    public GameObject? Parent { get; private set; }

    /// <summary>A snapshot: walking it is safe whatever happens to the children meanwhile.</summary>
    public IReadOnlyList<GameObject> Children => ChildList.Snapshot;

    /// <summary>The place among the children of the same parent; the last one is drawn on top.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            Siblings.MoveTo(this, value);
            World.TreeVersion++;
            Parent?.Transform.Rectangle?.ArrangeAgain();
        }
    }

    private ObjectList Siblings => Parent?.ChildList ?? Scene.RootList;

    /// <summary>Moves the object under another one, or to the top of its scene.</summary>
    /// <param name="keepWorld">Stay at the same place in the world; otherwise at the same place under the parent.</param>
    public void SetParent(GameObject? parent, bool keepWorld = true)
    {
        if (parent == Parent)
            return;
        if (parent != null && parent.IsInside(this))
            throw new ArgumentException($"{parent.Name} is inside {Name}");
        if (keepWorld)
            Transform.KeepWorld(() => Move(parent));
        else
            Move(parent);
        Transform.Changed();
        Lifecycle.Refresh(this);
    }

    /// <summary>Whether this is the other object or somewhere below it.</summary>
    public bool IsInside(GameObject other)
    {
        for (var above = this; above != null; above = above.Parent)
            if (above == other)
                return true;
        return false;
    }

    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    public IEnumerable<T> GetAll<T>()
        where T : class => components.ToArray().OfType<T>();

    /// <summary>The first one on this object or below it, depth first.</summary>
    public T? InChildren<T>(bool includeInactive = false)
        where T : class
    {
        if (!includeInactive && !IsActive)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children)
            if (child.InChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All on this object and below it, depth first.</summary>
    public List<T> AllInChildren<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        CollectInChildren(found, includeInactive);
        return found;
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? InParents<T>(bool includeInactive = false)
        where T : class
    {
        for (var above = this; above != null; above = above.Parent)
            if ((includeInactive || above.IsActive) && above.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The child with this name, or the one at the end of a path such as "panel/title", switched on or not.</summary>
    public GameObject? Find(string path)
    {
        var here = this;
        foreach (var name in path.Split('/'))
        {
            here = here.Children.FirstOrDefault(child => child.Name == name);
            if (here == null)
                return null;
        }
        return here;
    }

    /// <summary>This object and all below it, depth first.</summary>
    public IEnumerable<GameObject> Tree()
    {
        yield return this;
        foreach (var child in Children)
        foreach (var below in child.Tree())
            yield return below;
    }

    internal void CollectInChildren<T>(List<T> found, bool includeInactive)
        where T : class
    {
        if (!includeInactive && !IsActive)
            return;
        foreach (var component in components)
            if (component is T match)
                found.Add(match);
        foreach (var child in Children)
            child.CollectInChildren(found, includeInactive);
    }

    /// <summary>
    /// Lets go of all that belongs to a destroyed object. Whoever still knows one piece of an old scene then does not keep
    /// all its pictures in memory.
    /// </summary>
    internal void FallApart()
    {
        foreach (var child in Children)
            child.FallApart();
        ChildList.Clear();
        components.Clear();
    }

    internal void LeaveTree()
    {
        Siblings.Remove(this);
        Parent?.Transform.Rectangle?.ArrangeAgain();
    }

    internal void MoveTo(Scene scene)
    {
        if (Scene == scene)
            return;
        Siblings.Remove(this);
        foreach (var one in Tree())
            one.Scene = scene;
        JoinSiblings();
        Lifecycle.Refresh(this);
    }

    private void JoinSiblings()
    {
        // A template lives only as long as somebody holds it, and with it all that it shows.
        if (Parent != null || Scene != World.Scenes.Templates)
            Siblings.Add(this);
        World.TreeVersion++;
    }

    private void Move(GameObject? parent)
    {
        LeaveTree();
        Parent = parent;
        if (parent != null && parent.Scene != Scene)
            foreach (var one in Tree())
                one.Scene = parent.Scene;
        JoinSiblings();
        Transform.Rectangle?.PlaceAgain();
    }
}
