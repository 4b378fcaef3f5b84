/*
 * Clips a canvas to the inside or the outside of all joined masks. Their outlines are kept as one
 * path in world space, and Clip builds it again when a mask's transform, size or corner differs
 * from what was last built. Without masks the shape is empty: inside leaves nothing to draw on,
 * outside leaves everything.
 */
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>The masks of the world, joined to one shape.</summary>
internal sealed class MaskList
{
    private readonly List<SpriteMask> masks = [];
    private readonly List<(Matrix3x2, Vector2, float)> drawn = [];
    private SKPath shape = new();

    public void Join(SpriteMask mask) => masks.Add(mask);

    public void Leave(SpriteMask mask) => masks.Remove(mask);

    public void Clip(SKCanvas canvas, in Matrix3x2 worldToCanvas, bool isInside)
    {
        if (!IsUpToDate())
            Join();
        // Only the matrix is put back; the clip stays on the canvas until the caller restores it.
        var before = canvas.TotalMatrix;
        canvas.Place(worldToCanvas);
        canvas.ClipPath(
            shape,
            isInside ? SKClipOperation.Intersect : SKClipOperation.Difference,
            antialias: true
        );
        canvas.SetMatrix(before);
    }

    private static (Matrix3x2, Vector2, float) Look(SpriteMask mask) =>
        (mask.Transform.World, mask.size, mask.corner);

    private bool IsUpToDate()
    {
        // Equal counts also keep the index below within both lists.
        if (drawn.Count != masks.Count)
            return false;
        for (int i = 0; i < masks.Count; i++)
            if (drawn[i] != Look(masks[i]))
                return false;
        return true;
    }

    private void Join()
    {
        using var builder = new SKPathBuilder();
        drawn.Clear();
        foreach (var mask in masks)
        {
            // Noted in the order of the masks, since IsUpToDate compares place by place.
            drawn.Add(Look(mask));
            // The box lies around the object's origin: a size of 2 by 1 reaches from -1, -0.5 to
            // 1, 0.5.
            var half = mask.size / 2;
            using var box = new SKPathBuilder();
            box.AddRoundRect(
                new SKRect(-half.X, -half.Y, half.X, half.Y),
                mask.corner,
                mask.corner
            );
            using var path = box.Detach();
            builder.AddPath(path, mask.Transform.World.ToSkia());
        }
        shape.Dispose();
        shape = builder.Detach();
    }
}
