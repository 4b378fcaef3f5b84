/*
 * Paints a frame from the back to the front: key, dark copy of the wheel, bright wheel, blue disc,
 * rivets. The key comes from TinNotes, and Tooth supplies the twelve teeth that are joined with
 * the disc.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>A brass wheel of a large clock, with the key to wind the portrait up.</summary>
public sealed class CogFrame : FrameSet
{
    protected override void Draw(SKCanvas canvas)
    {
        // At 135 degrees the key points to the lower right. Tooth 4 stands at the same angle and
        // is drawn later, so it covers the end of the shaft. Turning the teeth would lay that end
        // bare.
        canvas.At(104, 104, 1.1f, () => TinNotes.DrawKey(canvas), 135);
        using var disc = Shapes.Circle(0, 0, 130);
        using var wheel = Scissors.Union([disc, .. Enumerable.Range(0, 12).Select(Tooth)]);
        using var paint = Shapes.Circle(0, 0, 121);
        canvas.At(
            0,
            5,
            1,
            () => canvas.Sheet(wheel, "#9A5A2C", "#9A5A2C", lift: 5, shadow: .6f, lip: 0)
        );
        canvas.Sheet(wheel, "#FFE3A0", "#E8963A", shadow: 0, lip: .8f);
        canvas.Sheet(paint, "#2B5FB0", "#4C9FE0", lift: 0, shadow: 0, lip: 0);
        using var rivets = Shapes.Circle(0, 0, 112);
        // The circle is about 703.7 long, which makes twelve gaps of 58.6. Another radius needs
        // another gap.
        canvas.Around(
            rivets,
            58.6f,
            _ =>
            {
                using var rivet = Shapes.Circle(0, 0, 6);
                canvas.Fill(rivet, SKColors.White);
            }
        );
    }

    /// <summary>
    /// The foot of a tooth lies at 124, inside the disc of 130, so the union leaves no slit.
    /// </summary>
    private static SKPath Tooth(int i) =>
        Shapes
            .RoundPolygon(4, (-17, -124), (-12, -152), (12, -152), (17, -124))
            .At(0, 0, 1, i * 30 + 15);
}
