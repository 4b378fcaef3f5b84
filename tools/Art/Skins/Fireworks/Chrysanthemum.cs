/*
 * Draws what a touch shows: the burst of a hit, the turning wheel of a hold and the spark used as
 * a loose piece. Both moving pictures depend only on the time passed in, from 0 to 1, so any
 * moment can be drawn by itself.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>Each touch sets off a small firework: trails open like a flower, and their ends sink.</summary>
public sealed class Chrysanthemum : TouchSet
{
    private const int Trails = 16;
    private static readonly SKColor Gold = Palette.Hex("#FFD886");

    protected override Flight Flight =>
        new(Count: 14, Speed: 2.6f, Fall: 4, Spin: 0, Seconds: .5f, Size: .55f, IsLight: true);

    protected override void DrawHit(SKCanvas canvas, float time)
    {
        float left = 1 - time;
        // Fast at first, then slower: at half time, three quarters of the way are done.
        float way = 1 - left * left;
        for (int i = 0; i < Trails; i++)
        {
            bool isLong = i % 2 == 0;
            float head = 74 + (isLong ? 52 : 34) * way;
            // The trail is 20 long at the start, 34 at time .3, and shrinks to nothing at .8, when
            // only the star is left.
            float tail = head - 34 * MathF.Sin(MathF.PI * MathF.Min(1, .2f + time));
            using var trail = Shapes.Svg($"M 0,{-tail} L -6,{-head} L 6,{-head} Z");
            using var star = Shapes.Star(isLong ? 15 : 11, .45f, 4, .1f).At(0, -head);
            canvas.At(
                0,
                12 * time * time,
                1,
                () =>
                {
                    canvas.Fill(trail, Gold.Opacity(left * 2));
                    canvas.Fill(star, (isLong ? SKColors.White : Gold).Opacity(left * 3));
                },
                i * 360f / Trails
            );
        }
    }

    /// <summary>A wheel of sparks: after a quarter of a turn it looks as before.</summary>
    protected override void DrawHold(SKCanvas canvas, float time)
    {
        for (int arm = 0; arm < 4; arm++)
        for (int i = 0; i < 7; i++)
        {
            // At time 1 each arm stands where the next one began, so the turn can repeat without a
            // jump. Seven sparks trail over 66 of the 90 degrees, which leaves a gap before the
            // next arm.
            float turn = (arm + time) * 90 - i * 11;
            using var spark = Shapes.Circle(0, -96 - i * 4.5f, 9.5f - i);
            var colour = Palette.Mix(SKColors.White, Palette.Amber, i / 7f);
            canvas.At(0, 0, 1, () => canvas.Fill(spark, colour), turn);
        }
    }

    protected override void DrawPiece(SKCanvas canvas)
    {
        using var spark = Shapes.Star(28, .3f, 4, .06f);
        canvas.Fill(spark, SKColors.White);
    }
}
