/*
 * Animates the touch effects, painting one frame for a given time from 0 to 1. A hit throws out a
 * ring of puffs and then crumbs on top, a hold turns a ring of pearls, and a loose piece is a
 * sprinkle that flies by the numbers in Flight. No state is kept between frames, so each depends
 * on its time alone.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>A biscuit that is met crumbles, in a puff of sugar.</summary>
public sealed class Crumbs : TouchSet
{
    /// <summary>
    /// Crumbs painted in a hit, independent of the 8 pieces that Flight emits.
    /// </summary>
    private const int Count = 9;

    protected override Flight Flight => new(Count: 8, Speed: 2.1f, Fall: 5.5f, Spin: 260);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        // Fast at first, then slowing: at time .5 the way is already .75.
        float way = 1 - left * left;
        for (int i = 0; i < 12; i++)
        {
            using var puff = Shapes.Circle(0, -62 - 46 * way, 13 + 5 * way);
            canvas.At(
                0,
                0,
                1,
                () => canvas.Fill(puff, SKColors.White.Opacity(.75f * left * left)),
                i * 30
            );
        }
        for (int i = 0; i < Count; i++)
        {
            // Even spacing of 40 degrees, upset by 0, 14 or 28, gives 0, 54, 108, 120 and so on.
            float turn = i * 360f / Count + 14 * (i % 3);
            float far = 76 + (i % 2 == 0 ? 40 : 28) * way;
            // Crumbs keep their size until time is about .55, then shrink to nothing at 1.
            float size = (i % 3 == 0 ? 1.3f : 1) * MathF.Min(1, left * 2.2f);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            canvas.At(
                sin * far,
                -cos * far + 18 * time * time,
                size,
                () => DrawCrumb(canvas, i),
                turn + 200 * time
            );
        }
    }

    /// <summary>Pearls of sugar run around the cutter.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        const int pearls = 16;
        for (int i = 0; i < pearls; i++)
        {
            bool isLarge = i % 2 == 0;
            using var pearl = Shapes.Circle(0, -112, isLarge ? 10 : 6);
            // One run moves the ring on by two pearls, 45 degrees. As large and small alternate,
            // the last frame matches the first and the loop has no jump.
            float turn = (i + 2 * time) * 360 / pearls;
            canvas.At(
                0,
                0,
                1,
                () => canvas.Fill(pearl, isLarge ? SKColors.White : Palette.Hex("#F0B36C")),
                turn
            );
        }
    }

    protected override void DrawPiece(SKCanvas canvas)
    {
        using var sprinkle = Shapes.Capsule(-16, 0, 16, 0, 10);
        canvas.Fill(sprinkle, SKColors.White);
    }

    private static void DrawCrumb(SKCanvas canvas, int i)
    {
        using var crumb = Shapes.RoundPolygon(4, (-15, -9), (3, -15), (15, -2), (8, 13), (-11, 11));
        canvas.At(0, 3, 1, () => canvas.Fill(crumb, "#A85F2C"));
        canvas.Fill(crumb, "#F0B36C");
        using var icing = Shapes.Circle(-1, -2, 6);
        if (i % 2 == 0)
            canvas.Fill(icing, SKColors.White);
    }
}
