namespace Lanternfall.Engine.Scenes;

/// <summary>A named thing in a scene: it has a place, children, and components that give it behaviour.</summary>
public sealed partial class GameObject : IDestroyable
{
    private readonly List<Component> components = [];
    private bool isSwitchedOn = true;

    /// <summary>Makes an object under a parent, or else at the top of the active scene.</summary>
    public GameObject(string name, GameObject? parent = null)
        : this(name, parent, parent?.Scene ?? World.Current.Scenes.Target) { }

    internal GameObject(string name, GameObject? parent, Scene scene)
    {
        Name = name;
        Scene = scene;
        Transform = new Transform(this);
        Parent = parent;
        JoinSiblings();
        Layer = parent?.Layer ?? 0;
        IsActive = IsReleased && (parent?.IsActive ?? scene.IsLive);
    }

    /// <summary>
    /// Makes an object whose components all wake together, once <paramref name="build"/> has added and set up everything.
    /// </summary>
    public static GameObject Build(string name, GameObject? parent, Action<GameObject> build)
    {
        var made = new GameObject(name, parent);
        made.Hold();
        build(made);
        made.Release();
        return made;
    }

    public string Name { get; set; }

    /// <summary>A word to find the object by; empty by default.</summary>
    public string Tag { get; set; } = "";

    /// <summary>Which cameras see the object; see <see cref="Layers"/>. New children take their parent's.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }
    public Scene Scene { get; private set; }
    public World World => Scene.World;
    public bool IsDestroyed { get; internal set; }

    /// <summary>The object's own switch.</summary>
    public bool IsSwitchedOn => isSwitchedOn;

    /// <summary>Switched on, as are all above it, in a scene that runs.</summary>
    public bool IsActive { get; internal set; }

    public IReadOnlyList<Component> Components => components;

    private bool IsReleased { get; set; } = true;
    internal bool ShouldBeActive =>
        isSwitchedOn && IsReleased && !IsDestroyed && (Parent?.IsActive ?? Scene.IsLive);

    /// <summary>Runs the wakes (the first time) and the enabled or disabled handlers before it returns.</summary>
    public void SetActive(bool isOn)
    {
        if (isSwitchedOn == isOn)
            return;
        isSwitchedOn = isOn;
        Parent?.Transform.Rectangle?.ArrangeAgain();
        Lifecycle.Refresh(this);
    }

    public T Add<T>()
        where T : Component, new() => Add(new T());

    /// <summary>Adds a component and lets it wake. Fields set in the initialiser are there when it does.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        component.AttachTo(this);
        components.Add(component);
        World.TreeVersion++;
        Lifecycle.Refresh(component);
        return component;
    }

    /// <summary>Hands a message to every running component of this object.</summary>
    public void Send(string message, object? argument = null)
    {
        foreach (var component in components.ToArray())
            if (component.IsRunning)
                Guard.Run(() => component.OnMessage(message, argument));
    }

    /// <summary>Removes the object from the game at once; its last handlers run at the end of the frame.</summary>
    public void Destroy() => World.Lifecycle.Destroy(this);

    /// <summary>As <see cref="Destroy"/>, with the last handlers inside the call.</summary>
    public void DestroyNow() => World.Lifecycle.DestroyNow(this);

    public void DestroyChildren()
    {
        foreach (var child in Children.ToArray())
            child.Destroy();
    }

    /// <summary>Keeps the object when the scene changes.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        MoveTo(World.Scenes.Kept);
    }

    public override string ToString() => Name;

    /// <summary>Keeps an object that has nothing on it yet asleep until it is released.</summary>
    internal void Hold()
    {
        IsReleased = false;
        IsActive = false;
    }

    internal void Release()
    {
        IsReleased = true;
        Lifecycle.Refresh(this);
    }

    internal void Remove(Component component) => components.Remove(component);
}
