/*
 * Paints the layers of a score bar, one to each override. Band and trough are placed by Left,
 * Right and Bar, while the share starts at 0,0 and the mouse is centred on 0,0, so neither of
 * those depends on where the bar lies. Only the share's size comes from Bar.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>A shelf of the bakery. Between both shares a mouse eats its way to the loser.</summary>
public sealed class BakeryShelf : BarSet
{
    protected override void DrawBand(SKCanvas canvas)
    {
        using var shelf = Shapes.Between(Left - 9, 0, Right + 9, 78);
        using var icing = Shapes.Scallops(Left - 9, -2, Right + 9, 7, 22, 17);
        canvas.Sheet(shelf, "#D98E4C", "#A35D2C", lift: 12, shadow: .8f, lip: 0);
        DrawLace(canvas);
        canvas.Sheet(icing, "#FFFFFF", "#FFE3EA", lift: 5, shadow: .35f, lip: 0);
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        // Larger than the bar by 14 at the sides and 12 above and below, which leaves a rim around
        // the shares.
        using var tray = Shapes.RoundRect(SKRect.Inflate(Bar, 14, 12), 26);
        canvas.Sheet(tray, "#FFE9C8", "#F2B878", lift: 5, shadow: .5f, lip: .7f);
        canvas.InnerShadow(tray, Palette.PaperShadow.Opacity(.5f), 8, 4);
    }

    protected override void DrawShare(SKCanvas canvas)
    {
        using var share = Shapes.RoundRect(0, 0, Bar.Width, Bar.Height, 14);
        canvas.Sheet(share, "#FFFFFF", "#CDC3D2", shadow: 0, lip: 0);
        // The stripes overshoot the share on purpose; the clip gives them its rounded ends.
        canvas.Inside(
            share,
            () =>
            {
                using var stripe = Paints.Stroke(Palette.Hex("#FFFFFF"), 10);
                using var shade = Paints.Stroke(Palette.Hex("#D8CFDD"), 10);
                // A pair of stripes repeats every 44, the darker one 22 after the lighter.
                // Starting at -20 lets the first slanted line, from (-20, 34) to (6, -6), cross
                // the left edge.
                for (float x = -20; x < Bar.Width; x += 44)
                {
                    canvas.DrawLine(x, 34, x + 26, -6, stripe);
                    canvas.DrawLine(x + 22, 34, x + 48, -6, shade);
                }
            }
        );
    }

    protected override void DrawMeeting(SKCanvas canvas)
    {
        // The ears are painted before the head, which hides their lower parts.
        using var ears = Scissors.Union(Shapes.Circle(-24, -30, 17), Shapes.Circle(24, -30, 17));
        using var inner = Scissors.Union(Shapes.Circle(-24, -29, 9), Shapes.Circle(24, -29, 9));
        using var head = Shapes.Svg(
            "M -36,-6 C -36,-34 36,-34 36,-6 C 36,20 14,36 0,36 C -14,36 -36,20 -36,-6 Z"
        );
        using var eyes = Scissors.Union(Shapes.Circle(-14, -2, 6), Shapes.Circle(14, -2, 6));
        using var nose = Shapes.Oval(0, 16, 7, 5);
        canvas.Sheet(ears, "#F4EDF7", "#CBBBD8", lift: 4, shadow: .6f);
        canvas.Fill(inner, Palette.Rose);
        canvas.Sheet(head, "#FFFFFF", "#D8CBE3", lift: 5, shadow: .6f, lip: .6f);
        canvas.Fill(eyes, Palette.Outline);
        canvas.Fill(nose, Palette.Berry);
    }

    private static void DrawLace(SKCanvas canvas)
    {
        // The last ring lands between Right - 6 and Right + 30, so the lace reaches the end
        // whatever the width. Its centres lie 2 below the shelf's lower edge, so about half of
        // each ring hangs free.
        for (float x = Left; x < Right + 30; x += 36)
        {
            using var hole = Shapes.Ring(x, 80, 20, 8);
            canvas.Sheet(hole, "#FFF6E6", "#FFE3C0", lift: 4, shadow: .5f, lip: .5f);
        }
    }
}
