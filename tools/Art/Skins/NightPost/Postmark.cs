/*
 * Draws a round stamp for a touch, with five birds that fly outwards from it. DrawHit and DrawHold
 * share DrawStamp: a hit fades it and keeps its writing still, a hold keeps it opaque and lets the
 * writing turn. Each picture follows from the time alone.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>A letter that is met is stamped, and paper birds fly up.</summary>
public sealed class Postmark : TouchSet
{
    private static readonly SKColor Ink = Palette.Hex("#FFF4DF");

    protected override Flight Flight =>
        new(Count: 7, Speed: 1.7f, Fall: 1.2f, Spin: 320, Seconds: .6f, Size: .7f);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        // Fast at first, then slower: at time .5 the birds have gone .75 of their way.
        float way = 1 - left * left;
        // The stamp comes down in the first frames.
        float press = 1 + .08f * MathF.Max(0, 1 - time * 5);
        // Opaque for the first third, then it fades to nothing at time 1.
        canvas.At(0, 0, press, () => DrawStamp(canvas, MathF.Min(1, left * 1.5f), 0));
        for (int i = 0; i < 5; i++)
        {
            // Degrees clockwise from straight up: -132, -60, 12, 84 and 156.
            float turn = -144 + i * 72 + 12;
            float far = 56 + 58 * way;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // The action reads the loop's own i, so it has to run before the loop moves on. Adding
            // i to the beat gives neighbours opposite wings.
            canvas.At(
                sin * far,
                -cos * far - 10 * time,
                MathF.Min(1, left * 2.4f),
                () => DrawBird(canvas, i + (int)(time * 8)),
                turn * .1f
            );
        }
    }

    /// <summary>The writing of the stamp runs on.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        DrawStamp(canvas, 1, time);
    }

    protected override void DrawPiece(SKCanvas canvas)
    {
        using var scrap = Shapes.RoundPolygon(2, (-18, -12), (14, -16), (18, 12), (-13, 15));
        canvas.Fill(scrap, SKColors.White);
    }

    private static void DrawStamp(SKCanvas canvas, float opacity, float time)
    {
        using var outer = Shapes.Circle(0, 0, 121);
        using var inner = Shapes.Circle(0, 0, 93);
        using var writing = Shapes.Circle(0, 0, 107);
        // A twelfth of the circle, about 56, so that twelve dashes close without a seam. Dash and
        // gap must add up to it; from time 0 to 1 the writing moves on by just one part.
        float part = MathF.Tau * 107 / 12;
        canvas.Stroke(outer, Ink.Opacity(opacity), 6);
        canvas.Stroke(inner, Ink.Opacity(opacity * .8f), 3.5f);
        canvas.Dashes(writing, Ink.Opacity(opacity), 9, part * .4f, part * .6f, -time * part);
    }

    /// <summary>Its wings are up or down.</summary>
    private static void DrawBird(SKCanvas canvas, int beat)
    {
        float tip = beat % 2 == 0 ? -20 : 2;
        using var bird = Shapes.Svg(
            $"M 0,-2 C 8,-16 20,-18 34,{tip} C 22,-6 12,2 0,16 C -12,2 -22,-6 -34,{tip} C -20,-18 -8,-16 0,-2 Z"
        );
        canvas.Fill(bird, SKColors.White);
    }
}
