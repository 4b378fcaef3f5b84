using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>Coins or gems in a heap: the more there are, the larger it is.</summary>
internal sealed record Heap(bool IsGem, int Pieces) : PaperPiece
{
    private const int Most = 7;
    private const float Radius = 35;
    private const float Step = 50;
    private const float Rise = 40;

    /// <summary>A few are shown as they are, of more one only sees that there are more.</summary>
    public static Heap Of(bool isGem, int amount) =>
        new(isGem, Math.Min(Most, amount < 10 ? amount : 2 + amount / 100));

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        int above = Pieces < 3 ? 0 : Pieces / 2;
        float middle = box.MidY + (above == 0 ? 0 : Rise / 2);
        DrawLine(canvas, above, box.MidX, middle - Rise);
        DrawLine(canvas, Pieces - above, box.MidX, middle);
    }

    private void DrawLine(SKCanvas canvas, int count, float x, float y)
    {
        for (int i = 0; i < count; i++)
            Treasure.Draw(canvas, IsGem, x + (i - (count - 1) / 2f) * Step, y, Radius);
    }
}
