/*
 * Draws a tilted postage stamp as a frame: perforated paper, a coloured picture field and the
 * waves of a postmark across its lower right corner.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>The portrait on a stamp of its own, already stamped.</summary>
public sealed class StampFrame : FrameSet
{
    protected override void Draw(SKCanvas canvas) =>
        canvas.At(0, 6, 1, () => DrawStamp(canvas), -5);

    private static void DrawStamp(SKCanvas canvas)
    {
        using var paper = AirMail.Perforated(-138, -138, 138, 138);
        // Leaves a white border of 22 on each side.
        using var picture = Shapes.Between(-116, -116, 116, 116, 8);
        using var waves = Shapes.Svg(
            "M 20,112 q 16,-14 32,0 t 32,0 t 32,0 M 20,96 q 16,-14 32,0 t 32,0 t 32,0 M 20,128 q 16,-14 32,0 t 32,0 t 32,0"
        );
        canvas.Sheet(paper, "#FFFFFF", "#FFEBCB", lift: 7, shadow: .6f, lip: 0);
        canvas.Sheet(picture, "#5C9BEB", "#4A3FA8", shadow: 0, lip: 0);
        // The fourth corner, at the lower right, stays free for the waves.
        foreach (var (x, y) in new[] { (-92f, -92f), (92f, -92f), (-92f, 92f) })
        {
            using var star = Shapes.Star(17, .5f).At(x, y);
            canvas.Fill(star, Palette.AmberLight);
        }
        // Last, because the lowest wave, at 128, lies on the paper's border beyond the picture's
        // edge at 116.
        canvas.Stroke(waves, "#2B1039", 5);
    }
}
