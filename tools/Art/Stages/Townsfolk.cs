/*
 * Draws small people who hop to the beat, each as a function of a number, who, that settles looks,
 * delay, lean and, in the first row, size and what is held. Watching and FirstRow both end in
 * Hops, which sets the movement and then runs the drawing with the origin at the feet, so up is
 * negative y. FirstRow goes through FromBehind for each person, which adds a Sparkler or an
 * Umbrella behind the figure. There is no randomness: the same who and beat give the same picture.
 */
namespace Lanternfall.Art.Stages;

/// <summary>
/// The audience: townspeople too small for outlines. They hop on the beat, each a little later than the one before.
/// </summary>
public static class Townsfolk
{
    /// <summary>Faces the player: for balconies, boats and windows behind the singers.</summary>
    public static void Watching(
        SKCanvas canvas,
        float x,
        float footY,
        float size,
        int who,
        Beat beat
    ) => Hops(canvas, x, footY, size, who, beat, () => Townsperson.Draw(canvas, who));

    /// <summary>
    /// The first row, seen from behind: dark sheets with sparklers. They never wave the shapes that the player has to read.
    /// They stand in pairs, hands held outwards, so that the floor under the singers stays free.
    /// </summary>
    public static void FirstRow(
        SKCanvas canvas,
        float footY,
        SKColor shade,
        Beat beat,
        int first,
        bool inRain = false
    )
    {
        // The middles of the pairs. The widest gap, from 304 to 784, lies around the middle of the
        // stage.
        float[] pairs = [-150, 10, 304, 784, 1070, 1230];
        for (int i = 0; i < pairs.Length * 2; i++)
        {
            // Two people share a pair, the even one on the left (-1) and the odd one on the right
            // (1). Keep first at 0 or more, since who % 4 later picks a colour from an array.
            int who = first + i,
                side = i % 2 * 2 - 1;
            // Remainders of who make the row uneven. With first 0, person 5 stands right in the
            // pair at 304: x is 304 + 40, the feet are 5 lower and the size is 1.54.
            FromBehind(
                canvas,
                pairs[i / 2] + side * (34 + who % 3 * 3),
                footY + who * 29 % 4 * 5,
                1.3f + who % 3 * .12f,
                who,
                side,
                beat,
                shade,
                inRain
            );
        }
    }

    private static void FromBehind(
        SKCanvas canvas,
        float x,
        float footY,
        float size,
        int who,
        int side,
        Beat beat,
        SKColor shade,
        bool inRain
    )
    {
        Hops(
            canvas,
            x,
            footY,
            size,
            who,
            beat,
            () =>
            {
                // The same delay as in Hop, so that arms and sparkler rise together with the jump.
                float lift = beat.Late(who * .13f).Pulse;
                // In rain each person holds an umbrella; otherwise one in three, those with who %
                // 3 == 1, has empty hands.
                if (inRain)
                    Umbrella(canvas, 6 * side, -74 - 6 * lift, who % 4, shade);
                else if (who % 3 != 1)
                    Sparkler(canvas, 33 * side, -64 - 8 * lift, lift, shade);
                Townsperson.DrawFlame(canvas, .17f);
                // Body, band and both arms become one path, so that they share one edge and one
                // shadow. The outer hand is at 32 * side, where the sparkler's stick ends, and
                // both move by 8 * lift.
                using var figure = Scissors.Union(
                    Townsperson.Body(who),
                    Shapes.RoundRect(-12, -50, 24, 10, 4),
                    Shapes.Capsule(18 * side, -26, 32 * side, -42 - 8 * lift, 5.5f),
                    Shapes.Capsule(-18 * side, -24, -31 * side, -34 - 8 * lift, 5.5f)
                );
                canvas.Sheet(
                    figure,
                    Palette.Mix(shade, Palette.Dusk, .38f),
                    shade,
                    lift: 2,
                    shadow: .5f,
                    lip: .45f
                );
            }
        );
    }

    /// <summary>
    /// x, y is the burning tip, and the stick hangs 20 below it. As burn goes from 0 to 1 the glow
    /// grows from 34 to 48 and the star from 11 to 15.
    /// </summary>
    private static void Sparkler(SKCanvas canvas, float x, float y, float burn, SKColor shade)
    {
        using (var stick = Shapes.Capsule(x, y + 20, x, y, 2))
            canvas.Fill(stick, Palette.Mix(shade, Palette.Dusk, .5f));
        canvas.Glow(x, y, 34 + 14 * burn, Palette.Amber, .9f);
        using var spark = Shapes.Star(11 + 4 * burn, .4f, 4, .14f).At(x, y);
        canvas.Fill(spark, Palette.Glow);
    }

    /// <summary>
    /// lane is an index into the lane colours, 0 to 3. The stick comes first, so that the dome
    /// covers its upper end.
    /// </summary>
    private static void Umbrella(SKCanvas canvas, float x, float y, int lane, SKColor shade)
    {
        using (var stick = Shapes.Capsule(x, y + 44, x, y - 20, 2.2f))
            canvas.Fill(stick, Palette.Mix(shade, Palette.Dusk, .5f));
        using var dome = Shapes
            .Svg(
                "M -38,8 C -38,-20 -18,-31 0,-31 C 18,-31 38,-20 38,8 C 31,2 20,2 13,8 C 8,2 -8,2 -13,8 C -20,2 -31,2 -38,8 Z"
            )
            .At(x, y);
        canvas.Sheet(
            dome,
            Palette.Mix(Palette.Lane[lane], shade, .12f),
            Palette.Mix(Palette.LaneDark[lane], shade, .35f),
            lift: 4,
            shadow: .5f,
            lip: .5f
        );
        // The ribs run from the crown to the two inner points of the hem, at -13 and 13; change
        // them together with the dome.
        using var ribs = Shapes
            .Svg("M 0,-31 C -10,-21 -13,-6 -13,8 M 0,-31 C 10,-21 13,-6 13,8")
            .At(x, y);
        canvas.Stroke(ribs, shade.Opacity(.35f), 2.5f);
    }

    /// <summary>
    /// The hop is multiplied by size because it is applied outside of the scaling: a full pulse
    /// lifts a person of size 1.3 by 16.9, in proportion to the body.
    /// </summary>
    private static void Hops(
        SKCanvas canvas,
        float x,
        float footY,
        float size,
        int who,
        Beat beat,
        Action draw
    ) =>
        canvas.Moves(
            beat,
            x,
            footY,
            b => new(Up: Hop(who, b) * size, Turn: Tilt(who, b)),
            () => canvas.At(0, 0, size, draw)
        );

    private static float Hop(int who, Beat beat) => 13 * beat.Late(who * .13f).Pulse;

    /// <summary>
    /// Even and odd numbers lean opposite ways. The delay per person is .1 here and .13 in Hop, so
    /// lean and jump drift apart along the row.
    /// </summary>
    private static float Tilt(int who, Beat beat) =>
        (who % 2 == 0 ? 5 : -5) * beat.Late(who * .1f).Swing;
}
