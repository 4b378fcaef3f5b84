using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Base of those who drive many objects frame by frame. The objects come and go by themselves.</summary>
public abstract class BaseObjectUpdateManager<T> : Component
    where T : class
{
    /// <summary>Each once, in the order in which they came.</summary>
    protected List<T> Objects { get; } = [];

    public void AddObject(T added)
    {
        if (!Objects.Contains(added))
            Objects.Add(added);
    }

    public void RemoveObject(T removed) => Objects.Remove(removed);
}
