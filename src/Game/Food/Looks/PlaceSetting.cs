/*
 * Draws an empty plate in the middle with a fork on the left and a spoon on the right, both cut
 * from simple shapes and given the same metal by CutMetal.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What lies before somebody who waits for his food: an empty plate, a fork and a spoon.</summary>
internal sealed record PlaceSetting : PaperPiece
{
    /// <summary>In units of the canvas.</summary>
    public static readonly Vector2 Size = new(370, 90);

    private static readonly SKColor Gold = Palette.Hex("#FFE2A0");
    private static readonly SKColor Copper = Palette.Hex("#D9803A");

    protected override Margins Margins => new(30);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var (x, y) = (box.MidX, box.MidY);
        // Floor is in the plate's own units, so it takes the same 1.15 as the drawing. Change both
        // together, or the plate leaves its height.
        canvas.At(x, y - DishPiece.Floor * 1.15f, 1.15f, () => Plate.Draw(canvas));
        using (var fork = Fork())
            CutMetal(canvas, fork.At(x - 262, y + 4, 1, 9));
        using (var spoon = Spoon())
            CutMetal(canvas, spoon.At(x + 262, y + 4, 1, -9));
    }

    /// <summary>
    /// Disposes the path it is given, so pass one that is not needed afterwards.
    /// </summary>
    private static void CutMetal(SKCanvas canvas, SKPath shape)
    {
        using (shape)
            canvas.Sheet(shape, Gold, Copper, lift: 5, shadow: 0.45f, lip: 0.6f);
    }

    /// <summary>
    /// The tines reach 12 into the head, and the head 6 over the handle, so the union has a single
    /// outline.
    /// </summary>
    private static SKPath Fork() =>
        Scissors.Union(
            Shapes.Capsule(0, -6, 0, 66, 7),
            Shapes.RoundRect(-21, -32, 42, 32, 14),
            Shapes.Capsule(-16, -62, -16, -20, 5),
            Shapes.Capsule(0, -62, 0, -20, 5),
            Shapes.Capsule(16, -62, 16, -20, 5)
        );

    private static SKPath Spoon() =>
        Scissors.Union(Shapes.Capsule(0, -6, 0, 66, 7), Shapes.Oval(0, -32, 23, 31));
}
