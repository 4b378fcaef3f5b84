namespace Lanternfall.Art.Sheets;

/// <summary>
/// A picture with nothing empty around it, and where it hangs: its pivot in pixels from its upper left corner.
/// </summary>
/// <param name="Bleed">
/// How far the picture goes on beyond the sprite's edge on all sides, so that a sprite that is stretched does not fade there.
/// </param>
public sealed record Cutout(SKBitmap Picture, SKPoint Pivot, int Bleed = 0)
{
    /// <summary>What is fainter than this is seen by nobody, but would take up room in a sheet.</summary>
    private const byte Faintest = 5;

    /// <summary>Draws something around 0, 0, which becomes the pivot, and cuts it out.</summary>
    /// <param name="reach">The pixels to each side within which it stays.</param>
    public static Cutout Of(Action<SKCanvas> draw, int reach)
    {
        using var table = Framed(draw, new(-reach, -reach, reach, reach)).Picture;
        var edge = Edge(table.GetPixelSpan(), table.Width);
        if (
            edge.Left == 0
            || edge.Top == 0
            || edge.Right == table.Width
            || edge.Bottom == table.Height
        )
            throw new InvalidOperationException($"A drawing reaches further than {reach} pixels.");
        return new(Cut(table, edge), new(reach - edge.Left, reach - edge.Top));
    }

    /// <summary>The same without cutting anything off, for pictures that take each other's place.</summary>
    public static Cutout Framed(Action<SKCanvas> draw, SKRectI frame)
    {
        var picture = new SKBitmap(
            new SKImageInfo(frame.Width, frame.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        using var canvas = new SKCanvas(picture);
        canvas.Translate(-frame.Left, -frame.Top);
        draw(canvas);
        return new(picture, new(-frame.Left, -frame.Top));
    }

    /// <summary>What is not empty of a picture; none when nothing is.</summary>
    /// <param name="pivot">In pixels of the whole picture.</param>
    public static Cutout? Trimmed(SKBitmap table, SKPoint pivot)
    {
        var edge = Edge(table.GetPixelSpan(), table.Width);
        return edge.Width <= 0 || edge.Height <= 0
            ? null
            : new(Cut(table, edge), new(pivot.X - edge.Left, pivot.Y - edge.Top));
    }

    /// <summary>The same picture, hung elsewhere.</summary>
    public Cutout Moved(float right, float up) =>
        this with
        {
            Pivot = new(Pivot.X - right, Pivot.Y + up),
        };

    private static SKRectI Edge(ReadOnlySpan<byte> pixels, int width)
    {
        var edge = new SKRectI(width, width, 0, 0);
        for (int i = 0; i < pixels.Length / 4; i++)
        {
            if (pixels[i * 4 + 3] < Faintest)
                continue;
            int x = i % width;
            int y = i / width;
            edge.Left = Math.Min(edge.Left, x);
            edge.Right = Math.Max(edge.Right, x + 1);
            edge.Top = Math.Min(edge.Top, y);
            edge.Bottom = Math.Max(edge.Bottom, y + 1);
        }
        return edge;
    }

    private static SKBitmap Cut(SKBitmap table, SKRectI edge)
    {
        var cut = new SKBitmap(
            new SKImageInfo(edge.Width, edge.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        using var canvas = new SKCanvas(cut);
        canvas.DrawBitmap(table, -edge.Left, -edge.Top, SKSamplingOptions.Default);
        return cut;
    }
}
