using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>The board that goods stand on. Where the next one begins, nobody sees an end.</summary>
/// <param name="Front">How far the stall's front goes down below it, in units of the canvas; 0 for a shelf.</param>
internal sealed record Plank(float Front = 0) : PaperPiece
{
    private const int Boards = 7;

    protected override Margins Margins => new(0, 30 + Front * Unit, 0, 10);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.ClipRect(new(box.Left, box.Top - 10, box.Right, box.Bottom + 30 + Front * Unit));
        if (Front > 0)
            DrawFront(canvas, new(box.Left, box.MidY, box.Right, box.Bottom + Front * Unit));
        using var board = Shapes.Between(box.Left - 20, box.Top, box.Right + 20, box.Bottom);
        canvas.Sheet(board, "#F2B479", "#B9683F", lift: 8, shadow: .6f, lip: .7f);
        canvas.Restore();
    }

    private static void DrawFront(SKCanvas canvas, SKRect box)
    {
        using var front = Shapes.Between(box.Left, box.Top, box.Right, box.Bottom, 24);
        canvas.Sheet(front, "#8E4A6B", "#5A2A5C", lift: 10, shadow: .6f, lip: 0);
        float width = box.Width / Boards;
        for (int i = 1; i < Boards; i++)
        {
            float x = box.Left + i * width;
            using var gap = Shapes.Between(x - 2, box.Top, x + 2, box.Bottom - 8);
            canvas.Fill(gap, Palette.Night0.Opacity(.28f));
        }
    }
}
