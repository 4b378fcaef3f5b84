/*
 * Paints the far part of the kitchen wall: an arched window with a town at night, three lanterns
 * and two strings of onions. KitchenWall calls Cut as its last step, after it has moved the origin
 * to its own middle, so x counts from there and y from the upper edge. Cut works from back to
 * front. The window and the town share Window and Sill, so both move together when these change.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What only a wide window shows of the kitchen: lanterns over the table, and the town behind the panes.</summary>
internal static class KitchenCorner
{
    private const float Window = 1420;
    private const float Sill = 748;

    public static void Cut(SKCanvas canvas)
    {
        // The window comes before the lanterns, so that their glow falls on it: the first one
        // reaches from 1075 to 1595, well over the pane.
        CutWindow(canvas);
        CutLantern(canvas, 1075, 330, Palette.Amber);
        CutLantern(canvas, 1765, 290, Palette.Rose);
        CutLantern(canvas, 2330, 340, Palette.Teal);
        CutBunch(canvas, 2540);
        CutBunch(canvas, 2690);
    }

    private static void CutWindow(SKCanvas canvas)
    {
        const float half = 218;
        const float top = 316;
        // Half and top change by the same 26, which keeps both arches round one centre (290 + 244
        // and 316 + 218 are both 534) and the frame equally wide all round.
        using (var frame = Arch(half + 26, top - 26, Sill + 10))
            canvas.Sheet(frame, "#B4526A", "#6A2C62", lift: 12, shadow: 0.55f, lip: 0.5f);
        using var pane = Arch(half, top, Sill);
        using (
            var night = Paints.Vertical(
                top,
                Sill,
                Palette.Night1,
                Palette.Hex("#4A2F96"),
                Palette.Hex("#C25A8C")
            )
        )
            canvas.DrawPath(pane, night);
        // Needed because the houses are wider than the view: the last one ends at 1420 + 196 + 45
        // = 1661, the pane already at 1638.
        canvas.Inside(pane, () => CutTown(canvas));
        canvas.InnerShadow(pane, Palette.Night0.Opacity(0.7f), 22, 10);
        // The bars come after the town and the inner shadow, and so lie in front of both. The loop
        // disposes each shape that the array creates.
        foreach (
            var bar in new[]
            {
                Shapes.Between(Window - 6, top, Window + 6, Sill, 0),
                Shapes.Between(Window - half, 538, Window + half, 550, 0),
            }
        )
            using (bar)
                canvas.Sheet(bar, "#A84A68", "#6A2C62", lift: 3, shadow: 0.4f, lip: 0.3f);
        using var sill = Shapes.Between(
            Window - half - 60,
            Sill,
            Window + half + 60,
            Sill + 28,
            10
        );
        canvas.Sheet(sill, "#FFB36A", "#B4483E", lift: 10, shadow: 0.55f, lip: 0.5f);
    }

    private static void CutTown(SKCanvas canvas)
    {
        canvas.Glow(Window + 84, 412, 190, Palette.Glow, 0.55f);
        using (var moon = Shapes.Circle(Window + 84, 412, 52))
            canvas.Fill(moon, Palette.Glow);
        using var star = Paints.Fill(Palette.Glow.Opacity(0.8f));
        foreach (var (x, y) in new[] { (-150, 440), (-96, 372), (-30, 428), (20, 360), (168, 502) })
            canvas.DrawCircle(Window + x, y, 4, star);
        foreach (
            var (x, width, top) in new[]
            {
                (-180f, 110f, 608f),
                (-82, 86, 568),
                (20, 110, 638),
                (116, 74, 584),
                (196, 90, 628),
            }
        )
        {
            using var house = Shapes.RoundPolygon(
                5,
                (Window + x - width / 2, Sill),
                (Window + x - width / 2, top),
                (Window + x, top - 42),
                (Window + x + width / 2, top),
                (Window + x + width / 2, Sill)
            );
            canvas.Sheet(house, "#3A2678", "#241852", lift: 3, shadow: 0.4f, lip: 0.2f);
            using var light = Shapes.Between(
                Window + x - 11,
                top + 18,
                Window + x + 11,
                top + 50,
                10
            );
            canvas.Fill(light, Palette.AmberLight);
        }
    }

    /// <summary>A large one, whose light falls on the dishes.</summary>
    private static void CutLantern(SKCanvas canvas, float x, float y, SKColor colour)
    {
        // The light goes first, to lie behind cord and lantern. Its centre is 60 below y, where
        // the cord has already ended.
        canvas.Glow(x, y + 60, 520, colour, 0.42f);
        using (var cord = Paints.Stroke(Palette.Hex("#241852"), 6))
            canvas.DrawLine(x, -40, x, y + 10, cord);
        PaperLantern.Draw(canvas, x, y, 3.1f, colour, lit: true);
    }

    /// <summary>Onions on a string, from the rail.</summary>
    private static void CutBunch(SKCanvas canvas, float x)
    {
        using (var cord = Paints.Stroke(Palette.Hex("#241852"), 5))
            canvas.DrawLine(x, 156, x, 400, cord);
        for (int i = 0; i < 7; i++)
        {
            // Even ones hang left of the cord and odd ones right. The last centre is at 232 + 6 *
            // 29 = 406, so that onion covers the cord's end at 400.
            using var onion = Shapes.Oval(x + (i % 2 == 0 ? -17 : 17), 232 + i * 29, 27, 24);
            canvas.Sheet(
                onion,
                i % 3 == 0 ? "#FFE4C4" : "#F0A06A",
                i % 3 == 0 ? "#C88A6A" : "#A84A4E",
                lift: 4,
                shadow: 0.4f,
                lip: 0.5f
            );
        }
    }

    /// <summary>
    /// A circle makes the round top, and a box as wide as it goes on from its centre down to foot,
    /// so foot must lie below top + half. The caller disposes the path.
    /// </summary>
    private static SKPath Arch(float half, float top, float foot) =>
        Scissors.Union(
            Shapes.Circle(Window, top + half, half),
            Shapes.Between(Window - half, top + half, Window + half, foot, 0)
        );
}
