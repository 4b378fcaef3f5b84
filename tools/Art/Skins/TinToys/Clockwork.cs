/*
 * Paints the frames of a touch and the small piece that flies out of it. TouchSet calls DrawHit
 * and DrawHold for eight times from 0 to 7/8, and both use DrawWheel, DrawHit with a growing,
 * fading wheel and DrawHold with one of fixed size. DrawHit adds four springs around it. Nothing
 * is kept between frames: each follows from its time alone.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>Every touch sets a wheel turning, and small screws jump out of it.</summary>
public sealed class Clockwork : TouchSet
{
    /// <summary>
    /// DrawHold divides the full turn by it, so the loop stays seamless when it changes.
    /// </summary>
    private const int Teeth = 10;

    /// <summary>
    /// Has no part in the drawn frames. TouchSet.Save passes it to TouchFiles, which makes the
    /// emitter of the pieces from it.
    /// </summary>
    protected override Flight Flight => new(Count: 7, Speed: 2.4f, Fall: 7, Spin: 420, Size: .65f);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        // Quick at first and slow at the end: at time .5 it is already .75, which gives a radius
        // of 108 and a turn of 37.5 degrees. The wheel begins to fade once a third of the time is
        // over.
        float way = 1 - left * left;
        DrawWheel(canvas, 84 + 32 * way, 50 * way, MathF.Min(1, left * 1.5f));
        for (int i = 0; i < 4; i++)
            canvas.At(0, 0, 1, () => DrawSpring(canvas, way, left), 45 + i * 90);
    }

    /// <summary>The wheel turns by one tooth, and then it looks as before.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        // Ten teeth stand 36 degrees apart. The last frame shows 31.5 degrees, and the first one
        // follows as if it were 36. The teeth reach about 129 from the centre, within the 135 of
        // the lane.
        DrawWheel(canvas, 114, time * 360 / Teeth, 1);
    }

    protected override void DrawPiece(SKCanvas canvas)
    {
        using var nut = Shapes.Star(24, .87f, 6, .02f);
        using var hole = Shapes.Circle(0, 0, 9);
        // The hole is cut out of the path, so that whatever lies behind the piece shows through.
        using var ring = nut.Without(hole);
        canvas.Fill(ring, SKColors.White);
    }

    private static void DrawWheel(SKCanvas canvas, float radius, float degrees, float opacity)
    {
        using var ring = Shapes.Ring(0, 0, radius, radius - 13);
        using var tooth = Shapes.RoundPolygon(3, (-12, 2), (-8, -15), (8, -15), (12, 2));
        // Ring and teeth become one path. Painted singly, they would show their overlaps as soon
        // as the opacity is below 1, and the stroke would run across the foot of each tooth.
        using var wheel = Scissors.Union([ring, .. Enumerable.Range(0, Teeth).Select(Placed)]);
        var shade = Palette.Hex("#8A4B1E").Opacity(opacity * .9f);
        canvas.At(0, 3, 1, () => canvas.Stroke(wheel, shade, 5));
        canvas.Fill(wheel, Palette.Hex("#FFD98A").Opacity(opacity));

        SKPath Placed(int i)
        {
            // Tooth 0 stands at the top when degrees is 0. The same angle moves a tooth along the
            // circle and turns it, so that it points outwards.
            float turn = degrees + i * 360f / Teeth;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            return tooth.At(sin * radius, -cos * radius, 1, turn);
        }
    }

    /// <summary>It is pressed together at first.</summary>
    private static void DrawSpring(SKCanvas canvas, float way, float left)
    {
        float top = -66 - 52 * way;
        // Five bends share the length: each is 1.2 high at the start, when top is -66, and 11.6 at
        // the end, when it is -118. The last one ends exactly at top.
        float step = (-60 - top) / 5;
        using var coil = Shapes.Build(b =>
        {
            b.MoveTo(0, -60);
            for (int i = 0; i < 5; i++)
                b.QuadTo(i % 2 == 0 ? 20 : -20, -60 - (i + .5f) * step, 0, -60 - (i + 1) * step);
        });
        canvas.Stroke(coil, SKColors.White.Opacity(left * 2), 5.5f);
    }
}
