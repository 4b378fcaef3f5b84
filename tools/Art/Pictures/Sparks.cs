namespace Lanternfall.Art.Pictures;

/// <summary>What a touch leaves behind. It stays inside the lane: the neighbours have to be read.</summary>
public static class Sparks
{
    private const float Lane = 270;

    /// <summary>A note was met: a ring runs outwards and takes sparks along. time runs from 0 to 1.</summary>
    public static void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        float reach = 1 - left * left;
        canvas.Glow(0, 0, Lane * .5f, Palette.Glow, .9f * left * left);
        using (var ring = Shapes.Circle(0, 0, 72 + 46 * reach))
            canvas.Stroke(ring, Palette.Glow.Opacity(left * 1.4f), 2 + 9 * left);
        for (int i = 0; i < 8; i++)
        {
            float angle = (i + .5f) * MathF.Tau / 8;
            float way = 66 + (i % 2 == 0 ? 56 : 42) * reach;
            float size =
                (i % 2 == 0 ? 24 : 15) * MathF.Sin(MathF.PI * MathF.Min(1, .25f + time * .75f));
            DrawSpark(canvas, MathF.Cos(angle) * way, MathF.Sin(angle) * way, size);
        }
    }

    /// <summary>A long note is being held: the ring breathes, and sparks rise from it without end.</summary>
    public static void DrawHold(SKCanvas canvas, float time)
    {
        float breath = MathF.Cos(time * MathF.Tau);
        canvas.Glow(0, 0, Lane * .5f, Palette.Glow, .6f + .2f * breath);
        using (var ring = Shapes.Circle(0, 0, 104 + 5 * breath))
            canvas.Stroke(ring, Palette.Glow.Opacity(.85f), 6 + 2 * breath);
        for (int i = 0; i < 6; i++)
        {
            float age = (time + i / 6f) % 1;
            float angle = i * 2.4f;
            float x = MathF.Sin(angle) * 96;
            DrawSpark(canvas, x, 40 * MathF.Cos(angle) - 90 * age, 19 * MathF.Sin(MathF.PI * age));
        }
    }

    /// <summary>A note was missed: smoke curls up and thins out.</summary>
    public static void DrawSmoke(SKCanvas canvas, float time)
    {
        for (int i = -1; i <= 1; i++)
        {
            float age = Math.Clamp(time * 1.2f - .1f * Math.Abs(i), 0, 1);
            using var curl = Shapes.Svg("M 0,30 C 26,10 -22,-4 2,-26 C 18,-42 -4,-52 -10,-44");
            using var placed = curl.At(i * 44, 20 - 80 * age, .6f + .7f * age, i * 14 * age);
            canvas.Stroke(
                placed,
                Palette.Hex("#B9A7D9").Opacity(.85f * MathF.Sin(MathF.PI * age)),
                12 * (1 - .5f * age)
            );
        }
    }

    public static void DrawSpark(SKCanvas canvas, float x, float y, float size)
    {
        if (size < 1)
            return;
        using var spark = Shapes.Star(size, .42f, 4, .14f).At(x, y);
        canvas.Fill(spark, SKColors.White);
    }
}
