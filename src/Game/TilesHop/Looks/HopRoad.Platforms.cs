/*
 * Draws the platforms as drums, the water around them, and the flashes, rings and sparks that
 * follow a hop. In each frame CollectDrums adds live and sinking platforms to the shared list of
 * standing things, which is sorted from far to near before DrawDrum gets them. Water, strips and
 * rings are drawn before that list, sparks after it. One paint serves them all, so whatever is
 * changed in it is put back to white, filled and without antialiasing.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>The platforms, and what the ball leaves behind on the water.</summary>
public sealed partial class HopRoad
{
    private const float SpawnTime = 0.35f;
    private const float SinkTime = 0.4f;
    private const float SparkTime = 0.45f;

    /// <summary>Platforms that the run has done with. They go down.</summary>
    private readonly List<(Drum Drum, float Along, double Since)> sinking = [];

    private double Now => World.Clock.GameTime;

    /// <summary>Shows how a platform goes.</summary>
    internal void LetSink(Platform platform)
    {
        // The look is kept as values, so later changes to the platform do not touch it. The
        // platform still has to be active here, or nothing is seen going down.
        if (platform.GameObject.IsActive)
            sinking.Add((DrumOf(platform), platform.Along, Now));
    }

    private void CollectDrums(HopView view, LevelGenerator level)
    {
        foreach (var platform in level.Platforms)
            if (platform.GameObject.IsActive)
                Add(DrumOf(platform), platform.Along);
        sinking.RemoveAll(one => Now - one.Since > SinkTime);
        foreach (var (drum, along, since) in sinking)
        {
            // At most 1, as older ones have just been removed, so the strength does not fall below
            // 0. At 0.2 of 0.4 the share is 0.5: the drum lies half a unit lower and is half as
            // strong.
            float share = (float)(Now - since) / SinkTime;
            Add(drum with { Height = drum.Height - share, Strength = 1 - share }, along);
        }

        void Add(Drum drum, float along)
        {
            float distance = view.DistanceOf(along);
            // The far end is the same as in Row, so drums come into sight where the first waves
            // do.
            if (distance is > HopView.Nearest and < HopView.Behind + HopView.Sight)
                standing.Add(new(Kind.Drum, distance, 0, 0, drum));
        }
    }

    private Drum DrumOf(Platform platform)
    {
        float struck = (float)(Now - platform.HitAt);
        // A swing that dies away: 0.3 down at the hit, through its rest after about 0.07, and less
        // than a thousandth of its first strength after 1.
        float dip = 0.3f * MathF.Exp(-struck * 7) * MathF.Cos(struck * 22);
        float risen = Math.Clamp((float)(Now - platform.SpawnedAt) / SpawnTime, 0, 1);
        // Lanes 0 to 3 have a picture each and a platform without a note takes 4. Moving ones lie
        // 5 further on, among the boats: lane 2 becomes 7.
        int picture = platform.noteData?.Lane ?? HopPictures.Lanes;
        return new(
            picture + (platform.IsMoving ? HopPictures.Signs : 0),
            platform.Transform.Position.X,
            -dip,
            risen
        );
    }

    private void DrawDrum(SKCanvas canvas, HopView view, HopPictures from, Standing one)
    {
        var drum = one.Drum;
        // The opacity of the paint fades the whole picture. It is reset below because houses and
        // lamps, drawn in between, use the same paint.
        paint.Color = SKColors.White.Opacity(drum.Strength);
        from.Drums[drum.Picture]
            .Draw(canvas, view.Place(drum.Across, drum.Height, one.Distance), one.Distance, paint);
        paint.Color = SKColors.White;
    }

    private void DrawWater(SKCanvas canvas, HopView view, HopPictures from)
    {
        foreach (int i in Row(view, HopWave.Depth, HopView.Nearest))
        {
            float distance = view.DistanceOf(i * HopWave.Depth);
            // Whether i is even belongs to the place on the canal and not on the screen, so a wave
            // keeps its look while it comes nearer.
            from.Wave.Draw(canvas, view.Place(0, 0, distance), distance, paint, i % 2 == 0);
        }
        if (manager == null)
            return;
        foreach (var platform in manager.levelGenerator.Platforms)
            if (platform.Flash > 0)
                DrawStrip(canvas, view, from, platform);
        (paint.Style, paint.IsAntialias) = (SKPaintStyle.Stroke, true);
        foreach (var one in manager.roundRingPool.GameObject.Children)
            if (one.IsActive)
                DrawRing(canvas, view, one);
        (paint.Style, paint.IsAntialias) = (SKPaintStyle.Fill, false);
        paint.Color = SKColors.White;
    }

    /// <summary>The water under a platform that was missed flashes from bank to bank.</summary>
    private void DrawStrip(SKCanvas canvas, HopView view, HopPictures from, Platform platform)
    {
        float distance = view.DistanceOf(platform.Along);
        if (distance < HopView.Nearest)
            return;
        paint.Color = SKColors.White.Opacity(platform.Flash);
        var farLeft = view.Place(-HopBank.Edge, 0, distance + StripDepth);
        var farRight = view.Place(HopBank.Edge, 0, distance + StripDepth);
        var left = view.Place(-HopBank.Edge, 0, distance - StripDepth);
        var right = view.Place(HopBank.Edge, 0, distance - StripDepth);
        using var water = Shapes.RoundPolygon(
            0,
            (farLeft.X, farLeft.Y),
            (farRight.X, farRight.Y),
            (right.X, right.Y),
            (left.X, left.Y)
        );
        // The picture fills an upright rectangle as wide as the near edge. The clip cuts it to the
        // strip, which narrows with the distance.
        canvas.Save();
        canvas.ClipPath(water, antialias: true);
        canvas.DrawImage(
            from.Strip.Image,
            new SKRect(left.X, farLeft.Y, right.X, right.Y),
            HopSeries.Smooth,
            paint
        );
        canvas.Restore();
        paint.Color = SKColors.White;
    }

    private void DrawRing(SKCanvas canvas, HopView view, Engine.Scenes.GameObject one)
    {
        var place = one.GetPlace();
        float distance = view.DistanceOf(place.Z);
        if (distance < HopView.Nearest)
            return;
        var ring = one.Get<RoundRingEffect>()!;
        float unit = view.UnitAt(distance);
        var middle = view.Place(place.X, 0, distance);
        var color = Palette.Mix(ring.Color.ToPaint(), Palette.Glow, 0.75f);
        for (int i = 0; i < 2; i++)
        {
            // The second ring runs half a unit inside the first and is weaker, 0.5 against 0.9.
            // Neither shows until it is larger than one unit, so the inner one begins when Radius
            // passes 1.5.
            float radius = (ring.Radius - i * 0.5f) * unit;
            float strength = ring.Opacity * ring.Opacity * (0.9f - i * 0.4f);
            if (radius <= unit)
                continue;
            paint.StrokeWidth = 0.14f * unit;
            paint.Color = color.Opacity(strength);
            canvas.DrawOval(middle.X, middle.Y, radius, radius * view.SlantAt(distance), paint);
        }
    }

    /// <summary>They leap up around the drum that was hit, and stay behind with it.</summary>
    private void DrawSparks(
        SKCanvas canvas,
        HopView view,
        Picture spark,
        IReadOnlyList<Platform> platforms
    )
    {
        if (platforms is not [var platform, ..])
            return;
        const int count = 10;
        float age = (float)(Now - platform.HitAt) / SparkTime;
        if (age >= 1)
            return;
        float distance = view.DistanceOf(platform.Along);
        float unit = view.UnitAt(distance);
        for (int i = 0; i < count; i++)
        {
            // A landing in the middle has twice as many.
            if (!platform.IsPerfect && i % 2 == 0)
                continue;
            var (across, along) = MathF.SinCos((i + 0.3f) * MathF.Tau / count);
            // Fast at first, then slower: from one unit out to between 2.1 and 2.9.
            float reach = 1 + (1.1f + i % 3 * 0.4f) * MathF.Sqrt(age);
            // Highest at 0.4 of the time, 0.77 or 1.28 above the top value of the drum, and back
            // there at 0.8. If it falls on below the water, the Max holds it at 0.
            float height = HopDrum.Height + (1.2f + i % 2 * 0.8f) * 4 * age * (0.8f - age);
            var place = view.Place(
                platform.Transform.Position.X + across * reach,
                MathF.Max(0, height),
                distance + along * reach
            );
            float half = (0.34f - i % 3 * 0.07f) * unit * (1 - age * age);
            canvas.DrawImage(
                spark.Image,
                new SKRect(place.X - half, place.Y - half, place.X + half, place.Y + half),
                HopSeries.Smooth,
                paint
            );
        }
    }

    /// <param name="Picture">The place in <see cref="HopPictures.Drums"/>.</param>
    private readonly record struct Drum(int Picture, float Across, float Height, float Strength);
}
