/*
 * Paints the four parts of a bar: the band behind it, the trough, the share that fills it and the
 * engine where the shares meet. Each override draws its part by itself, with sizes from Left,
 * Right and Bar, which BarSet supplies. DrawBand is the one that needs helpers, DrawPennants and
 * DrawEdge, and their order decides what hides what.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>A toy engine runs on its rails towards the station of the loser.</summary>
public sealed class Railway : BarSet
{
    protected override void DrawBand(SKCanvas canvas)
    {
        using var board = Shapes.Between(Left - 9, 0, Right + 9, 92);
        canvas.Sheet(board, "#4C9FE0", "#2B5FB0", lift: 12, shadow: .8f, lip: 0);
        // Must come before the edges: the lower one covers 80 to 92 and hides the tops of the
        // pennants, which begin at 84.
        DrawPennants(canvas);
        DrawEdge(canvas, 2);
        DrawEdge(canvas, 80);
        for (float x = Left; x < Right; x += 30)
        {
            using var sleeper = Shapes.Between(x, 24, x + 13, 82, 4);
            canvas.Sheet(sleeper, "#B9733C", "#8A4B26", lift: 3, shadow: .5f);
        }
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        // The rail is 9 wider and 8 higher than the groove on each side, and what the groove
        // leaves free is the metal border.
        using var rail = Shapes.RoundRect(SKRect.Inflate(Bar, 9, 8), 12);
        canvas.Sheet(rail, "#FFFFFF", "#A9B0D6", lift: 5, shadow: .6f, lip: .8f);
        using var groove = Shapes.RoundRect(Bar, 6);
        canvas.Fill(groove, "#2C2A5E");
    }

    protected override void DrawShare(SKCanvas canvas)
    {
        // Starts at 0, 0 and takes just the size of Bar, while the trough is drawn at Bar's own
        // place.
        using var share = Shapes.RoundRect(0, 0, Bar.Width, Bar.Height, 6);
        canvas.Sheet(share, "#FFFFFF", "#BDB6CC", shadow: 0, lip: 0);
        canvas.Inside(
            share,
            () =>
            {
                using var seam = Paints.Fill(Palette.Hex("#B3ABC4"));
                using var sheen = Paints.Fill(SKColors.White);
                // Drawn before the seams, so that they cut through the sheen.
                canvas.DrawRect(0, 5, Bar.Width, 5, sheen);
                // A seam is 3 wide, so circles at x - 7 and x + 10 are equally far, 7, from its
                // two sides.
                for (float x = 44; x < Bar.Width; x += 45)
                {
                    canvas.DrawRect(x, 0, 3, Bar.Height, seam);
                    canvas.DrawCircle(x - 7, 20, 2.6f, seam);
                    canvas.DrawCircle(x + 10, 20, 2.6f, seam);
                }
            }
        );
    }

    /// <summary>Seen from the front, because it goes both ways.</summary>
    protected override void DrawMeeting(SKCanvas canvas)
    {
        using var chimney = Shapes.Svg("M -12,-34 L -17,-62 L 17,-62 L 12,-34 Z");
        using var body = Shapes.Circle(0, -6, 37);
        using var door = Shapes.Circle(0, -6, 25);
        using var lamp = Shapes.Circle(0, -8, 13);
        using var bumper = Shapes.Svg("M -40,22 L 40,22 L 30,44 L -30,44 Z");
        // The body has to follow the chimney, whose foot at -34 lies inside it, and the bumper has
        // to follow the body to cover its lower edge. The glow goes over the door but under the
        // lamp, which stays pure white.
        canvas.Sheet(chimney, "#FFE3A0", "#D98A35", lift: 4, shadow: .6f);
        canvas.Sheet(body, "#FF7F9D", "#C42A4F", lift: 6, shadow: .7f, lip: .7f);
        canvas.Sheet(bumper, "#FFE3A0", "#D98A35", lift: 4, shadow: .5f, lip: .7f);
        canvas.Sheet(door, "#5C1F4A", "#8E2146", shadow: 0, lip: 0);
        canvas.Glow(0, -8, 38, Palette.Glow, .9f);
        canvas.Fill(lamp, SKColors.White);
    }

    /// <summary>The colours of the four lanes hang below the board.</summary>
    private static void DrawPennants(SKCanvas canvas)
    {
        int i = 0;
        // Each pennant is 56 wide in a step of 58, which leaves a gap of 2. The colours start
        // again after four, and the tips hang 32 below the board, which ends at 92.
        for (float x = Left; x < Right; x += 58, i++)
        {
            using var pennant = Shapes.RoundPolygon(5, (x, 84), (x + 56, 84), (x + 28, 124));
            canvas.Sheet(
                pennant,
                Palette.LaneLight[i % 4],
                Palette.Lane[i % 4],
                lift: 5,
                shadow: .5f
            );
        }
    }

    private static void DrawEdge(SKCanvas canvas, float y)
    {
        using var edge = Shapes.Between(Left - 9, y, Right + 9, y + 12, 3);
        canvas.Sheet(edge, "#FFE3A0", "#E8963A", lift: 3, shadow: .4f, lip: .6f);
    }
}
