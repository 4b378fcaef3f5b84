/*
 * Builds a toy theatre as a Stage of ten layers, from the backcloth at 0 to the audience at 1.3,
 * and adds a Film that Play paints. The layer methods follow the beat, while Play follows only the
 * share of the film that has passed. Backcloth and Play both start from Sky, so the still picture
 * and the film show the same light and moon. The proscenium wall hides the ends of the waves, and
 * curtains and valance are painted from shared outlines, so sizes in one method often depend on
 * another.
 */
namespace Lanternfall.Art.Stages.Places;

/// <summary>Week 5. A stage on the stage: paper waves run against each other, and moths hang on strings.</summary>
public static class PaperTheatre
{
    public static readonly Stage Stage = new(
        "theatre",
        "Paper theatre",
        ["#FFE0A0", "#F58A72", "#D0405E", "#86245C", "#34114E"],
        new("backcloth", 0, Backcloth),
        new("openings", 0, Openings),
        new("moths", .12f, Moths),
        new("waves", .25f, Waves),
        new("proscenium", .45f, Proscenium),
        new("boxes", .6f, Boxes),
        new("curtains", .75f, Curtains),
        new("valance", .8f, Valance),
        new("planks", 1, Planks),
        new("audience", 1.3f, Audience)
    )
    {
        Film = new("backcloth", new(210, 100, 870, 760), 12, Play),
    };

    private static void Backcloth(SKCanvas canvas, Beat beat) => Sky(canvas);

    /// <summary>The light of the theatre's lantern, and the moon that it paints.</summary>
    private static void Sky(SKCanvas canvas)
    {
        Stage.Light(
            canvas,
            420,
            760,
            (0, "#FFEDB8"),
            (.2f, "#FFC484"),
            (.4f, "#F58078"),
            (.6f, "#B0488C"),
            (.82f, "#62307E"),
            (1, "#34114E")
        );
        Scenery.Moon(canvas, Stage.Middle, 400, 178);
    }

    private static void Openings(SKCanvas canvas, Beat beat)
    {
        // Both openings keep the light's centre height of 420, and the second is larger and
        // darker, so the glow seems to sink away towards the edge.
        Stage.Opening(canvas, 420, 290, 300, 12, "#A8488E", "#D86A7E");
        Stage.Opening(canvas, 420, 368, 370, 13, "#7A347F", "#A8467E");
        Scenery.Stars(canvas, new SKRect(200, 60, 880, 300), 22, 14);
    }

    /// <summary>
    /// A boat sails on the clouds past the moon, three birds fly home, and a star falls: all above the singers' heads.
    /// </summary>
    private static void Play(SKCanvas canvas, float passed)
    {
        const float left = 150,
            right = 930;
        // One film is one full turn. Everything below uses whole multiples of it, or a remainder
        // of 1, so passed = 0 and passed = 1 give the same picture and the film can run in a loop.
        // A factor such as 2.5 would make it jump.
        float turn = passed * MathF.Tau;
        Sky(canvas);
        var ink = Palette.Hex("#5A2058");
        Clouds(canvas, 452, 26, turn, Palette.Hex("#B0488C").Opacity(.5f));
        for (int bird = 0; bird < 3; bird++)
        {
            // The birds cross twice in one film, from right to left. Each is .07 of the way, about
            // 55, ahead of the one before. At the wrap they are at 930 or 150, 60 outside the
            // film's rectangle, so the leap isn't seen.
            float way = (passed * 2 + bird * .07f) % 1;
            // Sixteen wing beats in one film. The bird's number shifts the phase, so the three
            // don't flap as one.
            float wing = 15 * MathF.Sin(turn * 16 + bird);
            using var wings = Shapes.Svg(
                $"M -26,{-wing} Q -10,{-4 - wing / 3} 0,4 Q 10,{-4 - wing / 3} 26,{-wing}"
            );
            canvas.At(
                right - way * (right - left),
                322 + bird * 26 + 8 * MathF.Sin(turn * 2 + bird),
                1,
                () => canvas.Stroke(wings, ink, 7)
            );
        }
        if (passed is > .55f and < .68f)
        {
            // Stretches the short span from .55 to .68 to 0 up to 1. At .615 it is .5: the star is
            // at 540, 375 and half faded. It reaches full transparency as the span ends, so it
            // doesn't vanish at a stroke. The tail points up and left, against the way it falls.
            float fall = (passed - .55f) / .13f;
            using var tail = Shapes.Svg("M 0,0 L -130,-60");
            canvas.At(
                330 + 420 * fall,
                300 + 150 * fall,
                1,
                () => canvas.Stroke(tail, SKColors.White.Opacity(1 - fall), 8)
            );
        }
        canvas.At(
            left + (passed + .35f) % 1 * (right - left),
            424 + 6 * MathF.Sin(turn * 6),
            .9f,
            () => Boat(canvas, ink),
            4 * MathF.Sin(turn * 4)
        );
        // Painted last, so these clouds lie in front of the boat, while the first ones lie behind
        // it. With -2 * turn they run to the right by 780 in one film, just as far as the boat,
        // and the ones behind run 390 to the left.
        Clouds(canvas, 476, 16, -2 * turn, Palette.Hex("#7A347F"));
    }

    private static void Clouds(SKCanvas canvas, float y, float height, float turn, SKColor colour)
    {
        using var clouds = Shapes.Build(path =>
        {
            path.MoveTo(150, 900);
            // The absolute value turns the sine into humps with sharp dips: four of them over the
            // width of 780, each 195 long. Steps of 6 divide 780 evenly, so the last point falls
            // on 930 and the edge goes straight down from there.
            for (float x = 150; x <= 930; x += 6)
                path.LineTo(x, y - height * MathF.Abs(MathF.Sin(x / 780 * 4 * MathF.PI + turn)));
            path.LineTo(930, 900);
            path.Close();
        });
        canvas.Fill(clouds, colour);
    }

    private static void Boat(SKCanvas canvas, SKColor ink)
    {
        using var hull = Shapes.Svg("M -62,0 L 62,0 Q 44,36 20,36 L -26,36 Q -48,34 -62,0 Z");
        using var sail = Shapes.Svg(
            "M 4,-112 Q 66,-58 56,-12 L 4,-12 Z M -4,-96 Q -46,-50 -42,-12 L -4,-12 Z"
        );
        using var mast = Shapes.Capsule(0, 0, 0, -116, 3);
        // The glow goes under the dark shapes and the small lamp over them, so the boat stays a
        // silhouette with one bright point.
        canvas.Glow(-52, -22, 46, Palette.Amber, .9f);
        canvas.Fill(hull, ink);
        canvas.Fill(mast, ink);
        canvas.Fill(sail, ink);
        using var lamp = Shapes.Circle(-52, -16, 8);
        canvas.Fill(lamp, Palette.Glow);
    }

    private static void Moths(SKCanvas canvas, Beat beat)
    {
        foreach (
            var (x, y, size, late) in new[]
            {
                (356f, 262f, 1f, 0f),
                (724f, 236f, 1.15f, .5f),
                (452f, 176f, .7f, .3f),
                (640f, 330f, .62f, .8f),
            }
        )
        {
            // Thread and moth share this one swing, so the moth stays on its string. The loop
            // variables of a foreach are new in each round, so the lambdas can use them without a
            // copy.
            float Swing(Beat b) => 9 * b.Late(late).Swing;
            canvas.Moves(
                beat,
                x,
                0,
                b => new(Turn: -Swing(b) / y * 180 / MathF.PI),
                () =>
                {
                    using var thread = Shapes.Svg($"M 0,0 L 0,{y}");
                    canvas.Stroke(thread, Palette.Hex("#FFE0A0").Opacity(.5f), 2.5f);
                }
            );
            canvas.Moves(
                beat,
                x,
                y,
                b => new(Swing(b), 0, Swing(b), .75f + .35f * b.Late(late).Pulse),
                () =>
                    canvas.At(
                        0,
                        0,
                        size,
                        () => Scenery.Moth(canvas, "#FFD3B0", "#E0607E", "#8E2F6E")
                    )
            );
        }
    }

    private static void Waves(SKCanvas canvas, Beat beat)
    {
        (float y, string top, string bottom)[] rows =
        [
            (560, "#E87A86", "#C4527E"),
            (612, "#C4527E", "#963A78"),
            (666, "#963A78", "#6A2A70"),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            // The lambda needs its own copy, as the loop's i moves on. Side is 1, -1, 1, so
            // neighbouring rows run against each other, and the lower rows are painted later and
            // cover the feet of the upper ones.
            int row = i;
            int side = i % 2 == 0 ? 1 : -1;
            canvas.Moves(beat, 0, 0, b => new(Right: 22 * side * b.Swing), () => Wave(canvas, row));
        }

        void Wave(SKCanvas canvas, int row)
        {
            // Odd rows are shifted by 46, half of a wave's 92, so their crests stand over the
            // hollows of the next row.
            using var crests = Crests(rows[row].y, 92, row % 2 * 46);
            canvas.Sheet(
                crests,
                Palette.Hex(rows[row].top),
                Palette.Hex(rows[row].bottom),
                lift: -5,
                shadow: .45f,
                lip: .45f
            );
        }
    }

    private static SKPath Crests(float y, float length, float shift) =>
        Shapes.Build(path =>
        {
            path.MoveTo(40, 860);
            path.LineTo(40, y);
            // The waves begin left of 40 and run on past 1060. The lower part of the proscenium's
            // opening goes only from 130 to 950, so even a drift of 22 doesn't bring the ends into
            // it.
            for (float x = 40 - length + shift; x < 1060; x += length)
            {
                path.LineTo(x, y + 16);
                path.CubicTo(
                    x + length * .2f,
                    y - 26,
                    x + length * .62f,
                    y - 34,
                    x + length * .8f,
                    y - 10
                );
                // The handles lie at .62, behind the tip at .8, so the line bends back under the
                // crest and makes it curl over. It ends at the height where the next wave begins,
                // which keeps the outline unbroken.
                path.CubicTo(
                    x + length * .62f,
                    y - 12,
                    x + length * .62f,
                    y + 12,
                    x + length,
                    y + 16
                );
            }
            path.LineTo(1060, 860);
            path.Close();
        });

    private static void Proscenium(SKCanvas canvas, Beat beat)
    {
        using var opening = Scissors.Union(
            Shapes.Oval(Stage.Middle, 400, 410, 330),
            Shapes.Between(130, 400, 950, 900)
        );
        // The wall is cut out with the same outline that the gold frame then follows, so the frame
        // lies half on the wall and half over the opening and hides the cut edge.
        using var wall = Shapes.Between(Stage.Left, -60, Stage.Right, 900).Without(opening);
        canvas.Sheet(wall, "#5E1F5C", "#7A2A62", lift: 10, shadow: .6f, lip: 0);
        using (
            var gold = Paints.Linear(
                0,
                60,
                0,
                760,
                [Palette.Hex("#FFE0A0"), Palette.Hex("#F0A050"), Palette.Hex("#C4604E")],
                [0, .5f, 1]
            )
        )
        {
            gold.Style = SKPaintStyle.Stroke;
            gold.StrokeWidth = 30;
            canvas.DrawPath(opening, gold);
        }
        canvas.Stroke(opening, Palette.Hex("#A84A4E").Opacity(.55f), 4);
        for (int i = 0; i < 15; i++)
        {
            // Fifteen lamps have fourteen gaps, so i / 14f runs from 0 to 1 and the angle from the
            // left end over the top, at i = 7, to the right end. With a whole 14 the division
            // would give 0 for all but the last lamp. Centre and radii repeat those of the oval
            // opening.
            float angle = MathF.PI * (1 + i / 14f);
            int number = i;
            Stage.Lamp(
                canvas,
                Stage.Middle + 410 * MathF.Cos(angle),
                400 + 330 * MathF.Sin(angle),
                8,
                beat,
                b => b.IsOn(number, 2)
            );
        }
    }

    private static void Boxes(SKCanvas canvas, Beat beat)
    {
        (float x, float y, int crew)[] boxes =
        [
            (22, 330, 0),
            (22, 560, 5),
            (1058, 330, 4),
            (1058, 560, 1),
            (-160, 350, 7),
            (-160, 580, 3),
            (1240, 350, 2),
            (1240, 580, 8),
        ];
        foreach (var (x, y, crew) in boxes)
            Box(canvas, x, y, crew, beat);
    }

    private static void Box(SKCanvas canvas, float x, float y, int crew, Beat beat)
    {
        // The front and the rail come after the people, whose y + 12 lies below the top of the
        // front, so they seem to sit behind it.
        using (var niche = Shapes.Between(x - 74, y - 130, x + 74, y + 40, 70))
            canvas.Sheet(niche, "#34114E", "#7A2A5E", shadow: 0, lip: 0);
        canvas.Glow(x, y - 20, 110, Palette.Amber, .6f);
        Townsfolk.Watching(canvas, x - 32, y + 12, 1.25f, crew, beat);
        Townsfolk.Watching(canvas, x + 34, y + 12, 1.15f, crew + 1, beat);
        using (var front = Shapes.Scallops(x - 86, y, x + 86, y + 46, 5, 22))
            canvas.Sheet(front, "#E0566A", "#8E2458", lift: 7, shadow: .5f, lip: .3f);
        using var rail = Shapes.Between(x - 94, y - 8, x + 94, y + 10, 9);
        canvas.Sheet(rail, "#FFE0A0", "#E08A4A", lift: 4, shadow: .5f, lip: .6f);
    }

    private static void Curtains(SKCanvas canvas, Beat beat) =>
        canvas.OnBothSides(
            Stage.Middle,
            () =>
                canvas.Moves(
                    beat,
                    446,
                    0,
                    b => new(Wide: 1 + .03f * b.Swing),
                    () => Curtain(canvas)
                )
        );

    private static void Curtain(SKCanvas canvas)
    {
        // Undoes the move to 446 made in Curtains, so the paths can keep their own coordinates.
        // The two numbers must agree.
        canvas.Translate(-446, 0);
        using var cloth = Shapes.Svg(
            $"M 270,-20 C 290,180 330,360 376,470 C 386,540 366,650 360,790 L 450,790 C 446,660 438,540 434,470 C 440,300 446,120 446,-20 Z"
        );
        canvas.Sheet(cloth, "#E04A62", "#86245C", shadow: .6f, lip: .3f);
        canvas.Inside(
            cloth,
            () =>
            {
                using var folds = Shapes.Svg(
                    $"M 318,-20 C 336,200 372,360 392,470 C 404,560 386,660 386,800 M 370,-20 C 382,200 402,360 408,470 C 424,560 412,660 414,800 M 416,-20 C 420,200 424,360 422,470 C 436,560 436,660 438,800"
                );
                // The folds run past the cloth at the top and bottom, and its outline trims them.
                // The tie goes on afterwards, over the folds, at the curtain's waist.
                canvas.Stroke(folds, Palette.Hex("#5A1450").Opacity(.45f), 11);
            }
        );
        using var tie = Shapes.RoundRect(364, 454, 82, 26, 13);
        canvas.Sheet(tie, "#FFE0A0", "#E08A4A", lift: 5, shadow: .5f, lip: .6f);
    }

    private static void Valance(SKCanvas canvas, Beat beat)
    {
        const int bows = 13;
        using var cloth = Shapes.Scallops(Stage.Left, -60, Stage.Right, 34, bows, 62);
        canvas.Sheet(cloth, "#8E2458", "#D8455E", lift: 10, shadow: .6f, lip: 0);
        // The trim has the cloth's own bows, only 12 higher, so it runs along the hem at an even
        // distance.
        using var trim = Shapes.Scallops(Stage.Left, -60, Stage.Right, 22, bows, 62);
        canvas.Inside(cloth, () => canvas.Stroke(trim, "#FFC98C", 6));
        // Thirteen bows have fourteen ends, hence the <=: a tassel hangs at each seam and at both
        // sides. The delay grows by .1 from one to the next, so the swing travels from left to
        // right.
        for (int i = 0; i <= bows; i++)
            Tassel(canvas, Stage.Left + i * (Stage.Right - Stage.Left) / bows, 30, i * .1f, beat);
    }

    private static void Tassel(SKCanvas canvas, float x, float y, float late, Beat beat) =>
        canvas.Moves(
            beat,
            x,
            y,
            b => new(Turn: 8 * b.Late(late).Swing),
            () =>
            {
                using (
                    var fringe = Shapes.Svg(
                        "M -5,12 L 5,12 C 9,26 11,40 11,50 L -11,50 C -11,40 -9,26 -5,12 Z"
                    )
                )
                    canvas.Sheet(fringe, "#FFE0A0", "#E08A4A", lift: 4, shadow: .5f, lip: 0);
                using var knot = Shapes.Circle(0, 8, 9);
                canvas.Sheet(knot, "#FFE8B8", "#F0A050", lift: 2, shadow: .4f, lip: .5f);
            }
        );

    private static void Planks(SKCanvas canvas, Beat beat)
    {
        using var floor = Scenery.Hill(
            Stage.Left,
            Stage.Right,
            Stage.Below,
            742,
            730,
            726,
            730,
            742
        );
        canvas.Sheet(floor, "#D8785E", "#74285E", lift: -6, shadow: .5f, lip: .45f);
        canvas.Inside(
            floor,
            () =>
            {
                // Nineteen gaps spread from 78 apart at the back to 120 apart in front, which
                // gives the floor its depth. The one at i = 0 stays upright, and the ninth goes
                // from 702 to 1080 beside the middle.
                for (int i = -9; i <= 9; i++)
                    using (
                        var gap = Shapes.Svg(
                            $"M {Stage.Middle + i * 78},716 L {Stage.Middle + i * 120},850"
                        )
                    )
                        canvas.Stroke(gap, Palette.Hex("#5A1450").Opacity(.32f), 4);
            }
        );
    }

    private static void Audience(SKCanvas canvas, Beat beat) =>
        Townsfolk.FirstRow(canvas, 846, Palette.Hex("#34114E"), beat, 10);
}
