/*
 * Draws wool on a canvas in three forms: stitches that fill a shape, a twisted thread along a
 * line, and a ball. Thread is what the ball is made of: Wind lays several side by side as bowed
 * rounds, and Ball crosses three such windings over a shaded disc. Knit stands apart and needs
 * only a shape, a tone and the width of a stitch.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>Wool, as all things of the theme are made of it.</summary>
internal static class Knitting
{
    /// <summary>Rows of stitches, each like a plait of two leaves.</summary>
    /// <param name="across">Of one stitch.</param>
    public static void Knit(this SKCanvas canvas, SKPath shape, Tone wool, float across)
    {
        var box = shape.Bounds;
        float high = across * .72f;
        using var leg = Shapes.Svg(
            "M -1,-11 C 6,-9 11,2 10,11 C 9,14 5,14 3,11 C -3,5 -6,-4 -5,-9 C -5,-11 -3,-12 -1,-11 Z"
        );
        using var light = Paints.Fill(wool.Light);
        using var middle = Paints.Fill(wool.Middle);
        canvas.Inside(
            shape,
            () =>
            {
                canvas.Fill(shape, Palette.Mix(wool.Middle, wool.Dark, .62f));
                // Runs on until a stitch starts at or past the far edges, so that no bare strip is
                // left there. Rows lie .72 of a stitch apart, 17.28 in the leaf's own measure of
                // 24, while a leaf is more than 22 high, so each row overlaps the one above.
                for (float y = box.Top; y < box.Bottom + high; y += high)
                for (float x = box.Left; x < box.Right + across; x += across)
                    canvas.OnBothSides(
                        x,
                        () =>
                            canvas.At(
                                -across * .3f,
                                y,
                                across / 24,
                                () =>
                                {
                                    canvas.DrawPath(leg, middle);
                                    canvas.At(-1, -1.5f, .62f, () => canvas.DrawPath(leg, light));
                                }
                            )
                    );
            }
        );
    }

    /// <summary>A thick thread, twisted.</summary>
    public static void Thread(this SKCanvas canvas, SKPath line, Tone wool, float width)
    {
        // From wide to narrow, as each stroke covers the last: at width 10 the middle tone is 7.8
        // wide and leaves 1.1 of the dark one on either side.
        canvas.Stroke(line, wool.Dark, width);
        canvas.Stroke(line, wool.Middle, width * .78f);
        canvas.Dashes(line, wool.Light, width * .34f, width * .5f, width * .75f);
    }

    /// <summary>A ball of wool around 0, 0, wound in three ways.</summary>
    /// <param name="turn">How far it has rolled, in degrees.</param>
    public static void Ball(this SKCanvas canvas, float radius, Tone wool, float turn = 0)
    {
        using var ball = Shapes.Circle(0, 0, radius);
        float width = radius * .17f;
        canvas.Sheet(ball, wool.Middle, wool.Dark, lift: radius * .1f, shadow: .6f, lip: 0);
        canvas.Inside(
            ball,
            () =>
                canvas.At(
                    0,
                    0,
                    1,
                    () =>
                    {
                        Wind(canvas, radius, wool, width, 64, 5);
                        Wind(canvas, radius, wool, width, -52, 4);
                        Wind(canvas, radius, wool, width, 4, 3);
                    },
                    turn
                )
        );
        // Drawn outside the turned part, so that the shade stays in its place while the ball
        // rolls.
        canvas.Crescent(ball, wool.Dark.Opacity(.5f), -radius * .14f, -radius * .14f);
    }

    private static void Wind(
        SKCanvas canvas,
        float radius,
        Tone wool,
        float width,
        float turn,
        int rounds
    )
    {
        for (int i = 0; i < rounds; i++)
        {
            // Centres the rounds on 0: a radius of 100 gives a width of 17, and five rounds lie at
            // -36.04, -18.02, 0, 18.02 and 36.04.
            float y = (i - (rounds - 1) / 2f) * width * 1.06f;
            using var round = Shapes.Build(path =>
            {
                // Both ends lie beyond the radius, where Ball cuts them off, so no thread is seen
                // to end.
                path.MoveTo(-radius * 1.1f, y + radius * .2f);
                path.QuadTo(0, y - radius * .3f, radius * 1.1f, y + radius * .2f);
            });
            canvas.At(0, 0, 1, () => canvas.Thread(round, wool, width), turn);
        }
    }
}
