using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Sends everything that was drawn so far through one material after the other.</summary>
internal sealed class ScreenPasses
{
    private readonly SKPaint paint = new() { BlendMode = SKBlendMode.Src };
    private GRRecordingContext? context;
    private Vector2 size;
    private SKSurface? current;
    private SKSurface? next;

    /// <summary>A canvas to draw on in place of the target.</summary>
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

    /// <summary>The canvas to go on with: what is on it has gone through the materials.</summary>
    public SKCanvas Run(IReadOnlyList<Material?> materials, double time)
    {
        for (int i = 0; i < materials.Count; i++)
            if (materials[i] is { Shader.IsPlain: false } material)
                Run(material, time);
        return current!.Canvas;
    }

    public void End(SKCanvas target) => target.DrawSurface(current!, 0, 0, null);

    public void Release()
    {
        current?.Dispose();
        next?.Dispose();
        current = next = null;
    }

    private void Run(Material material, double time)
    {
        using var picture = current!.Snapshot();
        using var shader = material.Paint(
            picture,
            new Bounds(default, size),
            new SKColorF(1, 1, 1),
            time
        );
        paint.Shader = shader;
        var canvas = next!.Canvas;
        canvas.Save();
        canvas.Place(new Matrix3x2(1, 0, 0, -1, 0, size.Y));
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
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
