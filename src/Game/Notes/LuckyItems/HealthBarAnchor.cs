/*
 * Works out a world position next to the health bar and gives items there a pulsing scale.
 * LuckyStarBoostItem takes Point when it is set up and calls PulseSmall once it is taken.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Notes;

/// <summary>Where lucky items shine: beside the player's end of the health bar, on the side of the lanes.</summary>
internal static class HealthBarAnchor
{
    private const float FromEdge = 0.6f;
    private const float FromBar = 0.65f;
    private const float Small = 0.5f;
    private const float Swollen = 0.7f;
    private const float PulseTime = 0.2f;

    public static Vector2 Point
    {
        get
        {
            // Without a game or a bar the point is the world's origin.
            if (
                GameStatic.ins?.gameController
                is not { healthBar.Transform.Rectangle: { } bar } game
            )
                return default;
            // The bar lies on a canvas, so its corners go through screen positions before the
            // camera can turn them into world positions.
            var area = Canvas.Of(bar.GameObject).WorldToScreen(bar.WorldBounds);
            var seen = new Bounds(
                game.mainCamera.ScreenToWorld(area.Min),
                game.mainCamera.ScreenToWorld(area.Max)
            );
            float y = game.isNoteDownToUp ? seen.Max.Y + FromBar : seen.Min.Y - FromBar;
            return new(seen.Max.X - FromEdge, y);
        }
    }

    public static void PulseSmall(this Transform item)
    {
        // Set first, so that the pulse starts from 0.5 whatever scale the item had.
        item.LocalScale = new(Small);
        item.ScaleTo(Swollen, PulseTime).Yoyo();
    }
}
