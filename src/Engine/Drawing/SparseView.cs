using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// For what moves on a large part of the window where no graphics card draws: it is drawn smaller, and not for every frame. The
/// others only copy it.
/// </summary>
public sealed class SparseView : IDisposable
{
    private const float MostPixels = 800_000;

    /// <summary>In seconds. Films show no more pictures.</summary>
    private const double Interval = 1 / 24.0;

    private SKSurface? surface;
    private SKRectI area;
    private double drawn;

    /// <summary>How much smaller than the window it is drawn there.</summary>
    public static float ScaleOf(SKRectI place) =>
        MathF.Min(1, MathF.Sqrt(MostPixels / ((float)place.Width * place.Height)));

    /// <summary>In pixels, however large a place of this shape is.</summary>
    public static float MostHeight(SKRect place) =>
        MathF.Sqrt(MostPixels * place.Height / place.Width);

    /// <param name="now">In seconds.</param>
    /// <param name="draw">As it would draw on the canvas itself.</param>
    public void Show(SKCanvas canvas, SKRectI place, double now, Action<SKCanvas> draw)
    {
        bool isNew = surface == null || area != place;
        if (isNew)
            Resize(canvas, place);
        if (isNew || now - drawn >= Interval)
        {
            drawn = now;
            Draw(surface!.Canvas, draw);
        }
        using var picture = surface!.Snapshot();
        canvas.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Dispose()
    {
        surface?.Dispose();
        surface = null;
    }

    private void Resize(SKCanvas canvas, SKRectI place)
    {
        Dispose();
        area = place;
        float scale = ScaleOf(place);
        var info = new SKImageInfo((int)(place.Width * scale), (int)(place.Height * scale));
        surface = canvas.Context is { } context
            ? SKSurface.Create(context, true, info)
            : SKSurface.Create(info);
    }

    private void Draw(SKCanvas small, Action<SKCanvas> draw)
    {
        var size = small.DeviceClipBounds;
        small.Clear();
        small.Save();
        small.Scale((float)size.Width / area.Width, (float)size.Height / area.Height);
        small.Translate(-area.Left, -area.Top);
        draw(small);
        small.Restore();
    }
}
