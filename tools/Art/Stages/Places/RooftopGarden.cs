/*
 * Draws an animated garden scene with a lit glasshouse at its centre, as a list of named layers
 * whose methods paint on a Skia canvas for a given beat. Glasshouse does the most work: it lays a
 * glass shape over a slightly larger frame, fills the inside with shining panes, plants and bars,
 * then grows roses up both sides. Blossom is shared by the roses, baskets, hedges and planters,
 * and its who number shifts the timing and varies the petals. Measurements are often repeated
 * between methods, so the glass, panes and bars have to be changed together.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>Week 3. A glasshouse glows above the roofs; the blossoms around it open on the beat.</summary>
public static class RooftopGarden
{
    public static readonly Stage Stage = new(
        "garden",
        "Rooftop garden",
        ["#FFF0B0", "#F49BB0", "#6FC08A", "#2F7F7A", "#2B2A70"],
        new("sky", 0, Sky),
        new("roofs", .12f, Roofs),
        new("glasshouse", .3f, Glasshouse),
        new("birds-on-a-wire", .5f, BirdsOnAWire),
        new("hedges", .7f, Hedges),
        new("terrace", 1, Terrace),
        new("audience", 1.3f, Audience)
    );

    private static void Sky(SKCanvas canvas, Beat beat)
    {
        Stage.Light(
            canvas,
            420,
            780,
            (0, "#FFF6CC"),
            (.2f, "#FFE0A4"),
            (.4f, "#F7A6A8"),
            (.6f, "#B87AC0"),
            (.82f, "#6B5AB4"),
            (1, "#35307E")
        );
        Stage.Opening(canvas, 430, 430, 420, 16, "#3C6F98", "#4FA08E", .07f);
        Stage.Opening(canvas, 430, 560, 520, 18, "#2C3F86", "#2F7F7A", .07f);
        // Stars come last so that the light and the two openings don't cover them, and the
        // rectangle keeps them in the top 260 units.
        Scenery.Stars(canvas, new SKRect(Stage.Left, 0, Stage.Right, 260), 46, 52);
    }

    private static void Roofs(SKCanvas canvas, Beat beat) =>
        Scenery.Town(
            canvas,
            Stage.Left,
            Stage.Right,
            720,
            90,
            230,
            Palette.Hex("#8F6FBC"),
            Palette.Hex("#5A5AA8"),
            63,
            unit: .8f,
            light: 1,
            shadow: .35f
        );

    private static void Glasshouse(SKCanvas canvas, Beat beat)
    {
        const float x = Stage.Middle;
        // Frame and glass come from the same Dome formula with different sizes. The glass is 24
        // units narrower on each side (232 - 208) and 24 lower at the top (208 - 184), and
        // painting it over the solid frame leaves an even rim.
        using var frame = Scissors.Union(
            Dome(232, 184),
            Shapes.Capsule(x, 190, x, 140, 6),
            Shapes.Circle(x, 138, 13)
        );
        using var glass = Dome(208, 208);
        canvas.Glow(x, 430, 470, Palette.Amber, .75f);
        canvas.Sheet(frame, "#4A9E90", "#2F7F7A", lift: 6, shadow: .4f, lip: .4f);
        using (
            var light = Paints.Radial(
                x,
                430,
                330,
                [Palette.Hex("#FFFBE0"), Palette.Hex("#FFE9A0"), Palette.Hex("#F3B96C")]
            )
        )
            canvas.DrawPath(glass, light);
        // The order inside the glass puts the shine behind the plants and the bars in front of
        // them. The roses follow outside this call, because they grow on the frame and would be
        // cut off at the glass.
        canvas.Inside(
            glass,
            () =>
            {
                Panes(canvas, beat);
                Plants(canvas, beat);
                Bars(canvas);
            }
        );
        foreach (float side in new[] { -1f, 1 })
            ClimbingRose(canvas, side, beat);
    }

    /// <summary>
    /// Half is half the width and top the height of the peak. The walls rise straight from 780 to
    /// the shoulder, 226 below the top, so the glass starts to curve at 434. The handles beside the
    /// peak lie 12 units lower than it, which gives the roof a slight point instead of a flat
    /// crown.
    /// </summary>
    private static SKPath Dome(float half, float top)
    {
        float x = Stage.Middle,
            shoulder = top + 226;
        return Shapes.Svg(
            $"M {x - half},780 L {x - half},{shoulder} C {x - half},{top + 86} {x - half * .52f},{top + 12} {x},{top} C {x + half * .52f},{top + 12} {x + half},{top + 86} {x + half},{shoulder} L {x + half},780 Z"
        );
    }

    private static void Panes(SKCanvas canvas, Beat beat)
    {
        // The two halves of a chequerboard take turns in a cycle of 2. A lit half glows between .6
        // and 1 with the pulse and the other has no light. A foreach variable is new in each
        // round, so the lambdas can capture turn directly.
        foreach (int turn in new[] { 0, 1 })
            canvas.Moves(
                beat,
                Stage.Middle,
                250,
                b => new(Light: b.IsOn(turn, 2) ? .6f + .4f * b.Pulse : 0),
                () => Shine(canvas, turn)
            );
    }

    /// <summary>Every other pane catches the light.</summary>
    private static void Shine(SKCanvas canvas, int turn)
    {
        // Coordinates are relative to the point given in Panes, the middle of the stage at height
        // 250. Four columns of 104 span the glass from -208 to 208, and rows of 170 break at 420
        // and 590, exactly where Bars draws its crossbars. Both values of turn pick six of the
        // twelve panes.
        for (int column = 0; column < 4; column++)
        for (int row = 0; row < 3; row++)
            if ((column + row) % 2 == turn)
                using (
                    var pane = Shapes.Between(
                        -208 + column * 104,
                        row * 170,
                        -104 + column * 104,
                        170 + row * 170
                    )
                )
                    canvas.Fill(pane, Palette.Hex("#FFFDF0").Opacity(.5f));
    }

    private static void Plants(SKCanvas canvas, Beat beat)
    {
        foreach (
            var (x, y, size) in new[]
            {
                (-160f, 736f, 1.3f),
                (-64f, 750f, .84f),
                (72f, 748f, .9f),
                (164f, 736f, 1.34f),
            }
        )
            Palm(canvas, Stage.Middle + x, y, size, beat);
        // The baskets hang at 104 on either side, right behind the upright bars. Their cords start
        // at 200, above the glass at that point, and are trimmed by the clip in Glasshouse.
        foreach (float x in new[] { -104f, 104 })
        {
            using (var cord = Shapes.Capsule(Stage.Middle + x, 200, Stage.Middle + x, 470, 2))
                canvas.Fill(cord, "#4A9E90");
            using var basket = Scissors.Union(
                Shapes.Circle(Stage.Middle + x - 22, 486, 24),
                Shapes.Circle(Stage.Middle + x + 20, 484, 26),
                Shapes.Circle(Stage.Middle + x, 474, 28)
            );
            canvas.Sheet(basket, "#8CCB86", "#4FA584", lift: 3, shadow: .25f, lip: .4f);
            Blossom(canvas, Stage.Middle + x - 12, 480, .55f, 3, beat);
            Blossom(canvas, Stage.Middle + x + 18, 490, .5f, 7, beat);
        }
        // Drawn last, so the two visitors stand in front of the palms.
        Townsfolk.Watching(canvas, Stage.Middle - 40, 716, 1.25f, 6, beat);
        Townsfolk.Watching(canvas, Stage.Middle + 36, 716, 1.15f, 1, beat);
    }

    /// <summary>
    /// One path holds all the bars so that a single stroke draws them. The outer uprights bend
    /// inwards and meet at 208, the peak of the glass. The middle bar starts at 200 and the
    /// crossbars reach 240 to each side, all past the glass, so their ends vanish in the clip.
    /// </summary>
    private static void Bars(SKCanvas canvas)
    {
        const float x = Stage.Middle;
        using var bars = Shapes.Svg(
            $"M {x - 104},780 L {x - 104},420 C {x - 104},320 {x - 50},240 {x},208 C {x + 50},240 {x + 104},320 {x + 104},420 L {x + 104},780 M {x},200 L {x},590 M {x - 240},420 L {x + 240},420 M {x - 240},590 L {x + 240},590"
        );
        canvas.Stroke(bars, "#4A9E90", 8);
    }

    /// <summary>
    /// Offsets are distances from the middle, multiplied by side (-1 or 1) to mirror them. They
    /// wander around 226, which keeps the vine close to the frame's edge at 232.
    /// </summary>
    private static void ClimbingRose(SKCanvas canvas, float side, Beat beat)
    {
        const float x = Stage.Middle;
        using (
            var vine = Shapes.Svg(
                $"M {x + side * 226},760 C {x + side * 256},660 {x + side * 204},580 {x + side * 226},480 C {x + side * 244},400 {x + side * 210},330 {x + side * 160},270"
            )
        )
            canvas.Stroke(vine, "#25605F", 7);
        (float x, float y, float angle)[] leaves =
        [
            (246, 690, 20),
            (206, 640, -150),
            (238, 560, 10),
            (204, 520, -160),
            (246, 450, 0),
            (206, 390, 190),
            (214, 322, -30),
        ];
        foreach (var (dx, y, angle) in leaves)
        {
            // Mirroring a direction from left to right turns an angle into 180 minus that angle: a
            // leaf at 20 on the right stands at 160 on the left. The leaf is turned, not flipped.
            using var leaf = Shapes
                .Svg("M 0,0 C 8,-16 26,-18 38,-8 C 28,8 10,10 0,0 Z")
                .At(x + side * dx, y, 1.1f, side > 0 ? angle : 180 - angle);
            canvas.Sheet(leaf, "#7CC98C", "#3E8F76", lift: 2, shadow: .35f, lip: .4f);
        }
        // The height doubles as the blossom's who number, so flowers on one vine differ while the
        // matching pair on both sides opens together.
        foreach (
            var (dx, y, size) in new[]
            {
                (228f, 724f, .9f),
                (216f, 600f, 1f),
                (234f, 492f, .85f),
                (222f, 420f, 1.05f),
                (182f, 292f, .95f),
            }
        )
            Blossom(canvas, x + side * dx, y, size, (int)y, beat);
    }

    /// <summary>
    /// The delay grows with x, so the sway travels across the glasshouse: the last palm stands 324
    /// units right of the first and follows .648 of a beat later. The leaves start at the origin,
    /// which makes the foot of the palm the pivot.
    /// </summary>
    private static void Palm(SKCanvas canvas, float x, float y, float size, Beat beat) =>
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Turn: 3 * b.Late(x * .002f).Swing),
            () =>
            {
                // Five leaves fan out from -52 to 52 degrees. Each step away from the middle makes
                // a leaf 10% smaller and moves its colour .4 towards the darker green, so the
                // outermost are .8 of full size with a mix of .8.
                for (int i = -2; i <= 2; i++)
                {
                    using var leaf = Shapes
                        .Svg("M 0,0 C -20,-50 -16,-110 0,-150 C 16,-110 20,-50 0,0 Z")
                        .At(0, 0, size * (1 - MathF.Abs(i) * .1f), i * 26);
                    canvas.Fill(
                        leaf,
                        Palette.Mix(
                            Palette.Hex("#9CCB74"),
                            Palette.Hex("#5FA878"),
                            MathF.Abs(i) * .4f
                        )
                    );
                }
            }
        );

    private static void BirdsOnAWire(SKCanvas canvas, Beat beat)
    {
        foreach (var (x0, x1, seed) in new[] { (-240f, 330f, 0), (750f, 1320f, 3) })
        {
            using (var wire = Shapes.Svg($"M {x0},300 Q {(x0 + x1) / 2},420 {x1},330"))
                canvas.Stroke(wire, "#2B2A70", 4);
            for (int i = 1; i < 6; i++)
            {
                // This is the height of the wire's quadratic curve at t, with the 300, 420 and 330
                // from the path above; change both or the birds leave the wire. Halfway it gives
                // 75 + 210 + 82.5 = 367.5. The control point lies midway between the ends, so x is
                // simply linear in t.
                float t = i / 6f,
                    y = 300 * (1 - t) * (1 - t) + 420 * 2 * t * (1 - t) + 330 * t * t;
                Bird(canvas, x0 + (x1 - x0) * t, y, i + seed, beat);
            }
        }
    }

    /// <summary>
    /// The delay of .12 of a beat per number makes the hops run along the wire. The body ends just
    /// above the origin, so the bird perches on the given point.
    /// </summary>
    private static void Bird(SKCanvas canvas, float x, float y, int who, Beat beat) =>
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Up: 8 * b.Late(who * .12f).Pulse),
            () =>
            {
                // Both scales must precede the drawing. Odd numbers are smaller and blue, and
                // multiples of 3 are mirrored to face left, which here means birds 3 and 6.
                canvas.Scale(who % 2 == 0 ? 1 : .9f);
                if (who % 3 == 0)
                    canvas.Scale(-1, 1);
                var colour = who % 2 == 0 ? Palette.Hex("#F49BB0") : Palette.Hex("#8FB4F0");
                using (
                    var body = Scissors.Union(
                        Shapes.Oval(0, -18, 19, 17),
                        Shapes.RoundPolygon(4, (-12, -20), (-40, -12), (-14, -6))
                    )
                )
                    canvas.Sheet(
                        body,
                        Palette.Mix(colour, Palette.Paper, .3f),
                        Palette.Mix(colour, Palette.Night2, .3f),
                        lift: 3,
                        shadow: .4f,
                        lip: .5f
                    );
                using (var beak = Shapes.RoundPolygon(2, (16, -24), (29, -19), (16, -14)))
                    canvas.Fill(beak, Palette.Amber);
                using var eye = Shapes.Circle(9, -22, 3.4f);
                canvas.Fill(eye, Palette.Outline);
            }
        );

    private static void Hedges(SKCanvas canvas, Beat beat)
    {
        Hedge(canvas, -60, 1, beat);
        Hedge(canvas, 1140, -1, beat);
        Planter(canvas, 236, 0, beat);
        Planter(canvas, 844, 2, beat);
    }

    /// <summary>
    /// Side 1 or -1 mirrors the offsets, so one table serves both hedges.
    /// </summary>
    private static void Hedge(SKCanvas canvas, float x, float side, Beat beat)
    {
        (float x, float y, float radius)[] crowns =
        [
            (0, 560, 130),
            (96, 640, 104),
            (-110, 520, 130),
            (30, 660, 150),
            (176, 712, 66),
        ];
        (float x, float y, float size)[] blossoms =
        [
            (-130, 470, 1),
            (-30, 500, 1.25f),
            (60, 590, 1.05f),
            (-60, 610, .9f),
            (130, 660, 1.2f),
            (20, 690, 1),
            (-110, 690, 1.1f),
        ];
        // The circles are merged first so that the bush gets one shadow and one lip, without seams
        // where they overlap.
        using (
            var bush = Scissors.Union(
                crowns.Select(c => Shapes.Circle(x + c.x * side, c.y, c.radius)).ToArray()
            )
        )
            canvas.Sheet(bush, "#4FA584", "#25605F", shadow: .5f, lip: .4f);
        foreach (var (dx, y, size) in blossoms)
            Blossom(canvas, x + dx * side, y, size, (int)y, beat);
    }

    private static void Blossom(SKCanvas canvas, float x, float y, float size, int who, Beat beat)
    {
        canvas.Moves(beat, x, y, Open, () => Petals(canvas, size, who));

        Move Open(Beat b)
        {
            // The product is taken before the remainder, so a blossom lags by less than .3 of a
            // beat whatever its number: who 7 gives .49, then .19. With a pulse from 0 to 1 the
            // flower opens from .78 to 1.06 of its size.
            float open = .78f + .28f * b.Late(who * .07f % .3f).Pulse;
            return new(Wide: open, High: open);
        }
    }

    private static void Petals(SKCanvas canvas, float size, int who)
    {
        canvas.Glow(0, 0, 56 * size, Palette.Rose, .5f);
        using (var petals = Shapes.Star(27 * size, .66f, 6, .34f, who * 17))
            canvas.Sheet(petals, "#FFD0D0", "#F0709A", lift: 3, shadow: .4f, lip: .4f);
        using var heart = Shapes.Circle(0, 0, 9 * size);
        canvas.Fill(heart, Palette.AmberLight);
    }

    /// <summary>
    /// The pot comes last to hide the foot of the stem, which ends at 700, below the rim's top at
    /// 672. The crown likewise covers the stem's upper end.
    /// </summary>
    private static void Planter(SKCanvas canvas, float x, int who, Beat beat)
    {
        using (var stem = Shapes.Capsule(x, 700, x, 600, 5))
            canvas.Fill(stem, "#2F7F7A");
        using (var crown = Shapes.Circle(x, 566, 48))
            canvas.Sheet(crown, "#6FC08A", "#2F7F7A", lift: 5, shadow: .45f, lip: .4f);
        Blossom(canvas, x - 14, 552, .7f, who + 3, beat);
        Blossom(canvas, x + 18, 578, .6f, who + 8, beat);
        using var pot = Scissors.Union(
            Shapes.RoundPolygon(8, (x - 40, 684), (x + 40, 684), (x + 30, 756), (x - 30, 756)),
            Shapes.RoundRect(x - 46, 672, 92, 22, 8)
        );
        canvas.Sheet(pot, "#E58A74", "#A04A78", lift: 5, shadow: .5f, lip: .4f);
    }

    private static void Terrace(SKCanvas canvas, Beat beat)
    {
        using var deck = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            736,
            724,
            720,
            724,
            736
        );
        canvas.Sheet(deck, "#7E8CC4", "#3E4490", lift: -6, shadow: .5f, lip: .4f);
        canvas.Inside(
            deck,
            () =>
            {
                // The gaps between the boards are 74 units apart at the back and 112 at the front,
                // which makes the deck recede. They start at 710, above the deck's highest edge at
                // 720, and the clip trims them to its curve.
                for (int i = -9; i <= 9; i++)
                    using (
                        var gap = Shapes.Svg(
                            $"M {Stage.Middle + i * 74},710 L {Stage.Middle + i * 112},850"
                        )
                    )
                        canvas.Stroke(gap, Palette.Hex("#2B2A70").Opacity(.3f), 4);
            }
        );
    }

    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 846, Palette.Hex("#23265E"), beat, 3);
}
