using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay.Playfield;

/// <summary>
/// A window that lies on its side: the lanes stand upright at its right edge, from top to bottom, and the stage has the rest.
/// </summary>
internal static class WideWindow
{
    /// <summary>Where the lanes begin: they are as upright as a window of 9:16.</summary>
    public const float LanesLeft = 1 - 9f / 16 * 9 / 16;

    /// <summary>Half of the stage's height that is seen, and its middle.</summary>
    private const float StageSize = 2.1f;
    private const float StageMiddle = 3.87f;

    public static void Divide(Camera lanes, Camera stage)
    {
        lanes.viewport = new(LanesLeft, 0, 1 - LanesLeft, 1);
        stage.viewport = new(0, 0, LanesLeft, 1);
        stage.size = StageSize;
        stage.Transform.LocalPosition = new(0, StageMiddle);
    }

    /// <summary>A part of the canvas that lies over the stage. What hangs there is as large as the stage is.</summary>
    public static GameObject AddOverStage(this GameObject screen)
    {
        const float larger = 1.6f;
        var part = new GameObject("over stage", screen).Add<Rectangle>().Fill();
        part.AnchorMin = new(0, 1 - 1 / larger);
        part.AnchorMax = new(LanesLeft / larger, 1);
        part.Pivot = new(0, 1);
        part.Transform.LocalScale = new(larger);
        return part.GameObject;
    }

    /// <summary>A part of the canvas that lies over the lanes, for what an upright window has around them.</summary>
    public static GameObject AddOverLanes(this GameObject screen)
    {
        var part = new GameObject("over lanes", screen).Add<Rectangle>().Fill();
        part.AnchorMin = new(LanesLeft, 0);
        return part.GameObject;
    }
}
