/*
 * Draws the parts of a bar as water: layered waves for the band, a glass tube for the trough, a
 * share full of bubbles and a paper boat at the meeting point. Each override paints one part by
 * itself, and only the band shares a helper, DrawWaves. Band and trough follow the bar's own
 * place, while the share starts at 0 and the boat is drawn around it.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>Two tides meet in a glass tube. A paper boat is driven towards the loser.</summary>
public sealed class Tides : BarSet
{
    protected override void DrawBand(SKCanvas canvas)
    {
        // From back to front, each layer shorter than the last, so that the lower edge of the one
        // behind still shows. The shifts keep their scallops from lining up.
        DrawWaves(canvas, 96, "#2A87BE", "#1D5C96", 0);
        DrawWaves(canvas, 78, "#3FB6DA", "#2A87BE", 52);
        DrawWaves(canvas, 7, "#F2FEFF", "#BFF0F7", 26);
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        using var tube = Shapes.RoundRect(SKRect.Inflate(Bar, 13, 11), 25);
        canvas.Sheet(tube, "#F4FFFF", "#9BDCEB", lift: 6, shadow: .6f, lip: .8f);
        // Leaves a wall of glass 11 thick at the ends and 9 above and below.
        using var hollow = Shapes.Pill(SKRect.Inflate(Bar, 2, 2));
        canvas.Fill(hollow, "#123E66");
    }

    protected override void DrawShare(SKCanvas canvas)
    {
        using var share = Shapes.RoundRect(0, 0, Bar.Width, Bar.Height, 14);
        canvas.Sheet(share, "#FFFFFF", "#BDB6CC", shadow: 0, lip: 0);
        canvas.Inside(
            share,
            () =>
            {
                // Starts 14 above the share, so only its lowest part hangs into it.
                using var wave = Shapes.Scallops(-20, -14, Bar.Width + 20, 4, 34, 10);
                canvas.Fill(wave, Palette.Hex("#D6CFE2"));
                for (int i = 0; i < 40; i++)
                {
                    using var bubble = Shapes.Circle(
                        12 + i * 23,
                        18 + 5 * MathF.Sin(i * 2.4f),
                        2.5f + i % 3
                    );
                    canvas.Fill(bubble, SKColors.White);
                }
            }
        );
    }

    protected override void DrawMeeting(SKCanvas canvas)
    {
        using var sail = Shapes.RoundPolygon(4, (0, -46), (30, 6), (-30, 6));
        // The right half of the sail, in shade. It repeats the sail's corners, as shade does those
        // of the hull, so they have to be moved together.
        using var fold = Shapes.RoundPolygon(3, (0, -46), (30, 6), (0, 6));
        using var hull = Shapes.RoundPolygon(5, (-50, -4), (0, 10), (50, -4), (28, 32), (-28, 32));
        using var shade = Shapes.RoundPolygon(3, (0, 10), (50, -4), (28, 32), (0, 32));
        canvas.Sheet(sail, "#FFFFFF", "#FFFFFF", lift: 5, shadow: .6f, lip: 0);
        canvas.Fill(fold, "#D9E2F5");
        canvas.Sheet(hull, "#FFFFFF", "#F2F6FF", lift: 5, shadow: .6f, lip: 0);
        canvas.Fill(shade, "#C9D5EE");
    }

    private static void DrawWaves(SKCanvas canvas, float y, string top, string bottom, float shift)
    {
        using var wave = Shapes.Scallops(
            Left - 120 + shift,
            -3,
            Right + 120 + shift,
            y,
            13,
            y < 50 ? 18 : 26
        );
        canvas.Sheet(wave, top, bottom, lift: 7, shadow: .5f, lip: 0);
    }
}
