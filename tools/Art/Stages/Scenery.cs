/*
 * Draws the shared pieces of scenery on a canvas: rings of sheets around a light, stars, a moon, a
 * moth and a tree. Cloud and Hill only build a path and hand it back, so the caller picks the
 * paint and disposes of the path. Rings calls Dawn before it lays its sheets, because the light
 * has to lie under them. Nothing is kept between calls; Stars takes its scatter from the seed, so
 * the same arguments give the same sky.
 */
namespace Lanternfall.Art.Stages;

/// <summary>Cut-paper scenery: the sheets that every screen and every stage is built from.</summary>
public static partial class Scenery
{
    /// <summary>Rings of cut paper, lightest in the middle: the quiet version of the light box.</summary>
    public static void Rings(
        SKCanvas canvas,
        float width,
        float height,
        float x,
        float y,
        float radiusX,
        float radiusY
    )
    {
        const int count = 5;
        // Reaches 60 past the canvas on each side, which keeps the outer edges of the sheets out
        // of sight.
        var all = new SKRect(-60, -60, width + 60, height + 60);
        SKColor light = Palette.Hex("#8E5CC4"),
            dark = Palette.Hex("#1E1756");
        Dawn(canvas, x, y, radiusX, radiusY);
        for (int i = 0; i < count; i++)
        {
            // The holes grow in even steps: 1, 1.34, 1.68, 2.02 and 2.36 times the radius. The
            // smallest goes down first, so each later sheet lies on top and leaves the rim of the
            // one before it showing.
            float size = 1 + i * .34f;
            // A power below 1 darkens the first sheets faster than even steps would: ring 0 stands
            // at .2^.72, about .31 instead of .2, and ring 4 reaches 1, the dark colour itself.
            var top = Palette.Mix(light, dark, MathF.Pow((i + 1f) / count, .72f));
            // For the inner rings top is mixed with itself, which leaves one flat colour; just the
            // outermost gets a gradient.
            var bottom = Palette.Mix(top, i == count - 1 ? Palette.Hex("#33287C") : top, .6f);
            using var ring = Shapes.Frame(
                all,
                x,
                y,
                radiusX * size,
                radiusY * size,
                11 + i,
                .035f,
                .2f + i * .37f
            );
            using var fill = Paints.Vertical(0, height, top, bottom);
            canvas.Sheet(ring, fill, shadow: .45f, lip: 0);
        }
    }

    private static void Dawn(SKCanvas canvas, float x, float y, float radiusX, float radiusY) =>
        canvas.At(
            x,
            y,
            1,
            () =>
            {
                // Squashes the round gradient into an oval with the proportions of the hole, so
                // radiusX must not be 0.
                canvas.Scale(1, radiusY / radiusX);
                SKColor[] dawn =
                [
                    Palette.Hex("#FFE3A6"),
                    Palette.Hex("#FFC07C"),
                    Palette.Hex("#EE8594"),
                    Palette.Hex("#A862C0"),
                ];
                // The gradient ends at 1.12 times the radius, a little behind the rim of the first
                // ring, so its last colour does not stop inside the hole.
                using var light = Paints.Radial(0, 0, radiusX * 1.12f, dawn, [0, .42f, .74f, 1]);
                canvas.DrawPaint(light);
            }
        );

    public static void Stars(SKCanvas canvas, SKRect area, int count, uint seed, float size = 1)
    {
        // Each star takes six draws, whichever branch it ends in. A larger count therefore adds
        // stars without moving the earlier ones; one more draw in the loop would move all but the
        // first.
        var chance = new Chance(seed);
        for (int i = 0; i < count; i++)
        {
            float x = area.Left + chance.Next() * area.Width,
                y = area.Top + chance.Next() * area.Height;
            // The product of two draws leans towards 0, so small stars are common and large ones
            // rare. With size 1 the reach runs from 2.2 to 8.2.
            float reach = (2.2f + chance.Next() * chance.Next() * 6) * size;
            using var light = Paints.Fill(
                Palette
                    .Mix(Palette.Glow, Palette.RoseLight, chance.Next())
                    .Opacity(.35f + chance.Next() * .5f)
            );
            // Passing 5.5 takes a product above .55. What stays below is a plain dot; the rest get
            // a glow and four points.
            if (reach <= 5.5f * size)
            {
                canvas.DrawCircle(x, y, reach * .62f, light);
                continue;
            }
            canvas.Glow(x, y, reach * 4, Palette.AmberLight, .35f);
            using var star = Shapes.Star(reach * 1.5f, .42f, 4, .12f).At(x, y);
            canvas.DrawPath(star, light);
        }
    }

    public static void Moon(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Glow(x, y, radius * 1.95f, Palette.Glow, .8f);
        // The middle of the gradient sits up and to the left of the disc, which makes the moon
        // look round instead of flat.
        using (
            var light = Paints.Radial(
                x - radius * .16f,
                y - radius * .28f,
                radius * 1.35f,
                [Palette.Hex("#FFFDEB"), Palette.Hex("#FFE0A0")]
            )
        )
            canvas.DrawCircle(x, y, radius, light);
        // Places and sizes are shares of the radius, so the craters keep their pattern at any
        // size. With radius 100 the first lies 60 left and 34 up, 12 in radius; all four stay
        // inside the disc.
        foreach (
            var (dx, dy, size) in new[]
            {
                (-.6f, -.34f, .12f),
                (.6f, -.2f, .16f),
                (.4f, -.7f, .08f),
                (-.24f, -.74f, .06f),
            }
        )
            using (var crater = Shapes.Circle(x + dx * radius, y + dy * radius, size * radius))
                canvas.Fill(crater, Palette.Hex("#FFD68A").Opacity(.5f));
    }

    /// <summary>
    /// y is the flat underside. The circles end slightly above it, at least .06 of the height, so
    /// that only the bar touches the base line. They are placed by width but sized by height, so a
    /// cloud narrower than about 1.3 times its height lets them stick out at the sides.
    /// </summary>
    public static SKPath Cloud(float x, float y, float width, float height) =>
        Scissors.Union(
            Shapes.RoundRect(x - width / 2, y - height * .42f, width, height * .42f, height * .21f),
            Shapes.Circle(x - width * .2f, y - height * .42f, height * .36f),
            Shapes.Circle(x + width * .08f, y - height * .56f, height * .46f),
            Shapes.Circle(x + width * .28f, y - height * .36f, height * .28f)
        );

    /// <summary>spread is how far its wings are open.</summary>
    public static void Moth(
        SKCanvas canvas,
        string light,
        string dark,
        string body,
        float spread = 1
    )
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                // Narrows the wing towards the body without making it lower: at spread .5 the
                // point at 54 falls at 27. The spot is drawn under the same scale and stays on the
                // wing.
                canvas.Scale(spread, 1);
                using var wing = Shapes.Svg(
                    "M 0,-6 C 12,-40 52,-46 54,-22 C 56,-4 36,6 20,6 C 40,10 40,34 24,36 C 10,36 2,18 0,8 Z"
                );
                using var spot = Shapes.Circle(35, -20, 7);
                canvas.Sheet(wing, light, dark, lift: 4, shadow: .4f, lip: .5f);
                canvas.Fill(spot, Palette.AmberLight);
            }
        );
        // Comes after the wings, to cover the seam where they meet at x = 0.
        using var trunk = Shapes.RoundRect(-6, -18, 12, 48, 6);
        canvas.Sheet(trunk, body, body, lift: 2);
    }

    /// <summary>
    /// The heights are y positions on the canvas, not distances from bottom, and are spread evenly
    /// from left to right. It takes two or more to make a curve; an empty list fails at heights[0].
    /// </summary>
    public static SKPath Hill(float left, float right, float bottom, params float[] heights) =>
        Shapes.Build(path =>
        {
            float step = (right - left) / (heights.Length - 1);
            path.MoveTo(left, bottom);
            path.LineTo(left, heights[0]);
            // Both control points stand halfway between two heights, one level with each. The line
            // is thus flat at each height, joins smoothly and does not overshoot. From 0 to 300
            // with four heights, a step is 100 and the first pair stands at 50.
            for (int i = 0; i < heights.Length - 1; i++)
                path.CubicTo(
                    left + step * (i + .5f),
                    heights[i],
                    left + step * (i + .5f),
                    heights[i + 1],
                    left + step * (i + 1),
                    heights[i + 1]
                );
            path.LineTo(right, bottom);
            path.Close();
        });

    public static void Tree(
        SKCanvas canvas,
        float x,
        float y,
        float size,
        SKColor top,
        SKColor bottom
    )
    {
        // y is the ground: the trunk goes 10 * size below it and 20 * size up into the crown, so
        // the union is one piece with one shadow.
        using (
            var tree = Scissors.Union(
                Shapes.RoundRect(x - 6 * size, y - 60 * size, 12 * size, 70 * size, 4 * size),
                Shapes.Oval(x, y - 96 * size, 40 * size, 56 * size)
            )
        )
        using (var fill = Paints.Vertical(y - 150 * size, y, top, bottom))
            canvas.Sheet(tree, fill, lift: 4, shadow: .35f, lip: .14f);
        // A stem and two side branches, in the same units as the tree, so that they stay on it at
        // any size.
        using var branches = Shapes.Svg(
            $"M {x},{y - 50 * size} L {x},{y - 118 * size} M {x},{y - 74 * size} L {x + 16 * size},{y - 92 * size} M {x},{y - 88 * size} L {x - 15 * size},{y - 106 * size}"
        );
        canvas.Stroke(branches, bottom.Opacity(.6f), 4 * size);
    }
}
