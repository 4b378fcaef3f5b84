using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Hud.Looks;

internal static class Dusk
{
    /// <summary>Darkens everything behind a screen, beyond its own edges, and takes the presses that nothing on it wanted.</summary>
    public static void AddDusk(this GameObject screen, float opacity = 0.62f)
    {
        var dusk = new GameObject("dusk", screen).Add(
            new Image { color = Palette.Night0.Opacity(opacity), holdsPresses = true }
        );
        dusk.Rectangle.Fill(new(-2000));
    }
}
