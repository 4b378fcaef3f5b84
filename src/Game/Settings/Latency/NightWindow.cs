using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

internal static class NightWindow
{
    /// <summary>The moon in a frame.</summary>
    /// <returns>What lies there is cut off by the frame.</returns>
    public static GameObject Add(GameObject parent, Vector2 size) =>
        parent.AddFramed(size, "pictures/backdrops/lightbox").Covering().GameObject.Parent!;
}
