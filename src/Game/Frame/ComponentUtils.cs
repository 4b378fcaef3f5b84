using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

public static class ComponentUtils
{
    /// <summary>None for no object.</summary>
    public static T? GetOrAddComponent<T>(GameObject? owner)
        where T : Component, new() => owner?.GetOrAdd<T>();
}
