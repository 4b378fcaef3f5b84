using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>An artwork painted for one size.</summary>
internal sealed class Print : IDisposable
{
    [ThreadStatic]
    private static SKPaint? paint;

    private readonly SKImage? image;
    private readonly Vector2 corner;
    private readonly float reachAcross;

    /// <summary>Cuts the middle column out, which a wider picture stretches.</summary>
    private readonly SKLattice? parts;

    public Print(PrintOrder order)
    {
        (var artwork, var size, bool isStretched, float scale) = order;
        Scale = scale;
        var reach = artwork.Reach * scale;
        // Whole pixels, so that the rectangle's corner is one too.
        corner = new Vector2(MathF.Ceiling(reach.Left), MathF.Ceiling(reach.Top));
        reachAcross = corner.X + reach.Right;
        var info = new SKImageInfo(
            (int)MathF.Ceiling(reachAcross + size.X * scale),
            (int)MathF.Ceiling(corner.Y + reach.Bottom + size.Y * scale)
        );
        using var surface = SKSurface.Create(info);
        if (surface == null)
            return;
        surface.Canvas.Translate(corner.X, corner.Y);
        surface.Canvas.Scale(scale);
        artwork.Paint(surface.Canvas, size);
        image = surface.Snapshot();
        if (isStretched)
            parts = CutMiddle(info, (int)(corner.X + size.X * scale / 2));
    }

    public float Scale { get; }

    /// <summary>The frame in which it was last seen.</summary>
    public long LastShown { get; set; }

    /// <summary>Nobody showed it for a while; who wants it again asks for a new one.</summary>
    public bool IsThrownAway { get; private set; }

    public long Pixels => image == null ? 0 : (long)image.Width * image.Height;

    /// <param name="canvas">In pixels; 0, 0 is the upper left corner of the rectangle.</param>
    /// <param name="width">Of the rectangle, in units.</param>
    public void Draw(SKCanvas canvas, float width, SKColorF tint)
    {
        if (image == null)
            return;
        paint ??= new SKPaint();
        Tints.Apply(paint, tint);
        float across = width * Scale + reachAcross;
        if (parts is { } cut && across > image.Width)
            canvas.DrawImageLattice(
                image,
                cut,
                SKRect.Create(-corner.X, -corner.Y, across, image.Height),
                SKFilterMode.Linear,
                paint
            );
        else
            canvas.DrawImage(image, -corner.X, -corner.Y, Sampling.Smooth, paint);
    }

    public void Dispose()
    {
        IsThrownAway = true;
        image?.Dispose();
    }

    private static SKLattice CutMiddle(SKImageInfo info, int middle) =>
        new()
        {
            Bounds = info.Rect,
            XDivs = [middle, middle + 1],
            YDivs = [],
        };
}
