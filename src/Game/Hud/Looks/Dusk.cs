using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud;

internal static class Dusk
{
    /// <summary>Darkens everything behind a screen, beyond its own edges, and takes the presses that nothing on it wanted.</summary>
    public static void AddDusk(this GameObject screen, float opacity = 0.62f)
    {
        var dusk = Veil.Add(screen, "dusk", opacity);
        dusk.holdsPresses = true;
        dusk.Rectangle.Fill(new(-2000));
    }
}
