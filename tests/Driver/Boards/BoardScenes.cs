/*
 * Registers a scene for each board under the name by which it can be opened. The private Define
 * wraps a board's Build so that the scene first gets its own camera and canvas, which the board
 * then fills.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Driving.Boards;

/// <summary>Scenes that show the building blocks of the interface side by side, to look at them.</summary>
internal static class BoardScenes
{
    public static void Define(World world)
    {
        Define(world, "Controls", ControlsBoard.Build);
        Define(world, "Cards", CardsBoard.Build);
        Define(world, "Popups", PopupsBoard.Build);
        Define(world, "Overlays", OverlaysBoard.Build);
        Define(world, "Earnings", EarningsBoard.Build);
    }

    /// <summary>
    /// Only stores the recipe: the camera and canvas are made when the scene's function runs, so a
    /// board can count on a fresh canvas.
    /// </summary>
    private static void Define(World world, string name, Action<GameObject> build) =>
        world.Scenes.Define(
            new(
                name,
                _ =>
                {
                    new GameObject("camera").Add<Camera>().background = Palette.Night1;
                    build(Screens.AddCanvas("canvas"));
                }
            )
        );
}
