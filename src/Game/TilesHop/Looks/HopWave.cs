using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>
/// A sheet of paper water that lies over the next one. The sheets come towards the eye, and show how fast the ball goes.
/// </summary>
internal static class HopWave
{
    /// <summary>From one sheet to the next.</summary>
    public const float Depth = 4;

    private const float Half = HopBank.Edge;
    private const float Crest = 0.9f;
    private const int Bows = 9;

    /// <summary>Near the eye a sheet is much wider in front than at its crest.</summary>
    public static readonly SKRect Room = new(-Half * 1.8f, -0.9f, Half * 1.8f, 4.6f);

    private static readonly (float Across, float Nearer, float Length)[] Glitter =
    [
        (-0.5f, 0.7f, 1.8f),
        (0.8f, 1.5f, 1.1f),
        (-0.3f, 2.3f, 0.7f),
    ];

    public static void Paint(SKCanvas canvas, HopView view, HopTheme theme, float distance)
    {
        using var sheet = Shapes.Build(line => Cut(line, view, distance));
        using (var shadow = Paints.Fill(Palette.Night0.Opacity(0.4f)).Blur(0.12f))
            canvas.DrawPath(sheet, shadow);
        float near = Math.Clamp(1.25f - distance / 42, 0, 1);
        var colour = Palette.Mix(
            theme.Light,
            Palette.Mix(theme.Middle, theme.Deep, near * 0.8f),
            near
        );
        float bottom = view.Beside(distance, 0, Depth).Y;
        using (
            var paper = Paints.Vertical(
                -0.3f,
                bottom,
                Palette.Mix(colour, theme.Light, 0.32f),
                colour,
                Palette.Mix(colour, Palette.Night0, 0.34f)
            )
        )
            canvas.DrawPath(sheet, paper);
        var amber = Palette.Hex("#FF8A4A");
        SKColor[] beam = [amber.Opacity(0), amber.Opacity(0.5f), amber.Opacity(0)];
        using (var light = Paints.Linear(-3.2f, 0, 3.2f, 0, beam).Blend(SKBlendMode.Screen))
            canvas.DrawPath(sheet, light);
        canvas.Crescent(sheet, theme.Haze.Opacity(0.7f), 0, 0.07f);
        // What the gate's light leaves on the water.
        using var gold = Paints.Fill(Palette.AmberLight.Opacity(0.85f));
        foreach (var (across, nearer, length) in Glitter)
        {
            var middle = view.Beside(distance, across, nearer);
            canvas.DrawRoundRect(
                middle.X - length / 2,
                middle.Y,
                length,
                0.07f,
                0.04f,
                0.04f,
                gold
            );
        }
    }

    /// <summary>
    /// What flashes from bank to bank under a platform that the ball has missed. It is one pixel wide, to be drawn out.
    /// </summary>
    public static Picture PaintStrip()
    {
        const int height = 64;
        var edge = Palette.Berry.Opacity(0);
        using var light = Paints.Vertical(
            0,
            height,
            edge,
            Palette.Rose,
            Palette.RoseLight,
            Palette.Rose,
            edge
        );
        return Picture.Paint(1, height, canvas => canvas.DrawRect(0, 0, 1, height, light));
    }

    private static void Cut(SKPathBuilder line, HopView view, float distance)
    {
        const float bow = 2 * Half / Bows;
        line.MoveTo(view.Beside(distance, -Half, Depth + 0.5f));
        line.LineTo(view.Beside(distance, -Half, 0));
        for (int i = 0; i < Bows; i++)
            line.QuadTo(
                view.Beside(distance, -Half + (i + 0.5f) * bow, -Crest),
                view.Beside(distance, -Half + (i + 1) * bow, 0)
            );
        line.LineTo(view.Beside(distance, Half, Depth + 0.5f));
        line.Close();
    }
}
