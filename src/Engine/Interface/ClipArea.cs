using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>Of all pictures and texts below it only what lies inside its rectangle is seen.</summary>
public sealed class ClipArea : Component
{
    public Rectangle Rectangle => Transform.Rectangle!;

    /// <summary>Of its corners.</summary>
    public float Radius { get; set; }

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    /// <summary>Whether nothing of the graphic is left.</summary>
    internal static bool Hides(Graphic graphic)
    {
        for (var above = graphic.GameObject.Parent; above != null; above = above.Parent)
            if (above.Get<ClipArea>() is { IsEnabled: true } area && !area.Shows(graphic))
                return true;
        return false;
    }

    /// <summary>Clips the canvas, which is in the graphic's own space. False when nothing of the graphic is left.</summary>
    internal static bool Clip(SKCanvas canvas, Graphic graphic)
    {
        for (var above = graphic.GameObject.Parent; above != null; above = above.Parent)
            if (above.Get<ClipArea>() is { IsEnabled: true } area && !area.ClipOne(canvas, graphic))
                return false;
        return true;
    }

    private bool Shows(Graphic graphic) =>
        Rectangle.WorldBounds.Overlaps(graphic.WorldBounds!.Value);

    private bool ClipOne(SKCanvas canvas, Graphic graphic)
    {
        if (!Shows(graphic))
            return false;
        var seen = Rectangle.WorldBounds;
        var bounds = graphic.WorldBounds!.Value;
        if (Radius == 0 && seen.Contains(bounds.Min) && seen.Contains(bounds.Max))
            return true;
        var matrix = canvas.TotalMatrix;
        canvas.Place(Transform.World * Affine.Inverse(graphic.Transform.World));
        var own = Rectangle.Area;
        var box = new SKRect(own.Min.X, own.Min.Y, own.Max.X, own.Max.Y);
        if (Radius == 0)
            canvas.ClipRect(box, antialias: true);
        else
        {
            using var round = new SKRoundRect(box, Radius);
            canvas.ClipRoundRect(round, antialias: true);
        }
        canvas.SetMatrix(matrix);
        return true;
    }
}
