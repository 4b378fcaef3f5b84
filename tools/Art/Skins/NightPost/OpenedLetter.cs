/*
 * Draws an envelope for each countdown step in layers from back to front. Draw picks the layers by
 * step, and the order of its calls makes the depth: an open flap lies behind the back, the sheet
 * between back and pocket, a closed flap over the pocket, the number on top. Y grows downwards, so
 * negative heights are above the middle.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>A letter is opened: the seal breaks, the flap goes up, the sheet comes out.</summary>
public sealed class OpenedLetter : CountdownSet
{
    protected override void Draw(SKCanvas canvas, int step)
    {
        using var back = Shapes.Between(-250, -110, 250, 220, 20);
        if (step > 0)
            DrawFlap(canvas, isOpen: true);
        canvas.Sheet(back, "#C9A87C", "#B08D62", lift: 14, shadow: .7f, lip: 0);
        // Has to come before the pocket, which hides the sheet's lower part.
        if (step > 1)
            DrawSheet(canvas, step == 3 ? -270 : -170);
        DrawPocket(canvas);
        if (step == 0)
            DrawFlap(canvas, isOpen: false);
        DrawNumber(canvas, step);
    }

    private static void DrawPocket(SKCanvas canvas)
    {
        using var pocket = Shapes.RoundPolygon(
            16,
            (-250, -110),
            (0, 70),
            (250, -110),
            (250, 220),
            (-250, 220)
        );
        canvas.Sheet(pocket, "#FFF8E6", "#FFE6BC", lift: 5, shadow: .45f, lip: .7f);
        canvas.Inside(
            pocket,
            () =>
            {
                // The outer stripes pass the sides at -250 and 250, and all of them reach down to
                // 222, 2 below the pocket, hence Inside.
                for (int i = 0; i < 14; i++)
                {
                    using var stripe = Shapes
                        .Svg("M 0,0 L 26,0 L 10,30 L -16,30 Z")
                        .At(-258 + i * 40, 192);
                    canvas.Fill(stripe, i % 2 == 0 ? "#DF3A63" : "#3A8FD8");
                }
            }
        );
    }

    private static void DrawFlap(SKCanvas canvas, bool isOpen)
    {
        // Closed, it points down past the pocket's notch at 70; open, it points up.
        float tip = isOpen ? -268 : 92;
        using var flap = Shapes.RoundPolygon(18, (-250, -110), (0, tip), (250, -110));
        canvas.Sheet(
            flap,
            isOpen ? "#E0C296" : "#FFFDF4",
            isOpen ? "#C9A87C" : "#FFE6BC",
            lift: 7,
            shadow: .5f,
            lip: .6f
        );
    }

    private static void DrawSheet(SKCanvas canvas, float top)
    {
        using var sheet = Shapes.Between(-214, top, 214, 180, 12);
        canvas.Sheet(sheet, "#FFFFFF", "#FFF4DF", lift: 6, shadow: .5f);
        canvas.Inside(
            sheet,
            () =>
            {
                using var line = Paints.Stroke(Palette.Hex("#CFC0F2"), 5);
                // The lines hang from the sheet's top: six from -126 to 64 at step 2, nine from
                // -226 to 78 at step 3.
                for (float y = top + 44; y < 100; y += 38)
                    canvas.DrawLine(-180, y, 180, y, line);
            }
        );
    }

    /// <summary>On the seal, and then on what has come out.</summary>
    private static void DrawNumber(SKCanvas canvas, int step)
    {
        // Steps 0 and 1 keep the seal low, where the closed flap ends. Step 3 has no seal, so its
        // letters are larger and bring a wider outline.
        float y = step < 2 ? 64 : -24;
        using var seal = Shapes.Star(146, .93f, 11, .16f).At(0, y);
        if (step < 3)
        {
            canvas.Sheet(seal, "#FF7F9D", "#B8274E", lift: 9, shadow: .6f, lip: .6f);
            using var ring = Shapes.Circle(0, y, 112);
            canvas.Stroke(ring, "#8E2146", 6);
        }
        using var letters = Letters(step, y, step == 3 ? 380 : 232);
        canvas.Stroke(letters, step == 3 ? "#FFFFFF" : "#8E2146", step == 3 ? 42 : 20);
        canvas.Sheet(
            letters,
            step == 3 ? "#4A5FD0" : "#FFFFFF",
            step == 3 ? "#2B2A86" : "#FFE3EA",
            shadow: 0,
            lip: 0
        );
    }
}
