namespace Lanternfall.Engine.Scenes;

public enum ScreenOrientation
{
    Portrait,
    Landscape,
}

/// <summary>What a scene is made of.</summary>
/// <param name="Build">Makes the scene's objects; they all wake together when it is done.</param>
/// <param name="Orientation">None for a scene that can have both: it takes that of the window when it begins.</param>
/// <param name="Prepare">
/// Work to spread over frames while the scene loads in the background, such as reading pictures. Each value it yields is
/// the part that is done, from 0 to 1.
/// </param>
public sealed record SceneDefinition(
    string Name,
    Action<Scene> Build,
    ScreenOrientation? Orientation = ScreenOrientation.Portrait,
    Func<World, IEnumerable<float>>? Prepare = null
);
