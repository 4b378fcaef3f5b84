using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>The table that all dishes stand on, with its cloth down to the lower edge.</summary>
internal sealed record DinnerTable : PaperPiece
{
    /// <summary>In units of the canvas: wider than the screen, for when it is seen from further away.</summary>
    public static readonly Vector2 Size = new(1140, 900);

    private const float Bow = 107;
    private const float MostSpread = 2.4f;

    protected override Margins Margins => new(0, 0, 0, 40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        const float edge = 560;
        int bows = (int)MathF.Round(box.Width / Bow);
        // In a wide window, the light of the oven reaches further too.
        float spread = Math.Clamp(box.Width / (Size.X * Unit), 1, MostSpread);
        using (var cloth = Shapes.Between(-60, edge - 70, box.Width + 60, box.Bottom + 40))
            canvas.Sheet(cloth, "#8E2F66", "#2A1A5A", lift: -6, shadow: 0.5f, lip: 0);
        // Folds, deeper towards the floor.
        for (float x = 70; x < box.Width; x += 158)
        {
            using var fold = Shapes.Svg(
                $"M {x},{edge + 40} C {x + 12},{edge + 300} {x - 34},{box.Bottom} {x - 44},{box.Bottom + 40} L {x + 46},{box.Bottom + 40} C {x + 44},{box.Bottom} {x + 14},{edge + 260} {x},{edge + 40} Z"
            );
            canvas.Fill(fold, Palette.Night0.Opacity(0.28f));
        }
        using (var lace = Shapes.Scallops(-60, edge - 60, box.Width + 60, edge + 62, bows, 44))
            canvas.Sheet(
                lace,
                Palette.PaperLow,
                Palette.Hex("#E8B48C"),
                lift: 14,
                shadow: 0.6f,
                lip: 0
            );
        using (var trim = Shapes.Scallops(-60, edge - 60, box.Width + 60, edge + 40, bows, 40))
            canvas.Sheet(trim, "#FF9A8A", "#C2416A", lift: 0, shadow: 0, lip: 0);
        using var top = Shapes.Oval(box.MidX, 282, box.Width * 0.72f, 312);
        using (
            var paper = Paints.Radial(
                box.MidX,
                0,
                900 * spread,
                [Palette.Glow, Palette.AmberLight, Palette.Hex("#F5A06A"), Palette.Hex("#B84A68")],
                [0, 0.26f, 0.56f, 1]
            )
        )
            canvas.Sheet(top, paper, 10, 0.5f, 0.5f);
    }
}
