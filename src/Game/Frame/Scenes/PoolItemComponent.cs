using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Lets a pooled object know where it belongs, so that it can give itself back.</summary>
public class PoolItemComponent : Component
{
    /// <summary>The pool that made the object.</summary>
    public ObjectPool? pool { get; internal set; }
}
