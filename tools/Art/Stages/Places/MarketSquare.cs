/*
 * Builds one place of the show as a Stage: a key, a title, five colours and eight layers, each
 * pairing a number, from 0 for the sky up to 1.3 for the audience, with the method that paints it.
 * A layer method gets the canvas and the beat and keeps nothing between calls, as the class has no
 * state that changes. Within a method later calls paint over earlier ones, so the order of the
 * statements decides what hides what. Whatever keeps time goes through canvas.Moves, or hands the
 * beat on to a helper that draws lamps or people.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>Week 1. The town clock is the moon of this place, and its hand moves on the beat.</summary>
public static class MarketSquare
{
    /// <summary>
    /// The layers receive the methods themselves, not their results, so every one must take a
    /// canvas and a beat, even where the beat goes unused, as in Sky and Cobbles.
    /// </summary>
    public static readonly Stage Stage = new(
        "market",
        "Market square",
        ["#FFC27E", "#E9728A", "#9A4C9E", "#5A3590", "#2B1D66"],
        new("sky", 0, Sky),
        new("clock-tower", .12f, ClockTower),
        new("far-houses", .3f, FarHouses),
        new("near-houses", .45f, NearHouses),
        new("garlands", .5f, Garlands),
        new("stalls", .8f, Stalls),
        new("cobbles", 1, Cobbles),
        new("audience", 1.3f, Audience)
    );

    /// <summary>The evening light that the square stands in.</summary>
    public static void Glow(SKCanvas canvas) =>
        Stage.Light(
            canvas,
            400,
            760,
            (0, "#FFE9AE"),
            (.2f, "#FFC07E"),
            (.4f, "#F08090"),
            (.62f, "#A453A6"),
            (.86f, "#4B318F"),
            (1, "#2B1F6C")
        );

    private static void Sky(SKCanvas canvas, Beat beat)
    {
        // The light goes down first because it is the ground of the picture; painted later, it
        // would cover the openings and the stars.
        Glow(canvas);
        Stage.Opening(canvas, 430, 400, 400, 11, "#6B3F9E", "#C4628F");
        Stage.Opening(canvas, 430, 520, 500, 12, "#40297F", "#8E4A96");
        Scenery.Stars(canvas, new SKRect(Stage.Left, 0, Stage.Right, 260), 50, 21);
    }

    private static void ClockTower(SKCanvas canvas, Beat beat)
    {
        // The centre of the clock. Face, rim, ticks, hands and pin all hang on this point, but the
        // tower's own heights are written out, so a new y moves the clock and leaves the tower
        // where it is.
        float x = Stage.Middle,
            y = 372;
        using var tower = Scissors.Union(
            Shapes.Between(x - 168, 250, x + 168, 800, 26),
            Shapes.Between(x - 190, 560, x + 190, 590, 12),
            Shapes.Svg(
                $"M {x - 196},262 C {x - 120},248 {x - 60},190 {x - 34},128 C {x - 22},104 {x + 22},104 {x + 34},128 C {x + 60},190 {x + 120},248 {x + 196},262 Z"
            ),
            Shapes.Capsule(x, 120, x, 66, 6),
            Shapes.Circle(x, 66, 15)
        );
        canvas.Sheet(tower, "#B85794", "#8A4496", lift: 6, shadow: .35f, lip: .3f);

        Portal(canvas, x, beat);
        canvas.Glow(x, y, 330, Palette.Glow, .7f);
        // Inside Moves the origin lies on (x, y), so the glow is drawn at 0, 0. It comes on top of
        // the steady glow above, so the clock stays lit between pulses and only this extra share
        // follows the beat.
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Light: b.Pulse),
            () => canvas.Glow(0, 0, 330, Palette.Glow, .3f)
        );
        using (var rim = Shapes.Circle(x, y, 146))
            canvas.Sheet(rim, "#FFD98C", "#F0924E", lift: 5, shadow: .35f, lip: .5f);
        using (
            var face = Paints.Radial(
                x - 24,
                y - 34,
                190,
                [Palette.Hex("#FFFDEB"), Palette.Hex("#FFE3A0")]
            )
        )
            canvas.DrawCircle(x, y, 126, face);
        // Twelve ticks, 30 degrees apart. Hours 0, 3, 6 and 9 reach out to 112 and the others to
        // 102, which keeps them all on the face of radius 126.
        for (int hour = 0; hour < 12; hour++)
            Spoke(
                canvas,
                x,
                y,
                hour * 30,
                90,
                hour % 3 == 0 ? 112 : 102,
                10,
                Palette.Hex("#F0A45A")
            );
        // The short hand stands still at -58 degrees, close to ten o'clock. A start of -8 lies
        // beyond the centre, so the hand has a little tail, and the pin painted last covers the
        // joint.
        Spoke(canvas, x, y, -58, -8, 64, 15, Palette.Hex("#8E3A72"));
        // The hand is drawn at 60 degrees, two o'clock, and each whole beat adds 30. At beat 3 it
        // stands at 60 + 90 = 150 degrees, plus the jump. Twelve beats make 360 degrees, so a loop
        // of 12 ends where it began; another step angle needs another loop length.
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Turn: 30 * (MathF.Floor(b.Count) + Jump(b))),
            () => Spoke(canvas, 0, 0, 60, -8, 92, 11, Palette.Hex("#8E3A72")),
            loop: 12
        );
        using var pin = Shapes.Circle(x, y, 13);
        canvas.Fill(pin, "#8E3A72");
    }

    /// <summary>The hand jumps a little too far and swings back.</summary>
    private static float Jump(Beat beat)
    {
        // The part of the beat that has passed, from 0 up to 1. At 0 the result is .3, so the hand
        // is 30 * .3 = 9 degrees too far; at about .14 it is near -.11, some 3 degrees short. By
        // the end the factor is below .001, so the next step starts without a visible jerk.
        float late = beat.Count - MathF.Floor(beat.Count);
        return .3f * MathF.Exp(-7 * late) * MathF.Cos(late * 22);
    }

    private static void Portal(SKCanvas canvas, float x, Beat beat)
    {
        using (var stones = Shapes.Between(x - 92, 592, x + 92, 820, 90))
            canvas.Sheet(stones, "#D07A98", "#9A4C9E", lift: 3, shadow: .3f, lip: .4f);
        using var door = Shapes.Between(x - 68, 616, x + 68, 820, 66);
        canvas.Sheet(door, "#FFE3A0", "#F59A5C", shadow: 0, lip: 0);
        // The two people are drawn within the shape of the door, after its bright sheet, so they
        // stand in the light and not on the stones around it.
        canvas.Inside(
            door,
            () =>
            {
                Townsfolk.Watching(canvas, x - 28, 726, 1.25f, 5, beat);
                Townsfolk.Watching(canvas, x + 30, 726, 1.15f, 2, beat);
            }
        );
    }

    private static void Spoke(
        SKCanvas canvas,
        float x,
        float y,
        float degrees,
        float from,
        float to,
        float width,
        SKColor colour
    )
    {
        // The capsule is built upright above the origin and only then turned and set on (x, y).
        // That way 0 degrees points to twelve, angles grow clockwise, and from and to are
        // distances from the centre.
        using var spoke = Shapes.Capsule(0, -from, 0, -to, width / 2).At(x, y, 1, degrees);
        canvas.Fill(spoke, colour);
    }

    private static void FarHouses(SKCanvas canvas, Beat beat)
    {
        // The two rows leave the stretch from 372 to 720 free for the tower. Apart from their span
        // they differ only in the numbers 12 and 41.
        Scenery.Town(
            canvas,
            Stage.Left,
            372,
            720,
            170,
            330,
            Palette.Hex("#8B4499"),
            Palette.Hex("#6A3690"),
            12,
            unit: 1.15f,
            light: 1,
            shadow: .4f
        );
        Scenery.Town(
            canvas,
            720,
            Stage.Right,
            720,
            170,
            330,
            Palette.Hex("#8B4499"),
            Palette.Hex("#6A3690"),
            41,
            unit: 1.15f,
            light: 1,
            shadow: .4f
        );
    }

    private static void NearHouses(SKCanvas canvas, Beat beat)
    {
        House(canvas, -250, -20, 404, 3);
        House(canvas, -12, 152, 348, 2);
        House(canvas, 930, 1094, 320, 2);
        House(canvas, 1102, 1330, 416, 3);
    }

    private static void House(SKCanvas canvas, float left, float right, float eaves, int columns)
    {
        float middle = (left + right) / 2,
            width = right - left;
        using (var wall = Shapes.Between(left, eaves, right, 800))
            canvas.Sheet(wall, "#6E3890", "#4A2A7E", lift: 5, shadow: .5f, lip: 0);
        // Rows start 74 below the eaves and stop before 660, so the eaves decide how many there
        // are: 404 gives rows at 478 and 586, while 348 gives 422, 530 and 638. Each column sits
        // in the middle of its equal share of the width.
        for (float y = eaves + 74; y < 660; y += 108)
        for (int i = 0; i < columns; i++)
            Window(canvas, left + width * (i + .5f) / columns, y);
        using var gable = Shapes.RoundPolygon(
            16,
            (left - 20, eaves + 16),
            (middle, eaves - width * .52f),
            (right + 20, eaves + 16)
        );
        using var tiles = Shapes.Scallops(
            left - 14,
            eaves - 6,
            right + 14,
            eaves + 18,
            (int)(width / 30),
            14
        );
        // Gable and tiles become one outline, so the sheet casts a single shadow with no seam. The
        // roof comes after the wall and reaches 20 past it on both sides, hiding its upper edge.
        using var roof = Scissors.Union(gable, tiles);
        canvas.Sheet(roof, "#5C2F86", "#3F2376", lift: 6, shadow: .5f, lip: .3f);
    }

    private static void Window(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 74, Palette.Amber, .5f);
        using (var frame = Shapes.Between(x - 24, y - 36, x + 24, y + 34, 22))
            canvas.Fill(frame, "#3F2376");
        using (var pane = Shapes.Between(x - 17, y - 29, x + 17, y + 28, 16))
            canvas.Sheet(pane, Palette.Glow, Palette.Amber, shadow: 0, lip: 0);
        using var bars = Shapes.Svg(
            $"M {x},{y - 30} L {x},{y + 30} M {x - 18},{y + 2} L {x + 18},{y + 2}"
        );
        canvas.Stroke(bars, "#3F2376", 4);
    }

    private static void Garlands(SKCanvas canvas, Beat beat)
    {
        // Lamps 1, 4, 7 and so on are rose, which leaves two amber ones between them.
        SKColor Colour(int i) => i % 3 == 1 ? Palette.Rose : Palette.Amber;
        var wire = Palette.Hex("#2B1D66");
        Scenery.Garland(canvas, -20, 330, 380, 262, 34, 7, .8f, Colour, beat, wire);
        Scenery.Garland(canvas, 700, 262, 1100, 330, 34, 7, .8f, Colour, beat, wire);
    }

    private static void Stalls(SKCanvas canvas, Beat beat)
    {
        float[] places = [-130, 176, 904, 1210];
        for (int i = 0; i < places.Length; i++)
            Stall(canvas, places[i], i, beat);
    }

    private static void Stall(SKCanvas canvas, float x, int number, Beat beat)
    {
        // Painted from back to front: back wall, light, people, posts, fruit, counter. The counter
        // spans 676 to 702 and so covers the foot of the lower fruit, which reaches 680; moved
        // earlier, it would leave them hanging in the air.
        using (var back = Shapes.Between(x - 112, 540, x + 112, 760))
            canvas.Fill(back, "#3A1F6C");
        canvas.Glow(x, 610, 150, Palette.Amber, .7f);
        Townsfolk.Watching(canvas, x - 50, 684, 1.3f, number * 2, beat);
        // With number * 2 and number * 2 + 3 the four stalls use 0, 2, 4, 6 and 3, 5, 7, 9, so no
        // number comes twice.
        Townsfolk.Watching(canvas, x + 16, 684, 1.2f, number * 2 + 3, beat);
        using (
            var posts = Scissors.Union(
                Shapes.Between(x - 124, 520, x - 112, 760, 5),
                Shapes.Between(x + 112, 520, x + 124, 760, 5)
            )
        )
            canvas.Sheet(posts, "#8A4496", "#5A2F80", lift: 3);
        foreach (var (fruitX, fruitY) in new[] { (74f, 643f), (60f, 664f), (90f, 664f) })
            using (var fruit = Shapes.Circle(x + fruitX, fruitY, 16))
                canvas.Sheet(fruit, "#FFC05A", "#E0623E", lift: 2, shadow: .4f, lip: .4f);
        using (var counter = Shapes.Between(x - 134, 676, x + 134, 702, 8))
            canvas.Sheet(counter, "#E08A82", "#B4547F", lift: 6, shadow: .5f, lip: .5f);
        using (var front = Shapes.Between(x - 120, 702, x + 120, 770))
            canvas.Sheet(front, "#7E3C88", "#5A2F80", shadow: 0, lip: 0);
        Awning(canvas, x, number % 2 == 0 ? Palette.Hex("#D94F78") : Palette.Hex("#8A56C4"));
    }

    private static void Awning(SKCanvas canvas, float x, SKColor colour)
    {
        const int stripes = 8;
        const float half = 148,
            slope = 26,
            step = half * 2 / stripes;
        // The scallops take the same count and width as the stripes, 296 / 8 = 37 each, so every
        // stripe ends in a scallop of its own.
        using var cloth = Scissors.Union(
            Shapes.RoundPolygon(
                6,
                (x - half + slope, 480),
                (x + half - slope, 480),
                (x + half, 546),
                (x - half, 546)
            ),
            Shapes.Scallops(x - half, 540, x + half, 552, stripes, 22)
        );
        canvas.Sheet(
            cloth,
            Palette.Mix(colour, Palette.Paper, .12f),
            colour,
            lift: 9,
            shadow: .6f,
            lip: .45f
        );
        canvas.Inside(
            cloth,
            () =>
            {
                for (int i = 1; i < stripes; i += 2)
                {
                    // The cloth is narrower at the top, so the upper corner is drawn towards the
                    // middle by 122 / 148, about .82, the same factor as the stripe's upper width.
                    // For i = 1 the lower edge starts at x - 111 and the upper one at x - 91.5.
                    // The stripe runs on to 600, past the hem, and the cloth's outline cuts it
                    // off.
                    float low = x - half + i * step,
                        high = x + (low - x) * (half - slope) / half;
                    using var stripe = Shapes.Svg(
                        $"M {high},484 L {high + step * .82f},484 L {low + step},541 L {low + step},600 L {low},600 L {low},541 Z"
                    );
                    canvas.Fill(stripe, Palette.Hex("#FFD0A8").Opacity(.85f));
                }
            }
        );
    }

    private static void Cobbles(SKCanvas canvas, Beat beat)
    {
        using var ground = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            740,
            724,
            716,
            724,
            740
        );
        canvas.Sheet(ground, "#B2568C", "#5B2C7E", lift: -6, shadow: .5f, lip: .35f);
        canvas.Inside(
            ground,
            () =>
            {
                // Odd rows start 34 further right, so the joints don't line up. Stones and spacing
                // grow together towards the front: row 0 has stones 56 wide every 68, row 3 has 68
                // every 80, and the gap stays 12.
                for (int row = 0; row < 4; row++)
                for (float x = Stage.Left + row % 2 * 34; x < Stage.Right; x += 68 + row * 4)
                {
                    using var stone = Shapes.Oval(x, 744 + row * 25, 28 + row * 2, 8 + row * 1.5f);
                    canvas.Fill(stone, Palette.Hex("#FFB38A").Opacity(.16f));
                }
            }
        );
    }

    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 846, Palette.Hex("#2B1D66"), beat, 0);
}
