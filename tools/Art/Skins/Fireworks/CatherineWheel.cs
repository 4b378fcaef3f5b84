/*
 * Paints a portrait's frame from the back to the front: a glow, twelve arms turned 30 degrees
 * apart, and the wheel over their roots, which begin at about 110, inside its radius of 119.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>A wheel that sprays light all around the portrait.</summary>
public sealed class CatherineWheel : FrameSet
{
    private const int Arms = 12;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 168, Palette.Amber, .9f);
        for (int arm = 0; arm < Arms; arm++)
        {
            // Twelve arms go through the four lanes' colours three times, so no two neighbours
            // match, even where the ring closes.
            var tone = Tone.OfLane(arm % 4);
            canvas.At(0, 0, 1, () => DrawArm(canvas, tone), arm * 360f / Arms);
        }
        using var wheel = Shapes.Circle(0, 0, 119);
        canvas.Sheet(wheel, "#6A45C9", "#35207F", lift: 5, shadow: .6f, lip: .5f);
        using var nails = Shapes.Circle(0, 0, 110);
        // The circle is 2 * pi * 110 = 691 long, which 24 steps of 28.8 fill without a seam.
        canvas.Dashes(nails, Palette.AmberLight, 8, 0, 28.8f);
    }

    /// <summary>Bent by its own turning.</summary>
    private static void DrawArm(SKCanvas canvas, Tone tone)
    {
        using var arm = Shapes.Svg(
            "M -16,-112 C -10,-134 8,-146 34,-150 C 20,-138 16,-126 16,-110 Z"
        );
        using var star = Shapes.Star(13, .4f, 4, .1f).At(42, -150);
        canvas.Sheet(arm, tone.Light, tone.Middle, lift: 3, shadow: .4f, lip: .5f);
        canvas.Fill(star, SKColors.White);
    }
}
