using System.Security.Cryptography;

namespace Lanternfall.Art.Sheets;

/// <summary>
/// Named cutouts on one picture. Equal pictures share their place, even when they hang from another pivot.
/// </summary>
/// <param name="pixelsPerUnit">How many pixels make one unit of the world.</param>
/// <param name="isSoft">Whether it shows light and shadow, which need all steps of transparency.</param>
public sealed class Sheet(float pixelsPerUnit, bool isSoft = false)
{
    /// <summary>Shown at a third of its size, a picture must still not show the edge of the one beside it.</summary>
    private const int Gap = 8;
    private const int Widest = 4096;

    private readonly List<(string Name, Cutout Cutout)> sprites = [];

    public void Add(string name, Cutout cutout) => sprites.Add((name, cutout));

    public void Add(IEnumerable<(string Name, Cutout Cutout)> named) => sprites.AddRange(named);

    /// <summary>Writes PATH.webp and PATH.sheet.json.</summary>
    /// <param name="quality">0 to 100.</param>
    public void Save(string path, int quality)
    {
        var pictures = sprites
            .Select(sprite => sprite.Cutout.Picture)
            .DistinctBy(Fingerprint)
            .ToArray();
        var (size, places) = Arrange(pictures);
        SavePicture(path + ".webp", size, places, quality);
        SaveNames(
            path,
            size,
            places.ToDictionary(place => Fingerprint(place.Key), place => place.Value)
        );
    }

    private static string Fingerprint(SKBitmap picture) =>
        $"{picture.Width} {Convert.ToHexString(SHA256.HashData(picture.GetPixelSpan()))}";

    /// <summary>Tries sheets of several widths and takes the smallest.</summary>
    private static (SKSizeI Size, Dictionary<SKBitmap, SKPointI> Places) Arrange(
        SKBitmap[] pictures
    )
    {
        var sorted = pictures
            .OrderByDescending(p => p.Height)
            .ThenByDescending(p => p.Width)
            .ToArray();
        int narrowest = (sorted.Max(picture => picture.Width) + Gap + 63) / 64 * 64;
        var widths = Enumerable
            .Range(0, Widest)
            .Select(i => narrowest + i * 64)
            .TakeWhile(width => width <= Widest);
        return widths
            .Select(width => Arrange(sorted, width))
            .Where(sheet => sheet.Size.Height <= Widest)
            .MinBy(sheet => (long)sheet.Size.Width * sheet.Size.Height);
    }

    private static (SKSizeI Size, Dictionary<SKBitmap, SKPointI> Places) Arrange(
        SKBitmap[] pictures,
        int width
    )
    {
        var packer = new Packer(width);
        var places = pictures.ToDictionary(
            picture => picture,
            picture => packer.Place(picture.Width + Gap, picture.Height + Gap)
        );
        return (new(width, packer.Height), places);
    }

    private void SavePicture(
        string path,
        SKSizeI size,
        Dictionary<SKBitmap, SKPointI> places,
        int quality
    )
    {
        using var picture = new SKBitmap(
            new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        using (var canvas = new SKCanvas(picture))
            foreach (var (sprite, place) in places)
                canvas.DrawBitmap(sprite, place.X, place.Y, SKSamplingOptions.Default);
        if (!isSoft)
            Simplify(picture.GetPixelSpan());
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(
            new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality)
        )!;
        File.WriteAllBytes(path, file.ToArray());
    }

    /// <summary>Sixteen steps of transparency are enough for an edge, and take half the room.</summary>
    private static void Simplify(Span<byte> pixels)
    {
        const int step = 17;
        for (int i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            if (alpha is 0 or 255)
                continue;
            int simple = (alpha + step / 2) / step * step;
            for (int part = i; part < i + 3; part++)
                pixels[part] = (byte)Math.Min(simple, pixels[part] * simple / alpha);
            pixels[i + 3] = (byte)simple;
        }
    }

    private void SaveNames(string path, SKSizeI size, Dictionary<string, SKPointI> places)
    {
        var entries = sprites.ToDictionary(
            sprite => sprite.Name,
            sprite => Entry(sprite.Cutout, places[Fingerprint(sprite.Cutout.Picture)], size.Height)
        );
        string image = Path.GetFileName(path) + ".webp";
        DataFile.Save(
            path + ".sheet.json",
            new
            {
                image,
                pixelsPerUnit,
                sprites = entries,
            }
        );
    }

    /// <summary>The game counts from the lower left corner.</summary>
    private static object Entry(Cutout cutout, SKPointI place, int sheetHeight)
    {
        var (picture, pivot, bleed) = cutout;
        int width = picture.Width - 2 * bleed;
        int height = picture.Height - 2 * bleed;
        return new
        {
            x = place.X + bleed,
            y = sheetHeight - place.Y - bleed - height,
            width,
            height,
            pivot = new[]
            {
                Share(pivot.X - bleed, width),
                Share(height + bleed - pivot.Y, height),
            },
        };
    }

    private static double Share(float part, int whole) => Math.Round(part / (double)whole, 5);
}
