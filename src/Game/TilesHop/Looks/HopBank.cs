/*
 * Paints the houses, lamps and onlookers of the bank, in units, with the ground at y = 0 and
 * everything above it negative. Each public painter fits its Room, so a caller can size a picture
 * by that and move the origin to match. They paint from back to front, which makes the order of
 * the calls part of the look. A house starts at x = 0 with its wall towards the canal.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>What stands along the canal. Painted for the right bank; the left one has it mirrored.</summary>
internal static class HopBank
{
    /// <summary>Where the water ends.</summary>
    public const float Edge = 6.1f;

    /// <summary>Of the quay, above the water.</summary>
    public const float Height = 0.9f;

    public const int Houses = 3;
    /// <summary>
    /// Has to hold the largest house with its glow. Kind 1 is the tallest: 10.6 to the eaves, 0.72
    /// * 4.6 for the dome and 0.14 for its tip make about 14.1.
    /// </summary>
    public static readonly SKRect HouseRoom = new(-1.2f, -16, 8.2f, 0.2f);
    /// <summary>
    /// The glow around the lamp ends at -3.2 - 1.5 = -4.7. The pool reaches 1.5 * slant below the
    /// ground, so it fits up to a slant of two thirds.
    /// </summary>
    public static readonly SKRect LampRoom = new(-1.6f, -4.8f, 1.6f, 1);

    /// <summary>Kinds of people who watch.</summary>
    public const int Folk = 5;
    public static readonly SKRect FolkRoom = new(-1.6f, -2.9f, 1.6f, 0.8f);

    /// <summary>
    /// By kind, like the eaves below: both need one entry for each of the Houses.
    /// </summary>
    private static readonly float[] Widths = [5.6f, 4.6f, 6.4f];
    private static readonly float[] Eaves = [8.4f, 10.6f, 7];

    public static void PaintHouse(SKCanvas canvas, HopTheme theme, int kind)
    {
        var (width, eaves) = (Widths[kind], Eaves[kind]);
        var wall = Palette.Mix(theme.Middle, Palette.Night1, 0.3f);
        using var front = Shapes.RoundRect(0, -eaves, width, eaves + 0.2f, 0.15f);
        using var roof = Roof(kind, width, eaves);
        using (
            var paper = Paints.Vertical(
                -eaves,
                0,
                Palette.Mix(wall, theme.Light, 0.4f),
                wall,
                Palette.Mix(wall, Palette.Night0, 0.55f)
            )
        )
            canvas.DrawPath(front, paper);
        // The gate lights what looks towards the canal.
        canvas.Crescent(front, theme.Haze.Opacity(0.55f), 0.14f, 0);
        // The roof's own shape, a little lower and cut to the front, painted before the roof: only
        // a soft strip under the eaves remains.
        using (var shadow = Paints.Fill(Palette.Night0.Opacity(0.5f)).Blur(0.16f))
            canvas.Inside(front, () => canvas.DrawPath(roof.At(0, 0.25f), shadow));
        canvas.Fill(roof, Palette.Mix(wall, Palette.Night0, 0.4f));
        canvas.Crescent(roof, theme.Haze.Opacity(0.6f), 0.13f, 0.12f);
        // Windows come after the roof, as the dome's lower half hangs over the wall where the top
        // ones are. Floors stop where the shop needs the wall: kind 1 has 10.6 - 3.2 = 7.4 to
        // fill, so three floors at 0, 2.6 and 5.2, and the lowest panes end at -3.2, just above
        // the awning. The remainder by 4 leaves one window dark in each house, at a place that
        // changes with the kind.
        for (int floor = 0; floor * 2.6f < eaves - 3.2f; floor++)
        for (int column = 0; column < 2; column++)
            PaintWindow(
                canvas,
                width * (0.28f + column * 0.44f),
                -eaves + 1.5f + floor * 2.6f,
                isLit: (floor * 2 + column + kind) % 4 != 3,
                wall
            );
        PaintShop(canvas, width);
        // Last, since it hangs over the upper edge of the shop's opening.
        PaintAwning(canvas, kind, width);
    }

    public static void PaintLamp(SKCanvas canvas, float slant)
    {
        PaintPool(canvas, 1.5f, slant, 0.6f);
        using (var post = Shapes.Capsule(0, 0, 0, -3, 0.07f))
            canvas.Fill(post, Palette.Night0);
        canvas.Glow(0, -3.2f, 1.5f, Palette.Amber, 0.95f);
        using var lamp = Shapes.Oval(0, -3.2f, 0.4f, 0.46f);
        using (var light = Paints.Vertical(-3.7f, -2.7f, SKColors.White, Palette.Amber))
            canvas.DrawPath(lamp, light);
        using var caps = Scissors.Union(
            Shapes.RoundRect(-0.2f, -3.76f, 0.4f, 0.14f, 0.05f),
            Shapes.RoundRect(-0.2f, -2.8f, 0.4f, 0.14f, 0.05f)
        );
        canvas.Fill(caps, Palette.BerryDark);
    }

    public static void PaintFolk(SKCanvas canvas, float slant, int who)
    {
        PaintPool(canvas, 1.1f, slant, 0.35f);
        // A townsperson is drawn 30 times larger than the units here. The pool must come before
        // this, and the scale stays on the canvas afterwards.
        canvas.Scale(1 / 30f);
        Townsperson.Draw(canvas, who);
    }

    /// <summary>Light on the ground.</summary>
    private static void PaintPool(SKCanvas canvas, float radius, float slant, float strength)
    {
        canvas.Save();
        // Squeezes the round glow into an oval that seems to lie on the ground.
        canvas.Scale(1, slant);
        canvas.Glow(0, 0, radius, Palette.Amber, strength);
        canvas.Restore();
    }

    private static SKPath Roof(int kind, float width, float eaves)
    {
        float middle = width / 2;
        // A pointed roof, a dome with a tip, or a flat one with a chimney. They jut out over the
        // walls by 0.6, 0.2 and 0.4, which the room for a house has to allow.
        return kind switch
        {
            0 => Shapes.RoundPolygon(
                0.3f,
                (-0.6f, 0.4f - eaves),
                (middle, -eaves - width * 0.6f),
                (width + 0.6f, 0.4f - eaves)
            ),
            1 => Scissors.Union(
                Shapes.Oval(middle, -eaves, middle + 0.2f, width * 0.46f),
                Shapes.Capsule(middle, -eaves - width * 0.4f, middle, -eaves - width * 0.72f, 0.14f)
            ),
            _ => Scissors.Union(
                Shapes.RoundRect(-0.4f, -eaves - 0.3f, width + 0.8f, 0.8f, 0.3f),
                Shapes.RoundRect(width * 0.62f, -eaves - 1.7f, 0.9f, 2, 0.15f)
            ),
        };
    }

    private static void PaintWindow(SKCanvas canvas, float x, float y, bool isLit, SKColor wall)
    {
        // Under the pane, so that the light spills only onto the wall around it.
        if (isLit)
            canvas.Glow(x, y, 1.7f, Palette.Amber, 0.5f);
        using var pane = Shapes.RoundRect(x - 0.5f, y - 0.7f, 1, 1.4f, 0.5f);
        using var fill = isLit
            ? Paints.Vertical(y - 0.65f, y + 0.65f, Palette.Glow, Palette.Amber)
            : Paints.Fill(Palette.Mix(wall, Palette.Night0, 0.45f));
        canvas.DrawPath(pane, fill);
        // Bars in the colour of the wall make one pane look like four.
        using var bars = Paints.Stroke(wall, 0.09f);
        canvas.DrawLine(x, y - 0.65f, x, y + 0.65f, bars);
        canvas.DrawLine(x - 0.45f, y, x + 0.45f, y, bars);
    }

    /// <summary>Open until late, with somebody in it.</summary>
    private static void PaintShop(SKCanvas canvas, float width)
    {
        using var opening = Shapes.Between(0.5f, -2.6f, width - 0.5f, -0.7f, 0.2f);
        canvas.Glow(width / 2, -1.4f, width * 0.6f, Palette.Amber, 0.6f);
        using (var light = Paints.Vertical(-2.6f, -0.7f, Palette.Amber, Palette.Glow))
            canvas.DrawPath(opening, light);
        // The circles reach below the opening, and the clip leaves only their upper parts, like
        // heads and shoulders behind the counter.
        canvas.Inside(
            opening,
            () =>
            {
                using var folk = Paints.Fill(Palette.Hex("#8A3A5E"));
                canvas.DrawCircle(width * 0.36f, -0.75f, 0.55f, folk);
                canvas.DrawCircle(width * 0.66f, -0.6f, 0.5f, folk);
            }
        );
        using var counter = Shapes.Between(0.2f, -0.85f, width - 0.2f, -0.5f, 0.1f);
        canvas.Fill(counter, Palette.Ember);
    }

    private static void PaintAwning(SKCanvas canvas, int kind, float width)
    {
        var (cloth, stripe) = kind switch
        {
            0 => (Palette.Berry, Palette.RoseLight),
            1 => (Palette.Hex("#2E9C93"), Palette.Hex("#C9F4E4")),
            _ => (Palette.Ember, Palette.Glow),
        };
        using var awning = Shapes.Scallops(-0.3f, -3.1f, width + 0.3f, -1.9f, 6, 0.45f);
        canvas.Fill(awning, cloth);
        canvas.Inside(
            awning,
            () =>
            {
                // One sixth of the cloth, edge to edge, to match the 6 scallops above; for a width
                // of 6.4 that is about 1.17. Bows 0, 2 and 4 get the stripe, and what is too long
                // is cut off by the clip.
                float bow = (width + 0.6f) / 6;
                using var white = Paints.Fill(stripe);
                for (int i = 0; i < 6; i += 2)
                    canvas.DrawRect(-0.3f + i * bow, -3.2f, bow, 2, white);
                using var shade = Paints.Vertical(
                    -3.1f,
                    -1.4f,
                    Palette.Night0.Opacity(0.05f),
                    Palette.Night0.Opacity(0.5f)
                );
                canvas.DrawRect(-0.4f, -3.2f, width + 0.8f, 2, shade);
            }
        );
    }
}
