/*
 * Draws five flames in a row from the left, the first Lit of them in bright colours and the rest
 * as faint marks.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>How demanding a song is, in up to five flames.</summary>
public sealed record Flames(int Lit) : PaperPiece
{
    private const int Most = 5;
    private const float Step = 36;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        for (int i = 0; i < Most; i++)
        {
            // The centres run from 13 to 157, which sits evenly in a box 170 wide.
            using var flame = NoteShapes.Of(2).At(box.Left + 13 + i * Step, box.MidY, .2f);
            if (i < Lit)
                canvas.Sheet(flame, "#FFB02E", "#EE5A32", shadow: 0, lip: 0);
            else
                canvas.Fill(flame, Palette.PaperShadow.Opacity(.2f));
        }
    }
}
