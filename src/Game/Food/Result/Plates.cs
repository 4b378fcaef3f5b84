using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>A pile of empty plates, a little crooked.</summary>
internal sealed record Plates(int Count) : PaperPiece
{
    private const float Step = 40;
    private const float Size = 0.89f;

    /// <summary>In units of the canvas.</summary>
    public Vector2 Room => new(210, (Count + 1) * Step / Unit);

    protected override Margins Margins => new(50);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        for (int i = 0; i < Count; i++)
        {
            canvas.Save();
            canvas.Translate(box.MidX + MathF.Sin(i * 2.1f) * 12, box.Bottom - (i + 1) * Step);
            canvas.Scale(Size);
            canvas.Translate(0, -DishPiece.Floor);
            Plate.Draw(canvas);
            canvas.Restore();
        }
        foreach (
            var (x, y, size) in new[] { (-46, 2, 8f), (-14, -4, 6f), (26, 4, 9f), (52, -3, 5f) }
        )
            using (var crumb = Shapes.Circle(box.MidX + x, box.Bottom - Count * Step + y, size))
                canvas.Sheet(crumb, "#FFB27A", "#C8604A", lift: 2, shadow: 0.3f, lip: 0.4f);
    }
}
