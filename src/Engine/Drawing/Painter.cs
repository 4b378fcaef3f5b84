using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws one view, from the back to the front.</summary>
internal sealed class Painter(MaskList masks)
{
    private readonly SpriteBatch batch = new();
    private SKCanvas canvas = null!;
    private Matrix3x2 worldToCanvas;
    private MaskInteraction masking;

    public void Begin(SKCanvas target, in Matrix3x2 view)
    {
        canvas = target;
        worldToCanvas = view;
        masking = MaskInteraction.None;
    }

    public void Draw(Drawable drawable)
    {
        Mask(drawable.Masking);
        drawable.Draw(this, drawable.Transform.World * worldToCanvas);
    }

    public void End()
    {
        Mask(MaskInteraction.None);
        Flush();
    }

    /// <summary>Draws what still waits for its neighbours.</summary>
    public void Flush() => batch.Flush(canvas);

    /// <summary>Draws a sprite, together with its neighbours if they look alike.</summary>
    /// <param name="placement">Leads from the sprite's units to the canvas.</param>
    public void Draw(Sprite sprite, in Matrix3x2 placement, SKColorF tint, SKBlendMode blend) =>
        batch.Add(canvas, sprite, placement, tint, blend);

    /// <summary>Lets something draw itself in its own space, or in pixels.</summary>
    public void DrawAlone(Drawable drawable, in Matrix3x2 placement)
    {
        batch.Flush(canvas);
        int depth = canvas.Save();
        if (!drawable.IsInPixels)
            canvas.Place(placement);
        try
        {
            drawable.Draw(canvas);
        }
        finally
        {
            canvas.RestoreToCount(depth);
        }
    }

    private void Mask(MaskInteraction wanted)
    {
        if (wanted == masking)
            return;
        batch.Flush(canvas);
        if (masking != MaskInteraction.None)
            canvas.Restore();
        masking = wanted;
        if (masking == MaskInteraction.None)
            return;
        canvas.Save();
        masks.Clip(canvas, worldToCanvas, isInside: masking == MaskInteraction.VisibleInside);
    }
}
