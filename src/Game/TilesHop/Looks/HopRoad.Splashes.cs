/*
 * Draws drops of water from nothing but the place and time that Splash notes: DrawSplashes removes
 * what is older than SplashTime and works out every drop anew from its age, which runs from 0 to
 * 1.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>Where the ball came down beside a platform, the water leaps up.</summary>
public sealed partial class HopRoad
{
    private const float SplashTime = 0.6f;
    private const int Drops = 11;

    private readonly List<(Vector3 Place, double Since)> splashes = [];

    /// <param name="place">Of the ball.</param>
    internal void Splash(Vector3 place) => splashes.Add((place, Now));

    private void DrawSplashes(SKCanvas canvas, HopView view)
    {
        splashes.RemoveAll(one => Now - one.Since > SplashTime);
        if (splashes.Count == 0)
            return;
        // Circles need smooth edges, but the pictures drawn with this paint do without, so it is
        // switched back after the loop.
        paint.IsAntialias = true;
        foreach (var (place, since) in splashes)
            DrawSplash(canvas, view, place, (float)(Now - since) / SplashTime);
        (paint.IsAntialias, paint.Color) = (false, SKColors.White);
    }

    private void DrawSplash(SKCanvas canvas, HopView view, Vector3 place, float age)
    {
        float distance = view.DistanceOf(place.Z);
        if (distance < HopView.Nearest)
            return;
        float unit = view.UnitAt(distance);
        paint.Color = Palette
            .Mix(Palette.LaneLight[0], SKColors.White, 0.45f)
            .Opacity(1 - age * age);
        for (int i = 0; i < Drops; i++)
        {
            var (across, along) = MathF.SinCos(i * MathF.Tau / Drops);
            float reach = 0.4f + (1.1f + i % 3 * 0.35f) * age;
            // Highest at 0.45 of the time, between 1.46 and 2.92 units depending on the drop, and
            // down again at 0.9. From then on the Max holds it on the water while it fades.
            float height = (1.8f + i % 4 * 0.6f) * 4 * age * (0.9f - age);
            var drop = view.Place(
                place.X + across * reach,
                MathF.Max(0, height),
                distance + along * reach
            );
            canvas.DrawCircle(
                drop.X,
                drop.Y,
                (0.16f - i % 3 * 0.03f) * unit * (1 - age / 2),
                paint
            );
        }
    }
}
