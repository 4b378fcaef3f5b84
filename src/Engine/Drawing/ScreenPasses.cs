/*
 * Lets a camera draw into an offscreen surface, then runs the result through its materials and
 * lays it over the target. Begin hands out the cleared surface and End must follow once the camera
 * has drawn. Each pass reads one surface, writes the other and swaps them. Both are kept for later
 * cameras and frames until Release, or until size or context changes.
 */
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Sends what one camera draws through one material after the other, before it comes to the others' pictures.</summary>
internal sealed class ScreenPasses
{
    /// <summary>
    /// Replaces, transparent pixels included, whatever an earlier pass left within the area, so the
    /// second surface is never cleared.
    /// </summary>
    private readonly SKPaint paint = new() { BlendMode = SKBlendMode.Src };
    private GRRecordingContext? context;
    private Vector2 size;
    private SKSurface? current;
    private SKSurface? next;

    /// <summary>An empty canvas for the camera, as large as the target.</summary>
    public SKCanvas Begin(SKCanvas target, Vector2 screenSize)
    {
        if (current == null || size != screenSize || context != target.Context)
        {
            Release();
            size = screenSize;
            context = target.Context;
            current = MakeSurface();
            next = MakeSurface();
        }
        current.Canvas.Clear();
        return current.Canvas;
    }

    /// <param name="area">Where the camera's picture lies on the canvas.</param>
    public void End(SKCanvas target, IReadOnlyList<Material?> materials, SKRectI area, double time)
    {
        // Empty entries and plain shaders are skipped; with no others, the picture arrives
        // unchanged.
        for (int i = 0; i < materials.Count; i++)
            if (materials[i] is { Shader.IsPlain: false } material)
                Run(material, area, time);
        target.Save();
        target.ClipRect(area);
        target.DrawSurface(current!, 0, 0, null);
        target.Restore();
    }

    public void Release()
    {
        current?.Dispose();
        next?.Dispose();
        current = next = null;
    }

    private void Run(Material material, SKRectI area, double time)
    {
        using var picture = current!.Snapshot(area);
        using var shader = material.Paint(
            picture,
            new Bounds(0, 0, area.Width, area.Height),
            new SKColorF(1, 1, 1),
            time
        );
        paint.Shader = shader;
        var canvas = next!.Canvas;
        canvas.Save();
        // Shaders count upwards from the lower left: with Top 100 and Bottom 500, y 0 lands on 500
        // and y 400 on 100.
        canvas.Place(new Matrix3x2(1, 0, 0, -1, area.Left, area.Bottom));
        canvas.DrawRect(0, 0, area.Width, area.Height, paint);
        canvas.Restore();
        paint.Shader = null;
        (current, next) = (next, current);
    }

    private SKSurface MakeSurface()
    {
        var info = new SKImageInfo((int)size.X, (int)size.Y);
        return context == null ? SKSurface.Create(info) : SKSurface.Create(context, true, info);
    }
}
