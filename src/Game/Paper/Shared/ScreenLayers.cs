using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>What lies over a whole screen and darkens it.</summary>
internal static class ScreenLayers
{
    /// <summary>For what has to be answered, or waited for.</summary>
    public static GameObject AddClosedLayer(this GameObject canvas)
    {
        var layer = Veil.Add(canvas, "layer");
        layer.holdsPresses = true;
        return layer.GameObject;
    }

    /// <summary>Lamps that go round, in the place of an answer.</summary>
    public static void AddBusyLine(this GameObject card)
    {
        var line = new GameObject("busy line", card).Add<Rectangle>();
        line.SizeOffset = new(0, Space.Button);
        BusyRing.Add(line.GameObject, 40);
    }
}
