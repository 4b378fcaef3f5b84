/*
 * Lists the ceremonies and draws their acts. Each act is a method that hands Moves a place, a
 * movement over time and a drawing around 0, 0, so whoever plays the act can move a still picture
 * instead of drawing it anew. The movements must therefore depend on nothing but the time they are
 * given and values fixed beforehand. Beats count as seconds here, and each loop is as long as its
 * ceremony.
 */
namespace Lanternfall.Art.Stages;

/// <summary>The curtain opens, the crowd celebrates the winner, or the lights go out.</summary>
public static class Ceremonies
{
    /// <summary>
    /// The orders place the acts among the singers (0 to 50) and the audience (from 100): rays at
    /// -2 lie behind the singers, confetti at 60 falls between both, night at 200 and the curtain
    /// at 300 come later. The moments suit the movements: the curtain is still closed at 0, and the
    /// night is complete at 2.
    /// </summary>
    public static readonly Ceremony[] All =
    [
        new("curtain", 2, 0, new Act("curtain", 300, Curtain)),
        new(
            "applause",
            3,
            1.5f,
            new Act("rays", -2, Rays, IsLight: true),
            new Act("confetti", 60, Confetti)
        )
        {
            IsTold = true,
        },
        new("lights-out", 2, 2, new Act("night", 200, Night)) { IsOnPlayersSide = true },
    ];

    private const float Top = -20,
        Bottom = 870,
        Half = Stage.Width * .75f;

    private static void Curtain(SKCanvas canvas, Beat time)
    {
        foreach (int side in new[] { -1, 1 })
            canvas.Moves(
                time,
                Stage.Middle + side * Half,
                Top,
                t => new(Right: side * 90 * Open(t), Wide: 1 - .93f * Open(t)),
                () => Cloth(canvas, side),
                loop: 2
            );
    }

    /// <summary>From 0 to 1: first a breath, then quickly, then softly home.</summary>
    private static float Open(Beat time)
    {
        // Waits until .35 and is done at 1.6, before the loop of 2 ends. Halfway, at .975, the
        // share is .5 and so is the result; at .6625 a share of .25 gives only .156.
        float share = Math.Clamp((time.Count - .35f) / 1.25f, 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Hangs from its outer edge.</summary>
    private static void Cloth(SKCanvas canvas, int side)
    {
        const int folds = 9;
        // Each half reaches 26 past the middle, so that the closed curtain overlaps by 52 and
        // shows no gap.
        const float width = Half + 26,
            fold = width / folds;
        canvas.Save();
        // Both sides share one drawing that runs from 0 to the right. The right half is mirrored,
        // so that it runs to the left, towards the middle.
        canvas.Scale(-side, 1);
        using var cloth = Shapes.Scallops(0, 0, width, Bottom, folds, 30);
        canvas.Sheet(cloth, "#A62E52", "#5E1B52", lift: 12, shadow: .7f, lip: 0);
        canvas.Inside(
            cloth,
            () =>
            {
                for (int i = 0; i < folds; i++)
                    Fold(canvas, i * fold, fold);
                using var seam = Shapes.Scallops(0, -20, width, Bottom - 16, folds, 30);
                canvas.Stroke(seam, "#FFC98C", 7);
            }
        );
        canvas.Restore();
    }

    private static void Fold(SKCanvas canvas, float left, float width)
    {
        // The first and the last colour are the same, so that neighbouring folds join without a
        // step.
        using var shade = Paints.Linear(
            left,
            0,
            left + width,
            0,
            [
                Palette.Hex("#2B0F3E").Opacity(.55f),
                Palette.Hex("#FF8A8A").Opacity(.2f),
                Palette.Hex("#2B0F3E").Opacity(0),
                Palette.Hex("#2B0F3E").Opacity(.55f),
            ],
            [0, .38f, .6f, 1]
        );
        canvas.DrawRect(left, Top, width, Bottom + 80, shade);
    }

    /// <summary>Drawn small, as the stage would cut them off otherwise, and the cut would turn with them.</summary>
    private static void Rays(SKCanvas canvas, Beat time)
    {
        const float small = .36f;
        canvas.Moves(
            time,
            Stage.Middle,
            420,
            t =>
                new(
                    Turn: 9 * t.Count,
                    Wide: 1 / small,
                    High: 1 / small,
                    Light: Math.Clamp(t.Count * 3, 0, 1) * (.8f + .2f * t.Swing)
                ),
            () => canvas.At(0, 0, small, () => StageLight.Rays(canvas, 0, 0, 1)),
            loop: 3
        );
    }

    private static void Confetti(SKCanvas canvas, Beat time)
    {
        const int count = 60;
        // Made anew with a fixed seed on each call, so that every snippet keeps its path from
        // frame to frame. The order of the calls to Next matters: one more or one less in the loop
        // changes all that follow.
        var chance = new Chance(11);
        for (int i = 0; i < count; i++)
        {
            // On whole pixels, so that equal snippets share one picture.
            float x = MathF.Round((Stage.Left + chance.Next() * 1540) / 4) * 4,
                size = 1.3f + chance.Next() * .9f,
                late = chance.Next() * 1.9f - .3f,
                speed = 320 + chance.Next() * 200,
                turn = chance.Next() * 360;
            int colour = i % 4;
            canvas.Moves(
                time,
                x,
                400,
                t => Fall(t.Count - late, size, speed, turn),
                () => Snippet(canvas, colour),
                loop: 3
            );
        }
    }

    /// <summary>
    /// Starts 340 above the place, at y = 60, and is unseen until its time has come. With a speed
    /// of 400 it is at 460 one second later. The height runs through 0 to below it and back, which
    /// looks like a flat snippet tumbling over; the turn also serves as phase, so that snippets do
    /// not sway alike.
    /// </summary>
    private static Move Fall(float time, float size, float speed, float turn) =>
        new(
            Right: 34 * MathF.Sin(time * 3 + turn),
            Up: 340 - speed * Math.Max(0, time),
            Turn: turn + 200 * time,
            Wide: size,
            High: size * MathF.Cos(time * 7 + turn),
            Light: time > 0 ? 1 : 0
        );

    private static void Snippet(SKCanvas canvas, int colour)
    {
        using var snippet = Shapes.RoundRect(-12, -7, 24, 14, 4);
        canvas.Sheet(
            snippet,
            Palette.LaneLight[colour],
            Palette.Lane[colour],
            lift: 3,
            shadow: .35f,
            lip: 0
        );
    }

    /// <summary>Only where the player stands a little light is left.</summary>
    private static void Night(SKCanvas canvas, Beat time) =>
        canvas.Moves(
            time,
            Stage.Middle,
            400,
            t => new(Light: MathF.Min(1, t.Count * 1.6f)),
            () =>
            {
                // The centre lies 360 right of the stage's middle and 230 below the anchor, at y =
                // 630. Darkness is .1 up to 63 from there, .55 at 210 and .9 at 420.
                using var night = Paints.Radial(
                    360,
                    230,
                    420,
                    [
                        Palette.Night0.Opacity(.1f),
                        Palette.Night0.Opacity(.55f),
                        Palette.Night0.Opacity(.9f),
                    ],
                    [.15f, .5f, 1]
                );
                canvas.DrawRect(-900, -500, 1800, 1200, night);
            },
            loop: 2
        );
}
