/*
 * Draws a round frame of rope with three finds along its lower half. The layers build on each
 * other: a blurred shadow, the rope, its light strands, and then the finds, which cover the
 * strands beneath them.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>A rope with what was found on the beach: shells, starfish and glass.</summary>
public sealed class BeachFinds : FrameSet
{
    protected override void Draw(SKCanvas canvas)
    {
        using var rope = Shapes.Circle(0, 0, 122);
        using var drop = Paints.Stroke(Palette.Night0.Opacity(.5f), 42).Blur(8);
        canvas.At(0, 6, 1, () => canvas.DrawPath(rope, drop));
        canvas.Stroke(rope, "#A8753F", 40);
        // The circle is about 767 long, so a gap of 26 gives 29 slanted strands, which Around
        // spaces evenly to close the ring.
        canvas.Around(
            rope,
            26,
            _ =>
            {
                using var strand = Shapes.Capsule(-9, 11, 9, -11, 9);
                canvas.Fill(strand, "#F3D9A8");
            }
        );
        canvas.At(-98, 88, .46f, () => DrawFind(canvas, 3, "#FFB36B", "#F2762E"), -20);
        canvas.At(98, 88, .46f, () => DrawFind(canvas, 1, "#FFD9E2", "#FF8FAA"), 16);
        canvas.At(0, 132, .42f, () => DrawFind(canvas, 0, "#C4EEFF", "#4FC3F7"), -50);
    }

    private static void DrawFind(SKCanvas canvas, int shape, string top, string bottom)
    {
        using var find = NoteShapes.Of(shape);
        // Half of this outline shows outside the find; scaled by .46 that is a white edge of about
        // 4.6.
        canvas.Stroke(find, "#FFFFFF", 20);
        canvas.Sheet(find, top, bottom, lift: 6, shadow: .3f, lip: .7f);
    }
}
