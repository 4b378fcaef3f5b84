/*
 * Scatters seven pairs of eyes over its box, some of them shut, and mirrors them for the other
 * side of the street. Cut picks place, size and lids for each pair; DrawEyes draws it around the
 * origin that Cut has moved there.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>Eyes in the dark. Everybody waits for the light to come back.</summary>
/// <param name="Side">-1 for the left side of the street, 1 for the right one.</param>
internal sealed record Onlookers(int Side) : PaperPiece
{
    private const int Shut = 3;

    /// <summary>
    /// X and Y are shares of the box, with X counted from the left edge on the left side and from
    /// the right edge on the right one.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] Places =
    [
        (0.1f, 0.78f, 1.8f),
        (0.27f, 0.5f, 1.2f),
        (0.4f, 0.86f, 2f),
        (0.55f, 0.62f, 1.4f),
        (0.7f, 0.3f, 1f),
        (0.8f, 0.74f, 1.6f),
        (0.93f, 0.46f, 1.1f),
    ];

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        for (int i = 0; i < Places.Length; i++)
        {
            var (x, y, size) = Places[i];
            // Side shifts the count, so the two sides are not shut alike: at the left pairs 1 and
            // 4, at the right 2 and 5, counted from 0.
            bool isShut = (i + Side) % Shut == 0;
            float across = Side < 0 ? x : 1 - x;
            canvas.At(
                box.Left + box.Width * across,
                box.Top + box.Height * y,
                size,
                () => DrawEyes(canvas, isShut)
            );
        }
    }

    /// <summary>They look at the match.</summary>
    private void DrawEyes(SKCanvas canvas, bool isShut)
    {
        using var white = Paints.Fill(Palette.Hex("#C9B6DC"));
        using var pupil = Paints.Fill(Palette.Night0);
        using var lid = Paints.Stroke(Palette.Hex("#7E659C"), 5);
        foreach (float x in new[] { -17f, 17f })
            if (isShut)
                canvas.DrawLine(x - 10, 0, x + 10, 0, lid);
            else
            {
                canvas.DrawOval(x, 0, 12, 16, white);
                // Moved up by 4 and sideways against Side: the left group looks to the right, the
                // right group to the left.
                canvas.DrawOval(x - 4 * Side, -4, 6, 9, pupil);
            }
    }
}
