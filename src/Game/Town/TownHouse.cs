/*
 * Paints one near house from back to front: wall, windows, then a TownShop over the foot and a
 * TownRoof over the top edge. The column count and roof kind are drawn on construction, so Right
 * is known at once, and TownPainter uses it to place the street lamp and the next house. All
 * chance, the shop's included, comes from the one Random that TownPainter hands from house to
 * house, so adding, dropping or moving a draw alters this house and those after it.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>A house with some windows lit, and friends of the singers at some of these.</summary>
internal sealed class TownHouse(SKCanvas canvas, float left, float eaves, Random chance)
{
    private const float Column = 118;
    /// <summary>
    /// From one sill to the next, which leaves 52 of wall between two rows of windows.
    /// </summary>
    private const float Floor = 152;

    /// <summary>Of a window, inside its frame.</summary>
    private const float Width = 66;
    private const float Height = 100;

    /// <summary>How far it shines.</summary>
    private const float Light = 130;

    /// <summary>From the ground to the sills above the shop.</summary>
    private const float ShopHeight = 236;

    /// <summary>
    /// Two or three, since the upper bound is excluded.
    /// </summary>
    private readonly int columns = chance.Next(2, 4);
    private readonly int roof = chance.Next(TownRoof.Kinds);

    /// <summary>
    /// The 16 is the margin of 8 at both sides of the columns: two columns make a house 252 wide,
    /// three make 370.
    /// </summary>
    public float Right => left + columns * Column + 16;

    /// <param name="lamps">Gets the windows with light where nobody stands.</param>
    public void Paint(float ground, TownColours colours, List<TownLamp> lamps)
    {
        var wall = Palette.Mix(colours.Night, colours.Far, 0.55f);
        var frame = Palette.Mix(wall, Palette.Night0, 0.5f);
        using (var front = Shapes.Between(left, eaves, Right, ground + 40, 6))
            canvas.Sheet(front, wall, frame, 6, 0.5f, 0);
        // With the ground at 1806 sills must stay above 1570: eaves at 1200 give rows at 1360 and
        // 1512, while eaves at 1420 give none.
        for (float sill = eaves + 160; sill < ground - ShopHeight; sill += Floor)
        for (int i = 0; i < columns; i++)
        {
            float x = left + 8 + (i + 0.5f) * Column;
            bool isLit = chance.NextSingle() > 0.48f;
            PaintWindow(x, sill, isLit, wall, frame);
            // The second draw is made for lit windows only. A friend takes the place of both the
            // bars and the lamp.
            if (isLit && chance.Next(2) == 1)
            {
                PaintFriend(x, sill);
                continue;
            }
            PaintBars(x, sill, frame);
            if (isLit)
                lamps.Add(new(new(x, sill - Height / 2), Light, Palette.Amber));
        }
        new TownShop(canvas, left + 14, Right - 14, ground).Paint(colours, chance);
        using var top = TownRoof.Cut(roof, left, eaves, Right - left);
        var tiles = Palette.Mix(colours.Night, colours.Far, 0.2f);
        canvas.Sheet(top, Palette.Mix(tiles, colours.Near, 0.22f), tiles, 7, 0.55f, 0.22f);
    }

    private void PaintWindow(float x, float sill, bool isLit, SKColor wall, SKColor frame)
    {
        if (isLit)
            canvas.Glow(x, sill - Height / 2, Light, Palette.Amber, 0.2f);
        using var pane = Pane(x, sill);
        // The pane is painted next and covers the inner half of this stroke, so 8 of the frame
        // stays visible around it.
        canvas.Stroke(pane, frame, 16);
        if (isLit)
            canvas.Sheet(
                pane,
                Palette.AmberLight,
                Palette.Mix(Palette.Amber, Palette.Ember, 0.4f),
                shadow: 0,
                lip: 0
            );
        else
            canvas.Fill(pane, Palette.Mix(wall, Palette.Night0, 0.25f));
    }

    private void PaintFriend(float x, float sill)
    {
        int who = chance.Next(20);
        using var pane = Pane(x, sill);
        canvas.Inside(
            pane,
            () => canvas.At(x, sill + 2, 1.12f, () => Townsperson.Draw(canvas, who))
        );
    }

    private void PaintBars(float x, float sill, SKColor colour)
    {
        using var bar = Paints.Stroke(colour, 6);
        canvas.DrawLine(x, sill - Height, x, sill, bar);
        canvas.DrawLine(x - Width / 2, sill - 52, x + Width / 2, sill - 52, bar);
    }

    private static SKPath Pane(float x, float sill) =>
        Shapes.RoundRect(x - Width / 2, sill - Height, Width, Height, 30);
}
