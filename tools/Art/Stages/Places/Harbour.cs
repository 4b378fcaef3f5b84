/*
 * Describes a harbour as a stack of layers, each drawn by one method here, from the sky to the
 * audience. Layers that move pass the beat on to Moves, or to the garlands and townsfolk; the
 * others leave it unread and look the same at any time. Within a layer, later shapes cover earlier
 * ones, and many rely on that to hide ends and lower parts. Pools and boats are helpers called
 * several times with other places and sizes.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>Week 2. The tide is out: boats lean on the sand, and the lighthouse turns once in four beats.</summary>
public static class Harbour
{
    /// <summary>
    /// The numbers grow from 0 to 1.3 in the order of the layers, from the farthest to the nearest.
    /// Every layer's method must take a canvas and a beat, even if it stands still.
    /// </summary>
    public static readonly Stage Stage = new(
        "harbour",
        "Harbour at low tide",
        ["#FFD9A0", "#7FD9C4", "#2E8FA8", "#1F5A92", "#15275E"],
        new("sky", 0, Sky),
        new("lighthouse", .1f, Lighthouse),
        new("sea", .2f, Sea),
        new("sandbank", .35f, Sandbank),
        new("boats", .5f, Boats),
        new("pier", .7f, Pier),
        new("sand", 1, Sand),
        new("audience", 1.3f, Audience)
    );

    private static void Sky(SKCanvas canvas, Beat beat)
    {
        Stage.Light(
            canvas,
            440,
            780,
            (0, "#FFF3C4"),
            (.2f, "#F8E3A6"),
            (.38f, "#A6DDB4"),
            (.58f, "#4DB0B4"),
            (.8f, "#2474A4"),
            (1, "#1B3F84")
        );
        Scenery.Moon(canvas, Stage.Middle, 408, 188);
        Stage.Opening(canvas, 430, 420, 380, 9, "#2C6FA6", "#3D9CB0", .08f);
        // The second sheet has the larger opening and comes later, so that the first still shows
        // around the moon.
        Stage.Opening(canvas, 430, 545, 480, 10, "#1B3F84", "#2A6E9E", .08f);
        Scenery.Stars(canvas, new SKRect(Stage.Left, 0, Stage.Right, 280), 50, 33);
    }

    private static void Lighthouse(SKCanvas canvas, Beat beat)
    {
        const float x = 196,
            lamp = 236;
        // Two beams, opposite each other. The cosine takes four beats for one turn: at 0 they are
        // at full length, at 1 they have no width, at 2 they have changed sides, as a negative
        // width mirrors them. So each needs a loop of 4 instead of the usual 2. They come before
        // the tower, which hides where they start.
        foreach (int side in new[] { -1, 1 })
            canvas.Moves(
                beat,
                x,
                lamp,
                b => new(Wide: side * MathF.Cos(b.Count * MathF.PI / 2)),
                () => Beam(canvas, 900),
                loop: 4
            );
        using (var rock = Scenery.Hill(Stage.Left, 470, 700, 520, 470, 476, 540, 600))
            canvas.Sheet(rock, "#2B6C9C", "#1E5288", lift: 4, shadow: .35f, lip: .3f);
        using (
            var tower = Shapes.RoundPolygon(
                8,
                (x - 34, 262),
                (x + 34, 262),
                (x + 50, 520),
                (x - 50, 520)
            )
        )
        {
            canvas.Sheet(tower, "#F2C9A4", "#C98BA0", lift: 5, shadow: .4f, lip: .3f);
            canvas.Inside(
                tower,
                () =>
                {
                    // Wider than the tower on both sides, so that its slanting walls cut them to
                    // shape. The lowest would reach 528 and is cut at the foot, at 520.
                    foreach (float y in new[] { 300f, 392f, 484f })
                        using (var band = Shapes.Between(x - 70, y, x + 70, y + 44))
                            canvas.Fill(band, "#B84A6C");
                }
            );
        }
        using (var gallery = Shapes.Between(x - 46, 256, x + 46, 268, 6))
            canvas.Sheet(gallery, "#2C5C92", "#1E4478", lift: 3);
        // Glow and glass come after the tower and the gallery, the roof after the glass, so the
        // light stands in front of the one and under the other.
        canvas.Glow(x, lamp, 140, Palette.Glow, 1);
        using (var glass = Shapes.Between(x - 22, lamp - 22, x + 22, lamp + 20, 8))
            canvas.Fill(glass, Palette.Glow);
        using var roof = Scissors.Union(
            Shapes.RoundPolygon(6, (x - 36, 218), (x, 176), (x + 36, 218)),
            Shapes.Circle(x, 174, 7)
        );
        canvas.Sheet(roof, "#2C5C92", "#1E4478", lift: 3);
    }

    private static void Beam(SKCanvas canvas, float reach)
    {
        // Opens from 16 at the lamp to 160 at its end and rises a little, as the end's middle lies
        // 10 higher. Screen can only brighten what is behind it, and the light fades to nothing at
        // the reach.
        using var beam = Shapes.Svg($"M 0,-8 L {reach},-90 L {reach},70 L 0,8 Z");
        using var light = Paints
            .Linear(0, 0, reach, 0, [Palette.Glow.Opacity(.55f), Palette.Glow.Opacity(0)])
            .Blur(6)
            .Blend(SKBlendMode.Screen);
        canvas.DrawPath(beam, light);
    }

    private static void Sea(SKCanvas canvas, Beat beat)
    {
        (float y, string top, string bottom)[] waves =
        [
            (492, "#4DB4B8", "#2E8FA8"),
            (534, "#3595AE", "#24749C"),
            (578, "#2678A2", "#1C5A8C"),
        ];
        for (int i = 0; i < waves.Length; i++)
        {
            // Copies made for each round, as the lambdas may be run after i has moved on.
            int row = i;
            // Neighbouring rows swing against each other, by 16 to either side.
            int side = i % 2 == 0 ? 1 : -1;
            canvas.Moves(beat, 0, 0, b => new(Right: 16 * side * b.Swing), () => Wave(canvas, row));
            // Swings along with its wave, and also grows and shrinks by .12. That part comes .3
            // beats later with each row, so the third lags by .6; a shift in time does not change
            // the length of the loop.
            canvas.Moves(
                beat,
                Stage.Middle,
                waves[i].y + 28,
                b => new(Right: 16 * side * b.Swing, Wide: 1 + .12f * b.Late(.3f * row).Swing),
                () => Glitter(canvas, 150 - row * 34)
            );
        }

        void Wave(SKCanvas canvas, int row)
        {
            using var wave = Ripples(waves[row].y, 96 + row * 14, 9 + row * 2);
            canvas.Sheet(
                wave,
                Palette.Hex(waves[row].top),
                Palette.Hex(waves[row].bottom),
                lift: -4,
                shadow: .35f,
                lip: .35f
            );
        }
    }

    /// <summary>
    /// One ripple dips from y to y + height and comes back. The curves are level where they meet,
    /// so there is no kink. The water begins a whole ripple left of the stage and ends at least as
    /// far right of it; the shortest is 96, far more than the swing of 16, so no edge comes into
    /// view.
    /// </summary>
    private static SKPath Ripples(float y, float length, float height) =>
        Shapes.Build(path =>
        {
            path.MoveTo(Stage.Left - length, 900);
            path.LineTo(Stage.Left - length, y);
            for (float x = Stage.Left - length; x < Stage.Right + length; x += length)
            {
                path.CubicTo(
                    x + length * .3f,
                    y,
                    x + length * .35f,
                    y + height,
                    x + length * .5f,
                    y + height
                );
                path.CubicTo(x + length * .65f, y + height, x + length * .7f, y, x + length, y);
            }
            path.LineTo(Stage.Right + length, 900);
            path.Close();
        });

    private static void Glitter(SKCanvas canvas, float half)
    {
        // The two streaks are set off against each other: with a half of 150, the upper runs from
        // -150 to 75 and the lower from -60 to 135.
        using var streaks = Scissors.Union(
            Shapes.Capsule(-half, 0, half * .5f, 0, 4.5f),
            Shapes.Capsule(-half * .4f, 15, half * .9f, 15, 3.5f)
        );
        canvas.Fill(streaks, Palette.Hex("#FFEBB4").Opacity(.85f));
    }

    private static void Sandbank(SKCanvas canvas, Beat beat)
    {
        using var bank = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            626,
            650,
            624,
            646,
            660,
            640,
            622,
            648,
            630
        );
        canvas.Sheet(bank, "#D9A596", "#8F6694", lift: -5, shadow: .4f, lip: .5f);
        foreach (
            var (x, y, half) in new[] { (560f, 692f, 90f), (-90f, 700f, 80f), (1190f, 700f, 80f) }
        )
            Pool(canvas, x, y, half);
    }

    private static void Pool(SKCanvas canvas, float x, float y, float half)
    {
        // Joined to one outline, so that the second oval makes the pool uneven and no line shows
        // between them. For a half of 90 it lies 45 to the right and 9 lower, and is 63 wide from
        // its middle.
        using var water = Scissors.Union(
            Shapes.Oval(x, y, half, half * .12f),
            Shapes.Oval(x + half * .5f, y + half * .1f, half * .7f, half * .09f)
        );
        canvas.Sheet(water, "#3F8CB0", "#9BE0CC", shadow: 0, lip: 0);
    }

    private static void Boats(SKCanvas canvas, Beat beat)
    {
        // The number before the beat counts for two: Vessel also uses the next one. 0, 2, 4 and 7
        // thus give eight different numbers; another boat needs a free pair.
        Boat(canvas, 60, 668, 1.02f, -11, Palette.Hex("#C24F72"), 0, beat);
        Boat(canvas, 1040, 672, 1.06f, 10, Palette.Hex("#E08A5A"), 2, beat);
        Boat(canvas, 350, 650, .66f, 12, Palette.Hex("#5C6CB8"), 4, beat);
        Boat(canvas, 764, 654, .68f, -12, Palette.Hex("#4A9A9C"), 7, beat);
    }

    private static void Boat(
        SKCanvas canvas,
        float x,
        float y,
        float size,
        float degrees,
        SKColor colour,
        int crew,
        Beat beat
    )
    {
        // Drawn before the boat and outside its tilt, so that the shade lies flat on the sand
        // while the boat leans.
        using (var shade = Paints.Fill(Palette.Hex("#4A2F6E").Opacity(.5f)).Blur(10))
            canvas.DrawOval(x, y + 46 * size, 130 * size, 13 * size, shade);
        canvas.At(x, y, size, () => Vessel(canvas, colour, crew, beat), degrees);
    }

    private static void Vessel(SKCanvas canvas, SKColor colour, int crew, Beat beat)
    {
        using (
            var mast = Scissors.Union(
                Shapes.Capsule(10, 0, 10, -300, 5),
                Shapes.Capsule(10, -250, -96, -190, 3.5f)
            )
        )
            canvas.Sheet(mast, "#2E5C92", "#1E3F78", lift: 3, shadow: .4f, lip: .2f);
        using (var sail = Shapes.Svg("M 20,-286 C 70,-220 92,-130 96,-62 C 70,-54 44,-54 20,-60 Z"))
            canvas.Sheet(sail, "#5FA6C0", "#3B7CA8", lift: 5, shadow: .4f, lip: .3f);
        Scenery.Garland(
            canvas,
            -134,
            -40,
            10,
            -292,
            18,
            6,
            .62f,
            _ => Palette.Amber,
            beat,
            Palette.Hex("#17306A")
        );
        // They stand at -36, lower than the rim of the hull, which is at about -51 in the middle.
        // The hull is drawn after them and so hides what is below the rim.
        Townsfolk.Watching(canvas, -58, -36, 1.05f, crew, beat);
        Townsfolk.Watching(canvas, 66, -36, 1, crew + 1, beat);
        using var hull = Shapes.Svg(
            "M -150,-62 C -110,-48 110,-48 150,-62 C 148,0 112,44 70,48 L -70,48 C -112,44 -148,0 -150,-62 Z"
        );
        canvas.Sheet(
            hull,
            Palette.Mix(colour, Palette.Paper, .15f),
            Palette.Mix(colour, Palette.Hex("#1B3F84"), .55f),
            shadow: .5f,
            lip: .5f
        );
        using var planks = Shapes.Svg(
            "M -160,-30 C -110,-18 110,-18 160,-30 M -160,0 C -110,12 110,12 160,0"
        );
        // The planks run 10 past the hull at either end and are cut off at its outline.
        canvas.Inside(hull, () => canvas.Stroke(planks, Palette.Hex("#1B3F84").Opacity(.35f), 4));
    }

    private static void Pier(SKCanvas canvas, Beat beat)
    {
        // Two posts on each side, which leaves the view open between them. They go down to 780,
        // lower than the heights of the sand, 712 to 738, so the layer that follows hides their
        // ends.
        foreach (float x in new[] { -150f, -20, 1100, 1230 })
        {
            using var post = Shapes.RoundRect(x - 17, 560, 34, 220, 15);
            canvas.Sheet(post, "#3A5C9C", "#1E3470", lift: 5, shadow: .5f, lip: .4f);
            using var weed = Shapes.Scallops(x - 17, 690, x + 17, 700, 2, 12);
            canvas.Fill(weed, "#2F8C88");
        }
    }

    private static void Sand(SKCanvas canvas, Beat beat)
    {
        using var sand = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            738,
            716,
            726,
            712,
            728,
            716,
            738
        );
        canvas.Sheet(sand, "#E8B08E", "#8A5C8C", lift: -6, shadow: .5f, lip: .45f);
        // After the sand, as the pools lie on it.
        foreach (
            var (x, y, half) in new[] { (180f, 776f, 80f), (520f, 790f, 110f), (880f, 774f, 84f) }
        )
            Pool(canvas, x, y, half);
    }

    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 846, Palette.Hex("#15275E"), beat, 8);
}
