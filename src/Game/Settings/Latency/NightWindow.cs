using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Shared;

namespace Lanternfall.Game.Settings.Latency;

internal static class NightWindow
{
    /// <summary>The moon in a frame.</summary>
    /// <returns>What lies there is cut off by the frame.</returns>
    public static GameObject Add(GameObject parent, Vector2 size) =>
        parent.AddFramed(size, "pictures/backdrops/lightbox").Covering().GameObject.Parent!;
}
