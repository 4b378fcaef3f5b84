/*
 * Builds a backdrop from the back to the front: a glowing core with a moon, five sheets with ever
 * larger openings, a town between them if wanted, and stars over everything. As each opening is
 * larger than the one before, a rim of every earlier sheet stays in view. The size scales the
 * openings, the core and the town around the middle, but not the sheets' outer edge.
 */
namespace Lanternfall.Art.Stages;

/// <summary>
/// The backdrop away from the story's stages: a lit core, then sheets of paper with openings that get darker towards
/// the eye.
/// </summary>
public static class LightBox
{
    /// <summary>
    /// Must stay in order from the smallest opening to the largest, or a later sheet would cover
    /// the earlier ones.
    /// </summary>
    private static readonly (
        float radiusX,
        float radiusY,
        string top,
        string bottom,
        float turn,
        int bows
    )[] Sheets =
    [
        (262, 282, "#7C4FB4", "#7446A8", .2f, 10),
        (336, 352, "#553B9F", "#563A9C", .75f, 12),
        (412, 424, "#3B2E86", "#40308A", .1f, 13),
        (482, 500, "#2A2269", "#2C236C", .5f, 14),
        (556, 590, "#1C164E", "#1E1752", .3f, 15),
    ];

    public static void Draw(
        SKCanvas canvas,
        float width,
        float height,
        float y = 440,
        float size = 1,
        bool town = true
    )
    {
        float x = width / 2;
        // Goes 60 beyond the picture on each side, which keeps the sheets' outer edges out of
        // sight.
        var all = new SKRect(-60, -60, width + 60, height + 60);
        Core(canvas, all, x, y, size);
        for (int i = 0; i < Sheets.Length; i++)
        {
            var (radiusX, radiusY, top, bottom, turn, bows) = Sheets[i];
            using var sheet = Shapes.Frame(
                all,
                x,
                y,
                radiusX * size,
                radiusY * size,
                bows,
                .04f,
                turn
            );
            canvas.Sheet(sheet, top, bottom, shadow: .55f, lip: 0);
            // After the second sheet and before the third, so that the town stands on the one and
            // is framed by the other.
            if (town && i == 1)
                Scenery.Town(
                    canvas,
                    60,
                    width - 30,
                    y + 330 * size,
                    60 * size,
                    190 * size,
                    Palette.Hex("#472F92"),
                    Palette.Hex("#33247A"),
                    77,
                    unit: .9f * size,
                    shadow: .45f
                );
        }
        Scenery.Stars(canvas, new SKRect(0, 0, width, y * .9f), 54, 5);
    }

    private static void Core(SKCanvas canvas, SKRect all, float x, float y, float size)
    {
        SKColor[] dusk =
        [
            Palette.Hex("#FFE9AE"),
            Palette.Hex("#FFBE78"),
            Palette.Hex("#E87F92"),
            Palette.Hex("#9A55B4"),
            Palette.Hex("#5F3FA4"),
        ];
        // The first opening is about 282 high from its middle, .66 of this radius, so the last two
        // colours lie mostly behind the sheets.
        using (var light = Paints.Radial(x, y, 430 * size, dusk, [0, .38f, .62f, .86f, 1]))
            canvas.DrawRect(all, light);
        Scenery.Moon(canvas, x, y - 20 * size, 186 * size);
    }
}
