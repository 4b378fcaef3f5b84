/*
 * Draws five contraptions from layered sheets of paper, from back to front, so the order of the
 * calls decides what covers what. Each public method takes a canvas and draws one of them; the
 * private helpers lay the parts that recur, such as brass tubes and rings. Patterns and shades are
 * drawn larger than the shape they belong to and held to it by Inside. Paths are made for each
 * drawing and disposed once they are laid; only the brass colours are shared.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>
/// What the shooting mode lights notes with. None of them could hurt a moth. Each points upwards and turns around the middle of
/// its lower edge. Drawn 300 wide and 380 high, x from the middle.
/// </summary>
public static class Contraptions
{
    /// <summary>
    /// ContraptionAlbum moves the drawings up by this much to bring their lower edge to the pivot,
    /// so it has to agree with where they end.
    /// </summary>
    public const float Height = 380;

    private static readonly SKColor Brass = Palette.Hex("#F2A63A");
    private static readonly SKColor BrassLight = Palette.Hex("#FFE9A8");
    private static readonly SKColor BrassDark = Palette.Hex("#B4622A");

    public static void DrawBellows(SKCanvas canvas)
    {
        // The legs begin at 300, above the board's lower edge at 322, and come first so that the
        // board hides their upper ends.
        foreach (int side in new[] { -1, 1 })
            Sheet(canvas, Shapes.Capsule(side * 34, 300, side * 62, 362, 14), "#9A5A3C", "#6E3547");
        // The leather shows its folds at both sides.
        for (int i = 3; i >= 1; i--)
        {
            // The largest fold, 1.225 times the board, is laid first, so that each smaller one
            // leaves a rim of it in sight.
            float size = 1 + i * 0.075f;
            string leather = i % 2 == 0 ? "#FFD07A" : "#E58A3C";
            // The shift keeps height 212 in place while the board grows: at 1.225 it is moved up
            // by 47.7, and 259.7 - 47.7 is 212 again. Without it the folds would slide downwards.
            Sheet(canvas, Board().At(0, 212 - 212 * size, size), leather, "#B4562E", 4);
        }
        Sheet(canvas, Board(), "#FF8C9C", "#B62D62", 8);
        // A lift of 0 also takes the shadow away, so this panel looks printed on the board rather
        // than laid upon it.
        Sheet(canvas, Board().At(0, 50, 0.77f), "#E2567E", "#962458", 0);
        canvas.Glow(0, 232, 92, Palette.Amber, 0.7f);
        using (var flame = NoteShapes.Of(2).At(0, 228, 0.62f))
            canvas.Sheet(flame, Palette.Glow, Palette.Amber, 3, 0.4f, 0);
        // The rings that follow hide both ends of the tube, at 118 and near 25.
        Tube(canvas, 17, 25, 24, 118);
        Ring(canvas, 0, 118, 33, 12);
        Ring(canvas, 0, 26, 25, 9);

        // Makes a new path each time, because Sheet disposes the one it gets.
        static SKPath Board() =>
            Shapes.Svg(
                "M 0,104 C 58,112 98,168 94,232 C 90,294 46,322 0,322 C -46,322 -90,294 -94,232 C -98,168 -58,112 0,104 Z"
            );
    }

    public static void DrawPopper(SKCanvas canvas)
    {
        // Begins at 318, just above the cone's tip at 322, which is drawn later and covers the
        // start.
        using (var cord = Shapes.Rope("M 0,318 C 10,340 -16,346 -4,366", 6))
            canvas.Fill(cord, Palette.AmberLight);
        Ring(canvas, -4, 366, 15, 13);
        using var cone = Shapes.RoundPolygon(14, (-76, 92), (76, 92), (20, 322), (-20, 322));
        canvas.Sheet(cone, "#8FD9FF", "#3A78D0", 10, 0.45f, 0.35f);
        canvas.Inside(
            cone,
            () =>
            {
                // The stripes run from -110 to 110, beyond the cone on both sides, so that no end
                // of a line shows within it. Each rises by 54 on its way to the right.
                using var stripe = Paints.Stroke(Palette.Paper.Opacity(0.92f), 22);
                for (int i = 0; i < 5; i++)
                    canvas.DrawLine(-110, 150 + i * 58, 110, 96 + i * 58, stripe);
                // Clear as far as the middle and darker from there to the right edge, which makes
                // the flat cone look round.
                using var shade = Paints.Linear(
                    -76,
                    0,
                    76,
                    0,
                    [Palette.Night2.Opacity(0), Palette.Night2.Opacity(0.42f)],
                    [0.5f, 1]
                );
                canvas.DrawRect(-100, 80, 200, 260, shade);
            }
        );
        // Sits on the cone's upper edge: 76 and 92 are the half width and height of its upper
        // corners and have to change with them.
        Opening(canvas, 76, 92, "#23408E");
        using (var frill = Shapes.Scallops(-84, 84, 84, 106, 7, 14))
            canvas.Sheet(frill, Palette.AmberLight, Palette.Amber, 6, 0.4f, 0.5f);
        // The x is used twice, as the place and as the last argument of At, so moving a star
        // sideways changes both. The last number picks the lane whose colours the star wears.
        foreach (
            var (x, y, size, lane) in new[] { (-34, 58, 22, 1), (4, 34, 30, 2), (40, 62, 20, 3) }
        )
            using (var star = Shapes.Star(size).At(x, y, 1, x))
                canvas.Sheet(star, Palette.LaneLight[lane], Palette.Lane[lane], 4, 0.4f, 0.4f);
    }

    public static void DrawHorn(SKCanvas canvas)
    {
        Sheet(canvas, Shapes.Between(-72, 284, 72, 352, 18), "#8A5BD0", "#5536A0", 8);
        Sheet(canvas, Shapes.Between(-84, 338, 84, 360, 10), "#6B46B4", "#3E2A88", 4);
        Ring(canvas, 0, 318, 20, 16);
        // Runs from 196 to 290, so its upper end vanishes behind the bell, which reaches down to
        // 226. Its lower end lies over the box, which begins at 284.
        Tube(canvas, 14, 22, 196, 290);
        using var bell = Shapes.Svg(
            "M -108,84 C -96,140 -30,160 -16,226 L 16,226 C 30,160 96,140 108,84 C 92,66 70,74 54,88 C 44,68 18,66 0,84 C -18,66 -44,68 -54,88 C -70,74 -92,66 -108,84 Z"
        );
        canvas.Sheet(bell, "#FF9FB8", "#C23D86", 10, 0.45f, 0.35f);
        canvas.Inside(
            bell,
            () =>
            {
                // The lower end keeps 0.24 of the upper x, 54 becoming about 13, so the folds draw
                // together towards the neck, which is 16 wide on each side.
                foreach (int x in new[] { -54, 0, 54 })
                    using (var fold = Shapes.Capsule(x, 84, x * 0.24f, 190, 2.5f))
                        canvas.Fill(fold, Palette.Hex("#9C2C74").Opacity(0.5f));
                using var shine = Shapes.Rope("M -84,98 C -66,134 -40,146 -26,176", 7);
                canvas.Fill(shine, SKColors.White.Opacity(0.5f));
            }
        );
        Ring(canvas, 0, 224, 24, 9);
        // Laid last and in part above the bell's rim, so that they seem to rise out of it.
        foreach (var (x, y, size) in new[] { (-38, 52, 18f), (10, 30, 27f), (52, 58, 14f) })
            Bubble(canvas, x, y, size);
    }

    public static void DrawJar(SKCanvas canvas)
    {
        // Comes before the jar, so that only what reaches beyond the glass is seen as a halo.
        canvas.Glow(0, 218, 158, Palette.Amber, 0.7f);
        using var jar = Shapes.Svg(
            "M -50,96 L 50,96 L 50,122 C 92,134 100,162 100,196 L 100,296 C 100,334 78,350 44,350 L -44,350 C -78,350 -100,334 -100,296 L -100,196 C -100,162 -92,134 -50,122 Z"
        );
        using (var glass = Paints.Vertical(96, 350, Palette.Hex("#9FEBD8"), Palette.Hex("#2A8F96")))
            canvas.Sheet(jar, glass, 8, 0.5f, 0.6f);
        canvas.Inside(
            jar,
            () =>
            {
                // This second light lies within the glass and below the grass, whose blades stand
                // dark against it.
                canvas.Glow(0, 250, 130, Palette.AmberLight, 0.9f);
                using var grass = Shapes.Svg(
                    "M -110,360 L -110,310 Q -80,300 -74,262 Q -60,300 -40,312 Q -24,290 -22,270 Q -6,310 14,314 Q 36,300 44,254 Q 56,300 78,306 L 110,300 L 110,360 Z"
                );
                canvas.Fill(grass, "#1F6F6A");
                using var shine = Paints.Stroke(SKColors.White.Opacity(0.55f), 10);
                canvas.DrawLine(-76, 186, -76, 280, shine);
            }
        );
        // Four are in the jar and two, at 60 and 32, already above its rim at 96. They are drawn
        // outside of Inside, so that neither these two nor their glow is cut off.
        foreach (
            var (x, y) in new[] { (-30, 190), (34, 214), (-8, 262), (52, 166), (4, 60), (-34, 32) }
        )
            Firefly(canvas, x, y);
        using (var ribbon = Shapes.Between(-60, 104, 60, 124, 9))
            canvas.Sheet(ribbon, Palette.Rose, Palette.Berry, 4, 0.4f, 0.5f);
        // Both loops meet at 0, 114, the middle of the ribbon, which lies from 104 to 124.
        using var bow = Shapes.Svg(
            "M 0,114 C -16,92 -44,92 -42,114 C -44,136 -16,136 0,114 C 16,92 44,92 42,114 C 44,136 16,136 0,114 Z"
        );
        canvas.Sheet(bow, Palette.Rose, Palette.Berry, 4, 0.4f, 0.5f);
    }

    public static void DrawKettle(SKCanvas canvas)
    {
        // Both ends, at 70, 196 and 76, 300, lie within the belly, which is drawn later and hides
        // them.
        using (var handle = Shapes.Rope("M 70,196 C 142,180 146,290 76,300", 20))
            canvas.Sheet(handle, "#8A4A7A", "#5C2A68", 6, 0.45f, 0.35f);
        Tube(canvas, 18, 34, 84, 184);
        Sheet(canvas, Shapes.Oval(0, 256, 104, 88), "#6FE0C0", "#238F8E", 10);
        // The same oval as the line before, made again because Sheet has disposed that one. The
        // two have to keep the same numbers, or shade and band would not fit the belly.
        using (var belly = Shapes.Oval(0, 256, 104, 88))
        {
            canvas.Crescent(belly, Palette.Hex("#14606E").Opacity(0.5f), -16, -14);
            canvas.Inside(belly, () => DrawBand(canvas));
        }
        using (var shine = Shapes.Oval(0, 0, 12, 26).At(-62, 216, 1, 32))
            canvas.Fill(shine, SKColors.White.Opacity(0.7f));
        Sheet(canvas, Shapes.Between(-64, 334, 64, 352, 9), "#F2A63A", "#B4622A", 4);
        Ring(canvas, 0, 182, 42, 12);
        Ring(canvas, 0, 86, 26, 9);
        // The puffs are sheets without a lip and with a weak shadow; each later one overlaps the
        // one before.
        foreach (var (x, y, size) in new[] { (-16, 54, 17f), (12, 40, 22f), (-4, 20, 15f) })
            using (var puff = Shapes.Circle(x, y, size))
                canvas.Sheet(puff, SKColors.White, Palette.Lilac, 3, 0.25f, 0);
    }

    /// <summary>
    /// Seven diamonds, 34 apart, from -102 to 102. The outer ones reach 115, past the belly's 104,
    /// so this has to be called within Inside, as DrawKettle does.
    /// </summary>
    private static void DrawBand(SKCanvas canvas)
    {
        using var paper = Paints.Fill(Palette.Paper.Opacity(0.9f));
        for (int i = -3; i <= 3; i++)
            using (
                var diamond = Shapes.RoundPolygon(
                    3,
                    (i * 34 - 13, 262),
                    (i * 34, 240),
                    (i * 34 + 13, 262),
                    (i * 34, 284)
                )
            )
                canvas.DrawPath(diamond, paper);
    }

    /// <summary>Lays a sheet that is not needed again.</summary>
    private static void Sheet(
        SKCanvas canvas,
        SKPath shape,
        string top,
        string bottom,
        float lift = 6
    )
    {
        // Disposes the shape, so callers pass a path made for this call and must not use it
        // afterwards.
        using (shape)
            canvas.Sheet(shape, top, bottom, lift, lift > 0 ? 0.45f : 0, 0.35f);
    }

    /// <summary>Of brass, narrower at its upper end.</summary>
    private static void Tube(SKCanvas canvas, float above, float below, float top, float bottom)
    {
        // The widths are halves and the last two arguments are heights: 17, 25, 24, 118 gives a
        // tube 34 wide at 24 and 50 wide at 118.
        using var tube = Shapes.RoundPolygon(
            4,
            (-above, top),
            (above, top),
            (below, bottom),
            (-below, bottom)
        );
        // Spans the wider lower end, so the light stays at the same x all the way up and the
        // narrow end shows only the middle of the range.
        using var brass = Paints.Linear(
            -below,
            0,
            below,
            0,
            [BrassLight, Brass, BrassDark],
            [0.15f, 0.5f, 1]
        );
        canvas.Sheet(tube, brass, 5, 0.45f, 0);
    }

    private static void Ring(SKCanvas canvas, float x, float y, float halfWidth, float halfHeight)
    {
        // Corners as round as half the height turn the box into a pill, a ring seen from the side.
        using var ring = Shapes.Between(
            x - halfWidth,
            y - halfHeight,
            x + halfWidth,
            y + halfHeight,
            halfHeight
        );
        using var brass = Paints.Linear(
            x - halfWidth,
            0,
            x + halfWidth,
            0,
            [BrassLight, Brass, BrassDark]
        );
        canvas.Sheet(ring, brass, 3, 0.4f, 0.5f);
    }

    private static void Opening(SKCanvas canvas, float half, float y, string dark)
    {
        // Always 18 high on each side of y, whatever its width, so that a round mouth looks flat
        // as if seen from slightly above.
        using var hole = Shapes.Oval(0, y, half, 18);
        canvas.Fill(hole, dark);
    }

    private static void Bubble(SKCanvas canvas, float x, float y, float size)
    {
        using var bubble = Shapes.Circle(x, y, size);
        canvas.Fill(bubble, Palette.Hex("#A8ECFF").Opacity(0.4f));
        canvas.Stroke(bubble, SKColors.White.Opacity(0.85f), 3.5f);
        // Moves and grows with the bubble: at size 27 it lies about 9 to the left and 10 up, with
        // a radius of 5.4.
        using var shine = Shapes.Circle(x - size * 0.35f, y - size * 0.38f, size * 0.2f);
        canvas.Fill(shine, SKColors.White);
    }

    private static void Firefly(SKCanvas canvas, float x, float y)
    {
        // The glow goes first so that the white body stays crisp on top.
        canvas.Glow(x, y, 34, Palette.Glow, 1);
        using var body = Shapes.Circle(x, y, 7);
        canvas.Fill(body, SKColors.White);
    }
}
