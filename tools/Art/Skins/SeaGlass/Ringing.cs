/*
 * Draws rings and drops around a touched note. DrawHit plays once from time 0 to 1, with three
 * rings that start one after another and eight drops that fly outwards. DrawHold repeats without a
 * seam, and DrawPiece is a single small bubble. Nothing is kept between pictures.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>Glass that is touched rings: three rings run over the water.</summary>
public sealed class Ringing : TouchSet
{
    private static readonly SKColor Foam = Palette.Hex("#DDFBFF");

    protected override Flight Flight =>
        new(Count: 7, Speed: 1.1f, Fall: -2.6f, Spin: 0, Seconds: .55f, Size: .75f);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        for (int i = 0; i < 3; i++)
        {
            // Each ring starts .136 of the time after the one before. The first has its full age
            // at time .8 and is skipped from then on.
            float age = time * 1.25f - i * .17f;
            if (age is < 0 or > 1)
                continue;
            // Slows down on its way from 64 to 126: at age .5 it is already at 110.5.
            float far = 64 + 62 * (1 - (1 - age) * (1 - age));
            using var ring = Shapes.Circle(0, 0, far);
            canvas.Stroke(
                ring,
                Foam.Opacity(1.3f * (1 - age)),
                (i == 0 ? 10 : 6) * (1 - .7f * age)
            );
        }
        for (int i = 0; i < 8; i++)
        {
            float turn = i * 45 + 20;
            float far = 70 + 50 * (1 - left * left);
            // The drop is placed above the middle with its tip turned inwards, and the canvas then
            // turns it to its own direction. It shrinks during the second half.
            using var drop = Shapes
                .Svg(
                    "M 0,-17 C 3,-6 9,-2 9,5 C 9,11 5,14 0,14 C -5,14 -9,11 -9,5 C -9,-2 -3,-6 0,-17 Z"
                )
                .At(0, -far, (i % 2 == 0 ? 1 : .7f) * MathF.Min(1, left * 2), 180);
            canvas.At(0, 0, 1, () => canvas.Fill(drop, Foam), turn);
        }
    }

    /// <summary>Ring follows ring for as long as the tone lasts.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        for (int i = 0; i < 2; i++)
        {
            // The two rings are half a round apart, and whole numbers of time give the same
            // picture.
            float age = (time + i * .5f) % 1;
            using var ring = Shapes.Circle(0, 0, 86 + 42 * age);
            canvas.Stroke(
                ring,
                Foam.Opacity(1.6f * MathF.Sin(MathF.PI * MathF.Sqrt(age))),
                9 - 6 * age
            );
        }
    }

    protected override void DrawPiece(SKCanvas canvas)
    {
        using var bubble = Shapes.Circle(0, 0, 20);
        using var gleam = Shapes.Circle(-8, -8, 5);
        canvas.Fill(bubble, SKColors.White.Opacity(.25f));
        canvas.Stroke(bubble, SKColors.White, 6);
        canvas.Fill(gleam, SKColors.White);
    }
}
