/*
 * Draws letters as felt on a wider backing, built from back to front: a blurred shadow, the
 * backing's dark underside, the backing, a dashed seam, then the letters' edge and face. Measures
 * of width follow the letter size, while the offsets downwards are fixed.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>Words of felt, sewn on.</summary>
public sealed class SewnWords : WordSet
{
    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        // Half of it shows outside the letters: at size 60 the rim is 20.4, so the backing stands
        // out by 10.2.
        float rim = size * .34f;
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.6f)).Thicker(rim).Blur(5);
        canvas.At(0, 7, 1, () => canvas.DrawPath(letters, shadow));
        canvas.At(0, 4, 1, () => canvas.Stroke(letters, tone.Dark, rim));
        canvas.Stroke(letters, Palette.Mix(tone.Dark, tone.Middle, .35f), rim);
        canvas.Dashes(letters, tone.Light, size * .05f, size * .09f, size * .13f);
        using var edge = Paints.Fill(tone.Dark).Thicker(size * .05f);
        using var felt = Paints.Vertical(
            letters.Bounds.Top,
            letters.Bounds.Bottom,
            SKColors.White,
            tone.Light,
            tone.Middle
        );
        canvas.At(0, 2, 1, () => canvas.DrawPath(letters, edge));
        canvas.DrawPath(letters, felt);
    }
}
