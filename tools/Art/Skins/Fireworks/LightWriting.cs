/*
 * Builds glowing words by painting one letter path four times, from a wide dark blur through a
 * coloured halo to a crisp line and a white fill. Each pass covers the middle of the one before,
 * so the order makes the glow.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>Written into the night with a sparkler.</summary>
public sealed class LightWriting : WordSet
{
    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        using var halo = Paints.Stroke(tone.Middle.Opacity(.9f), size * .26f).Blur(size * .09f);
        using var night = Paints
            .Fill(Palette.Hex("#1A0F3A").Opacity(.9f))
            .Thicker(size * .38f)
            .Blur(3);
        canvas.DrawPath(letters, night);
        canvas.DrawPath(letters, halo);
        canvas.Stroke(letters, tone.Middle, size * .1f);
        canvas.Fill(letters, SKColors.White);
        DrawSparks(canvas, letters.TightBounds, size, tone);
    }

    private static void DrawSparks(SKCanvas canvas, SKRect box, float size, Tone tone)
    {
        // A box 190 wide gets 5 sparks, and a very narrow one still gets 2.
        int count = Math.Max(2, (int)(box.Width / 38));
        for (int i = 0; i < count; i++)
        {
            // Two sparks sit at 15% and 65% of the width.
            float x = box.Left + (i + .3f) * box.Width / count;
            float y = i % 2 == 0 ? box.Top - size * .06f : box.Bottom + size * .06f;
            using var spark = Shapes.Star(size * (i % 3 == 0 ? .2f : .14f), .3f, 4, .06f).At(x, y);
            canvas.Fill(spark, tone.Light);
        }
    }
}
