/*
 * Paints the lantern in layers from back to front, so that each part hides the ends of those
 * before it. Cut moves the origin to the middle of the box and sets the scale, and the drawing
 * methods then work in fixed units whatever the size on the screen.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>
/// A round paper lantern that holds a surprise. Nobody lives in it, so it has no outline and no face.
/// </summary>
internal sealed record GachaLantern(Skin Skin, bool Glows = true) : PaperPiece
{
    private const int Ribs = 5;

    protected override Margins Margins => new(60);

    /// <summary>
    /// Only the width sets the scale: a box 250 wide gives 1.25, so the body's half width of 92
    /// becomes 115.
    /// </summary>
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.At(box.MidX, box.MidY, box.Width / 200, () => Draw(canvas));

    /// <summary>200 wide and high, the middle at 0, 0.</summary>
    private void Draw(SKCanvas canvas)
    {
        if (Glows)
            canvas.Glow(0, 0, 130, Palette.Amber, .9f);
        using var loop = Shapes.Ring(0, -86, 13, 7);
        canvas.Sheet(loop, "#FFE08A", "#E58A22", lift: 3, shadow: .3f, lip: 0);
        // Hangs to below 104, past the square's lower edge at 100, so the piece needs room around
        // its box.
        using var tassel = Shapes.Svg("M -9,74 L 9,74 L 15,104 Q 0,110 -15,104 Z");
        canvas.Sheet(tassel, "#FFB02E", "#DF6A1E", lift: 3, shadow: .3f, lip: 0);
        using var body = Shapes.Oval(0, 0, 92, 70);
        canvas.Sheet(body, Skin.Top, Skin.Bottom, lift: 8, shadow: .5f, lip: .5f);
        // The ribs are 74 high against the body's 70 and would stick out without this clipping.
        canvas.Inside(body, () => DrawRibs(canvas));
        using var star = Shapes.Star(40, .5f, 5, .28f).At(0, 4);
        canvas.Glow(0, 4, 62, Palette.Amber, .8f);
        canvas.Sheet(star, Palette.Glow, Palette.AmberLight, lift: 2, shadow: .25f, lip: 0);
        // The caps come last, to cover the body's ends at -70 and 70 and the top of the tassel at
        // 74.
        DrawCap(canvas, -82, -60, 44);
        DrawCap(canvas, 60, 78, 36);
    }

    private void DrawRibs(SKCanvas canvas)
    {
        // Gives half widths of 18.4, 36.8, 55.2 and 73.6. A fifth rib would fall on the body's own
        // edge at 92.
        for (int i = 1; i < Ribs; i++)
        {
            using var rib = Shapes.Oval(0, 0, 92f * i / Ribs, 74);
            canvas.Stroke(rib, SKColors.White.Opacity(.22f), 3);
        }
        using var shine = Shapes.Oval(-52, -30, 15, 24);
        canvas.Fill(shine, SKColors.White.Opacity(.35f));
    }

    private static void DrawCap(SKCanvas canvas, float top, float bottom, float half)
    {
        using var cap = Shapes.Between(-half, top, half, bottom, 8);
        canvas.Sheet(cap, "#FFD768", "#F08A2A", lift: 4, shadow: .35f, lip: .5f);
    }
}
