using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>Where the pause button and the signs beside it have room in a wide window, away from the player's thumbs.</summary>
/// <param name="Signs">Has the time that is left, and the rating.</param>
/// <param name="Aside">How far these are from its middle; none for the usual distance.</param>
internal sealed record WideFoot(GameObject Pause, GameObject Signs, float? Aside = null)
{
    /// <summary>At the top they have their place between two keys.</summary>
    private const float Near = 32,
        Nearer = 24;

    /// <summary>Adds what fingers need at the foot of the window as well.</summary>
    /// <param name="screen">Lies over the lanes.</param>
    /// <param name="window">Has the whole window.</param>
    public static WideFoot Add(GameObject screen, GameObject window, GameController game)
    {
        const float lane = WideWindow.Lane;
        TapSigns.Add(window, game);
        if (WideWindow.IsParted)
            return new(
                screen.AddUpright("right lanes", 1 - 2 * lane, 2 * lane),
                screen.AddUpright("left lanes", 0, 2 * lane),
                game.isNoteDownToUp ? Nearer : Near
            );
        if (WideWindow.TapMode != TapMode.Buttons)
            return new(screen, screen);
        // The health of both sides makes room for the left thumb, the rest for the right one.
        var health = game.healthBar!.Transform.Rectangle!;
        health.AnchorMin = health.AnchorMin with { X = 2 * lane / WideWindow.LanesLeft };
        return game.isNoteDownToUp
            ? new(screen, screen)
            : new(
                screen.AddUpright("second lane", 0.25f, 0.25f),
                screen.AddUpright("first lane", 0, 0.25f),
                Near
            );
    }
}
