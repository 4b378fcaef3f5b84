using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>Coins or gems in a heap: the more there are, the larger it is.</summary>
/// <param name="Size">1 for a small one.</param>
/// <param name="Stands">It lies at the lower edge of its place, not in the middle.</param>
internal sealed record Heap(bool IsGem, int Pieces, float Size = 1, bool Stands = false)
    : PaperPiece
{
    private const int Most = 9;
    private const float Radius = 35;
    private const float WidestStep = 50;

    /// <summary>From the first of the lower line to its last.</summary>
    private const float Room = 160;
    private const float Rise = 40;

    /// <summary>A few are shown as they are, of more one only sees that there are more.</summary>
    public static Heap Of(bool isGem, int amount) =>
        new(isGem, amount <= Most ? amount : Math.Min(Most, 3 + (int)(MathF.Sqrt(amount) / 7)));

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        int above = Pieces < 3 ? 0 : Pieces / 2;
        float middle = Stands
            ? box.Bottom - Size * Radius
            : box.MidY + (above == 0 ? 0 : Size * Rise / 2);
        float step = Size * Math.Min(WidestStep, Room / Math.Max(1, Pieces - above - 1));
        DrawLine(canvas, above, step, new(box.MidX, middle - Size * Rise));
        DrawLine(canvas, Pieces - above, step, new(box.MidX, middle));
    }

    private void DrawLine(SKCanvas canvas, int count, float step, SKPoint middle)
    {
        for (int i = 0; i < count; i++)
        {
            float x = middle.X + (i - (count - 1) / 2f) * step;
            Treasure.Draw(canvas, IsGem, x, middle.Y, Size * Radius);
        }
    }
}
