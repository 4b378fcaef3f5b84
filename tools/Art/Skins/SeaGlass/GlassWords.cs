/*
 * Draws the letters of a word as glass, from a blurred shadow through two outlines to the filling
 * and a bright edge inside.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>Words of clear glass: their light is at the lower edge.</summary>
public sealed class GlassWords : WordSet
{
    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        // Grows with the letters, while the dark outline is always 8 wider. At size 100 the pale
        // rim is 22 and the dark one 30, which leaves 4 of it to be seen.
        float rim = size * .22f;
        var box = letters.Bounds;
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.6f)).Thicker(rim + 8).Blur(5);
        // Spans the bounds of these letters, so words of any height run through all three colours.
        using var glass = Paints.Vertical(
            box.Top,
            box.Bottom,
            Palette.Mix(tone.Middle, tone.Dark, .55f),
            Palette.Mix(tone.Middle, tone.Dark, .15f),
            tone.Middle
        );
        canvas.At(0, 6, 1, () => canvas.DrawPath(letters, shadow));
        canvas.Stroke(letters, tone.Dark, rim + 8);
        canvas.Stroke(letters, Palette.Mix(tone.Light, SKColors.White, .6f), rim);
        canvas.DrawPath(letters, glass);
        canvas.Inside(letters, () => canvas.Crescent(letters, tone.Light, 2, 3));
    }
}
