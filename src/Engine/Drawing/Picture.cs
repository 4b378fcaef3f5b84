using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>An image in memory, read from a file or painted by the program.</summary>
public sealed class Picture : Asset
{
    /// <summary>In pixels. The largest of the game has a quarter of it.</summary>
    internal const long Largest = 1 << 26;

    private SKImage image;

    /// <summary>While the graphics card has the image.</summary>
    private CardMemory.Lease? lease;

    /// <summary>Takes the image over: it is disposed when another one replaces it.</summary>
    public Picture(SKImage image) => this.image = image;

    public int Width => image.Width;
    public int Height => image.Height;

    /// <summary>What it shows. Whatever uses the picture follows a change at once; sprites cut from it expect the same size.</summary>
    public SKImage Image
    {
        get => image;
        set
        {
            if (image == value)
                return;
            image.Dispose();
            image = value;
            lease = null;
        }
    }

    /// <summary>How many pixels it has, across and up, for one of the file that it was read from.</summary>
    public Vector2 Detail { get; private init; } = Vector2.One;

    /// <summary>
    /// Reads a png, webp, jpg or gif (its first frame). Null when the bytes are none of these, or so many pixels that no
    /// machine should have to make room for them.
    /// </summary>
    /// <param name="detail">
    /// The share of its pixels, in each direction, that anybody will see. Kinds that cannot leave any out are read whole.
    /// </param>
    public static Picture? Read(ReadOnlySpan<byte> file, float detail = 1)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null || (long)codec.Info.Width * codec.Info.Height > Largest)
            return null;
        if (detail < 1 && ReadSmaller(codec, detail) is { } smaller)
            return smaller;
        using var encoded = SKImage.FromEncodedData(data);
        // Decoded here, so that nobody waits for it in the first frame that shows the picture.
        return encoded?.ToRasterImage(true) is { } decoded ? new Picture(decoded) : null;
    }

    /// <summary>The same, made so small that no side is longer than this.</summary>
    /// <param name="longest">In pixels.</param>
    public static Picture? ReadWithin(ReadOnlySpan<byte> file, int longest)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null)
            return null;
        var whole = codec.Info.Size;
        float detail = (float)longest / Math.Max(whole.Width, whole.Height);
        var read = Read(file, detail);
        if (read == null || Math.Max(read.Width, read.Height) <= longest)
            return read;
        var size = SKRect.Create(
            MathF.Max(1, MathF.Round(whole.Width * detail)),
            MathF.Max(1, MathF.Round(whole.Height * detail))
        );
        using var large = read.image;
        return Paint(
            (int)size.Width,
            (int)size.Height,
            canvas => canvas.DrawImage(large, size, Sampling.Shrunk)
        );
    }

    /// <summary>How many the file would have in memory, with all its frames. Told by its first bytes; 0 when it is no picture.</summary>
    internal static long CountPixels(string file)
    {
        using var codec = SKCodec.Create(file);
        return codec == null
            ? 0
            : (long)codec.Info.Width * codec.Info.Height * Math.Max(1, codec.FrameCount);
    }

    /// <summary>Paints a picture. The canvas is as large as the picture, in pixels, y downwards as Skia has it.</summary>
    public static Picture Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        paint(surface.Canvas);
        return new Picture(surface.Snapshot());
    }

    /// <summary>Gives its memory back at once, here or on the graphics card. By the thread that draws, when nobody shows it any more.</summary>
    public void Clear() => Image = SKImage.Create(new SKImageInfo(1, 1));

    /// <summary>The colour of one pixel; 0, 0 is the lower left one.</summary>
    public SKColorF PixelAt(int x, int y)
    {
        using var pixel = new SKBitmap(
            new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Unpremul)
        );
        image.ReadPixels(pixel.PeekPixels(), x, Height - 1 - y);
        return pixel.GetPixel(0, 0);
    }

    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, 100);

    public byte[] ToJpeg() => Encode(SKEncodedImageFormat.Jpeg, 75);

    private byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        using var data = image.Encode(format, quality);
        return data.ToArray();
    }

    /// <summary>From now on, the graphics card has the only copy of the image.</summary>
    internal void MoveTo(CardMemory.Lease taken)
    {
        image.Dispose();
        (image, lease) = (taken.Image, taken);
    }

    private static Picture? ReadSmaller(SKCodec codec, float detail)
    {
        var size = codec.GetScaledDimensions(detail);
        if (size == codec.Info.Size)
            return null;
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) != SKCodecResult.Success)
            return null;
        // From here on the image shares the pixels instead of copying them.
        pixels.SetImmutable();
        var whole = codec.Info;
        return new Picture(SKImage.FromBitmap(pixels))
        {
            Detail = new((float)size.Width / whole.Width, (float)size.Height / whole.Height),
        };
    }
}
