using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Lets a canvas be as large on a screen that lies on its side as on an upright one. Elsewhere things become smaller there,
/// which suits a stage but no question.
/// </summary>
public sealed class KeepsItsSize : Component
{
    private const float Narrow = 640;
    private const float Long = Narrow * 16 / 9;

    protected override void OnWake() => Follow();

    /// <summary>After all that may turn the screen.</summary>
    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        bool isWide = World.Screen.Orientation == ScreenOrientation.Landscape;
        var size = isWide ? new Vector2(Long, Narrow) : new(Narrow, Long);
        var canvas = Get<Canvas>()!;
        if (canvas.ReferenceSize != size)
            canvas.ReferenceSize = size;
    }
}
