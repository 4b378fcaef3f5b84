/*
 * Draws a coin or a gem as flat shapes laid over one another, in coordinates that reach from -1 to
 * 1 around the middle. Cut fits it into the smaller side of its box, while Draw lets other code
 * put one on a canvas at a place and size of its own.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A coin or a gem.</summary>
public sealed record Treasure(bool IsGem) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        Draw(canvas, IsGem, box.MidX, box.MidY, MathF.Min(box.Width, box.Height) / 2);

    internal static void Draw(SKCanvas canvas, bool isGem, float x, float y, float radius) =>
        canvas.At(
            x,
            y,
            radius,
            () =>
            {
                if (isGem)
                    DrawGem(canvas);
                else
                    DrawCoin(canvas);
            }
        );

    private static void DrawCoin(SKCanvas canvas)
    {
        const float radius = .94f;
        // The edge lies .11 lower than the face and shows as a darker rim below it. Together they
        // reach from -.99 to 1, so the coin keeps within its radius.
        using var edge = Shapes.Circle(0, .06f, radius);
        using var face = Shapes.Circle(0, -.05f, radius);
        using var ring = Shapes.Circle(0, -.05f, radius * .7f);
        using var flame = NoteShapes.Of(2).At(0, -.05f, radius * .0058f);
        canvas.Fill(edge, "#C9731F");
        canvas.Sheet(face, "#FFE08A", "#FFB02E", shadow: 0, lip: 0);
        canvas.Stroke(ring, "#E58A22", radius * .16f);
        canvas.Fill(flame, "#D9731F");
    }

    private static void DrawGem(SKCanvas canvas)
    {
        // The whole outline comes first. The facets after it leave its colour to be seen at both
        // upper sides and at the lower left.
        Facet("#B65BE8", (-.62f, -.8f), (.62f, -.8f), (1, -.2f), (0, 1), (-1, -.2f));
        Facet("#E7A9FF", (-.62f, -.8f), (.62f, -.8f), (.42f, -.2f), (-.42f, -.2f));
        Facet("#D07BF6", (-.42f, -.2f), (.42f, -.2f), (0, 1));
        Facet("#8B3CC9", (.42f, -.2f), (1, -.2f), (0, 1));

        void Facet(string colour, params (float x, float y)[] corners)
        {
            using var facet = Shapes.RoundPolygon(.1f, corners);
            canvas.Fill(facet, colour);
        }
    }
}
