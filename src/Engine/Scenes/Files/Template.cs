using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>An object with all below it, to be copied. It is read from NAME.object.json or made by the program.</summary>
public sealed class Template : Asset
{
    private Func<GameObject>? make;
    private bool isBeingMade;

    /// <summary>One that the program makes. Put it among the resources under the path by which it is to be found.</summary>
    public Template(World world, string name, Action<GameObject> build)
    {
        Name = name;
        make = () => world.Scenes.MakeTemplate(name, build);
    }

    internal Template(World world, ObjectPlan plan)
    {
        make = ResourceFolder.Remember(() => TreeBuilder.Build(world, plan, Name));
        Size = plan.Size;
    }

    /// <summary>
    /// The object itself: no handler runs in it and no search meets it. What is changed in it shows in later copies. It is
    /// made when it is first asked for, on the game's own thread.
    /// </summary>
    /// <exception cref="InvalidOperationException">It is wanted while it is being made.</exception>
    public GameObject Object => field ??= Make();

    /// <summary>For files, which may lead back to themselves. None while the object is being made.</summary>
    internal GameObject? ObjectIfWhole => isBeingMade ? null : Object;

    /// <summary>How many objects a file makes, with the weight of what is on them.</summary>
    internal int Size { get; } = 1;

    /// <summary>A living copy.</summary>
    public GameObject Copy(GameObject? parent = null) => Object.Copy(parent);

    private GameObject Make()
    {
        if (isBeingMade)
            throw new InvalidOperationException($"{Name} is needed to make itself");
        isBeingMade = true;
        try
        {
            var made = make!();
            make = null;
            return made;
        }
        finally
        {
            isBeingMade = false;
        }
    }
}
