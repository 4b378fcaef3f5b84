namespace Lanternfall.Art.Sheets;

/// <summary>A single picture in a file of its own.</summary>
public static class PictureFile
{
    /// <param name="path">Its ending, .png or .webp, decides how it is packed.</param>
    /// <param name="scale">Pixels for each unit of the drawing.</param>
    /// <param name="area">The part of the drawing that the picture shows.</param>
    public static void Save(string path, SKRect area, float scale, Action<SKCanvas> draw)
    {
        var format = path.EndsWith(".webp") ? SKEncodedImageFormat.Webp : SKEncodedImageFormat.Png;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Draw(area, scale, draw, format));
    }

    /// <summary>The same without a file.</summary>
    public static byte[] Draw(
        SKRect area,
        float scale,
        Action<SKCanvas> draw,
        SKEncodedImageFormat format = SKEncodedImageFormat.Png
    )
    {
        var size = new SKImageInfo((int)(area.Width * scale), (int)(area.Height * scale));
        using var picture = new SKBitmap(size);
        using (var canvas = new SKCanvas(picture))
            canvas.At(-area.Left * scale, -area.Top * scale, scale, () => draw(canvas));
        using var file = picture.Encode(format, 86);
        return file.ToArray();
    }
}
