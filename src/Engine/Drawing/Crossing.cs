using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>A picture on its way to the graphics card in strips, since all of it would hold up a frame.</summary>
internal sealed class Crossing(GRContext card, Picture picture) : IDisposable
{
    private static readonly SKPaint Plain = new() { BlendMode = SKBlendMode.Src };

    private readonly SKImage image = picture.Image;
    private readonly SKSurface? surface = SKSurface.Create(
        card,
        budgeted: false,
        picture.Image.Info
    );
    private int done;

    /// <summary>Brings the next strip over; says whether there are more.</summary>
    /// <param name="pixels">About the most that it may have.</param>
    public bool Step(long pixels)
    {
        // The card refuses a very large one, and the program may have put another image in its place.
        if (surface == null || picture.Image != image)
            return false;
        using var all = image.PeekPixels();
        if (all == null)
            return false;
        int height = (int)Math.Clamp(pixels / image.Width, 1, image.Height - done);
        using var part = all.ExtractSubset(SKRectI.Create(0, done, image.Width, height));
        using (var strip = SKImage.FromPixels(part))
            surface.Canvas.DrawImage(strip, 0, done, SKSamplingOptions.Default, Plain);
        // While the strip's pixels are still there.
        card.Flush();
        done += height;
        return done < image.Height;
    }

    /// <summary>The whole image on the card; none when it did not get there.</summary>
    public SKImage? Arrive() =>
        // One that was replaced on its way is gone, and must not even be asked for its height.
        picture.Image == image
        && done == image.Height
            ? surface!.Snapshot()
            : null;

    public void Dispose() => surface?.Dispose();
}
