/*
 * Paints the back wall with its oven, tiles, shelves and hanging pans. Cut first moves the origin
 * to the middle of the box, and every helper counts x from there. It then works from back to
 * front, so changing the order of the calls changes what covers what. The box may be much wider
 * than Size, since KitchenLook ties its width to the window; tiles and rail therefore run from
 * edge to edge of the box, while the rest has fixed places.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>The kitchen at midnight. Its light is the fire of a round oven.</summary>
internal sealed record KitchenWall : PaperPiece
{
    /// <summary>In units of the canvas: wider than the screen, for when it is seen from further away.</summary>
    public static readonly Vector2 Size = new(1140, 720);

    /// <summary>
    /// The height of the oven's centre. Dome, stones, mouth and the light on the wall all go round
    /// it, so they move together.
    /// </summary>
    private const float Y = 640;

    /// <summary>Everything is drawn from the middle.</summary>
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        // Canvas and box shift against each other, so the box still covers the same area: one from
        // 0 to 1140 becomes -570 to 570.
        canvas.Translate(box.MidX, 0);
        box.Offset(-box.MidX, 0);
        using (
            var wall = Paints.Radial(
                0,
                Y,
                900,
                [
                    Palette.Hex("#FF9A66"),
                    Palette.Hex("#C74F6E"),
                    Palette.Hex("#6A2C78"),
                    Palette.Hex("#2C1C60"),
                ],
                [0.1f, 0.4f, 0.7f, 1]
            )
        )
            canvas.DrawRect(box, wall);
        CutTiles(canvas, box);
        CutOven(canvas);
        // The outer two lie beyond a wall of the plain Size, which ends at 570, and appear when
        // the box is wider.
        foreach (int x in new[] { -780, -420, 420, 780 })
            CutShelf(canvas, x);
        CutRail(canvas, box);
        // Comes last, so that the lanterns' light also falls on the outer shelves: the glow of the
        // nearest goes in as far as 1075 - 520 = 555.
        canvas.OnBothSides(0, () => KitchenCorner.Cut(canvas));
    }

    private static void CutTiles(SKCanvas canvas, SKRect box)
    {
        using var joint = Paints.Stroke(Palette.Night0.Opacity(0.12f), 4);
        // Stops at the first row that would begin below the box: for a height of 720 the last is
        // row 9, at 666.
        for (int row = 0; row * 74 < box.Height; row++)
        {
            canvas.DrawLine(box.Left, row * 74, box.Right, row * 74, joint);
            // Odd rows begin 70 further right, half a tile, as in a brick wall. The pattern starts
            // at the left edge and not in the middle, so it shifts when the width changes.
            for (float x = box.Left + row % 2 * 70; x < box.Right; x += 140)
                canvas.DrawLine(x, row * 74, x, row * 74 + 74, joint);
        }
    }

    private static void CutOven(SKCanvas canvas)
    {
        // Its foot at 460 stays hidden, because the dome, whose top is at 310, is drawn over it.
        using (var chimney = Shapes.Between(-118, -60, 118, Y - 180, 0))
            canvas.Sheet(chimney, "#7A2F6A", "#B8485E", lift: 12, shadow: 0.5f, lip: 0);
        using (var hood = Shapes.RoundPolygon(16, (-150, 176), (150, 176), (262, 330), (-262, 330)))
            canvas.Sheet(hood, "#FFB36A", "#B4483E", lift: 12, shadow: 0.55f, lip: 0.5f);
        using (var edge = Shapes.Between(-276, 318, 276, 350, 14))
            canvas.Sheet(edge, "#FFE2A0", "#E4873A", lift: 8, lip: 0.6f);
        using (var dome = Shapes.Circle(0, Y, 330))
            canvas.Sheet(dome, "#D9604E", "#7E2A5C", lift: 14, shadow: 0.6f, lip: 0.3f);
        for (int i = 0; i < 15; i++)
        {
            // Spreads 15 stones over the upper half circle, 12 degrees apart, from 186 to 354. As
            // y goes down, these angles lie above the centre. Stone 7 is at 270 degrees, which
            // puts it at (0, 372), and the added 90 makes a full turn, so it stands upright.
            float angle = MathF.PI * (1 + (i + 0.5f) / 15);
            using var stone = Shapes
                .RoundRect(-24, -34, 48, 68, 12)
                .At(
                    MathF.Cos(angle) * 268,
                    Y + MathF.Sin(angle) * 268,
                    1,
                    angle * 180 / MathF.PI + 90
                );
            canvas.Sheet(
                stone,
                i % 2 == 0 ? "#FFC08A" : "#F59A6E",
                "#C4544E",
                lift: 4,
                shadow: 0.4f,
                lip: 0.4f
            );
        }
        // The stones reach in to 268 - 34 = 234, so a radius of 226 leaves a narrow rim of the
        // dome between them and the fire.
        using var mouth = Shapes.Circle(0, Y, 226);
        // The hottest point is 90 below the mouth's centre. From there the upper rim is 226 + 90 =
        // 316 away, within the radius of 330, so the colours run nearly to their end at the top.
        using (
            var fire = Paints.Radial(
                0,
                Y + 90,
                330,
                [
                    SKColors.White,
                    Palette.Glow,
                    Palette.AmberLight,
                    Palette.Amber,
                    Palette.Ember,
                    Palette.Hex("#A8323C"),
                ],
                [0, 0.22f, 0.42f, 0.6f, 0.8f, 1]
            )
        )
            canvas.DrawPath(mouth, fire);
        canvas.InnerShadow(mouth, Palette.Hex("#6A1F3A").Opacity(0.8f), 30, 14);
        canvas.Glow(0, Y, 620, Palette.Amber, 0.5f);
    }

    private static void CutShelf(SKCanvas canvas, float x)
    {
        // The jars' feet and the plank's upper edge share the height 452. Change them together, or
        // the jars float or sink in.
        CutJar(canvas, x - 62, 452, 62, 84, "#9FEBD8", "#2A8F96", Palette.AmberLight);
        CutJar(canvas, x + 14, 452, 54, 60, "#FFC0C6", "#C2416A", Palette.Paper);
        CutJar(canvas, x + 78, 452, 46, 96, "#C9B0F5", "#6B46B4", Palette.Rose);
        using (var plank = Shapes.Between(x - 130, 452, x + 130, 474, 8))
            canvas.Sheet(plank, "#C8604A", "#7A2F56", lift: 9, shadow: 0.55f, lip: 0.4f);
    }

    private static void CutJar(
        SKCanvas canvas,
        float x,
        float foot,
        float width,
        float height,
        string top,
        string bottom,
        SKColor lid
    )
    {
        using (var jar = Shapes.Between(x - width / 2, foot - height, x + width / 2, foot, 14))
            canvas.Sheet(jar, top, bottom, lift: 5, shadow: 0.4f, lip: 0.5f);
        // Slightly narrower than the jar, and it overlaps the rim by 8, so no gap opens: a jar 84
        // high begins at 368, and its lid goes from 356 to 376.
        using var cap = Shapes.Between(
            x - width / 2 + 3,
            foot - height - 12,
            x + width / 2 - 3,
            foot - height + 8,
            7
        );
        canvas.Sheet(
            cap,
            lid,
            Palette.Mix(lid, Palette.Ember, 0.4f),
            lift: 3,
            shadow: 0.4f,
            lip: 0.4f
        );
    }

    /// <summary>Pans and ladles, dark against the light, since they hang nearer to the eye.</summary>
    private static void CutRail(SKCanvas canvas, SKRect box)
    {
        using (var rail = Shapes.Between(box.Left, 150, box.Right, 162, 6))
            canvas.Sheet(rail, "#3A2470", "#241852", lift: 8, shadow: 0.5f, lip: 0);
        foreach (
            var (x, size) in new[]
            {
                (-620, 50f),
                (-460, 62f),
                (-318, 44f),
                (322, 48f),
                (460, 64f),
                (610, 46f),
            }
        )
        {
            // The centre moves down with the size, so each pan's upper edge meets the handle's end
            // at 250, however large it is.
            using var pan = Scissors.Union(
                Shapes.Capsule(x, 166, x, 250, 8),
                Shapes.Circle(x, 250 + size, size)
            );
            canvas.Sheet(pan, "#4A2A78", "#2A1A5A", lift: 8, shadow: 0.45f, lip: 0);
            using var inner = Shapes.Circle(x, 250 + size, size * 0.72f);
            canvas.Fill(inner, Palette.Hex("#6A3A86"));
            // The shift changes sign at the middle, so the pans on either side shine as mirror
            // images.
            canvas.Crescent(inner, Palette.Hex("#E07A6E").Opacity(0.7f), x < 0 ? -7 : 7, -5);
        }
    }
}
