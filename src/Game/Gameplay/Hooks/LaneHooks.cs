/*
 * Registers calls that change or add to the scroll speed through the game's Travel, and one that
 * replaces the tap area.
 */
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>The speed of the notes, and their targets.</summary>
internal static class LaneHooks
{
    /// <summary>
    /// WithNumbers gets a function from game to method, because no game need exist yet at
    /// registration.
    /// </summary>
    public static ClipCalls<AnimationTool> AddLaneHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .TextToGame(
                "ChangeScrollSpeed",
                CameraHooks.WithNumbers(static game => game.Travel.ChangeScrollSpeed)
            )
            .TextToGame(
                "AddScrollSpeed",
                CameraHooks.WithNumbers(static game => game.Travel.AddScrollSpeed)
            )
            .ObjectToGame("ChangeTapArea", static (game, area) => game.ChangeTapArea(area));
}
