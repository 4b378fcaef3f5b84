namespace Lanternfall.Engine.Scenes;

/// <summary>A tree of objects that comes and goes as one.</summary>
public sealed class Scene
{
    internal readonly ObjectList RootList = new();

    internal Scene(string name, World world, bool isLive)
    {
        Name = name;
        World = world;
        IsLive = isLive;
    }

    public string Name { get; }
    public World World { get; }
    public IReadOnlyList<GameObject> Roots => RootList.Snapshot;

    /// <summary>Whether its objects live. Templates stand in a scene that never does.</summary>
    internal bool IsLive { get; set; }
}
