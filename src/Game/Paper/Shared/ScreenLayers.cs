using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Paper.Shared;

/// <summary>What lies over a whole screen and darkens it.</summary>
internal static class ScreenLayers
{
    /// <summary>A press beside what lies on it closes it.</summary>
    public static GameObject AddOpenLayer(this GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        layer.SetActive(true);
        return layer;
    }

    /// <summary>For what has to be answered, or waited for.</summary>
    public static GameObject AddClosedLayer(this GameObject canvas)
    {
        var layer = new GameObject("layer", canvas).Add(
            new Image { color = Palette.Night0.Opacity(0.72f), holdsPresses = true }
        );
        layer.Rectangle.Fill();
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
