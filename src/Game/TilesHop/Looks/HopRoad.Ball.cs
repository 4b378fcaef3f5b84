/*
 * Draws the light of the player's ball on the water before anything that stands, and the ball
 * itself after all of it, so that no drum or house covers it.
 */
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>The ball and its light.</summary>
public sealed partial class HopRoad
{
    private static void DrawBall(SKCanvas canvas, HopView view, HopBall ball, Player player)
    {
        var place = player.jumpingPart.GetPlace();
        float distance = view.DistanceOf(place.Z);
        float middle = HopDrum.Height + HopBall.Radius + place.Y;
        // While Progress goes from 0 to 1 this runs from 1 through 0 to -1. So the ball is
        // slimmest and tallest (0.93 and 1.1) at both ends of a jump, evenly scaled halfway, and
        // there tips over to the other side.
        float turn = MathF.Cos(player.Progress * MathF.PI);
        float speed = player.IsMoving ? MathF.Abs(turn) : 0;
        float scale = HopView.Behind / distance;
        canvas.Save();
        // What has fallen into the water is no longer seen.
        canvas.ClipRect(new(0, 0, view.Screen.Width, view.Place(0, 0, distance).Y + 1));
        ball.Draw(
            canvas,
            view.Place(place.X, middle, distance),
            scale * (1 - 0.07f * speed),
            scale * (1 + 0.1f * speed),
            player.Lean * 4 * turn
        );
        canvas.Restore();
    }

    private void DrawLight(SKCanvas canvas, HopView view, HopBall ball, Player player)
    {
        var place = player.jumpingPart.GetPlace();
        if (place.Y < 0)
            return;
        float distance = view.DistanceOf(place.Z);
        ball.DrawLight(
            canvas,
            view.Place(place.X, 0, distance),
            view.SlantAt(distance),
            place.Y,
            paint
        );
    }
}
