/*
 * Adds a skyline to the scenery. Town walks from left to right and, for each house, draws its size
 * by chance, joins its walls and a Roof to one growing path, and collects the lit places from
 * Windows. Only then does it paint the path as a single sheet and call Window for each place, on
 * top of it. One Chance runs through all of this, so the order of the draws is part of what a seed
 * means.
 */
namespace Lanternfall.Art.Stages;

public static partial class Scenery
{
    /// <summary>A row of houses as one sheet; windows are holes with the light behind them.</summary>
    public static void Town(
        SKCanvas canvas,
        float left,
        float right,
        float ground,
        float lowest,
        float highest,
        SKColor top,
        SKColor bottom,
        uint seed,
        float unit = 1,
        float light = 1,
        float shadow = .4f
    )
    {
        var chance = new Chance(seed);
        // A strip that starts 10 above the ground and runs under the whole row. It joins the
        // houses into one sheet and hides their rounded lower corners.
        var houses = Shapes.RoundRect(left - 20, ground - 10, right - left + 40, 400, 0);
        var windows = new List<SKPoint>();
        // Only unit moves x on, so it has to be above 0 or the loop would not end. The last house
        // may reach past right.
        for (float x = left; x < right; )
        {
            // The width is 70 to 132 times unit, but the height comes straight from lowest and
            // highest and is not scaled.
            float width = (70 + chance.Next() * 62) * unit,
                height = lowest + chance.Next() * (highest - lowest),
                eaves = ground - height;
            var roof = Roof((int)(chance.Next() * 4), x, eaves, width, unit);
            houses = Scissors.Union(
                houses,
                Shapes.RoundRect(x, eaves, width, height + 20, 5 * unit),
                roof
            );
            windows.AddRange(Windows(x, eaves, width, ground, unit, chance));
            // About three gaps in ten are wide enough to look like an alley; the others are a
            // slit.
            x += width + (chance.Next() < .3f ? 16 : 2) * unit;
        }
        using (var fill = Paints.Vertical(ground - highest, ground + 40, top, bottom))
            canvas.Sheet(houses, fill, lift: -4, shadow: shadow, lip: .16f);
        // Panes are painted over the finished sheet, not cut out of it. Waiting until the union is
        // done keeps a later house from covering them.
        foreach (var window in windows)
            Window(canvas, window, unit, top, light);
    }

    /// <summary>
    /// Each kind overlaps the top of the walls, so the union leaves no gap. The first three rise
    /// with the width of the house: at width 100 the gable peaks near 62 above the eaves, the spire
    /// at 86 and the dome at 46 plus its knob. Any other kind is a flat slab with a chimney.
    /// </summary>
    private static SKPath Roof(int kind, float x, float eaves, float width, float unit)
    {
        float middle = x + width / 2;
        return kind switch
        {
            0 => Shapes.RoundPolygon(
                12 * unit,
                (x - 12 * unit, eaves + 10 * unit),
                (middle, eaves - width * .62f),
                (x + width + 12 * unit, eaves + 10 * unit)
            ),
            1 => Shapes.Svg(
                $"M {x - 14 * unit},{eaves + 8 * unit} C {x + width * .24f},{eaves - 2 * unit} {middle - 8 * unit},{eaves - width * .4f} {middle},{eaves - width * .86f} C {middle + 8 * unit},{eaves - width * .4f} {x + width * .76f},{eaves - 2 * unit} {x + width + 14 * unit},{eaves + 8 * unit} Z"
            ),
            2 => Scissors.Union(
                Shapes.Oval(middle, eaves, width / 2 + 4 * unit, width * .46f),
                Shapes.Capsule(middle, eaves - width * .4f, middle, eaves - width * .68f, 4 * unit)
            ),
            _ => Scissors.Union(
                Shapes.RoundRect(
                    x - 8 * unit,
                    eaves - 8 * unit,
                    width + 16 * unit,
                    20 * unit,
                    8 * unit
                ),
                Shapes.RoundRect(
                    x + width * .62f,
                    eaves - 34 * unit,
                    18 * unit,
                    40 * unit,
                    4 * unit
                )
            ),
        };
    }

    /// <summary>Not everybody is at home.</summary>
    private static List<SKPoint> Windows(
        float x,
        float eaves,
        float width,
        float ground,
        float unit,
        Chance chance
    )
    {
        var lit = new List<SKPoint>();
        // Houses wider than 100 * unit have room for two windows side by side; narrower ones get
        // one in the middle.
        float[] columns = width > 100 * unit ? [.3f, .7f] : [.5f];
        for (int floor = 0; floor < 3; floor++)
            foreach (float column in columns)
            {
                // Floors lie 34, 86 and 138 below the eaves at unit 1. With eaves at 100 and
                // ground at 220 the limit is 200, so 134 and 186 count and 238 does not.
                float y = eaves + 34 * unit + floor * 52 * unit;
                // Chance is asked only where a window fits, so a change of height also changes the
                // houses that follow.
                if (y <= ground - 20 * unit && chance.Next() >= .3f)
                    lit.Add(new(x + width * column, y));
            }
        return lit;
    }

    /// <summary>
    /// The point is the middle of the pane. At light 0 the glow is gone and the pane has the colour
    /// of the wall; at 1 it has the full lamp colours.
    /// </summary>
    private static void Window(SKCanvas canvas, SKPoint at, float unit, SKColor wall, float light)
    {
        canvas.Glow(at.X, at.Y, 44 * unit, Palette.Amber, .42f * light);
        using var pane = Shapes.RoundRect(
            at.X - 8.5f * unit,
            at.Y - 12.5f * unit,
            17 * unit,
            25 * unit,
            8.5f * unit
        );
        using var fill = Paints.Vertical(
            at.Y - 12 * unit,
            at.Y + 12 * unit,
            Palette.Mix(wall, Palette.Glow, light),
            Palette.Mix(wall, Palette.Amber, light)
        );
        canvas.DrawPath(pane, fill);
    }
}
