namespace Lanternfall.Engine.Scenes;

/// <summary>Knows the scenes by name and leads from one to the next, always between two frames.</summary>
public sealed class SceneDirector
{
    private readonly World world;
    private readonly Dictionary<string, SceneDefinition> definitions = [];
    private readonly List<SceneLoad> loads = [];
    private SceneDefinition? next;

    internal SceneDirector(World world)
    {
        this.world = world;
        Active = new Scene("", world, isLive: true);
        Kept = new Scene("Kept", world, isLive: true);
        Templates = new Scene("Templates", world, isLive: false);
        Target = Active;
    }

    public event Action<Scene>? Unloaded;
    public event Action<Scene>? ActiveChanged;
    public event Action<Scene>? Loaded;

    public Scene Active { get; private set; }

    /// <summary>Where objects go that outlive a change of scene.</summary>
    public Scene Kept { get; }

    /// <summary>Where templates stand: no handler runs in them and no search meets them.</summary>
    public Scene Templates { get; }

    /// <summary>Where a new object without a parent goes.</summary>
    internal Scene Target { get; private set; }

    public void Define(SceneDefinition scene) => definitions[scene.Name] = scene;

    public bool Knows(string name) => definitions.ContainsKey(name);

    /// <summary>None for a name that nothing is known of.</summary>
    public SceneDefinition? DefinitionOf(string name) => definitions.GetValueOrDefault(name);

    /// <summary>Switches to the scene at the start of the next frame. Held loads are dropped.</summary>
    public void Load(string name)
    {
        if (Find(name) is { } scene)
            next = scene;
    }

    /// <summary>Loads the scene beside the running one; set <see cref="SceneLoad.AllowActivation"/> to hold it back.</summary>
    public SceneLoad? LoadInBackground(string name, bool allowActivation = true)
    {
        if (Find(name) is not { } scene)
            return null;
        world.Screen.PictureOrientation = ChooseOrientation(scene);
        var load = new SceneLoad(scene, world) { AllowActivation = allowActivation };
        loads.Add(load);
        return load;
    }

    /// <summary>Makes an object that stands in no scene, to be copied.</summary>
    /// <param name="start">What it is at first a copy of.</param>
    public GameObject MakeTemplate(string name, Action<GameObject> build, GameObject? start = null)
    {
        GameObject? template = null;
        InScene(
            Templates,
            () =>
            {
                template = start?.Copy() ?? new GameObject(name);
                template.Name = name;
                build(template);
            }
        );
        return template!;
    }

    internal void Step()
    {
        foreach (var load in loads)
            load.Step();
        if (
            next == null
            && !world.Renderer.IsBringing
            && loads.Find(static load => load is { IsReady: true, AllowActivation: true })
                is { } ready
        )
        {
            loads.Remove(ready);
            ready.Finish();
            next = ready.Scene;
        }
        if (next != null)
            Switch(next);
    }

    internal void Close()
    {
        Unload(Active);
        Unload(Kept);
    }

    private SceneDefinition? Find(string name)
    {
        if (!definitions.TryGetValue(name, out var scene))
            Log.Error($"There is no scene named \"{name}\"");
        return scene;
    }

    private ScreenOrientation ChooseOrientation(SceneDefinition scene) =>
        scene.Orientation ?? world.Screen.WindowOrientation;

    private void Switch(SceneDefinition definition)
    {
        next = null;
        DropLoads();
        Unload(Active);
        Active = new Scene(definition.Name, world, isLive: false);
        world.Screen.Orientation = ChooseOrientation(definition);
        world.Clock.StartScene();
        InScene(Active, () => Guard.Run(definition.Build, Active));
        Active.IsLive = true;
        Lifecycle.Refresh(Active.Roots);
        Announce(ActiveChanged);
        Announce(Loaded);
        world.FreeMemory();
    }

    private void Unload(Scene scene)
    {
        world.Lifecycle.Unload(scene);
        world.SavePreferences();
        if (Unloaded != null)
            Guard.Run(Unloaded, scene);
    }

    private void Announce(Action<Scene>? listeners)
    {
        if (listeners != null)
            Guard.Run(listeners, Active);
    }

    private void DropLoads()
    {
        foreach (var load in loads)
            load.Drop();
        loads.Clear();
    }

    private void InScene(Scene scene, Action build)
    {
        var before = Target;
        Target = scene;
        build();
        Target = scene == Active ? scene : before;
    }
}
