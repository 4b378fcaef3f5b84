/*
 * Draws a centred row of dots, the lit one larger and in another colour.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>How many choices there are, and which one it is.</summary>
public sealed record Dots(int Count, int Lit) : PaperPiece
{
    private const float Step = 15;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        for (int i = 0; i < Count; i++)
        {
            // Three dots lie at -15, 0 and 15 from the middle, four at -22.5, -7.5, 7.5 and 22.5.
            float x = box.MidX + (i - (Count - 1) / 2f) * Step;
            using var dot = Shapes.Circle(x, box.MidY, i == Lit ? 5.5f : 4);
            canvas.Fill(dot, i == Lit ? Palette.Ember : Palette.Hex("#D2AC7C"));
        }
    }
}
