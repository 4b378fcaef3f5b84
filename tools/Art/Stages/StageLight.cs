/*
 * Paints the light of a stage over or under what is already on the canvas. Beam and Rays use the
 * Screen blend, which only brightens, and Dusk uses Modulate, which only darkens, so each has to
 * be called after the scenery that it should change. OnSingers joins Beam and Spot into the usual
 * light for three places. The movement comes from the beat and the cheer that are passed in; no
 * state is kept here.
 */
namespace Lanternfall.Art.Stages;

/// <summary>Light that comes and goes with the song.</summary>
public static class StageLight
{
    public static void Beam(
        SKCanvas canvas,
        float fromX,
        float fromY,
        float toX,
        float toY,
        float spread,
        SKColor colour,
        float strength
    )
    {
        // A wide cone and a narrower one inside it, which add up to a brighter core. With strength
        // .25 they start at .25 and .175.
        foreach (var (width, alpha) in new[] { (1f, strength), (.6f, strength * .7f) })
        {
            // The width is added along x only, so a beam has to run mostly up or down; a level one
            // would have no thickness.
            using var cone = Shapes.Svg(
                $"M {fromX - 16 * width},{fromY} L {fromX + 16 * width},{fromY} L {toX + spread * width},{toY} L {toX - spread * width},{toY} Z"
            );
            using var light = Paints.Linear(
                fromX,
                fromY,
                toX,
                toY,
                [colour.Opacity(alpha), colour.Opacity(alpha * .55f), colour.Opacity(0)],
                [0, .6f, 1]
            );
            canvas.DrawPath(cone, light.Blur(9).Blend(SKBlendMode.Screen));
        }
    }

    /// <summary>Two lamps follow the singers, and everybody floats over a pool of light.</summary>
    public static void OnSingers(SKCanvas canvas, Beat beat)
    {
        const float singer = 360;
        // The lamps hang at 340 and 740 and aim 160 further out, at 180 and 900. Those are the
        // places of the outer singers, Middle minus and plus 360. Multiplying by side mirrors the
        // swing as well.
        foreach (int side in new[] { -1, 1 })
            canvas.Moves(
                beat,
                Stage.Middle + side * 200,
                20,
                b =>
                    new(Turn: side * 1.5f * b.Swing, Light: .75f + .25f * b.Late(side * .5f).Pulse),
                () => Beam(canvas, 0, 0, side * 160, 820, 200, Palette.Hex("#B44FD0"), .25f)
            );
        // The middle pool is the weakest, and all three lie at y 800, a little above the 840 where
        // the beams end.
        foreach (var (x, strength) in new[] { (-singer, .95f), (0, .7f), (singer, .85f) })
            Spot(canvas, Stage.Middle + x, 800, 200, strength);
    }

    /// <summary>The pool of light that a singer floats over, with the shadow in it.</summary>
    public static void Spot(SKCanvas canvas, float x, float y, float radius, float strength) =>
        canvas.At(
            x,
            y,
            1,
            () =>
            {
                // Turns circles into flat ovals, as seen on a floor. The origin is already at x,
                // y, so the pool keeps its place: radius 200 gives a glow 240 wide and about 58
                // high to each side.
                canvas.Scale(1, .24f);
                canvas.Glow(0, 0, radius * 1.2f, Palette.Hex("#FF9A7A"), strength);
                // Drawn after the glow, so that the shadow darkens the pool instead of being lit
                // over.
                using var shadow = Paints.Fill(Palette.Hex("#4A1668").Opacity(.7f)).Blur(12);
                canvas.DrawCircle(0, 0, radius * .46f, shadow);
            }
        );

    /// <summary>Away from the light in the middle all is a little darker, so that singers and signs stand out.</summary>
    public static void Dusk(SKCanvas canvas)
    {
        // Modulate multiplies, so white changes nothing: up to 240 from the middle the picture
        // stays as it is. At 800 the last colour leaves about .66 of the red, .5 of the green and
        // .8 of the blue.
        using var night = Paints.Radial(
            Stage.Middle,
            460,
            800,
            [SKColors.White, Palette.Hex("#E2CCF0"), Palette.Hex("#A880CC")],
            [.3f, .6f, 1]
        );
        canvas.DrawPaint(night.Blend(SKBlendMode.Modulate));
    }

    /// <summary>The crowd cheers: light breaks out from behind the scenery.</summary>
    public static void Rays(SKCanvas canvas, float x, float y, float cheer)
    {
        const int count = 16;
        const float near = 200,
            far = 1100,
            half = .09f;
        using var rays = Shapes.Build(b =>
        {
            for (int i = 0; i < count; i++)
            {
                SKPoint At(float angle, float reach) =>
                    new(x + MathF.Cos(angle) * reach, y + MathF.Sin(angle) * reach);
                // The half step keeps rays off the exact level and upright lines: the first stands
                // at 11.25 degrees, the next 22.5 further. Each is about 10 degrees wide, which
                // leaves gaps slightly wider than the rays.
                float angle = (i + .5f) * MathF.Tau / count;
                // A ray is a triangle with its tip at near, so it widens outwards, to about 198 at
                // the far end.
                b.MoveTo(At(angle, near));
                b.LineTo(At(angle - half, far));
                b.LineTo(At(angle + half, far));
                b.Close();
            }
        });
        // Cheer scales the first two colours. The last is clear at any cheer, so the rays fade out
        // before their straight ends could show.
        SKColor[] colours =
        [
            Palette.Hex("#FF6A4A").Opacity(.6f * cheer),
            Palette.Hex("#E0389A").Opacity(.45f * cheer),
            Palette.Hex("#8A2AC0").Opacity(0),
        ];
        using var light = Paints
            .Radial(x, y, far, colours, [.3f, .55f, 1])
            .Blur(5)
            .Blend(SKBlendMode.Screen);
        canvas.DrawPath(rays, light);
    }

    public static void Confetti(SKCanvas canvas, SKRect area, int count)
    {
        // The seed is fixed, so the same area and count give the same scatter on each call, and
        // the snippets do not flicker between frames.
        var chance = new Chance(11);
        for (int i = 0; i < count; i++)
        {
            float x = area.Left + chance.Next() * area.Width,
                y = area.Top + chance.Next() * area.Height,
                turn = chance.Next() * 360;
            // Built around its own middle, so that the turn spins it on the spot. The scale runs
            // from .7 to 1.5.
            using var snippet = Shapes
                .RoundRect(-9, -5, 18, 10, 3)
                .At(x, y, .7f + chance.Next() * .8f, turn);
            canvas.Sheet(
                snippet,
                Palette.LaneLight[i % 4],
                Palette.Lane[i % 4],
                lift: 3,
                shadow: .35f,
                lip: 0
            );
        }
    }
}
