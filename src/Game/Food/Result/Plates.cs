using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit.Pieces;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>A pile of empty plates, a little crooked.</summary>
internal sealed record Plates(int Count) : PaperPiece
{
    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        for (int i = 0; i < Count; i++)
        {
            float x = box.MidX + MathF.Sin(i * 2.1f) * 12;
            float y = box.Bottom - 40 - i * 40;
            using (var foot = Shapes.Between(x - 52, y, x + 52, y + 34, 10))
                canvas.Sheet(foot, "#E4873A", "#A8483E", lift: 3, shadow: 0.4f, lip: 0);
            using (var rim = Shapes.Oval(x, y, 150, 33))
                canvas.Sheet(
                    rim,
                    Palette.AmberLight,
                    Palette.Hex("#E0782F"),
                    lift: 7,
                    shadow: 0.4f,
                    lip: 0.6f
                );
            using (var plate = Shapes.Oval(x, y - 4, 137, 26))
                canvas.Sheet(
                    plate,
                    Palette.Hex("#F3DDC4"),
                    Palette.Paper,
                    lift: 0,
                    shadow: 0,
                    lip: 0
                );
            using var well = Shapes.Oval(x, y - 2, 92, 15);
            canvas.Fill(well, Palette.Hex("#E9CDB0"));
        }
        float top = box.Bottom - 40 - (Count - 1) * 40;
        foreach (
            var (x, y, size) in new[] { (-46, 2, 8f), (-14, -4, 6f), (26, 4, 9f), (52, -3, 5f) }
        )
            using (var crumb = Shapes.Circle(box.MidX + x, top + y, size))
                canvas.Sheet(crumb, "#FFB27A", "#C8604A", lift: 2, shadow: 0.3f, lip: 0.4f);
    }
}
