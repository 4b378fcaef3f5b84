using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>What the boards have in common that lie over the lobby.</summary>
internal static class BoardCanvas
{
    /// <summary>Switched off until somebody opens it.</summary>
    public static GameObject Add(string name, int order)
    {
        var canvas = Screens.AddCanvas(name, order);
        canvas.SetActive(false);
        canvas.AddNight().holdsPresses = true;
        return canvas;
    }
}
