/*
 * Paints a market stall in code and registers it as a sprite under a resource name. Define gives
 * the resources a factory that runs Paint on a canvas of fixed size. Paint works from back to
 * front, since later sheets cover parts of earlier ones, and its steps share one set of pixel
 * coordinates, with y growing downward.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>The stall that Nell stands behind while the player is in the shop: roof, counter and what lies on it.</summary>
internal static class NellsStall
{
    /// <summary>Its stage.</summary>
    public const string Place = "maps/stall";

    private const string Sprite = "pictures/stall";
    private const int Width = 1100;
    private const int Height = 950;
    private const float PixelsPerUnit = 200;

    /// <summary>
    /// Leaves room for what juts out: the roof's rod begins 44 further left, at 16, still inside
    /// the picture.
    /// </summary>
    private const float Left = 60;
    private const float Right = Width - Left;
    private const float Hem = 170;
    private const float Board = 640;
    private const float Thickness = 36;

    public static void Define(World world) =>
        world.Resources.Put(
            Sprite,
            () => new Sprite(Picture.Paint(Width, Height, Paint), PixelsPerUnit)
        );

    private static void Paint(SKCanvas canvas)
    {
        // Later sheets hide both ends: the top at 40 lies under the roof, which begins at 30, and
        // the foot at 680 behind the counter, which begins at 640.
        foreach (float x in new[] { Left + 30, Right - 30 })
            using (var post = Shapes.Between(x - 14, 40, x + 14, Board + 40, 8))
                canvas.Sheet(post, "#8A5BC4", "#5D3A99", lift: 6);
        PaintCounter(canvas);
        Pile(canvas, isGem: false, Left + 150);
        Pile(canvas, isGem: true, Right - 150);
        PaintRoof(canvas);
        PaperLantern.Draw(canvas, Left + 120, Hem + 34, 2.6f, Palette.Rose, lit: true);
        PaperLantern.Draw(canvas, Right - 120, Hem + 34, 2.6f, Palette.Teal, lit: true);
    }

    private static void PaintCounter(SKCanvas canvas)
    {
        const int panels = 7;
        // Reaches 40 below the picture, so its lower edge is cut off.
        using (var front = Shapes.Between(Left + 16, Board, Right - 16, Height + 40, 10))
            canvas.Sheet(front, Palette.Berry, Palette.BerryDark, lift: 10);
        // 948 / 7 gives about 135 a panel, with a diamond 88 wide in its middle.
        float width = (Right - Left - 32) / panels;
        for (int i = 0; i < panels; i++)
        {
            float x = Left + 16 + (i + 0.5f) * width;
            using var diamond = Shapes.RoundPolygon(
                8,
                (x, Board + 74),
                (x + 44, Board + 148),
                (x, Board + 222),
                (x - 44, Board + 148)
            );
            canvas.Sheet(diamond, Palette.AmberLight, Palette.Amber, lift: 4, shadow: 0.35f);
        }
        // Comes after the front to cover its upper edge, and juts out 30 beyond it at each side.
        using var board = Shapes.Between(Left - 14, Board, Right + 14, Board + Thickness, 14);
        canvas.Sheet(board, Palette.Paper, Palette.PaperLow, lift: 12, lip: 0.6f);
    }

    private static void PaintRoof(SKCanvas canvas)
    {
        const int stripes = 11;
        const float top = 30;
        const float sag = 44;
        const float width = (Right - Left + 60) / stripes;
        using (var roof = Shapes.Scallops(Left - 30, top, Right + 30, Hem, stripes, sag))
            canvas.Sheet(roof, Palette.Paper, Palette.PaperLow, lift: 16, shadow: 0.6f, lip: 0);
        // Stripes 0, 2, up to 10 are coloured; as their number is odd, both outer ones are.
        for (int i = 0; i < stripes; i += 2)
        {
            float x = Left - 30 + i * width;
            using var stripe = Shapes.Scallops(x, top, x + width, Hem, 1, sag);
            canvas.Sheet(stripe, Skin.Berry.Top, Skin.Berry.Bottom, shadow: 0, lip: 0);
        }
        using var rod = Shapes.Between(Left - 44, top - 12, Right + 44, top + 12, 12);
        canvas.Sheet(rod, "#8A5BC4", "#5D3A99", lift: 5, lip: 0.5f);
    }

    /// <summary>On the counter, three rows high.</summary>
    private static void Pile(SKCanvas canvas, bool isGem, float middle)
    {
        const float radius = 36;
        // Rows of 3, 2 and 1, each centred on the middle: row 1 lies at -0.5 and 0.5 steps of 68.4
        // pixels, over the gaps of row 0.
        for (int row = 0; row < 3; row++)
        for (int i = 0; i < 3 - row; i++)
            Treasure.Draw(
                canvas,
                isGem,
                middle + (i - (2 - row) / 2f) * radius * 1.9f,
                Board - radius * (0.86f + 1.5f * row),
                radius
            );
    }
}
