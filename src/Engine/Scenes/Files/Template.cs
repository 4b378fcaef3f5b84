namespace Lanternfall.Engine.Scenes.Files;

/// <summary>An object with all below it, read from NAME.object.json, to be copied.</summary>
public sealed class Template : Asset
{
    private readonly World world;
    private ObjectPlan? plan;

    internal Template(World world, ObjectPlan plan)
    {
        this.world = world;
        this.plan = plan;
        Size = plan.Size;
    }

    /// <summary>
    /// The object itself: no handler runs in it and no search meets it. What is changed in it shows in later copies. It is
    /// made when it is first asked for, on the game's own thread.
    /// </summary>
    public GameObject Object
    {
        get
        {
            if (field == null)
                field = TreeBuilder.Build(world, plan!, Name);
            plan = null;
            return field;
        }
    }

    /// <summary>How many objects it has.</summary>
    internal int Size { get; }

    /// <summary>A living copy.</summary>
    public GameObject Copy(GameObject? parent = null) => Object.Copy(parent);
}
